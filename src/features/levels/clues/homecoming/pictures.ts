import { room, rug } from '../../../../../art/backdrops';
import { combine, pictures, place } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { casement, chandelier, curtains } from '../../../../../art/furniture';
import { GOLD, moved, round, slab, solid } from '../../../../../art/people/part';
import { item } from '../../../../../art/people/photo';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';

const FLOOR_Y = 620;
const OLD_WOOD = '#96785a';
const CRACK = '#5c4430';

const bricks = (path: string, x: number, y: number) =>
  solid(
    path,
    '#7c5440',
    0,
    repeat(24, (i) =>
      box(
        x + (i % 6) * 52 - (Math.floor(i / 6) % 2) * 26,
        y + Math.floor(i / 6) * 27,
        47,
        22,
        3,
        '#b8704c',
      ),
    ),
  );

const hovel = room(
  { wall: '#b89c74', floor: '#8c7458', line: FLOOR_Y },
  bricks('M470 170l60-30l70 14l80-16l50 40l-30 50l-90-8l-60 20l-70-24Z', 450, 136),
  bricks('M20 420l70-24l80 30l-10 70l-120 6Z', 10, 394),
  stroke(
    'M470 170l-40-20l-20 14l-30-40M730 178l40 14l14-30l50-6M550 240l-8 20M880 300l30 60l-24 40l30 70',
    CRACK,
    5,
  ),
  item('spider-web', 230, 140, 110),
  faint(
    0.25,
    repeat(14, (i) => oval((i * 277) % 1000, 700 + i * 44, 50 + (i % 3) * 24, 9, CRACK)),
  ),
  stroke(
    repeat(16, (i) => `M${(i * 331) % 1000} ${680 + i * 40}l30 ${(i % 3) * 8 - 8}`),
    '#d8b868',
    3,
  ),
);

const villa = room(
  {
    wall: '#ffe8c4',
    paper: 'damask',
    floor: '#e0a468',
    boards: 'planks',
    line: FLOOR_Y,
    skirting: '#fff6ea',
  },
  place(chandelier(110, true), 440, 0, { width: 200 }),
  rug(500, 1060, 760, '#d8605c', '#ffe0a0'),
);

const brokenWindow = combine(
  170,
  190,
  solid(slab(4, 4, 162, 182), OLD_WOOD, 4),
  box(18, 18, 134, 154, 0, '#4c6484'),
  shape(
    'M18 18H90L60 50L70 76L40 70L18 104ZM152 172H84L112 140L104 112L134 120L152 84Z',
    '#c4dce4',
  ),
  stroke('M85 18V70M18 96H60', OLD_WOOD, 9),
  moved(
    'rotate(-24 85 110)',
    solid(slab(2, 98, 166, 26), '#b8946c', 3),
    disc(16, 111, 3, CRACK),
    disc(154, 111, 3, CRACK),
  ),
);

const brokenDoor = combine(
  170,
  350,
  solid(slab(4, 4, 162, 344), OLD_WOOD, 4) + box(18, 18, 134, 330, 0, '#3c3444'),
  moved(
    'rotate(5 20 340)',
    repeat(4, (i) =>
      solid(
        `M${14 + i * 31} ${40 + ((i * 37) % 70)}l14-14l14 20V${338 - (i % 2) * 46}h-28Z`,
        '#b08c64',
        4,
      ),
    ),
    solid('M10 140L140 128v22L10 162ZM10 250L140 264v22L10 272Z', OLD_WOOD, 3),
  ),
);

const strawBed = combine(
  330,
  130,
  repeat(4, (i) =>
    solid(slab(30 + (i % 2) * 210, 76 + Math.floor(i / 2) * 25, 60, 24), '#b8704c', 3),
  ),
  solid(slab(6, 58, 318, 20), OLD_WOOD, 3),
  solid(
    'M20 26H310L324 60H6Z',
    '#e0c070',
    3,
    stroke(
      repeat(15, (i) => `M${24 + i * 20} 26l-4 34`),
      '#b8944c',
      2,
    ),
  ),
  solid(slab(28, 8, 60, 32), '#b8704c', 4),
  solid(
    'M150 20Q220 6 300 20L312 84l-30-10l-24 14l-30-12l-34 12l-50-8Z',
    '#7c8c9c',
    5,
    box(190, 34, 34, 28, 2, '#c88c7c'),
    box(254, 42, 28, 22, 2, '#a8b878'),
  ),
);

const newspaper = combine(
  160,
  140,
  solid('M6 8L154 4L150 104L124 134L8 130Z', '#ece0c0', 3),
  label('旧报', 80, 42, 32, '#54434a'),
  box(18, 56, 52, 58, 2, '#b0a48c') +
    disc(44, 78, 11, '#70645c') +
    oval(44, 104, 18, 10, '#70645c'),
  stroke(
    repeat(5, (i) => `M82 ${60 + i * 12}h${56 - i * 5}`),
    '#8c8070',
    4,
  ),
);

const bucket = combine(
  130,
  150,
  oval(65, 140, 58, 9, '#6c5844'),
  solid(
    'M10 40H120L108 138Q65 150 22 138Z',
    OLD_WOOD,
    7,
    stroke('M0 62Q65 78 130 62M0 124Q65 140 130 124', CRACK, 5),
  ),
  solid(round(65, 40, 55, 16), '#b08c64', 0) + oval(65, 41, 43, 10, '#3c3030'),
  box(32, 80, 66, 40, 4, '#ece0c0') + label('茅厕', 65, 110, 27, '#8f1f2c'),
);

const bun = (x: number, y: number) => solid(`M${x - 26} ${y}q6-50 26-50t26 50Z`, '#d8b04c', 5);

export default pictures({
  hovel,
  villa,
  brokenWindow,
  newWindow: combine(
    210,
    240,
    place(casement(160, 180), 25, 34),
    place(curtains(210, 240, '#e0705c'), 0, 0),
  ),
  brokenDoor,
  strawBed,
  newspaper,
  shelf: combine(190, 22, solid(slab(2, 2, 186, 18), '#b87848', 3)),
  bucket,
  toilet: thing('toilet', { size: 170, tint: GOLD, flip: true }),
  buns: combine(
    150,
    110,
    bun(48, 70) + bun(102, 70) + bun(75, 58),
    solid('M8 62H96l10 12l8-12H142Q134 106 75 106T8 62Z', '#9cb0b8', 5),
  ),
  feast: combine(
    290,
    130,
    oval(190, 116, 96, 13, '#fff6e8'),
    item('pot-of-food', 54, 90, 96),
    item('lobster', 150, 80, 96, 70),
    item('meat-on-bone', 232, 88, 84),
  ),
  suitcase: combine(
    240,
    130,
    solid('M20 4H220L226 60H14Z', '#7c4830', 4, box(30, 14, 180, 46, 4, '#c8404c')),
    solid('M14 56H226L236 104H4Z', '#5c2830', 0),
    solid(slab(4, 100, 232, 26), '#7c4830', 4) + box(106, 104, 28, 16, 3, GOLD),
  ),
});
