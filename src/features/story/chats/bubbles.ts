import { ui } from '../../../core/pictures';
import { Fasten, type Node, stage, textWidth, tween } from '../../../engine';
import { group, picture, text } from '../../../ui/build';
import { AVATAR_SIZE } from './avatar';
import { FULL_WIDTH } from './page';
import art from './pictures';
import type { Theme } from './themes';

const LETTERS = { size: 32, lineHeight: 44, align: 'left', overflow: 'wrap' } as const;
const PADDING = { x: 24, y: 20 };
const MARGIN = 10;
/** Between the avatar and its bubble, for the tail. */
const GAP = 16;
const NAME_HEIGHT = 36;

/** A rounded shape of one colour with a tail towards its avatar, around the things given. */
export function bubble(
  name: string,
  size: { width: number; height: number },
  tint: number,
  isMine: boolean,
  children: Node[],
): Node {
  const sign = isMine ? 1 : -1;
  const tail = { x: sign * (size.width / 2 + 2), y: size.height / 2 - 38, scaleX: -sign, tint };
  return group(name, size, [
    picture('shadow', art.bubble, { ...size, y: -3, tint: 0, opacity: 22 }),
    picture('tail', art.tail, tail),
    picture('ground', art.bubble, { ...size, tint }),
    ...children,
  ]);
}

/** The least width that needs no more lines than the widest bubble, so that no word is left over. */
function evenWidth(words: string): number {
  const { size } = LETTERS;
  const widest = Math.min(stage.visibleWidth * 0.7, stage.visibleWidth - 230);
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
  const width = evenWidth(words);
  const color = isMine ? 0xffffff : theme.ink;
  const label = text('contentStr', words, { width }, { ...LETTERS, color });
  const size = { width: width + PADDING.x * 2, height: label.height + PADDING.y * 2 };
  return bubble('chatBg', size, isMine ? theme.accent : theme.paper, isMine, [label]);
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
  const inward = isMine ? -1 : 1;
  const above = name ? NAME_HEIGHT : 14;
  const height = Math.max(above + body.height, AVATAR_SIZE);
  const x = inward * (AVATAR_SIZE / 2 + GAP);
  // The bubble grows from the corner at its tail.
  const corner = group('corner', { x, y: height / 2 - above }, [
    body.set({ x: (inward * body.width) / 2, y: -body.height / 2 }),
  ]);
  if (isNew)
    tween(corner.set({ scale: 0.4 }))
      .to(0.26, { scale: 1 }, 'backOut')
      .start();
  const namePlace = { x: x + inward * 6, y: height / 2 - 16, anchorX: isMine ? 1 : 0 };
  const side = group('side', { width: AVATAR_SIZE, height }, [
    avatar.set({ y: (height - AVATAR_SIZE) / 2 }),
    name ? text('nameStr', name, namePlace, { size: 24, color: theme.faintInk }) : undefined,
    corner,
  ]).with(Fasten, isMine ? { right: MARGIN } : { left: MARGIN });
  return group(isMine ? 'contentItemRight' : 'contentItemLeft', { width: FULL_WIDTH, height }, [
    side,
  ]);
}
