import { ui } from '../../core/pictures';
import { HEIGHT, type Node, type Picture } from '../../engine';
import { picture, text } from '../../ui/build';
import { AboveBubbles } from '../../ui/speech-bubble';

/** Where the middle of a strip lies: at the lower edge, which leaves the picture to the people. */
export const STRIP_Y = -HEIGHT / 2 + 90;

/** The dark band behind a strip, as wide as any screen. */
export const tray = (): Node =>
  picture('tray', ui.white, {
    y: -6,
    width: 1000,
    height: 172,
    tint: 0x2c1a12,
    opacity: 232,
  }).with(AboveBubbles);

const NOTE = { size: 26, bold: true, color: 0xffffff, outlineWidth: 5, outlineColor: 0x3a2218 };

/** What to do with a strip, over its upper edge. */
export const stripNote = (words: string): Node => text('提示', words, { y: 100 }, NOTE);

/** A picture as large as it fits into a square. */
export function fitted(name: string, shown: Picture, side: number): Node {
  const share = side / Math.max(shown.width, shown.height);
  return picture(name, shown, { width: shown.width * share, height: shown.height * share });
}
