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
    540,
    contactShadow(410, 40),
    mirrored(
      0,
      stroke('M-176 -36V-528', DEEP, 15) +
        stroke('M-200 -480l24 -32M-200 -440l24 -32M-200 -140l24 -32M-200 -100l24 -32', SHADE, 10),
    ),
    stroke('M-176 -506H176', DEEP, 10),
  ),
  front: bodyOnFloor(
    444,
    540,
    rail(-42),
    rail(-372),
    mirrored(0, post(-211, 20, -506)),
    repeat(
      6,
      (i) => box(124, -346 + i * 56, 60, 12, 3, SHADE) + box(124, -346 + i * 56, 60, 8, 3, BASE),
    ),
    post(116, 14, -420, 6),
    post(176, 14, -420, 6),
  ),
});
