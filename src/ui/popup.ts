import { Blocker, HEIGHT, Node, tween } from '../engine';
import { picture, text } from './build';

/** Dims and blocks everything beneath. */
export function curtain(opacity = 170): Node {
  return picture('curtain', 'CommonRes/ui/white', {
    width: 1000,
    height: HEIGHT,
    tint: 0x000000,
    opacity,
  }).with(Blocker);
}

const TITLE = { size: 40, bold: true, color: 0xffffff, outlineWidth: 5, outlineColor: 0x8c231d };

/** A popup: a board with a ribbon, which grows into place over the dimmed screen. */
export function popup(
  name: string,
  title: string,
  size: { width: number; height: number },
  children: Node[],
): Node {
  const board = picture('board', 'CommonRes/ui/panel', size).addChildren(
    picture('ribbon', 'CommonRes/ui/ribbon', {
      y: size.height / 2 - 6,
      width: Math.max(title.length * 44 + 170, 320),
    }).addChildren(text('title', title, { y: 6 }, TITLE)),
    ...children,
  );
  board.scale = 0.6;
  tween(board).to(0.22, { scale: 1 }, 'backOut').start();
  return new Node(name).addChildren(curtain(), board);
}
