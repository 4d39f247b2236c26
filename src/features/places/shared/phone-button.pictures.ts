/*
 * Draws the two messenger icons for phone-button.ts, a phone and a dove with a letter, each on a
 * 92 × 92 canvas and painted from back to front.
 */
import { combine, pictures, place } from '../../../../art/drawing';
import { thing } from '../../../../art/emoji';
import { down } from '../../../../art/paint';
import { box, disc, repeat, shape, stroke } from '../../../../art/shapes';
import { INK, RED } from '../../../../art/ui';

/**
 * The phone's dots fall at x 37, 46 and 55, centred in its chat bubble. In the bird, the opening
 * and closing group strings must enclose the letter's parts, which are turned together by 14
 * degrees.
 */
export default pictures({
  phone: combine(
    92,
    92,
    box(15, 0, 62, 92, 14, '#fff'),
    box(18, 3, 56, 86, 11, '#3c4360'),
    box(22, 8, 48, 76, 7, down('#6fc3f5', '#4a86e8')),
    box(38, 8, 16, 5, 2.5, '#3c4360'),
    box(28, 30, 36, 26, 10, '#fff') + shape('M34 54v10l11-10Z', '#fff'),
    repeat(3, (i) => disc(37 + i * 9, 43, 3, '#4a86e8')),
  ),
  bird: combine(
    92,
    92,
    place(thing('dove', { size: 88 }), 2, 0),
    `<g transform="rotate(-14 34 72)">`,
    box(12, 60, 44, 28, 5, INK) + box(14, 62, 40, 24, 3, '#fff3da'),
    stroke('M16 64L34 76L52 64', '#c88a48', 2) + disc(34, 76, 5, RED),
    '</g>',
  ),
});
