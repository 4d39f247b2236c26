/** From noon on the cliff to nightfall on the boat. */
import { backdrop } from '../../../../../art/backdrops';
import { lighter } from '../../../../../art/colour';
import { pictures } from '../../../../../art/drawing';
import { moved, round, slab, solid } from '../../../../../art/people/part';
import { box, disc, oval, repeat, shape, stroke } from '../../../../../art/shapes';

const ROCK = '#c08c62';

const cloud = (x: number, y: number, colour = '#fff') =>
  box(x - 80, y, 170, 36, 18, colour) +
  disc(x - 20, y, 34, colour) +
  disc(x + 28, y + 8, 26, colour);
const gull = (x: number, y: number) => stroke(`M${x} ${y}q14-16 26 0q12-16 26 0`, '#fff', 5);
const ripple = (i: number, top: number) =>
  `M${(i * 233) % 980} ${top + 30 + i * 17}q12 10 24 0q12 10 24 0`;

const seascape = (sky: string, water: string, horizon: number, ...inTheSky: string[]) =>
  box(0, 0, 1000, horizon, 0, sky) +
  box(0, horizon - 170, 1000, 170, 0, lighter(sky, 0.18)) +
  box(0, horizon - 70, 1000, 70, 0, lighter(sky, 0.36)) +
  inTheSky.join('') +
  box(0, horizon, 1000, 1334 - horizon, 0, water) +
  stroke(
    repeat(46, (i) => ripple(i, horizon)),
    lighter(water, 0.4),
    4,
  );

const strata = (top: number, rows: number) =>
  stroke(
    repeat(rows, (i) => `M${(i * 97) % 230} ${top + i * 62}l90 12l70-10m60 24l80 8`),
    '#a06e4c',
    6,
  );

const leaf = (turn: number) =>
  moved(`translate(300 440) rotate(${turn})`, solid('M0 0Q80-66 180 14Q86-8 0 0Z', '#4ca05c', 4));

export default pictures({
  clifftop: backdrop(
    seascape('#7ccdf4', '#2cb0cc', 640, cloud(290, 370), cloud(760, 290), gull(230, 500)),
    shape('M690 640q40-50 80-26t70-8t70 34Z', '#5ca898'),
    solid('M-20 860H560L668 960L610 1070L560 1130L530 1350H-20Z', ROCK, 22, strata(1020, 5)),
    solid('M-20 780Q300 760 520 830Q630 870 676 960Q600 1010 500 990T260 1010T-20 990Z', '#8ccc5c'),
    oval(520, 940, 110, 32, '#3c8c54') + oval(550, 946, 44, 8, '#9ce0b8'),
    repeat(6, (i) => disc(130 + i * 46, 940 + (i % 3) * 16, 7, i % 2 ? '#fff' : '#ffd84a')),
  ),
  cliff: backdrop(
    seascape('#a4d4e8', '#3cbccc', 560, cloud(720, 400), gull(640, 300)),
    oval(690, 780, 130, 66, '#2890bc') + oval(690, 780, 94, 44, '#1c68a4'),
    solid(
      'M-20-20H470L440 200L400 330L350 460L372 640L340 820L366 960L320 1350H-20Z',
      ROCK,
      26,
      strata(120, 19),
    ),
  ),
  island: backdrop(
    seascape('#f8946c', '#3c8cb0', 560, disc(560, 540, 76, '#ffe08c'), cloud(720, 340, '#ffd0b0')),
    repeat(4, (i) => box(490 + i * 14, 574 + i * 22, 140 - i * 28, 8, 4, '#ffd08c')),
    oval(440, 1050, 520, 290, '#bce8e4') + solid(round(440, 1050, 490, 266), '#f8d898', 10),
    solid('M216 880Q220 620 288 440h26Q262 640 266 880Z', '#a8744c', 8),
    [-160, -110, -60, -14, 34, 150].map(leaf).join(''),
    solid(round(284, 458, 20) + round(320, 462, 18), '#7c5034', 4),
  ),
  deck: backdrop(
    seascape('#7c6cb4', '#34609c', 640, disc(700, 330, 44, '#fff3c8'), cloud(440, 400, '#a494d0')),
    shape('M420 640q70-44 140 0Z', '#484880'),
    solid(slab(-10, 860, 1020, 490), '#d09c64', 0),
    stroke(
      repeat(6, (i) => `M0 ${900 + i * i * 8 + i * 40}H1000`),
      '#ac7848',
      4,
    ),
    repeat(9, (i) => solid(slab(30 + i * 116, 720, 16, 130), '#f4f1ea', 4)),
    solid(slab(-10, 708, 1020, 20), '#f4f1ea', 4) + solid(slab(-10, 820, 1020, 50), '#e2574c'),
    stroke(round(500, 790, 46), '#fff', 26),
    stroke('M500 744v0M546 790v0M500 836v0M454 790v0', '#ff7a3c', 27),
    stroke('M0 130Q500 330 1000 130', '#3c3454', 4),
    repeat(11, (i) => disc(50 + i * 90, 244 - (i - 5) ** 2 * 3.3, 13, '#ffe08c')),
  ),
});
