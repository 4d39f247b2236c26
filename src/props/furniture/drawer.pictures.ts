import { combine, pictures } from '../../../art/drawing';
import { front, knob, panel } from '../../../art/furniture/carpentry';
import { shape } from '../../../art/shapes';
import { DEEP, HOLLOW, LIGHT } from '../../../art/tones';

export default pictures({
  front: combine(140, 60, front(140, 60), panel(12, 11, 116, 36)),
  knob: combine(140, 60, knob(70, 29)),
  tray: combine(
    156,
    40,
    shape('M8 0H148L155 32V40H1V32Z', LIGHT),
    shape('M14 0H142L148 32V40H8V32Z', DEEP),
    shape('M22 0H134L138 40H18Z', HOLLOW),
  ),
});
