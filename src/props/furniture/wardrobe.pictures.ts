import { darker, lighter } from '../../../art/colour';
import { combine, pictures } from '../../../art/drawing';
import {
  bodyOnFloor,
  carcass,
  front,
  hollow,
  knob,
  onFloor,
  panel,
  pull,
  soft,
} from '../../../art/furniture/carpentry';
import { box, shape, stroke } from '../../../art/shapes';
import { BASE, DEEP, SHADE } from '../../../art/tones';

const CLOTHES = ['#d9645a', '#f2d49b', '#5f93ad', '#7fa06a'];

/** A shirt on its hanger. */
const shirt = (x: number, colour: string, length: number) =>
  stroke(`M${x} -312v-14q8 -4 2 -11`, '#d8d2cc', 2.5) +
  soft(
    `M${x} -312l26 12l5 48l-10 2V${length - 312}h-42V-250l-10 -2l5 -48Z`,
    darker(colour, 0.14),
    3,
  ) +
  soft(`M${x} -312l19 9V${length - 314}h-38V-303Z`, colour, 2) +
  stroke(`M${x - 9} -308l9 12l9 -12`, lighter(colour, 0.6), 4);

export default pictures({
  body: bodyOnFloor(
    284,
    458,
    carcass(256, 434, 18),
    hollow(-116, -416, 232, 386),
    box(-116, -352, 232, 9, 0, SHADE),
    shape('M-116 -352l10 -6h212l10 6Z', BASE),
  ),
  clothes: onFloor(
    284,
    458,
    stroke('M-110 -332H110', '#e9dfd2', 5),
    ...CLOTHES.map((colour, i) => shirt(-78 + i * 30, colour, 110 + ((i * 2) % 3) * 26)),
  ),
  door: combine(
    118,
    392,
    box(110, 0, 8, 392, 0, DEEP),
    front(117, 392),
    panel(15, 20, 76, 226),
    panel(15, 264, 76, 106),
  ),
  doorBack: combine(118, 392, box(0, 0, 118, 392, 5, BASE), box(10, 12, 98, 368, 3, SHADE)),
  handle: combine(118, 392, knob(104, 238, 7)),
  wideDoor: combine(236, 392, front(235, 392), panel(16, 20, 188, 226), panel(16, 264, 188, 106)),
  wideDoorBack: combine(236, 392, box(0, 0, 236, 392, 5, BASE), box(10, 12, 216, 368, 3, SHADE)),
  wideDoorPull: combine(236, 392, pull(220, 50, 250)),
});
