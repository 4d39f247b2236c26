import { combine, pictures } from '../../../art/drawing';
import { carcass, front, hollow, knob, onFloor, panel } from '../../../art/furniture/carpentry';
import { box } from '../../../art/shapes';
import { BASE, DEEP, SHADE } from '../../../art/tones';

export default pictures({
  chest: onFloor(184, 240, carcass(160, 220, 16)),
  nightstand: onFloor(184, 126, carcass(156, 106, 26)),
  tvStand: onFloor(334, 116, carcass(308, 96, 16)),
  cupboard: onFloor(228, 176, carcass(204, 156, 16), hollow(-90, -140, 180, 114)),
  door: combine(92, 118, box(84, 0, 8, 118, 0, DEEP), front(91, 118), panel(12, 13, 58, 90)),
  doorBack: combine(92, 118, box(0, 0, 92, 118, 5, BASE), box(8, 8, 76, 102, 3, SHADE)),
  doorKnob: combine(92, 118, knob(80, 52, 6.5)),
});
