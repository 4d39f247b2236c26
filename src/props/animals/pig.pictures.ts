import { jointed, pictures } from '../../../art/drawing';
import { faint, oval, shape, stroke } from '../../../art/shapes';
import { LIGHT, SHADE } from '../../../art/tones';

export default pictures({
  ear: jointed(
    36,
    shape('M-16 10Q-26 -8 -19 -24Q8 -26 18 0Z', LIGHT),
    shape('M-19 -24Q-4 -25 4 -18Q-10 -10 -24 -4Q-23 -16 -19 -24Z', SHADE),
  ),
  tail: jointed(40, stroke('M0 0C-22 2 -30 -18 -18 -20C-6 -20 -12 0 -32 -12', SHADE, 6)),
  faceMarks: jointed(52, stroke('M0 -32q6 -3 12 0', LIGHT, 3)),
  backMarks: jointed(58, oval(-26, -14, 13, 10, LIGHT), oval(-3, -23, 7, 5, LIGHT)),
  muzzle: jointed(40, oval(8, 15, 20, 14.5, SHADE), oval(9, 13.5, 19, 13, LIGHT)),
  nose: jointed(30, faint(0.6, oval(2, 14, 3, 5, '#7a2a2e'), oval(16, 14, 3, 5, '#7a2a2e'))),
});
