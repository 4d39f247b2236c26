import { combine, pictures } from '../../../art/drawing';
import {
  bodyOnFloor,
  carcass,
  front,
  hollow,
  knob,
  panel,
  pull,
} from '../../../art/furniture/carpentry';
import { box } from '../../../art/shapes';
import { BASE, DEEP, SHADE } from '../../../art/tones';

export default pictures({
  chest: bodyOnFloor(184, 244, carcass(160, 220, 16)),
  nightstand: bodyOnFloor(184, 130, carcass(156, 106, 26)),
  tvStand: bodyOnFloor(334, 120, carcass(308, 96, 16)),
  cupboard: bodyOnFloor(228, 180, carcass(204, 156, 16), hollow(-90, -140, 180, 114)),
  door: combine(92, 118, box(84, 0, 8, 118, 0, DEEP), front(91, 118), panel(12, 13, 58, 90)),
  doorBack: combine(92, 118, box(0, 0, 92, 118, 5, BASE), box(8, 8, 76, 102, 3, SHADE)),
  doorKnob: combine(92, 118, knob(80, 52, 6.5)),
  wideDoor: combine(184, 118, front(183, 118), panel(14, 13, 138, 90)),
  wideDoorBack: combine(184, 118, box(0, 0, 184, 118, 5, BASE), box(8, 8, 168, 102, 3, SHADE)),
  wideDoorPull: combine(184, 118, pull(168, 36, 44)),
});
