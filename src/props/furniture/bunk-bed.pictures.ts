import { pictures } from '../../../art/drawing';
import { bodyOnFloor, contactShadow } from '../../../art/furniture/carpentry';
import { box, mirrored, repeat, stroke } from '../../../art/shapes';
import { BASE, DEEP, LIGHT, SHADE } from '../../../art/tones';

const rail = (y: number) => box(-196, y, 392, 22, 4, SHADE) + box(-196, y, 392, 17, 4, BASE);
const post = (x: number, width: number, top: number, bottom = 0) =>
  box(x, top, width, bottom - top, width / 2, SHADE) +
  box(x, top, width - 5, bottom - top - 2, width / 2, LIGHT);

export default pictures({
  back: bodyOnFloor(
    444,
    480,
    contactShadow(410, 40),
    mirrored(
      0,
      stroke('M-176 -36V-468', DEEP, 15) +
        stroke('M-200 -420l24 -32M-200 -380l24 -32M-200 -140l24 -32M-200 -100l24 -32', SHADE, 10),
    ),
    stroke('M-176 -446H176', DEEP, 10),
  ),
  front: bodyOnFloor(
    444,
    480,
    rail(-42),
    rail(-312),
    mirrored(0, post(-211, 20, -446)),
    repeat(
      5,
      (i) => box(108, -290 + i * 56, 70, 12, 3, SHADE) + box(108, -290 + i * 56, 70, 8, 3, BASE),
    ),
    post(100, 14, -372, 6),
    post(170, 14, -372, 6),
  ),
});
