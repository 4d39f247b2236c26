import { combine, pictures } from '../../../art/drawing';
import { bodyOnFloor, front, knob, onFloor, panel } from '../../../art/furniture/carpentry';
import { box, disc, faint, shape } from '../../../art/shapes';
import { DEEP, LIGHT, SHADE } from '../../../art/tones';

export default pictures({
  frame: bodyOnFloor(
    220,
    432,
    faint(0.16, box(-106, -8, 212, 16, 8, '#000000')),
    box(-102, -420, 204, 420, 4, DEEP),
    box(-102, -420, 199, 420, 4, LIGHT),
    box(-94, -412, 188, 412, 2, SHADE),
    box(-107, -428, 214, 14, 4, SHADE),
    box(-107, -428, 214, 10, 4, LIGHT),
  ),
  beyond: onFloor(
    220,
    432,
    box(-85, -400, 170, 400, 0, '#5c4650'),
    box(-85, -56, 170, 56, 0, '#86665f'),
    box(-85, -66, 170, 10, 0, '#48353e'),
    faint(0.22, shape('M-85 0V-400H85V0L71 -12V-384H-71V-12Z', '#1c0e14')),
  ),
  leaf: combine(170, 400, front(170, 400, 2), panel(26, 28, 112, 168), panel(26, 246, 112, 124)),
  handle: combine(
    170,
    400,
    box(140, 204, 18, 46, 8, '#ab7425'),
    disc(149, 239, 3, '#4a2c14'),
    knob(149, 218, 10),
  ),
});
