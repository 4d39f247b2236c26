/** His flat, as it is, as he gilds it, and as the bailiffs leave it. It begins at x = 500. */
import { backdrop, room } from '../../../../../art/backdrops';
import { combine, type Drawing, pictures, place } from '../../../../../art/drawing';
import { thingAt } from '../../../../../art/emoji';
import { GOLD, GOLD_LIGHT } from '../../../../../art/furniture/gold';
import { chandelier } from '../../../../../art/furniture/lights';
import { at, inked, rod, shadow, slab, spot } from '../../../../../art/map';
import { moved, solid } from '../../../../../art/people/part';
import { face, portrait } from '../../../../../art/people/still';
import { box, label, repeat, shape, stroke } from '../../../../../art/shapes';
import { HUSBAND, MISTRESS, TYCOON } from './cast';

/**
 * The height at which wall meets floor, the same in all three rooms, so that the floor doesn't
 * jump when one picture replaces another. The columns below have the 790 written into their path
 * and must follow if it changes.
 */
const line = 790;
/** The outline of the toilet, which stands on 0 0. */
const TOILET = 'M14-170H62V-84Q60-44 30-36L40 0H-34L-24-36Q-62-46-64-84H14Z';

/**
 * A cup that stands on x y, with its rim 46 above. That is the step for stacking: the crate's top
 * is at 690, the next cup stands at 644 and the one on that at 598.
 */
const noodles = (x: number, y: number) =>
  inked(`M${x - 30} ${y - 42}h60l-8 42h-44Z`, '#e0503c') +
  slab(x - 33, y - 46, 66, 9, '#fff0d8', 3) +
  label('面', x, y - 9, 24, '#fff0d8');

/**
 * Here x y is the upper left corner, where the sock hangs from the line. Odd and even i differ in
 * colour.
 */
const sock = (x: number, y: number, i: number) =>
  inked(`M${x} ${y}h22v40l14 8q4 16-12 14l-24-12Z`, i % 2 ? '#e8e0d0' : '#d85850');

/** In the wedding photo a new face has been taped over the bride's. */
const photo = moved(
  'rotate(-4 650 350)',
  slab(530, 260, 250, 180, '#8c5834', 6) + box(544, 274, 222, 152, 0, '#e05860'),
  place(portrait(HUSBAND), 540, 296, { width: 120 }),
  inked('M664 426q4-130 48-130t50 130Z', '#fff'),
  moved(
    'rotate(12 712 350)',
    slab(664, 300, 96, 96, '#fff4d0'),
    place(face(MISTRESS), 664, 302, { width: 96 }),
  ),
  stroke('M668 302l22-12M748 408l22-14', '#f0d878', 12),
);

/**
 * The socks follow the sag of the washing line by a sine. The middle one, i = 3, hangs at 722 and
 * about 154, where the line is at its lowest, near 155.
 */
const flat = room(
  { wall: '#a8b078', floor: '#9c7458', boards: 'checks', skirting: '#5c6c48', line },
  box(500, 560, 500, 200, 0, '#788c60') + box(500, 554, 500, 8, 0, '#5c6c48'),
  stroke('M500 130Q750 180 1000 130', '#50403c', 3) +
    repeat(7, (i) => sock(524 + i * 66, 136 + 18 * Math.sin(i / 2), i)),
  photo,
  shadow(790, 836, 120, 10) +
    slab(680, 690, 230, 144, '#b87c48', 4) +
    stroke('M680 740H910M790 740v92', '#8c5834', 3),
  noodles(716, 690) + noodles(778, 690) + noodles(746, 644) + noodles(750, 598),
  thingAt('fly', 764, 500, 36),
  [530, 562].map((x) => inked(`M${x} 1130v-56l8-14v-26h10v26l8 14v56Z`, '#3c8c54')).join(''),
);

/**
 * From the ceiling to the floor line, 44 wide from x, with a wider foot that covers the joint with
 * the floor.
 */
const column = (x: number) =>
  solid(`M${x} 0h44V790h-44Z`, GOLD, 8) +
  stroke(`M${x + 14} 0V760`, GOLD_LIGHT, 5) +
  slab(x - 8, 756, 60, 40, GOLD_LIGHT, 4);

/**
 * The gold bars at the end are piled three below and two above. A bar is 22 high, so the upper row
 * stands at 1132 - 22 = 1110, and it is shifted by 17, half the spacing.
 */
const mansion = room(
  { wall: '#682c80', paper: 'damask', floor: '#f8d878', boards: 'checks', wainscot: GOLD, line },
  column(490) + column(800),
  slab(566, 262, 204, 216, GOLD, 12) + box(582, 278, 172, 184, 4, '#b02c48'),
  place(portrait(TYCOON), 583, 278, { width: 170 }),
  inked('M640 292l-8-44l22 20l16-28l16 28l22-20l-8 44Z', GOLD_LIGHT),
  place(chandelier(70, true), 556, 20, { width: 220 }),
  slab(676, 796, 132, 40, '#b82c44', 6),
  at(
    742,
    800,
    1,
    solid(TOILET, '#ffd040', 8),
    slab(-68, -94, 88, 14, GOLD_LIGHT, 7),
    spot(38, -140, 9, '#48c8f0'),
  ),
  thingAt('sparkles', 690, 620, 56),
  repeat(5, (i) =>
    inked(
      `M${520 + (i % 3) * 34 + (i > 2 ? 17 : 0)} ${i > 2 ? 1110 : 1132}l5-22h24l5 22Z`,
      '#ffc828',
    ),
  ),
);

/**
 * The patch on the wall repeats the numbers of the portrait's frame in the mansion, 566 262 204
 * 216. Move both together, or the trace no longer fits.
 */
const PALE = '#c4bcb4';
/**
 * Only the strip with a negative turn carries the words. It is drawn second, so it lies on top of
 * the blank one and stays readable.
 */
const seal = (turn: number) =>
  moved(
    `translate(664 360) rotate(${turn})`,
    slab(-130, -24, 260, 48, '#fffaf0'),
    turn < 0 ? label('法 院 查 封', 0, 13, 36, '#c8282c') : '',
  );

/** Pale patches show where the portrait and the toilet were. */
const stripped = room(
  { wall: '#8c8488', floor: '#6c6468', line },
  box(566, 262, 204, 216, 12, PALE) + at(742, 770, 1, shape(TOILET, PALE)),
  seal(24) + seal(-24),
  stroke('M560 0V150q-4 20 12 28', '#403840', 4) + spot(578, 192, 17, '#e8e4d0'),
  label('还钱!', 696, 226, 76, '#c82030') + stroke('M640 226v26M708 228v18', '#c82030', 5),
  rod('M752 830v-44h20', '#a8b4c4', 14) + stroke('M784 796v10M784 820v10', '#8cd0f0', 6),
  shadow(560, 1122, 44, 7) +
    rod('M534 1070l-8 50M586 1070l8 50', '#a87848', 8) +
    slab(520, 1058, 80, 16, '#c89458', 4),
  stroke('M520 940l50 20l-14 34l60 26M780 1090l-40 30l22 40', '#50484c', 4),
);

/**
 * Shifts a room left by 500, so that a thing drawn at x = 790 comes to 290 in a picture 500 wide.
 */
const half = (whole: Drawing) => combine(500, whole.height, place(whole, -500, 0));

/**
 * The rooms are drawn in coordinates of the whole scene. The flat is put back at 500, but the
 * other two are only half as wide and have to be laid over the right half by whoever shows them.
 */
export default pictures({
  // The set takes its size from this one, so it keeps the whole width.
  flat: backdrop(place(half(flat), 500, 0)),
  mansion: half(mansion),
  stripped: half(stripped),
});
