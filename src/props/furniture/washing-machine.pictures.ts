import { combine, jointed, pictures } from '../../../art/drawing';
import { bodyOnFloor, contactShadow, onFloor, soft } from '../../../art/furniture/carpentry';
import { box, disc, faint, mirrored, repeat, stroke } from '../../../art/shapes';
import { BASE, HOLLOW, LIGHT, SHADE } from '../../../art/tones';

const ring = (radius: number, width: number, colour: string) =>
  stroke(`M56 ${56 - radius}a${radius} ${radius} 0 1 0 0.01 0`, colour, width);

export default pictures({
  body: bodyOnFloor(
    184,
    208,
    contactShadow(156),
    mirrored(0, box(-66, -12, 22, 12, 4, HOLLOW)),
    soft('M-73 -170V-180L-62 -199H62L73 -180V-170Z', LIGHT, 6),
    box(-79, -186, 158, 178, 11, SHADE),
    box(-79, -186, 158, 170, 11, BASE),
    box(-79, -146, 158, 3, 0, SHADE),
    box(-68, -175, 42, 20, 4, SHADE),
    box(-66, -174, 38, 15, 3, LIGHT),
  ),
  trim: onFloor(
    184,
    208,
    disc(0, -165, 13, '#9aa3ae'),
    disc(0, -166, 11, '#f4f6f8'),
    stroke('M0 -166l4 -7', '#e8705a', 3),
    box(24, -174, 44, 18, 4, '#34505c'),
    repeat(3, (i) => box(31 + i * 11, -168, 8, 6, 2, '#8ff0c4')),
    disc(0, -80, 50, '#8b96a4'),
    disc(0, -80, 43, '#3d4859'),
    disc(0, -78, 30, '#566377'),
    repeat(8, (i) => `<g transform="rotate(${i * 45} 0 -78)">${disc(0, -98, 2.5, '#3d4859')}</g>`),
  ),
  laundry: jointed(
    44,
    disc(0, 0, 42, '#6cbfe8'),
    stroke('M-26 8Q-26 -22 2 -26', '#ee7a6a', 17),
    stroke('M26 -6Q28 18 4 26', '#f7d060', 17),
    disc(0, 0, 8, '#ffffff'),
    disc(-18, 27, 7, '#ffffff'),
    disc(22, -25, 6, '#ffffff'),
  ),
  door: combine(112, 112, ring(48, 15, SHADE), ring(48, 9, LIGHT)),
  glass: combine(
    112,
    112,
    faint(0.33, disc(56, 56, 41, '#a8e0ff')),
    faint(0.7, stroke('M28 50q4 -20 24 -23', '#ffffff', 6)),
    box(99, 42, 11, 28, 5, '#9aa3ae'),
  ),
});
