/*
 * Builds each object from flat shapes around the grip at (0, 0), with later pieces painted over
 * earlier ones. The baby opens its groups in one string and closes them in another, so its pieces
 * must keep their order.
 */
import type { Drawing } from '../drawing';
import { box, disc, faint, mirrored, oval, shape, stroke } from '../shapes';
import { part } from './part';

/**
 * Half a pair of scissors, with the pivot at the origin: the blade rises to the right, the handle
 * hangs to the left.
 */
const blade =
  shape('M-3 2L3-1L13-40Q15-46 9-42Q0-20-3 2Z', '#cdd7e0') +
  shape('M3-1L13-40Q15-46 12-44Q6-20 0 0Z', '#f3f7fa') +
  stroke('M1 0L-5 11', '#d0392f', 5) +
  `<ellipse cx="-9" cy="19" rx="6" ry="8" transform="rotate(20 -9 19)" fill="none" stroke="#d0392f" stroke-width="5"/>`;
/**
 * The blade leans about 18 degrees by itself. An angle of 6 makes that 24, and with the mirrored
 * half the scissors open to 48; -13 leaves 5 and a gap of 10. The disc comes last to cover the
 * pivot.
 */
const scissors = (angle: number) =>
  part(60, mirrored(0, `<g transform="rotate(${angle})">${blade}</g>`), disc(0, 0, 2.4, '#8894a0'));

/** Things in the hand; the joint is where the hand holds them. */
export const HELD: Record<string, Drawing> = {
  scissors: scissors(6),
  'scissors-shut': scissors(-13),
  phone: part(
    40,
    box(-11, -30, 22, 42, 5, '#2b2f3a'),
    box(-8.5, -26, 17, 33, 2, '#6db9ea'),
    shape('M-8.5-26H2L-8.5-6Z', '#a6daf7'),
  ),
  broom: part(
    130,
    stroke('M0-22V84', '#9b5b34', 6.5),
    faint(0.5, stroke('M-1-20V80', '#c98a58', 2)),
    shape('M-8 78H8Q10 88 25 122Q0 128-25 122Q-10 88-8 78Z', '#f3c558'),
    stroke('M-9 96L-14 119M0 94V122M9 96L14 119', '#d79b35', 2.4),
    stroke('M-8 82H8', '#d0392f', 4),
  ),
  slipper: part(
    50,
    shape('M-10-32Q0-44 10-32Q13-14 8 6Q0 14-8 6Q-13-14-10-32Z', '#e8594f'),
    shape('M-11-24Q0-32 11-24L11-10Q0-18-11-10Z', '#ffd9a8'),
  ),
  baby: part(
    70,
    '<g transform="translate(2 2) scale(1.3)">',
    shape('M-36-20Q-20-36 4-28Q36-18 36-6Q34 12 4 10Q-36 6-36-20Z', '#fff6e6'),
    shape('M4 10Q36 12 36-6Q18 6-20 2Q-8 10 4 10Z', '#ecdcc6'),
    '<g transform="translate(-2 -14)">',
    oval(-18, -9, 17, 16, '#fbd3b4'),
    stroke('M-27-7Q-24.5-4.5-22-7M-14-7Q-11.5-4.5-9-7', '#34211d', 2.2),
    stroke('M-21 0Q-18 2.5-15 0', '#96402f', 2.2),
    shape('M-31-17Q-20-29-8-22Q-14-18-18-22Q-22-17-31-17Z', '#4b352d'),
    faint(0.42, oval(-28, -2, 3, 2, '#ff7770'), oval(-8, -2, 3, 2, '#ff7770')),
    '</g></g>',
  ),
};
