/*
 * Draws what makes the doll a pig: folded ears, a curly tail, patches and a broad snout.
 */
import { jointed, pictures } from '../../../art/drawing';
import { oval, shape, stroke } from '../../../art/shapes';
import { edged, LIGHT } from '../../../art/tones';

/** A tone that turns any skin rosier. */
const ROSY = '#fbcdd0';

/**
 * There is no `innerEar` or `muzzle`, which a species may leave out. The fold is part of the ear
 * picture instead, and its rosy tone mixes with the colour of the fur.
 */
export default pictures({
  ear: jointed(
    39,
    edged(
      shape('M-12 16Q-26 -6 -19 -24Q8 -26 20 6Z', LIGHT),
      shape('M-19 -24Q-4 -25 4 -18Q-8 -6 -25 -2Q-24 -16 -19 -24Z', ROSY),
    ),
  ),
  tail: jointed(43, edged(stroke('M0 0C-22 2 -30 -18 -18 -20C-6 -20 -12 0 -32 -12', ROSY, 6))),
  faceMarks: jointed(52, stroke('M0 -32q6 -3 12 0', LIGHT, 3)),
  backMarks: jointed(58, oval(-26, -14, 13, 10, LIGHT), oval(-3, -23, 7, 5, LIGHT)),
  nose: jointed(
    30,
    oval(7, 13.5, 17, 12, '#e07f88'),
    oval(7.5, 12, 16, 10.5, '#fb9fa4'),
    oval(1.5, 12.5, 2.6, 4.2, '#a8505a'),
    oval(13.5, 12.5, 2.6, 4.2, '#a8505a'),
  ),
});
