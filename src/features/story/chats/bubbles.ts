import { ui } from '../../../core/pictures';
import { Component, Fasten, glide, type Node, stage, textWidth, tween } from '../../../engine';
import { group, labelOf, picture, text } from '../../../ui/build';
import { AVATAR_SIZE } from './avatar';
import { FULL_WIDTH } from './page';
import art from './pictures';
import type { Theme } from './themes';

const LETTERS = { size: 32, lineHeight: 44, align: 'left', overflow: 'wrap' } as const;
const PADDING = { x: 20, y: 20 };
const MARGIN = 10;
/** Between the avatar and its bubble, for the tail. */
const GAP = 16;
const NAME_HEIGHT = 36;

/** A rounded shape of one colour with a tail towards its avatar, around the things given. */
export function bubble(
  name: string,
  size: Size,
  tint: number,
  isMine: boolean,
  children: Node[],
): Node {
  const shape = group(name, {}, [
    picture('shadow', art.bubble, { y: -3, tint: 0, opacity: 22 }),
    picture('tail', art.tail, { scaleX: isMine ? -1 : 1, tint }),
    picture('ground', art.bubble, { tint }),
    ...children,
  ]);
  stretch(shape, size);
  return shape;
}

interface Size {
  width: number;
  height: number;
}

function stretch(shape: Node, size: Size): void {
  shape.set(size);
  shape.child('shadow').set(size);
  shape.child('ground').set(size);
  const tail = shape.child('tail');
  tail.set({ x: -tail.scaleX * (size.width / 2 + 2), y: size.height / 2 - 38 });
}

/** The least width that needs no more lines than the widest bubble, so that no word is left over. */
function evenWidth(words: string): number {
  const { size } = LETTERS;
  const widest = stage.visibleWidth * 0.7;
  const whole = Math.ceil(textWidth(words, size)) + 1;
  if (whole <= widest) return whole;
  const heightAt = (width: number) => text('', words, { width }, LETTERS).height;
  let width = Math.floor(widest / size) * size + 1;
  const height = heightAt(width);
  while (heightAt(width - size) <= height) width -= size;
  return width;
}

/** A bubble of the size of its text. */
export function wordBubble(words: string, theme: Theme, isMine: boolean): Node {
  const color = isMine ? 0xffffff : theme.ink;
  const label = text('contentStr', words, { width: evenWidth(words) }, { ...LETTERS, color });
  const tint = isMine ? theme.accent : theme.paper;
  const shape = bubble('chatBg', around(label), tint, isMine, [label]);
  shape.add(Words, { words });
  return shape;
}

const around = ({ width, height }: Node): Size => ({
  width: width + PADDING.x * 2,
  height: height + PADDING.y * 2,
});

class Words extends Component {
  words = '';

  /** Breaks the lines anew for the width that the window has now. */
  wrap(): void {
    const label = this.node.child('contentStr').set({ width: evenWidth(this.words) });
    labelOf(label).fit();
    stretch(this.node, around(label));
  }
}

/** Three dots that hop while the partner writes. */
export function writingBubble(theme: Theme): Node {
  const dots = [0, 1, 2].map((n) => {
    const dot = picture('dot', ui.disc, {
      x: n * 26 - 26,
      width: 15,
      height: 15,
      tint: theme.faintInk,
    });
    tween(dot)
      .delay(n * 0.1)
      .to(0.15, { y: 9 }, 'quadOut')
      .to(0.15, { y: 0 }, 'quadIn')
      .delay(0.3 - n * 0.1)
      .repeat()
      .start();
    return dot;
  });
  return bubble('writing', { width: 130, height: 84 }, theme.paper, false, dots);
}

export interface Message {
  isMine: boolean;
  avatar: Node;
  body: Node;
  /** Shown above the bubble. */
  name?: string | undefined;
  /** Whether it springs out of its avatar. */
  isNew: boolean;
}

/** A row of the conversation: the avatar at the edge of the window, and beside it what is said. */
export function messageRow({ isMine, avatar, body, name, isNew }: Message, theme: Theme): Node {
  const x = (isMine ? -1 : 1) * (AVATAR_SIZE / 2 + GAP);
  // The bubble grows from the corner at its tail.
  const corner = group('corner', { x }, [body]);
  if (isNew) glide(corner.set({ scale: 0.4 }), 0.26, { scale: 1 }, 'backOut');
  const namePlace = { x: x + Math.sign(x) * 6, anchorX: isMine ? 1 : 0 };
  const caption = name
    ? text('nameStr', name, namePlace, { size: 24, color: theme.faintInk })
    : undefined;
  const side = group('side', { width: AVATAR_SIZE }, [avatar, caption, corner]).with(
    Fasten,
    isMine ? { right: MARGIN } : { left: MARGIN },
  );
  const row = group(isMine ? 'contentItemRight' : 'contentItemLeft', { width: FULL_WIDTH }, [side]);
  row.add(MessageRow, { side, avatar, caption, corner, body }).arrange();
  return row;
}

class MessageRow extends Component {
  side!: Node;
  avatar!: Node;
  caption: Node | undefined;
  corner!: Node;
  body!: Node;

  override onLoad(): void {
    stage.followSize(this);
  }

  onResize(): void {
    this.body.get(Words)?.wrap();
    this.arrange();
  }

  arrange(): void {
    const { side, avatar, caption, corner, body } = this;
    const above = caption ? NAME_HEIGHT : 14;
    const height = Math.max(above + body.height, AVATAR_SIZE);
    this.node.height = height;
    side.height = height;
    avatar.y = (height - AVATAR_SIZE) / 2;
    caption?.set({ y: height / 2 - 16 });
    corner.y = height / 2 - above;
    body.set({ x: (Math.sign(corner.x) * body.width) / 2, y: -body.height / 2 });
  }
}
