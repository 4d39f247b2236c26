import { combine, pictures } from '../../../art/drawing';
import { onFloor, soft } from '../../../art/furniture/carpentry';
import { box, disc, faint, oval, shape } from '../../../art/shapes';
import { BASE, DEEP, LIGHT, SHADE } from '../../../art/tones';

export default pictures({
  body: onFloor(
    256,
    176,
    faint(0.2, oval(0, 0, 66, 8, '#000000')),
    box(-13, -26, 26, 22, 0, DEEP),
    box(-52, -9, 104, 10, 5, BASE),
    box(-126, -174, 252, 152, 11, SHADE),
    box(-126, -174, 252, 147, 11, LIGHT),
  ),
  glass: onFloor(
    256,
    176,
    box(-116, -164, 232, 128, 4, '#2b3040'),
    faint(0.09, shape('M-30 -164h56L-44 -36h-56ZM40 -164h16L-14 -36h-16Z', '#ffffff')),
    disc(106, -30, 2.5, '#ff7a66'),
  ),
  programme: combine(
    232,
    128,
    box(0, 0, 232, 128, 4, '#9fe0f7'),
    disc(190, 30, 17, '#ffdf5e'),
    box(26, 24, 56, 18, 9, '#ffffff'),
    disc(52, 24, 13, '#ffffff'),
    shape('M0 96Q56 52 124 92T232 80V128H0Z', '#8fd46a'),
    shape('M0 116Q110 90 232 114V128H0Z', '#5fb556'),
    box(136, 72, 44, 32, 2, '#fff3d8'),
    soft('M132 72l26 -20l26 20Z', '#ee6f5c', 2),
    box(152, 84, 13, 20, 3, '#a8663c'),
  ),
});
