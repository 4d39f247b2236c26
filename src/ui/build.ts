import {
  Button,
  bundles,
  Label,
  Node,
  type NodeValues,
  type PictureRef,
  Sprite,
  type TextBox,
} from '../engine';

/** Where a node lies, and how. */
export type Place = Partial<Omit<NodeValues, 'name'>>;

/** A node that only holds others. */
export function group(name: string, place: Place, children: (Node | undefined)[] = []): Node {
  return new Node(name).set(place).addChildren(...children);
}

/** A picture in its own size, or stretched to the one given; nine-sliced where it is drawn so. */
export function picture(name: string, ref: PictureRef, place: Place = {}): Node {
  const slash = ref.indexOf('/');
  const frame = bundles.get(ref.slice(0, slash))?.atlas?.frames[ref.slice(slash + 1)];
  return new Node(name)
    .set({ width: frame?.width ?? 0, height: frame?.height ?? 0, ...place })
    .with(Sprite, { picture: ref, mode: frame?.slice ? 'sliced' : 'simple' });
}

type TextStyle = Partial<
  Pick<
    TextBox,
    | 'size'
    | 'lineHeight'
    | 'color'
    | 'bold'
    | 'outlineWidth'
    | 'outlineColor'
    | 'align'
    | 'verticalAlign'
    | 'overflow'
  >
>;

/** A line of text; with a width it wraps and shrinks to fit. */
export function text(
  name: string,
  content: string,
  place: Place = {},
  style: TextStyle = {},
): Node {
  const overflow = place.width ? 'shrink' : 'none';
  return new Node(name).set(place).with(Label, { text: content, overflow, ...style });
}

export type ButtonColor = 'green' | 'orange' | 'red' | 'blue';

const OUTLINES: Record<ButtonColor, number> = {
  green: 0x1e6b34,
  orange: 0x9a4f0b,
  red: 0x8c231d,
  blue: 0x1d4f86,
};

/** A button with a caption, as wide as its text needs unless told. */
export function textButton(
  name: string,
  caption: string,
  color: ButtonColor,
  handler: Button['handler'],
  place: Place = {},
): Node {
  const width = place.width ?? Math.max(caption.length * 38 + 80, 180);
  return picture(name, `CommonRes/ui/button-${color}`, { ...place, width })
    .with(Button, { handler })
    .addChildren(
      text(
        'caption',
        caption,
        { y: 5, width: width - 36, height: 56 },
        { size: 36, bold: true, color: 0xffffff, outlineWidth: 4, outlineColor: OUTLINES[color] },
      ),
    );
}

/** A picture that can be tapped. */
export function pictureButton(
  name: string,
  ref: PictureRef,
  handler: Button['handler'],
  place: Place = {},
): Node {
  return picture(name, ref, place).with(Button, { handler });
}
