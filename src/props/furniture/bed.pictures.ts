import { combine, pictures } from '../../../art/drawing';
import { bodyOnFloor, contactShadow, soft } from '../../../art/furniture/carpentry';
import { box, disc, faint, repeat, shape, stroke } from '../../../art/shapes';
import { BASE, DEEP, LIGHT, SHADE } from '../../../art/tones';

/** The head or the foot of a bed, at the left: a board between a far post and a near one. */
const board = (height: number) =>
  stroke(`M-164 -36V${-height - 30}`, DEEP, 15) +
  soft(`M-202 -40V${18 - height}Q-190 ${-height - 34} -166 ${-height - 20}V-70Z`, SHADE) +
  soft(`M-186 -60V${22 - height}Q-182 ${-height - 4} -174 ${-height - 2}V-70Z`, BASE, 2) +
  disc(-164, -height - 36, 10, SHADE);
const post = (height: number) =>
  box(-211, -height, 20, height, 6, SHADE) +
  box(-211, -height, 14, height - 2, 6, BASE) +
  disc(-201, -height - 7, 13, SHADE) +
  disc(-202, -height - 9, 11, LIGHT);
const atFoot = (svg: string) => `<g transform="scale(-1 1)">${svg}</g>`;

export default pictures({
  frame: bodyOnFloor(
    444,
    212,
    contactShadow(410, 40),
    faint(0.25, box(-190, -40, 380, 36, 0, '#000000')),
    board(160),
    atFoot(board(88)),
  ),
  posts: bodyOnFloor(444, 210, post(160), atFoot(post(88))),
  valance: combine(
    384,
    60,
    shape(`M0 18H384V52${repeat(12, () => 'q-16 12 -32 0')}Z`, SHADE),
    repeat(12, (i) => shape(`M${i * 32 + 8} 18h16l4 36q-12 6 -24 0Z`, BASE)),
    box(0, 16, 384, 9, 3, LIGHT),
  ),
});
