/** The cars head left, and are all drawn on 600 × 250 units. */
import { type Colour, darker, lighter } from '../../../../../art/colour';
import { centred, combine, pictures } from '../../../../../art/drawing';
import { thingAt } from '../../../../../art/emoji';
import { at, inked, rod, shadow, slab, spot } from '../../../../../art/map';
import { moved, solid } from '../../../../../art/people/part';
import { disc, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';

/**
 * Also the colour of the dark lamp sockets and the grille.
 */
const TYRE = '#383444';
const WATER = '#68c0f0';
const YELLOW = '#f8b830';

/**
 * Drawn around 0,0, so that spokes can be turned about the hub and the wheel can be placed by its
 * centre.
 */
const tyre = spot(0, 0, 50, TYRE) + spot(0, 0, 32, '#d8e0e8');
/**
 * Five spokes at 72 degrees make a full turn of 360.
 */
const wheel = tyre + repeat(5, (i) => moved(`rotate(${i * 72})`, stroke('M0 0V-28', '#788090', 6)));
/**
 * Seven spots stand 51 degrees apart, 20 units from the hub. That is 357 degrees in all, so the
 * last gap is 54. The jagged crack comes last and covers them.
 */
const brokenWheel =
  tyre +
  repeat(7, (i) => moved(`rotate(${i * 51})`, oval(0, -20, 6, 4, '#985828'))) +
  inked('M-8-51L4-22L-10-2L6 16L-2 50L16 18L4-2L20-22L16-49Z', '#fff6d8');
const lamp = spot(0, 0, 27, '#d8e0e8') + spot(0, 0, 20, '#fff8b0') + oval(-6, -7, 7, 5, '#fff');
/**
 * The wire is painted before the lamp, which hides its lower end, and the crack after it, so that
 * it shows on the glass.
 */
const fallenLamp =
  rod('M20-10q24-26 20 2t14-12', '#e04040', 3) + lamp + stroke('M-4-20l6 14-10 8 8 18', TYRE, 3);

/**
 * Only the shell: wheels, lamps and seat are left out because the prop moves or layers them
 * separately. The dark discs at 42,146 and 152,146 have the same centres as the lamps, so a lamp
 * that falls off uncovers an empty socket. Shades are derived from the one colour given.
 */
const body = (colour: Colour) =>
  inked('M206 92L262 8H350L330 92Z', '#c4ecfc') +
  rod('M206 92L262 8H350', darker(colour, 0.3), 6) +
  solid(
    'M10 196V140Q14 100 90 94L210 86Q300 106 470 98L490 84Q590 84 592 130V196Q592 208 576 208H26Q10 208 10 196Z',
    colour,
    8,
  ) +
  shape('M50 110Q110 94 206 92L226 100Q170 106 156 116Z', lighter(colour, 0.45)) +
  stroke('M186 200V140Q190 110 240 102M318 108V196H434V106M398 126h22', darker(colour, 0.35), 4) +
  disc(42, 146, 21, TYRE) +
  disc(152, 146, 21, TYRE) +
  slab(72, 136, 50, 30, TYRE, 8) +
  stroke('M80 146h34M80 156h34', '#a8b0c0', 3) +
  slab(4, 182, 186, 24, '#d8e0e8', 12);
/**
 * Puts a still car together for pictures that need no moving parts. The wheel and lamp centres
 * repeat those of the parts in showCar and must change with them. The seat is painted first, so
 * the body covers its foot.
 */
const whole = (colour: Colour, wheels = wheel) =>
  shadow(300, 238, 290, 12) +
  slab(420, 44, 44, 70, '#885040', 16) +
  body(colour) +
  at(256, 196, 1, wheels) +
  at(510, 196, 1, wheels) +
  at(42, 146, 1, lamp) +
  at(152, 146, 1, lamp);

/**
 * The crossed stems go first, under the petals. Ten outer petals at 36 degrees and six inner ones
 * at 60 each close a full circle.
 */
const flower = (colour: Colour) =>
  rod('M-10 10L-34 66M10 10L34 66', colour, 14) +
  repeat(10, (i) => moved(`rotate(${i * 36})`, spot(0, -32, 17, colour))) +
  repeat(6, (i) => moved(`rotate(${i * 60})`, spot(0, -14, 13, colour))) +
  spot(0, 0, 8, '#f8e8a0');

/**
 * Replaces the wheels with brown discs marked by a cross, then paints tape, a torn corner and the
 * label over the finished car.
 */
const paperCar =
  whole('#f0e4c8', spot(0, 0, 48, '#c89860') + stroke('M-30 0H30M0-30V30', '#886038', 5)) +
  stroke(
    repeat(4, (i) => `M330 ${124 + i * 18}h90`),
    '#b8a888',
    5,
  ) +
  moved('rotate(-14 240 120)', slab(196, 108, 90, 24, '#e8b848')) +
  inked('M500 86Q590 84 592 140L540 150L524 120Z', '#685848') +
  rod('M520 96L580 142M560 92L538 144', '#d8c070', 6) +
  inked('M500 86L540 150L470 140Z', '#fff') +
  slab(310, 112, 140, 70, '#fff') +
  label('纸糊', 380, 168, 58, '#a82820');

/**
 * Listed from back to front: skid marks, burst, car, speech slab. At scale .58 the 600 unit car is
 * 348 wide, which leaves room in the 400 unit frame.
 */
const crashedCar = [
  stroke('M200 222H396M150 234H380', '#28243080', 7),
  inked('M10 130l34-20-16-44 44 22 22-40 12 56-20 110-60-10 14-36Z', '#f8d048'),
  moved(
    'translate(40 84) rotate(-7) scale(.58)',
    whole('#58a0e0'),
    inked('M30 110L70 20L110 60L150 10L200 90Z', '#88c0f0'),
  ),
  slab(200, 4, 176, 54, '#fff', 10) + label('刹不住啊！', 292, 43, 32, '#d03030'),
].join('');

/**
 * The seat and the body share one 600 × 250 frame, so they line up when their frames do. The
 * wheels, lamps and single flower are centred on their own origin instead. Scaled cars get a frame
 * to match: 0.6 turns 600 × 250 into 360 × 150. Items and hints reuse these pictures, so a change
 * here shows there too.
 */
export default pictures({
  seat: combine(600, 250, shadow(300, 238, 290, 12), slab(430, 40, 44, 70, '#885040', 16)),
  body: combine(600, 250, body(YELLOW)),
  wheel: centred(104, 104, wheel),
  brokenWheel: centred(104, 104, brokenWheel),
  lamp: centred(112, 64, lamp),
  fallenLamp: centred(112, 64, fallenLamp),
  flood: combine(
    600,
    290,
    inked('M230 250Q300 226 420 234Q590 226 596 256Q560 290 400 284Q230 286 230 250Z', WATER),
    inked(
      'M232 98q20-30 44-10q24-24 48 0q24-24 48 0q24-24 48 0q30-22 56 8L462 130q-14 20-24-4V250H408V130q-16 30-34 0V250H336V126q-20 26-40-6Q250 124 232 98Z',
      WATER,
    ),
    stroke('M350 140v80M422 150v70M300 262h60M440 266h80', '#e0f4ff', 5),
    thingAt('tropical-fish', 500, 226, 60),
  ),
  floodedCar: combine(
    600,
    400,
    at(0, 60, 1, whole(YELLOW)),
    shape('M0 230q75-60 150 0t150 0t150 0t150 0V400H0Z', WATER),
  ),
  paperCar: combine(360, 150, at(0, 0, 0.6, paperCar)),
  crashedCar: combine(400, 240, crashedCar),
  /** For the answer picture, which shows the other view. */
  backstageFinds: combine(
    980,
    150,
    slab(2, 2, 976, 146, '#68807c', 20) + label('切到后台：', 150, 92, 50, '#fff'),
    at(280, 24, 0.42, paperCar),
    at(560, 6, 0.58, crashedCar),
    at(880, 62, 1, flower('#fff')),
  ),
  darkCar: combine(400, 168, at(0, 0, 0.66, whole('#585870'))),
  whiteFlower: centred(110, 156, flower('#fff')),
  redLabel: centred(90, 50, slab(-42, -22, 84, 44, '#e03038', 6), label('红色', 0, 11, 32, '#fff')),
});
