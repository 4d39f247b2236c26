/*
 * Draws what makes the doll a dog: hanging ears, patches, a muzzle with a blaze up the forehead,
 * and a dark nose.
 */
import { jointed, pictures } from '../../../art/drawing';
import { faint, oval, shape } from '../../../art/shapes';
import { BASE, edged, LIGHT } from '../../../art/tones';

/**
 * Drawn twice in the ear, first as a faint black copy 2 right and 3 down, then in its own tone,
 * which leaves a soft shadow along one side.
 */
const EAR = 'M8 -6C-10 -14 -28 8 -29 32C-29 50 -10 52 -4 36S12 6 8 -6Z';

export default pictures({
  ear: jointed(
    59,
    edged(
      faint(0.12, `<g transform="translate(2 3)">${shape(EAR, '#000000')}</g>`),
      shape(EAR, LIGHT),
    ),
  ),
  tail: jointed(
    63,
    edged(shape('M4 8C-26 8 -42 -18 -30 -46q3 -4 5 0C-20 -26 -10 -14 8 -10Z', BASE)),
  ),
  faceMarks: jointed(52, oval(26, -5, 16, 18, LIGHT)),
  backMarks: jointed(58, shape('M-44 -21Q-26 -36 8 -35C10 -4 -36 2 -44 -21Z', LIGHT)),
  muzzle: jointed(52, shape('M2 -41h8Q8 -4 22 6C42 14 38 39 7 39S-26 14 -9 6Q4 -4 2 -41Z', LIGHT)),
  nose: jointed(
    30,
    shape('M-3 9Q7 4 17 9Q17 18 7 20Q-3 18 -3 9Z', '#3a2420'),
    oval(4, 9.5, 3.5, 1.7, '#8c7672'),
  ),
});
