import { backdrop } from '../../../../art/backdrops';
import { darker, LAMPLIGHT, lighter } from '../../../../art/colour';
import { pictures, place } from '../../../../art/drawing';
import { thing } from '../../../../art/emoji';
import { halo } from '../../../../art/furniture';
import { at, inked, rod, shadow, slab, spot } from '../../../../art/map';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../art/shapes';

const BRICK = '#b9705c';
const SNOW = '#f4f3fc';
const GROUND = '#8e88a6';
const [WALL_TOP, WALL_FOOT] = [338, 640];

const sky = ['#4a4a86', '#615494', '#84609c', '#b4709a', '#e48c8c', '#f8b48a']
  .map((colour, i) => shape(`M0 ${i ? 60 + i * 42 : -30}q250 -26 500 0t500 0V400H0Z`, colour))
  .join('');

/** Far off on its hill, every window lit: the house that he was thrown out of. */
const mansion = at(
  690,
  250,
  1,
  shape('M-220 90Q-90-10 0-4T230 90Z', '#6a5488'),
  shape('M-66 2v-44h-8l16-18h28v-14h-8L0-100l38 26h-8v14h28l16 18h-8V2Z', '#54447a'),
  repeat(6, (i) => box(-55 + i * 20, -34, 10, 16, 2, LAMPLIGHT)),
  repeat(2, (i) => box(-15 + i * 20, -68, 10, 16, 2, LAMPLIGHT)),
);

const roofs = shape(
  'M0 340V262l70-34 70 34v22h40v-30l60-30 60 30v44h50l46-26 46 26v42ZM790 340v-70l60-30 60 30v14h90v56Z',
  '#5a4a7c',
);

const courses = repeat(9, (row) => {
  const y = WALL_TOP + row * 34;
  return `M0 ${y}H1000${repeat(13, (i) => `M${i * 84 + (row % 2) * 42} ${y}v34`)}`;
});

const wall = [
  box(0, WALL_TOP, 1000, WALL_FOOT - WALL_TOP, 0, BRICK),
  repeat(22, (i) => {
    const row = (i * 5) % 9;
    const colour = i % 2 ? darker(BRICK, 0.1) : lighter(BRICK, 0.1);
    return box(((i * 7) % 12) * 84 + (row % 2) * 42, WALL_TOP + row * 34, 84, 34, 0, colour);
  }),
  stroke(courses, darker(BRICK, 0.22), 3),
  faint(0.85, box(352, 364, 310, 64, 6, '#f2e6dc'), label('变废为宝', 507, 414, 50, '#c8483c')),
  slab(-4, WALL_TOP - 14, 1008, 22, '#7c6a78'),
  shape(
    `M0 ${WALL_TOP - 24}h1000v14${repeat(10, (i) => `q-${30 + (i % 3) * 16} ${i % 2 ? 22 : 12}-100 0`)}Z`,
    SNOW,
  ),
];

const drift = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    size,
    shape('M-100 0q20-24 56-20q30-22 70-4q50-2 74 24q-90 20-200 0Z', '#d4d2ea'),
    shape('M-92-4q18-20 48-16q30-22 70-4q40-2 60 16q-90 12-178 4Z', SNOW),
  );

const sack = (x: number, y: number, size: number, colour: string) =>
  at(
    x,
    y,
    size,
    inked('M-10-84l-14-22 20 6 8-10 6 10 16-4-14 20Z', colour),
    inked('M-44 0c-26-20-14-66 34-86h22c46 18 62 66 34 86q-44 10-90 0Z', colour),
    stroke('M-12-74q-22 16-26 40M10-72q8 12 8 24', lighter(colour, 0.3), 5),
    rod('M-11-85h24', '#f0c04a', 4),
  );

const tyre = (x: number, y: number) =>
  slab(x, y, 130, 38, '#4c4658', 17) +
  stroke(
    repeat(7, (i) => `M${x + 20 + i * 15} ${y + 9}l-4 20`),
    '#35303f',
    4,
  );

const cardboard = (x: number, y: number) =>
  repeat(6, (i) =>
    slab(x + ((i * 7) % 13), y - i * 14, 116, 14, i % 2 ? '#d8a868' : '#c4925a', 3),
  ) + stroke(`M${x + 40} ${y - 71}v85M${x + 88} ${y - 71}v85`, '#d8483c', 4);

/** What only wide screens show. */
const scrap = [
  shadow(90, 724, 130, 20),
  slab(20, 490, 124, 230, '#cfe0dc', 14) +
    stroke('M20 570H144M124 524v28M124 592v44', '#7c9490', 5),
  drift(82, 496, 0.66),
  place(thing('bicycle', { size: 210 }), 830, 520),
  tyre(840, 900) + tyre(852, 866) + tyre(836, 832),
  sack(110, 930, 1.2, '#545068') + sack(30, 960, 1, '#5c84b8'),
  place(thing('television', { size: 130, turn: -10 }), 40, 1040),
  sack(920, 1140, 1.3, '#545068'),
];

const lamp = [
  rod('M790 650V290q0-40-50-40', '#46506a', 11),
  spot(730, 278, 14, LAMPLIGHT),
  inked('M696 276q4-30 34-30t34 30Z', '#46506a'),
  halo(730, 284, 70, 0.14),
];

export default pictures({
  yard: backdrop(
    sky,
    repeat(16, (i) => disc((i * 397) % 1000, 90 + ((i * 53) % 90), 1.5 + (i % 2), '#fdf2c4')),
    mansion,
    roofs,
    ...wall,
    box(0, WALL_FOOT, 1000, 700, 0, GROUND),
    box(0, WALL_FOOT, 1000, 22, 0, darker(GROUND, 0.14)),
    oval(520, 1010, 470, 210, '#a298b0') + oval(520, 1020, 370, 160, '#b6a8b6'),
    stroke(
      'M230 800l50 14 20 26 44 6M300 840l-16 22M760 790l-40 16-6 22M420 1270l60-14 40 18',
      darker(GROUND, 0.14),
      3,
    ),
    drift(150, 660, 1.2) + drift(420, 656, 0.8) + drift(860, 662, 1.3),
    drift(150, 1250, 1.5) + drift(880, 1290, 1.6),
    ...lamp,
    ...scrap,
    shadow(222, 724, 76, 12) + cardboard(156, 706),
    shadow(790, 1084, 80, 16) + sack(800, 1030, 0.95, '#5c84b8') + sack(790, 1086, 1, '#545068'),
  ),
});
