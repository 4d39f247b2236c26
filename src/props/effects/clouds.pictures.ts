/*
 * Draws a puff and a wavy line of smell, both pale enough to be coloured.
 */
import { jointed, pictures } from '../../../art/drawing';
import { disc, stroke } from '../../../art/shapes';

/**
 * `less` shrinks the discs but not their distances. In the puff the white cloud meets the grey one
 * at the top (-39) and ends 6 short of it below (32 against 38), which leaves a shaded underside.
 */
const cloud = (x: number, y: number, less: number, fill: string) =>
  disc(x - 20, y + 6, 23 - less, fill) +
  disc(x + 20, y + 8, 22 - less, fill) +
  disc(x + 6, y - 14, 25 - less, fill) +
  disc(x - 14, y - 12, 20 - less, fill) +
  disc(x, y + 15, 23 - less, fill);

export default pictures({
  puff: jointed(46, cloud(0, 0, 0, '#e4dfe2'), cloud(-1, -3, 3, '#ffffff')),
  whiff: jointed(40, stroke('M0 34q-16 -12 0 -23t0 -23t0 -22', '#ffffff', 7)),
});
