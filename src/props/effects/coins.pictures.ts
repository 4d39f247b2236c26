/*
 * Draws a gold coin with a dark rim, a square in its middle and a glint.
 */
import { jointed, pictures } from '../../../art/drawing';
import { box, disc, stroke } from '../../../art/shapes';

export default pictures({
  coin: jointed(
    24,
    disc(0, 0, 23, '#c9861c'),
    disc(0, -1, 20.5, '#ffd84f'),
    disc(0, -1, 15, '#f2b32e'),
    box(-6, -7, 12, 12, 2, '#b9741a'),
    stroke('M-16 -8q3 -8 11 -10', '#fff6c8', 3),
  ),
});
