import { backdrop } from '../../../../../art/backdrops';
import { centred, pictures } from '../../../../../art/drawing';
import { thingAt } from '../../../../../art/emoji';
import { sweptRoof } from '../../../../../art/map';
import { part, round, slab, solid } from '../../../../../art/people/part';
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

const VELVET = '#c42c40';
const GOLD = '#f4c858';

const pagoda = repeat(4, (i) => {
  const [width, y] = [84 - i * 12, 520 - i * 40];
  return (
    box(500 - width / 2, y - 30, width, 32, 0, '#d8846c') +
    box(494, y - 20, 12, 18, 6, '#fff0c0') +
    sweptRoof(478 - width / 2, y - 24, width + 44, 16, '#7890a8')
  );
});
const willow = repeat(6, (i) => {
  const [x, length] = [150 + i * 24, 330 - i * 38];
  return (
    stroke(`M${x} 150v${length}`, '#6aa858', 3) +
    repeat(Math.floor(length / 26), (n) =>
      oval(x + (n % 2 ? 6 : -6), 176 + n * 26, 5, 12, '#8ccc6c'),
    )
  );
});
const paintedLake = [
  box(0, 0, 1000, 900, 0, '#d4f0ec'),
  disc(500, 430, 150, '#fff6d8'),
  shape('M0 520Q150 380 320 500Q500 540 680 490Q860 390 1000 510V700H0Z', '#b0dcc8'),
  shape('M300 600Q500 440 700 600Z', '#90c8a8'),
  pagoda,
  box(0, 590, 1000, 320, 0, '#9cd8e4'),
  stroke(
    repeat(12, (i) => `M${(i * 283) % 940} ${612 + i * 16}h70`),
    '#d4f4f8',
    5,
  ),
  mirrored(500, willow),
];
const boards = [
  box(0, 880, 1000, 454, 0, '#c88c58'),
  stroke(
    repeat(13, (i) => `M${i * 90 - 40} 880L${i * 150 - 400} 1334`),
    '#a87044',
    3,
  ),
  faint(0.25, oval(500, 1080, 340, 84, '#fff0b8')),
];
const curtains = [
  mirrored(
    500,
    solid(
      'M-10 0H200Q196 420 110 620Q150 780 150 940H-10Z',
      VELVET,
      0,
      stroke('M50 0V940M110 0Q110 420 70 620L100 940M160 0Q156 400 96 610', '#a01c34', 12),
    ) +
      stroke('M0 630Q60 650 114 620', GOLD, 12) +
      thingAt('red-paper-lantern', 70, 190, 120),
  ),
  solid(`M-10-10H1010V130${repeat(6, () => 'q-85 70-170 0')}Z`, VELVET, 0),
  stroke(`M1010 128${repeat(6, () => 'q-85 70-170 0')}`, GOLD, 7),
  thingAt('long-drum', 70, 950, 150),
  thingAt('bouquet', 810, 980, 130),
];

const waves = (colour: string) =>
  centred(
    1080,
    90,
    solid(`M-528 42V-6${repeat(12, () => 'q44 20 60-28q4 26 28 28')}V42Z`, colour, 0),
    stroke(
      repeat(12, (i) => `M${i * 88 - 508} 20q20 10 40-4`),
      '#fff',
      3,
    ),
  );

export default pictures({
  theatre: backdrop(...paintedLake, ...boards, ...curtains),
  boat: centred(
    620,
    130,
    solid(
      'M-304-60Q-230-22 0-22T304-60Q270 60 170 60H-170Q-270 60-304-60Z',
      '#a8683c',
      6,
      stroke('M-304-54Q-230-16 0-16T304-54', '#e2483f', 14),
      stroke('M-280 0Q0 44 280 0', '#80482c', 3),
    ),
  ),
  farWaves: waves('#5ab8dc'),
  nearWaves: waves('#3c94cc'),
  oar: part(
    200,
    solid(slab(-4, -70, 8, 200), '#d8b078', 0),
    solid('M-6 110H6L16 140V196H-16V140Z', '#d8b078', 3),
  ),
  stool: centred(
    180,
    130,
    faint(0.2, oval(0, 52, 84, 12, '#3a1a10')),
    mirrored(0, solid('M48-40H64L72 56H58Z', '#8c3428', 0)),
    solid('M-80-46V-32A80 17 0 0 0 80-32V-46Z', '#8c3428', 0),
    solid(round(0, -46, 80, 17), '#c8503c', 0),
  ),
  tag: centred(124, 56, solid(slab(-59, -25, 118, 50), '#fff6dc', 0)),
  emptyPlace: centred(
    130,
    130,
    faint(0.85, disc(0, 0, 52, '#fffaf0')),
    `<circle r="52" fill="none" stroke="#e2483f" stroke-width="5" stroke-dasharray="12 9"/>`,
    label('?', 0, 24, 66, '#e2483f'),
  ),
  banner: centred(
    540,
    130,
    solid('M-264-50H264L244 0L264 50H-264L-244 0Z', VELVET, 0),
    label('水上饭馆 今日开张', 0, 19, 54, '#ffe890'),
  ),
});
