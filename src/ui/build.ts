import { ui } from '../core/pictures';
import {
  Button,
  Label,
  Node,
  type NodeValues,
  type Picture,
  Sprite,
  type TextBox,
} from '../engine';

/** Where a node lies, and how. */
export type Place = Partial<Omit<NodeValues, 'name'>>;

/** The place of a node that a scene shows later. */
export const HIDDEN = { active: false };

/** A node that only holds others. */
export function group(name: string, place: Place, children: (Node | undefined)[] = []): Node {
  return new Node(name).set(place).addChildren(...children);
}

/** A picture in its own size, or stretched to the one given; nine-sliced where it is drawn so. */
export function picture(name: string, shown: Picture, place: Place = {}): Node {
  return new Node(name)
    .set({ width: shown.width, height: shown.height, ...place })
    .with(Sprite, { picture: shown, mode: shown.slice ? 'sliced' : 'simple' });
}

/** Gives a picture's node another picture, in the same size. */
export function redraw(node: Node, shown: Picture | undefined): void {
  (node.get(Sprite) as Sprite).picture = shown;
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

/** White letters with a brown rim, which can be read on any picture. */
export const OUTLINED = {
  size: 24,
  bold: true,
  color: 0xffffff,
  outlineWidth: 4,
  outlineColor: 0x4a2c1a,
};

/**
 * A text. Without a width it takes the size of its letters; with one it wraps and shrinks to fit,
 * or, with `overflow: 'wrap'` and no height, grows as high as its lines need.
 */
export function text(
  name: string,
  content: string,
  place: Place = {},
  style: TextStyle = {},
): Node {
  const overflow = place.width ? 'shrink' : 'none';
  const node = new Node(name).set(place);
  node.add(Label, { text: content, overflow, ...style }).fit();
  return node;
}

/** The label of a node that `text` has made. */
export function labelOf(node: Node): Label {
  const label = node.get(Label);
  if (!label) throw new Error(`"${node.path()}" is no text`);
  return label;
}

/** Gives a text node new words, and a new colour if one is given. */
export function write(node: Node, words: string, colour?: number): void {
  const label = labelOf(node);
  label.text = words;
  if (colour !== undefined) label.color = colour;
}

const BUTTONS = {
  green: { face: ui.buttonGreen, outlineColor: 0x1e6b34 },
  orange: { face: ui.buttonOrange, outlineColor: 0x9a4f0b },
  red: { face: ui.buttonRed, outlineColor: 0x8c231d },
  blue: { face: ui.buttonBlue, outlineColor: 0x1d4f86 },
};

export type ButtonColor = keyof typeof BUTTONS;

/** A button with a caption, as wide as its text needs unless told. */
export function textButton(
  name: string,
  caption: string,
  color: ButtonColor,
  handler: Button['handler'],
  place: Place = {},
): Node {
  const width = place.width ?? Math.max(caption.length * 38 + 80, 180);
  const { face, outlineColor } = BUTTONS[color];
  return picture(name, face, { ...place, width })
    .with(Button, { handler })
    .addChildren(
      text(
        'caption',
        caption,
        { y: 5, width: width - 36, height: 56 },
        { size: 36, bold: true, color: 0xffffff, outlineWidth: 4, outlineColor },
      ),
    );
}

/** A picture that can be tapped. */
export function pictureButton(
  name: string,
  shown: Picture,
  handler: Button['handler'],
  place: Place = {},
): Node {
  return picture(name, shown, place).with(Button, { handler });
}
