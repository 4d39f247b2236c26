import { ui } from '../../core/pictures';
import { HEIGHT, type Node, type Picture } from '../../engine';
import { picture } from '../../ui/build';

/** Where the middle of a strip lies: at the lower edge, which leaves the picture to the people. */
export const STRIP_Y = -HEIGHT / 2 + 90;

/** The dark band behind a strip, as wide as any screen. */
export const tray = (): Node =>
  picture('tray', ui.white, { y: -6, width: 1000, height: 172, tint: 0x2c1a12, opacity: 232 });

/** A picture as large as it fits into a square. */
export function fitted(name: string, shown: Picture, side: number): Node {
  const share = side / Math.max(shown.width, shown.height);
  return picture(name, shown, { width: shown.width * share, height: shown.height * share });
}
