import { combine, pictures } from '../../../../art/drawing';
import {
  at,
  bush,
  inked,
  pane,
  pine,
  rod,
  roof,
  scatter,
  shadow,
  slab,
  tree,
  wall,
} from '../../../../art/map';
import { box, disc, oval, repeat, shape, stroke } from '../../../../art/shapes';

const SNOW = '#eef5fb';
const GRASS = '#a8d672';
const ROAD = '#f3dca8';
const BLOSSOM = '#f8b0c8';

const ROADS =
  'M-20 722Q240 698 500 708T1020 724M-20 946Q260 934 500 944T1020 952' +
  'M502 420V700M596 710q-8 110 0 232M744 950q10 120-6 400';
const RIVER =
  'M0 428Q150 446 320 452T620 450T1000 470V528Q800 492 640 500T450 512' +
  'Q410 530 408 580Q400 642 290 646Q170 650 130 590Q100 530 0 520Z';

const cloud = (x: number, y: number, scale: number) =>
  at(
    x,
    y,
    scale,
    shape(
      'M-44 0a14 14 0 0 1 6-26a22 22 0 0 1 40-10a18 18 0 0 1 30 12a12 12 0 0 1 6 24Z',
      '#ffffffd8',
    ),
  );

const sky = () =>
  box(0, 0, 1000, 330, 0, '#8fd0f5') +
  shape('M0 130Q500 90 1000 130V330H0Z', '#a6dbf7') +
  shape('M0 200Q500 160 1000 200V330H0Z', '#c2e7f9') +
  cloud(420, 160, 1) +
  cloud(120, 190, 0.8) +
  cloud(890, 170, 0.9) +
  shape(
    'M0 330V250l70-50l80 50l60-36l150 60l70-66l50 30l70-46l90 80l130-50l70 40l70-56l90 64V330Z',
    '#b0c6e6',
  ) +
  shape(
    'M70 200l34 22l-20-2l-12 10l-10-10l-20 0ZM430 208l30 18l-18 0l-10 10l-8-10l-14 0ZM550 192l36 32l-22-6l-12 12l-12-14l-24 0ZM910 206l34 24l-22-2l-12 10l-8-10l-20 0Z',
    '#fff',
  );

const land = () =>
  shape('M0 300Q250 270 500 300T1000 290V520H0Z', SNOW) +
  shape('M0 380q120-26 240 6t260 10t240 20t260-26V520H0Z', '#dce9f6') +
  box(0, 490, 1000, 844, 0, GRASS) +
  repeat(16, (i) =>
    oval(
      scatter(i, 1) * 1000,
      580 + scatter(i, 2) * 700,
      70 + scatter(i, 3) * 50,
      24,
      i % 2 ? '#b6de80' : '#9ccf68',
    ),
  ) +
  repeat(70, (i) => {
    const [x, y] = [scatter(i, 4) * 1000, 540 + scatter(i, 5) * 780];
    return i % 3
      ? stroke(`M${x - 4} ${y - 5}l2 5m3 0v-8m3 8l3-5`, '#7cb854', 1.8)
      : disc(x, y, 3.6, i % 2 ? '#fff' : '#ffe066');
  });

const roads = () =>
  stroke(ROADS, '#cfb076', 44) +
  oval(502, 626, 88, 62, '#cfb076') +
  stroke(ROADS, ROAD, 38) +
  oval(502, 626, 85, 59, ROAD) +
  repeat(14, (i) =>
    oval(502 + 70 * Math.cos(i * 0.449), 626 + 46 * Math.sin(i * 0.449), 9, 5, '#e2c68c'),
  ) +
  repeat(26, (i) =>
    oval(scatter(i, 6) * 1000, (i % 2 ? 706 : 936) + scatter(i, 7) * 16, 5, 2.5, '#e2c68c'),
  );

const river = () =>
  stroke(RIVER, '#e8dcb8', 16) +
  shape(RIVER, '#5cbcec') +
  stroke(RIVER, '#c4ecfb', 4) +
  stroke('M20 474Q200 490 330 484T620 476T990 498', '#4aace4', 18) +
  repeat(5, (i) =>
    at(
      [60, 250, 400, 640, 860][i] as number,
      [448, 462, 464, 460, 474][i] as number,
      1,
      shape('M-16 0l10-6h20l8 6l-12 6h-18Z', '#fff'),
    ),
  );

const bridge = () =>
  shadow(510, 490, 40, 30) +
  inked('M476 436h52q8 44 2 88h-56q-6-44 2-88Z', '#dca868') +
  stroke(
    repeat(8, (i) => `M474 ${446 + i * 10}h56`),
    '#b8844c',
    1.6,
  ) +
  rod('M475 428q-9 44-3 88M529 428q9 44 3 88', '#e0483a', 4) +
  rod('M475 426v12M470 468v14M472 512v14M529 426v12M534 468v14M532 512v14', '#e0483a', 5);

const cottage = (x: number, y: number, colour: string) =>
  at(
    x,
    y,
    1,
    shadow(0, 0, 52, 7),
    wall(-40, -44, 80, 44, '#fff0d4'),
    roof(-48, -42, 96, 26, colour),
    slab(-26, -28, 16, 28, '#9a6238'),
    pane(4, -29, 22, 17),
  );

const field = (x: number, y: number) =>
  slab(x, y, 130, 74, '#b98a58', 10) +
  repeat(18, (i) =>
    disc(x + 15 + (i % 6) * 20, y + 16 + Math.floor(i / 6) * 21, 7, i % 2 ? '#6cbc58' : '#8cd068'),
  );

const fence = (x: number, y: number, posts: number) =>
  rod(
    `M${x} ${y - 9}h${(posts - 1) * 14}${repeat(posts, (i) => `M${x + i * 14} ${y}v-16`)}`,
    '#fff3da',
    2.6,
  );

type Plant = [x: number, y: number, scale: number];
const PINES: Plant[] = [
  [40, 340, 1],
  [100, 390, 1.2],
  [160, 330, 0.9],
  [420, 318, 0.7],
  [592, 322, 0.8],
  [606, 372, 0.7],
  [830, 340, 1],
  [880, 410, 1.2],
  [950, 360, 1],
];
const TREES: Plant[] = [
  [60, 640, 1.2],
  [846, 620, 1.1],
  [396, 800, 0.8],
  [160, 880, 1.1],
  [846, 860, 1.2],
  [140, 1060, 1.2],
  [850, 1080, 1.2],
  [80, 1220, 1.3],
  [900, 1260, 1.3],
];
const BLOSSOMS: Plant[] = [
  [592, 566, 0.85],
  [430, 590, 0.7],
  [792, 1030, 0.9],
  [700, 1024, 0.75],
];

const ground = combine(
  1000,
  1334,
  sky(),
  land(),
  roads(),
  river(),
  bridge(),
  ...PINES.map(([x, y, scale]) => pine(x, y, scale, true)),
  cottage(80, 850, '#5a7cb0') + cottage(930, 660, '#e0644a') + cottage(936, 890, '#d8b45c'),
  field(6, 980) + field(880, 990),
  fence(206, 990, 5) + fence(650, 992, 4) + fence(404, 752, 3),
  ...TREES.map(([x, y, scale]) => tree(x, y, scale)),
  ...BLOSSOMS.map(([x, y, scale]) => tree(x, y, scale, BLOSSOM)),
  bush(398, 890, 0.9) +
    bush(204, 676, 0.9) +
    bush(358, 1150, 0.9) +
    bush(526, 1152, 0.9) +
    bush(360, 992, 0.8),
);

export default pictures({ ground });
