/*
 * Draws the parts that the four-legged animals have in common, for animal.ts to hang together.
 * Body, legs and head are drawn in tones and get their colours from the coat there, while eyes,
 * cheeks and mouth bring fixed colours. The spare eyes and the open mouth stand in for the usual
 * ones when a clip in moves.ts swaps the picture.
 */
import { jointed, pictures } from '../../../art/drawing';
import { disc, faint, oval, shape, stroke } from '../../../art/shapes';
import { BASE, edged, LIGHT, SHADE } from '../../../art/tones';

const INK = '#3a2420';
/**
 * Draws the same eye at 19 to either side of 0. It is shifted and not mirrored, so the glints fall
 * on the same side in both: one at x + 2.5 lands at -16.5 and 21.5.
 */
const eyes = (eye: (x: number) => string) => jointed(36, eye(-19), eye(19));
/**
 * The hip is at 0 0 and the sole at y 46. animal.ts puts the near legs at y 114, and 114 + 46 =
 * 160 is its ground line, so a longer leg would sink below it.
 */
const LEG = 'M-13 -18a13 13 0 0 1 26 0L11 32q6 2 6 8t-7 6H-4q-7 0 -7 -8Z';
/**
 * From `L11 32` on, this repeats the foot of LEG, so that the paw covers it exactly when laid at
 * the same point. Change both together.
 */
const PAW = 'M-11.2 29q11 5 22.4 0L11 32q6 2 6 8t-7 6H-4q-7 0 -7 -8Z';
const TOES = stroke('M4 41v4M10 40v5', SHADE, 1.8);

/** What cats, dogs and pigs share. Each picture has its joint, or the middle of the head, at 0 0. */
export default pictures({
  shadow: jointed(72, faint(0.2, oval(0, 0, 70, 10, '#3a1a10'))),
  body: jointed(61, edged(oval(0, 0, 56, 35, BASE), oval(0, -3, 54, 32, LIGHT))),
  belly: jointed(58, shape('M-22 32Q6 8 34 6Q46 -6 55 -6A56 35 0 0 1 -22 32Z', LIGHT)),
  haunch: jointed(31, edged(oval(0, 0, 26, 25, SHADE), oval(-2, 1, 25, 24.5, LIGHT))),
  leg: jointed(51, edged(shape(LEG, BASE))),
  farLeg: jointed(51, edged(shape(LEG, SHADE))),
  paw: jointed(48, shape(PAW, LIGHT), TOES),
  farPaw: jointed(48, shape(PAW, SHADE)),
  head: jointed(
    55,
    edged(
      shape('M-50 6C-50 -26 -28 -42 0 -42S50 -26 50 6C50 32 28 42 0 42S-50 32 -50 6Z', SHADE),
      shape('M-49 4C-49 -26 -28 -42 0 -42S50 -26 50 4C50 29 28 38 1 38S-49 29 -49 4Z', LIGHT),
    ),
  ),
  cheeks: jointed(44, faint(0.4, oval(-31, 0, 8, 5, '#ff7b7b'), oval(29, 0, 7, 5, '#ff7b7b'))),
  // The pale rim keeps them readable in black fur.
  eyes: eyes(
    (x) =>
      faint(0.75, oval(x, 0, 8.8, 10.3, '#fff6e0')) +
      oval(x + 0.5, 0, 7, 8.5, INK) +
      disc(x + 2.5, -3.2, 2.9, '#ffffff') +
      disc(x - 2, 3.5, 1.3, '#ffffff'),
  ),
  eyesShut: eyes((x) => stroke(`M${x - 8} 1q8 7 16 0`, INK, 3.2)),
  eyesGlad: eyes((x) => stroke(`M${x - 8} 3q8 -10 16 0`, INK, 3.4)),
  eyesWide: eyes(
    (x) => disc(x, -1, 13, INK) + disc(x, -1, 11.4, '#ffffff') + disc(x, -1, 3.5, INK),
  ),
  mouth: jointed(14, stroke('M-10 0q5 7 10 -1q5 8 10 1M0 -1v-4', INK, 2.2)),
  mouthOpen: jointed(
    20,
    shape('M-11 0q6 2 11 -2q5 4 11 2q-1 17 -11 17t-11 -17Z', '#7a2a2e'),
    oval(0, 12, 6.5, 5, '#f7858c'),
  ),
});
