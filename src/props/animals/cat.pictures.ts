/*
 * Draws what makes the doll a cat: pointed ears, a raised tail, stripes, muzzle and a nose that
 * brings the whiskers along.
 */
import { jointed, pictures } from '../../../art/drawing';
import { faint, oval, shape, stroke } from '../../../art/shapes';
import { BASE, edged, LIGHT } from '../../../art/tones';

/**
 * A bare line that begins at the root of the tail, the point it swings about; the stroke gives it
 * its thickness of 14.
 */
const TAIL = 'M0 0C-30 -2 -34 -24 -27 -42S-26 -68 -38 -70';

/**
 * Marks, muzzle and nose are measured from the middle of the head or body, where animal.ts lays
 * them.
 */
export default pictures({
  ear: jointed(43, edged(shape('M-12 22Q-21 -10 -11 -31q3 -4 7 -1Q14 -18 20 10Z', LIGHT))),
  innerEar: jointed(40, shape('M-10 -2Q-11 -14 -7 -23Q4 -15 9 -5Z', '#f7a8a8')),
  tail: jointed(83, edged(stroke(TAIL, BASE, 14))),
  faceMarks: jointed(52, stroke('M-7 -38l2 12M6 -39v16M19 -37l-2 11M-46 -2h9M-46 8h8', LIGHT, 5)),
  backMarks: jointed(58, stroke('M-34 -23q5 7 4 15M-16 -29q5 9 3 20M3 -31q4 8 2 17', LIGHT, 7)),
  muzzle: jointed(
    52,
    shape('M6 -6Q12 10 27 14Q38 28 22 35Q6 40 -11 35Q-27 28 -15 14Q0 10 6 -6Z', LIGHT),
  ),
  nose: jointed(
    66,
    faint(0.55, stroke('M-30 19l-24 -2M-30 25l-22 6M40 19l20 -2M40 25l18 6', '#5a4038', 1.6)),
    shape('M0 11h12q2 2 -6 8q-8 -6 -6 -8Z', '#ee7b88'),
    faint(0.6, oval(5, 12.5, 2.5, 1, '#ffffff')),
  ),
});
