import { room } from '../../../../art/backdrops';
import { darker } from '../../../../art/colour';
import { pictures } from '../../../../art/drawing';
import { thingAt } from '../../../../art/emoji';
import { crate, inked, shadow, slab } from '../../../../art/map';
import { box, disc, label, repeat, shape, stroke } from '../../../../art/shapes';

const BLUE = '#2f8fd8';
const STEEL = '#5c7ca4';
const ORANGE = '#f59a3c';
const FLOOR = 760;

/**
 * Its upper 200 units lie behind the buttons and the dealer's list, its left half behind the task's, and
 * its right end behind the time that a hired clerk has left.
 */
const sign = [
  box(0, 0, 1000, 296, 0, BLUE) + box(0, 296, 1000, 14, 0, '#ffd84e'),
  box(0, 310, 1000, 10, 0, '#3a1a1020'),
  disc(460, 260, 30, '#fff') + thingAt('package', 437, 237, 46),
  label('顾氏快递', 578, 273, 35, '#fff'),
];

/** Three boards for the numbered parcels, and a fourth for what waits to be sorted. */
const shelf = [
  shadow(410, FLOOR + 30, 230, 14),
  slab(210, 350, 400, 432, '#d4dfe8'),
  repeat(4, (row) => box(211, 358 + row * 112, 398, 16, 0, '#b8c8d8')),
  repeat(5, (i) => crate(222 + i * 76, 720 + (i % 2) * 8, 70 - (i % 2) * 10, '#c8a47c')),
  repeat(4, (row) => slab(206, 350 + row * 112, 408, 13, ORANGE, 2)),
  slab(206, 774, 408, 12, ORANGE, 2),
  repeat(2, (i) => slab(202 + i * 404, 340, 12, 452, STEEL, 3)),
];

const lockers = (x: number) =>
  shadow(x + 90, FLOOR + 28, 104, 12) +
  slab(x, 582, 176, 206, '#4cb484', 6) +
  repeat(6, (i) => {
    const [left, top] = [x + 9 + (i % 2) * 82, 592 + Math.floor(i / 2) * 63];
    return slab(left, top, 76, 57, '#d8f2e0', 3) + disc(left + 64, top + 29, 4, STEEL);
  });

/** What only wide screens show. */
const sides = [
  slab(840, 400, 170, 362, STEEL, 4) + slab(854, 414, 150, 348, '#bfe6f8'),
  shape('M870 600l110-150v50l-110 150Z', '#ffffff70') + slab(866, 570, 10, 70, '#fff', 5),
  shadow(96, 800, 104, 12),
  crate(6, 712, 104) + crate(104, 730, 82, '#e8bc80') + crate(40, 640, 90, '#c8945c'),
  crate(62, 590, 62, '#e8bc80'),
  slab(40, 360, 120, 150, '#fff6e6', 4) + label('轻拿', 100, 424, 38, '#dc4a3f'),
  label('轻放', 100, 476, 38, '#dc4a3f'),
  thingAt('potted-plant', 40, 1020, 150),
];

const pallet = [
  inked('M168 1140H590L604 1268H150Z', '#f4d45c'),
  stroke(
    repeat(12, (i) => `M${166 + i * 37} 1264l12-14`),
    '#54485a',
    7,
  ),
  shape('M180 1148H580L590 1246H166Z', darker('#c8c4bc', 0.14)),
];

export default pictures({
  station: room(
    {
      wall: '#fdf0d4',
      paper: 'tiles',
      floor: '#d8d4c8',
      boards: 'checks',
      line: FLOOR,
      skirting: BLUE,
    },
    ...sign,
    ...sides,
    ...shelf,
    lockers(622),
    ...pallet,
  ),
});
