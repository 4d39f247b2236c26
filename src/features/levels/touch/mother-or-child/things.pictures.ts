/** What the two mothers have brought, and other small things. */
import { centred, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { fluff } from '../../../../../art/fabrics';
import { head, moved, round, slab, solid } from '../../../../../art/people/part';
import {
  box,
  disc,
  faint,
  label,
  mirrored,
  oval,
  repeat,
  shape,
  stroke,
} from '../../../../../art/shapes';

const shadow = (y: number, width: number) => faint(0.16, oval(0, y, width, 9, '#203040'));
const bracelet = (r: number) =>
  stroke(round(0, 0, r), '#6a7488', 12) +
  stroke(round(0, 0, r), '#eef2f8', 8) +
  repeat(3, (i) => solid(round((i - 1) * 15, r + (i % 2 ? 11 : 6), 7), '#eef2f8', 2));
const romper = solid(
  'M-14-44Q0-32 14-44L50-26L40-6L28-12V22L10 42H-10L-28 22V-12L-40-6L-50-26Z',
  '#8fd0f4',
  4,
  thingAt('baby-chick', -17, -22, 34),
);
const tin =
  solid('M-34-36H34V40Q0 48-34 40Z', '#fff', 4, box(-36, -12, 72, 38, 0, '#4a90d8')) +
  solid(round(0, -36, 36, 10), '#ffd05a', 0) +
  label('奶粉', 0, 17, 28, '#fff');
const dots = repeat(7, (i) => disc(i * 18 - 54, 14 + (i % 2) * 22, 5, '#fff3c4'));

export default pictures({
  nurseCap: head(
    solid('M-36-52L-42-80Q4-96 48-80L42-52Q4-64-36-52Z', '#fff', 3),
    stroke('M-38-72Q4-86 44-72', '#f08aa0', 4),
  ),
  pram: centred(
    210,
    200,
    shadow(90, 84),
    stroke('M66-14L84-66h16M-46 70L36 20M46 70L-36 20', '#6a7488', 7),
    solid(
      'M-84-22H76Q76 42 20 42H-28Q-84 42-84-22Z',
      '#58a0e8',
      6,
      stroke('M-84-10H76', '#fff', 5),
    ),
    solid(
      'M-88-20Q-92-92-14-94L-8-20Z',
      '#8fc8f8',
      5,
      stroke('M-10-20L-72-68M-10-20L-44-90', '#4a88c8', 2),
    ),
    mirrored(
      0,
      solid(round(46, 70, 22), '#4c4658', 0) +
        disc(46, 70, 13, '#fff') +
        disc(46, 70, 4, '#8a94a8'),
    ),
  ),
  tin: centred(84, 100, tin),
  shutBag: centred(
    100,
    110,
    moved('translate(0 6) scale(.8)', tin),
    solid(
      'M-40-20L-30-26L-18-18L0-26L16-18L30-26L40-20L44 50H-44Z',
      '#e8b878',
      4,
      stroke('M-18 0q18 26 36 0', '#a8703c', 4),
    ),
  ),
  romper: centred(104, 92, romper),
  shutBundle: centred(
    150,
    130,
    shadow(54, 62),
    solid('M30-10L62-36L72-20L44 6Z', '#8fd0f4', 2),
    solid('M0-24Q70-14 64 30Q62 56 0 56T-64 30Q-70-14 0-24Z', '#8e5ab8', 6, dots),
    mirrored(0, solid('M0-22Q-14-62-38-52Q-34-24 0-22Z', '#8e5ab8', 2)) +
      solid(round(0, -22, 10), '#8e5ab8', 2),
  ),
  openBundle: centred(
    160,
    130,
    solid('M-76 36L-30 8H40L76 34L40 58H-36Z', '#8e5ab8', 4, dots),
    moved('translate(0 -4)', romper),
  ),
  wrap: centred(
    90,
    100,
    moved('translate(0 14)', bracelet(20)),
    solid('M-4-12Q30-8 36 30L12 22L0 34L-14 20L-36 28Q-30-6-4-12Z', '#ffd05a', 3),
  ),
  bracelet: centred(80, 130, moved('translate(0 18)', bracelet(24))),
  braceletIcon: centred(70, 80, moved('translate(0 -6)', bracelet(24))),
  hat: centred(
    90,
    100,
    solid(fluff(0, -34, 11, 11, 7), '#fff', 2),
    solid(
      'M-34 20Q-38-28 0-28T34 20Z',
      '#ff9ab8',
      4,
      stroke('M-30 0l10-8l10 8l10-8l10 8l10-8l10 8', '#fff', 3),
    ),
    solid('M-38 16H38V36Q0 42-38 36Z', '#fff', 2),
  ),
  flowers: thing('bouquet', { size: 116, turn: -20 }),
  eggs: centred(
    130,
    130,
    shadow(54, 54),
    stroke('M-48 6Q-46-58 0-58T48 6', '#a8703c', 7),
    ...[
      [-14, -18],
      [16, -18],
      [-32, 0],
      [0, -2],
      [32, 0],
    ].map(([x = 0, y = 0]) => solid(round(x, y, 15, 19), '#ffe4c0', 3)),
    solid(
      'M-56 4H56Q52 56 30 56H-30Q-52 56-56 4Z',
      '#d8a058',
      5,
      stroke('M-56 22H56M-56 38H56M-28 4v52M0 4v52M28 4v52', '#a8703c', 2),
    ),
  ),
  lunchBox: centred(
    90,
    116,
    stroke('M-34-10V-36Q-34-52 0-52T34-36V-10', '#6a7488', 5),
    ...[24, 0, -24].map((y) => solid(slab(-34, y, 68, 26), '#78c898', 4)),
    solid('M-36-22Q0-44 36-22Z', '#dfe6ee', 2),
    disc(0, 14, 18, '#fff') + label('饭', 0, 23, 25, '#38885c'),
  ),
  bell: centred(
    130,
    140,
    solid(slab(-60, -64, 120, 128), '#fff', 3),
    solid(round(0, -16, 38), '#f0524c', 4),
    thingAt('bell', -24, -41, 48),
    label('呼叫专家', 0, 52, 27, '#c8302c'),
  ),
  certificate: centred(
    340,
    440,
    solid('M76 56L168 180V218H120L40 74Z', '#fff', 4),
    solid(slab(-104, -78, 200, 130), '#c8302c', 3),
    box(-94, -68, 180, 110, 4, '#fff6dc'),
    label('首席专家', -4, -26, 36, '#c8302c') + label('妇产科', 20, 20, 28, '#54434a'),
    thingAt('sports-medal', -86, -16, 54),
    solid('M36 66Q26 30 42 28Q54 28 56 48Q84 44 76 70Q56 84 36 66Z', '#ffdcc0', 2),
  ),
  bouquetInHand: centred(
    330,
    380,
    solid('M30 66L72 36L164 190H70Z', '#e8a850', 6),
    place(thing('bouquet', { size: 250, flip: true }), -126, -160),
    solid(
      round(46, 46, 34, 30),
      '#ffdcc0',
      4,
      stroke('M22 30l26-8M18 46l30-8M24 62l28-8', '#c98f80', 2),
    ),
  ),
  plate: centred(
    450,
    100,
    shape('M-196-14L-224 0L-196 14Z', '#fff'),
    box(-200, -44, 420, 88, 26, '#fff'),
  ),
});
