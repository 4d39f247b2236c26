import { type Node, tween } from '../../../../engine';
import { picture } from '../../../../ui/build';
import art from './pictures';

const COLOURS = [0xff7a6c, 0xffd85a, 0x7cd2f8, 0xff9cc4];

/** The nth balloon of the welcome; it sways on its string. */
export function balloon(nth: number): Node {
  const node = picture('气球', art.balloon, {
    anchorY: 0,
    tint: COLOURS[nth % COLOURS.length] ?? 0,
  });
  const seconds = 1.2 + nth * 0.17;
  const sway = tween(node).to(seconds, { angle: 6 }, 'sineInOut');
  sway.to(seconds, { angle: -6 }, 'sineInOut').repeat().start();
  return node;
}
