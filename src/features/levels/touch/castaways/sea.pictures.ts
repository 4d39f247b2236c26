import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { at, inked, rod, scatter } from '../../../../../art/map';
import { round, solid } from '../../../../../art/people/part';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';

const HORIZON = 480;
const SHORE = 1085;

/** All that lies below a wavy line. */
const below = (y: number, height: number, length: number, shift = 0) =>
  `M${-shift} ${y}${`q${length / 4} ${-height} ${length / 2} 0t${length / 2} 0`.repeat(Math.ceil(1300 / length))}V1334H0Z`;

const cloud = (x: number, y: number, scale: number, top: string, under: string) => {
  const outline =
    'M-100 30a34 34 0 0 1 4-66a48 48 0 0 1 84-26a42 42 0 0 1 72 22a36 36 0 0 1 34 70Z';
  return at(x, y, scale, shape(outline, under), at(2, -9, 0.94, shape(outline, top)));
};

const sky = (bands: string[]) =>
  bands.map((colour, i) => shape(below(i * 105 - 30, 14, 520, i * 90), colour)).join('');

const water = (bands: string[], crest: string) =>
  box(0, HORIZON, 1000, 100, 0, bands[0] ?? '') +
  bands
    .map((colour, i) => shape(below(530 + i * 115, 10 + i * 4, 90 + i * 30, i * 37), colour))
    .join('') +
  repeat(36, (i) => {
    const y = HORIZON + 22 + i * 15;
    return at(scatter(i, 2) * 1000, y, y / 900, stroke('M-30 0q15 12 30 0q15 12 30 0', crest, 4));
  });

const beach = (foam: string, wet: string, sand: string) =>
  shape(below(SHORE - 16, 16, 170, 30), foam) +
  shape(below(SHORE, 16, 210), wet) +
  shape(below(SHORE + 26, 12, 260, 60), sand) +
  repeat(50, (i) => oval(scatter(i, 5) * 1000, 1130 + scatter(i, 9) * 200, 5, 2.5, wet));

const chimney = (x: number, top: number) =>
  shape(`M${x - 11} ${top}h22l6 ${HORIZON - top}h-34Z`, '#5f5a68') +
  box(x - 13, top + 16, 26, 13, 0, '#a8635c');

const factory = (x: number) =>
  chimney(x + 40, 320) +
  chimney(x + 110, 356) +
  shape(`M${x} ${HORIZON + 4}v-56${'l44-28v28'.repeat(5)}v56Z`, '#4f4b5a') +
  repeat(7, (i) => box(x + 14 + i * 29, 442, 15, 15, 2, i % 3 ? '#d9c36a' : '#6b6676'));

const drain =
  shape('M690 478q-16 6-14 34q-70 8-50 24q70 16 150-4q10-16-64-20q-4-20 0-34Z', '#a5b93e') +
  rod('M760 466h-50q-10 0-10 12', '#8a8490', 20);

const slick = (x: number, y: number, scale: number) =>
  at(
    x,
    y,
    scale,
    shape('M-90 0q0-20 50-18q40-14 80-2q60 0 50 22q-30 20-80 14q-90 12-100-16Z', '#40453c'),
    stroke('M-56-4q30-8 56-4', '#8a6a9c', 4),
    stroke('M-10 5q30 4 60-6', '#6a9a8c', 4),
  );

const palm = (x: number, y: number, scale: number) =>
  at(
    x,
    y,
    scale,
    rod('M0 0q14-60 0-120', '#b9834e', 12),
    repeat(
      5,
      (i) =>
        `<g transform="translate(0 -120) rotate(${i * 52 - 194})">${inked('M0 0q36-30 78 6q-40-8-78-6Z', '#46b860')}</g>`,
    ),
  );

const island = (x: number) =>
  shape(`M${x - 130} ${HORIZON + 6}q130-70 260 0Z`, '#ffe3a0') +
  palm(x - 10, HORIZON - 20, 1) +
  palm(x + 60, HORIZON - 12, 0.7);

const RAINBOW = ['#ff9a90', '#ffd37a', '#fff3a0', '#a5e8a8', '#a8c0ff'];

export default pictures({
  polluted: combine(
    1000,
    1334,
    sky(['#66667c', '#7a778a', '#928a94', '#ada099', '#c8b89c']),
    disc(690, 250, 46, '#d8c9a4'),
    cloud(250, 210, 1.3, '#5c5a70', '#4e4c62'),
    cloud(770, 280, 0.9, '#6f6b7e', '#5e5a6e'),
    cloud(520, 150, 1, '#5c5a70', '#4e4c62'),
    cloud(20, 300, 1, '#6f6b7e', '#5e5a6e'),
    cloud(950, 170, 1.2, '#5c5a70', '#4e4c62'),
    water(['#7b8560', '#6f7d58', '#647452', '#5a6b4e', '#52634a'], '#98a274'),
    factory(110),
    factory(690),
    drain,
    slick(270, 600, 0.9),
    slick(740, 700, 1),
    slick(470, 1030, 1.1),
    slick(60, 860, 1),
    slick(930, 930, 1),
    beach('#a9ad7c', '#94835f', '#b3a078'),
    place(thing('bone', { size: 64, turn: 30, tint: '#d8d0b8' }), 230, 1140),
    place(thing('canned-food', { size: 64, turn: 70 }), 710, 1130),
  ),
  clean: combine(
    1000,
    1334,
    sky(['#58b8f4', '#74c6f8', '#94d6fa', '#b6e6fb', '#dcf5f8']),
    faint(
      0.75,
      ...RAINBOW.map((colour, i) =>
        stroke(
          `M${130 + i * 14} 500a${370 - i * 14} ${330 - i * 14} 0 0 1 ${740 - i * 28} 0`,
          colour,
          15,
        ),
      ),
    ),
    faint(0.4, disc(730, 220, 72, '#fff6c0')),
    disc(730, 220, 50, '#ffe05c'),
    cloud(220, 200, 0.7, '#fff', '#dcefff'),
    cloud(900, 300, 0.8, '#fff', '#dcefff'),
    cloud(40, 330, 0.7, '#fff', '#dcefff'),
    water(['#2a9fe0', '#2cade4', '#32bce4', '#44cbe2', '#66dade'], '#c8f6ff'),
    island(760),
    island(100),
    beach('#fff', '#f2d290', '#ffe8b0'),
    place(thing('spiral-shell', { size: 64 }), 230, 1140),
    place(thing('crab', { size: 76 }), 704, 1122),
  ),
  /** Lies round whatever stands in the water. */
  foam: centred(
    280,
    60,
    faint(0.85, stroke('M-128 4q30 20 80 20M30 25q70 0 98-20', '#fff', 4)),
    shape(`M-108-4${'q13-16 27 0'.repeat(8)}q-20 20-108 20t-108-20Z`, '#f2fbf4'),
  ),
  drum: centred(
    110,
    90,
    `<g transform="rotate(-16)">${solid('M-32-30h64v62h-64Z', '#d9b13c', 6, box(-32, -16, 64, 4, 0, '#8c6c28'))}${solid(round(0, -30, 32, 9), '#a5b93e', 0)}${label('废', 0, 18, 28, '#4a3c28')}</g>`,
    shape('M-52 30q13-12 26 0t26 0t26 0t26 0q-52 24-104 0Z', '#40453c'),
  ),
  fishBone: centred(
    100,
    50,
    stroke(`M-24 0H32${repeat(4, (i) => `M${-8 + i * 11} -13q-7 13 0 26`)}`, '#ece6d0', 4),
    inked('M-20-17q-26 4-28 17q2 13 28 17ZM30 0l17-14v28Z', '#ece6d0'),
    stroke('M-35-7l8 8m0-8l-8 8', '#4a4038', 2.5),
  ),
  boot: thing('hiking-boot', { size: 66, turn: -24 }),
  bottle: thing('lotion-bottle', { size: 60, turn: 60, tint: '#9ab8a0' }),
  dolphin: thing('dolphin', { size: 110 }),
  fish: thing('tropical-fish', { size: 64 }),
});
