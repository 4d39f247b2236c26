import { pictures } from '../../../art/drawing';
import { bodyOnFloor, contactShadow, legs, slab, soft } from '../../../art/furniture/carpentry';
import { box, disc, mirrored, oval, stroke } from '../../../art/shapes';
import { BASE, DEEP, HOLLOW, LIGHT, SHADE } from '../../../art/tones';

const cushion = (x: number, width: number) =>
  box(x, -86, width, 56, 14, SHADE) +
  box(x, -86, width, 50, 14, BASE) +
  box(x + 2, -86, width - 4, 28, 13, LIGHT);
const backrest = (x: number, width: number) =>
  box(x, -176, width, 104, 24, SHADE) +
  box(x, -176, width, 88, 24, LIGHT) +
  box(x, -171, width, 85, 24, BASE) +
  disc(x + width * 0.33, -130, 4, DEEP) +
  disc(x + width * 0.67, -130, 4, DEEP);

export default pictures({
  chair: bodyOnFloor(
    140,
    196,
    contactShadow(92),
    legs(92, 48, 14),
    box(-42, -28, 84, 7, 3, SHADE),
    stroke('M-24 -70L-32 -184', DEEP, 11),
    soft('M-52 -166L-32 -182L-30 -150L-50 -134Z', LIGHT, 3),
    soft('M-48 -110L-28 -126L-27 -114L-47 -98Z', LIGHT, 3),
    slab(104, -54, 13, 22),
    stroke('M-44 -54L-54 -170', SHADE, 13),
    stroke('M-45 -56L-55 -171', BASE, 9),
  ),
  stool: bodyOnFloor(
    120,
    80,
    contactShadow(78),
    legs(80, 50, 14),
    box(-36, -26, 72, 7, 3, SHADE),
    oval(0, -52, 48, 14, SHADE),
    box(-48, -61, 96, 9, 0, SHADE),
    oval(0, -61, 48, 14, LIGHT),
  ),
  sofa: bodyOnFloor(
    404,
    180,
    contactShadow(372, 26),
    mirrored(0, box(-168, -16, 20, 16, 5, HOLLOW)),
    box(-166, -164, 332, 140, 26, DEEP),
    backrest(-148, 147),
    backrest(1, 147),
    box(-170, -44, 340, 32, 8, DEEP),
    box(-170, -44, 340, 27, 8, SHADE),
    cushion(-146, 145),
    cushion(1, 145),
    mirrored(
      0,
      box(-184, -126, 44, 90, 21, LIGHT) +
        box(-190, -106, 50, 94, 20, SHADE) +
        box(-190, -106, 45, 88, 20, BASE) +
        stroke('M-176 -84a9 9 0 1 1 9 9', SHADE, 3),
    ),
  ),
});
