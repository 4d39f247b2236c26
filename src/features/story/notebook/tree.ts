import { Button, type Node, type Picture, pictureNamed, tween } from '../../../engine';
import { CHAPTERS } from '../../../rules';
import { group, picture, text } from '../../../ui/build';
import photos from './chapters.pictures';
import art from './pictures';

const NODE_COUNT = 18;
/** Nodes that don't read their chapter's title. The last two have no chapter yet. */
const TITLES: Record<number, string> = {
  8: '开启第二章',
  16: '开启第三章',
  17: '母仪天下',
  18: '楚氏一族',
};
const CARD = { width: 226, height: 206 };
const PHOTO = { y: 21, width: 206, height: 147 };
/** How a chapter looks that hasn't been reached: like a photo that is still developing. */
export const FADED = { tint: 0xc09868, opacity: 85 };

/** The picture of the node at that position, counted from 0. */
export const photoOf = (position: number) => pictureNamed(photos, `${position + 1}`) as Picture;

function chapterNode(position: number, onTap: (value: string) => void): Node {
  const number = position + 1;
  const title = TITLES[number] ?? CHAPTERS[position]?.nameStr ?? '';
  const isRight = position % 2 === 1;
  const place = {
    ...CARD,
    x: isRight ? 130 : -130,
    y: -(Math.floor(position / 2) + 0.55) * art.bough.height,
    angle: [2, -2, -1.5, 2.5][position % 4] as number,
  };
  return group(`node${number}`, place, [
    picture('回忆框1', art.litFrame, { width: 240, height: 218, x: -1, y: 2, active: false }),
    picture('mount', art.mount, CARD),
    picture('photo', photoOf(position), { ...PHOTO, ...FADED, x: -1 }),
    text('title', title, { y: -75, opacity: 150 }, { size: 28, bold: true }),
    picture('pin', art.pin, { y: 104 }),
  ]).with(Button, { value: `${position}`, handler: onTap, sound: '', pressedScale: 0.96 });
}

/** Gives a chapter its frame and its colours. */
export function light(node: Node, delay: number): void {
  node.child('回忆框1').active = true;
  node.child('title').opacity = 255;
  tween(node.child('photo')).delay(delay).to(0.4, { tint: 0xffffff, opacity: 255 }).start();
}

/** The memory tree: two chapters to a bough, in reading order. They are the children of `treeNode`. */
export function memoryTree(onTap: (value: string) => void): { content: Node; treeNode: Node } {
  const { width, height } = art.bough;
  const boughs = Array.from({ length: NODE_COUNT / 2 }, (_, row) =>
    picture('bough', art.bough, { y: -row * height, anchorY: 1 }),
  );
  const chapters = Array.from({ length: NODE_COUNT }, (_, n) => chapterNode(n, onTap));
  const treeNode = group('treeNode', {}, chapters);
  const size = { width, height: boughs.length * height, anchorY: 1 };
  return { content: group('tree', size, [...boughs, treeNode]), treeNode };
}
