import { backdrop } from '../../../../art/backdrops';
import { LAMPLIGHT } from '../../../../art/colour';
import { centred, combine, jointed, pictures, place } from '../../../../art/drawing';
import { thing } from '../../../../art/emoji';
import { SNOW, SNOW_SHADE } from '../../../../art/halls';
import { lantern, pine, scatter, shadow, slab } from '../../../../art/map';
import { body } from '../../../../art/people/still';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../art/shapes';
import { BROTHER } from '../../../people/family';

const SKY = ['#121a3c', '#172148', '#1d2954', '#253362', '#304070', '#40507e'];

const cottage = (x: number, y: number, width: number) =>
  box(x, y, width, 110, 0, '#54507c') +
  shape(`M${x - 18} ${y + 6}l36 -62h${width - 36}l36 62Z`, SNOW_SHADE) +
  box(x + 24, y + 34, 34, 38, 3, LAMPLIGHT) +
  box(x + width - 58, y + 34, 34, 38, 3, LAMPLIGHT) +
  lantern(x + width / 2, y + 10, 1.5);

/** The town's square on a winter's night. Far off, on the right, shine the towers of the city. */
const night = backdrop(
  SKY.map((colour, i) => shape(`M0 ${i * 160}q500 -90 1000 0V1334H0Z`, colour)).join(''),
  repeat(70, (i) =>
    disc(scatter(i, 1) * 1000, scatter(i, 2) * 760, 1.2 + (i % 3) * 0.6, '#c8d4f8'),
  ),
  repeat(6, (i) => {
    const [x, top] = [610 + i * 34, 760 + ((i * 37) % 70)];
    return (
      box(x, top, 30, 200, 0, '#28325c') +
      repeat(4, (n) => box(x + 6 + (n % 2) * 11, top + 10 + n * 15, 6, 7, 0, LAMPLIGHT))
    );
  }),
  shape('M0 860Q200 790 420 880T1000 880V1334H0Z', '#384474'),
  cottage(-20, 910, 170) + cottage(200, 900, 170) + cottage(420, 916, 150) + cottage(840, 906, 170),
  faint(0.8, pine(640, 1020, 2.2, true), pine(790, 1020, 2.6, true)),
  shape('M0 1010Q500 980 1000 1010V1334H0Z', SNOW_SHADE),
  oval(560, 1200, 460, 140, SNOW),
);

const battery = combine(
  150,
  150,
  shadow(75, 138, 72, 10),
  repeat(5, (i) => slab(18 + i * 23, 22, 22, 40, i % 2 ? '#f6c445' : '#5aa8e0', 4)),
  slab(12, 48, 126, 90, '#e0443a', 6) + stroke('M20 58H130M20 128H130', '#f6c445', 4),
  label('好运', 75, 109, 44, '#ffe9a0'),
);

/** 林邪 has lost his bet: he drinks his soup standing on his head. */
const lostBet = centred(
  250,
  330,
  slab(-120, -160, 240, 320, '#fff8e8', 10) + box(-110, -150, 220, 256, 4, '#e8c890'),
  box(-110, 72, 220, 34, 0, '#a8503c'),
  place(body({ ...BROTHER, mood: 'crying' }), -128, -158, { width: 198, turn: 180 }),
  stroke('M-22 4Q50 -30 66 62', '#e0443a', 5),
  place(thing('steaming-bowl', { size: 70 }), 34, 30),
  label('省城 · 倒立喝汤', 0, 143, 28, '#4a2c1a'),
);

export default pictures({
  night,
  battery,
  lostBet,
  // White, to be tinted.
  spark: jointed(30, shape('M-26 0L14 -5a5 5 0 0 1 0 10Z', '#fff')),
  ember: jointed(10, faint(0.35, disc(0, 0, 9, '#fff')), disc(0, 0, 4.5, '#fff')),
});
