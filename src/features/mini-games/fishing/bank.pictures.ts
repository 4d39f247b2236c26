import { backdrop } from '../../../../art/backdrops';
import { darker } from '../../../../art/colour';
import { pictures } from '../../../../art/drawing';
import { thingAt } from '../../../../art/emoji';
import { rimeTree, snowCap, snowyRoof } from '../../../../art/farmyard';
import { at, pane, rod, scatter, slab, wall } from '../../../../art/map';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../art/shapes';

const WOOD = '#c08850';
const [FAR_BANK, WATERLINE] = [566, 756];

const sky = [
  ...['#8cc4e4', '#b4d8e4', '#e0e4d4', '#fce4b4', '#fcd09c'].map((colour, i) =>
    box(0, i ? 100 + i * 76 : 0, 1000, 500, 0, colour),
  ),
  disc(540, 452, 96, '#fff0c880') + disc(540, 452, 62, '#fff6dc'),
  stroke(
    'M520 280q12-14 22 2q12-14 24-2M576 250q9-11 17 1q9-11 18-1M490 236q8-9 14 1q8-9 15-1',
    '#6c7c94',
    3.5,
  ),
];

const farBank = [
  shape('M0 470Q90 330 190 420T400 450Q470 490 560 496Q680 380 800 440T1000 400V600H0Z', '#b4c4e0'),
  shape('M0 520Q140 450 300 500T620 516T1000 480V600H0Z', '#e4eaf6'),
  box(0, 536, 1000, 40, 0, '#e4cc60'),
  stroke(
    repeat(60, (i) => `M${i * 17} ${548 + (i % 2) * 10}l3-8`),
    '#c4a040',
    2.5,
  ),
  at(
    500,
    548,
    0.9,
    wall(-36, -34, 72, 34, '#fff6e6'),
    snowyRoof(-46, -32, 92, 24, '#c8584c'),
    pane(-10, -24, 20, 16),
  ),
  ...[70, 200, 440, 590, 850, 940].map((x, i) => rimeTree(x, 552, 1.1 + (i % 3) * 0.2)),
];

const river = [
  box(0, FAR_BANK, 1000, 200, 0, '#9cd8dc') + box(0, FAR_BANK + 70, 1000, 200, 0, '#80ccdc'),
  shape(`M0 ${FAR_BANK}H1000v14q-250 14-500 0t-500 4Z`, '#eef6fc'),
  repeat(5, (i) => box(500 - i * 6, 580 + i * 20, 80 + i * 14, 6, 3, '#fff0c8')),
  repeat(16, (i) => box(scatter(i, 1) * 960, 590 + i * 10, 50 + i * 3, 4, 2, '#c4ecec')),
  ...['#48b0d0', '#3c9cc4', '#3088b4', '#2874a0'].map((colour, i) =>
    shape(`M0 ${WATERLINE + i * 84}q250 ${i ? 30 : 0} 500 0t500 0V1334H0Z`, colour),
  ),
  faint(
    0.1,
    repeat(4, (i) => shape(`M${440 + i * 130} ${WATERLINE}h50l-50 290h-90Z`, '#fff')),
  ),
];

const bed = [
  shape('M0 1020q160-40 340 0t330 6t330-20V1334H0Z', '#6c9c98'),
  shape('M0 1150q250-40 500 0t500-10V1334H0Z', '#5c888c'),
  repeat(24, (i) =>
    oval(
      scatter(i, 2) * 1000,
      1030 + scatter(i, 3) * 290,
      12 + (i % 4) * 6,
      8 + (i % 3) * 3,
      i % 2 ? '#84b0a4' : '#4c7880',
    ),
  ),
  faint(
    0.75,
    thingAt('amphora', 560, 940, 84),
    thingAt('crab', 110, 970, 70),
    thingAt('anchor', 860, 920, 110),
  ),
];

const post = (x: number) =>
  slab(x, WATERLINE, 26, 270, '#3c6c7c', 4) +
  slab(x, 716, 26, WATERLINE - 712, darker(WOOD, 0.25), 2);

const jetty = [
  repeat(3, (i) => post(60 + i * 186)),
  slab(-10, 678, 496, 36, WOOD, 3) + slab(-10, 712, 496, 16, darker(WOOD, 0.2), 3),
  stroke(
    repeat(11, (i) => `M${i * 44 + 18} 680l-8 32`),
    darker(WOOD, 0.22),
    3,
  ),
  rod('M60 684V520M160 684V520', darker(WOOD, 0.2), 10),
  slab(26, 520, 168, 56, '#3c7cb4', 8) + label('顾氏水产', 110, 561, 34, '#fff'),
  snowCap(22, 510, 176, 15),
];

const reeds = repeat(6, (i) => {
  const [x, top] = [850 + i * 26, 590 + ((i * 37) % 70)];
  return (
    stroke(`M${x} 756Q${x - 8} 680 ${x + 4} ${top}`, '#b89454', 5) +
    rod(`M${x + 4} ${top}l3-26`, '#a06c3c', 9)
  );
});

export default pictures({ bank: backdrop(...sky, ...farBank, ...river, ...bed, ...jetty, reeds) });
