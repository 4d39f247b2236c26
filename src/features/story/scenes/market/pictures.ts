import { backdrop } from '../../../../../art/backdrops';
import { LAMPLIGHT } from '../../../../../art/colour';
import { combine, type Drawing, pictures, place } from '../../../../../art/drawing';
import { jade } from '../../../../../art/jade';
import { at, inked, lantern, scatter, slab, sweptRoof } from '../../../../../art/map';
import { couplet } from '../../../../../art/notices';
import { ring, swirl } from '../../../../../art/portal';
import { box, disc, mirrored, oval, repeat, stroke } from '../../../../../art/shapes';

const [WOOD, PAVING, JOINT] = ['#8a4a3c', '#9a8ea8', '#857a96'] as const;

const vase = (i: number) =>
  at(
    40 + (i % 4) * 62,
    520 + Math.floor(i / 4) * 76,
    1,
    inked('M-9 0C-12-14-27-32-8-44V-54H8V-44C27-32 12-14 9 0Z', i % 3 ? '#eef4f8' : '#7cc4a4') +
      stroke('M-11-26q5-8 11 0t11 0', '#3f6fb0', 3),
  );

/** A shop at the left of the square, with its shelves lit. */
const shop =
  slab(-10, 400, 310, 260, WOOD) +
  box(0, 446, 268, 160, 0, LAMPLIGHT) +
  repeat(8, vase) +
  stroke('M0 524H268M0 600H268', WOOD, 8) +
  at(-150, 410, 2.4, sweptRoof(0, 0, 200, 34, '#4c5878')) +
  lantern(296, 436, 2.8);

const star = (i: number) => disc(scatter(i, 1) * 1000, scatter(i, 2) * 300, 2 + (i % 2), '#fdf3c8');

/** The antique market at nightfall. The square begins at y = 660. */
const square = (): Drawing =>
  backdrop(
    box(0, 0, 1000, 660, 0, '#3a3670') + repeat(40, star),
    oval(500, 640, 800, 370, '#5c4884') + oval(500, 680, 660, 290, '#94608c'),
    oval(500, 700, 520, 200, '#dc8c88'),
    box(0, 656, 1000, 678, 0, PAVING),
    stroke(
      [716, 790, 884, 1000, 1140].map((y) => `M0 ${y}H1000`).join('') +
        repeat(11, (i) => `M${i * 100} 660L${-600 + i * 220} 1334`),
      JOINT,
      3,
    ),
    mirrored(500, shop),
    couplet('古玩', 232, 214, 38, '#c8402f', '#ffe9a0') +
      stroke('M196 212H268M200 212V330', WOOD, 7),
    repeat(4, (i) => slab(366 - i * 22, 554 + i * 30, 268 + i * 44, 32, '#b8aeb4', 4)),
    place(ring, 313, 180, { width: 374 }),
  );

export default pictures({
  square: square(),
  'soft/swirl': combine(270, 270, place(swirl, 0, 0, { width: 270 })),
  jade: combine(120, 120, place(jade(), 0, 0, { width: 120 })),
});
