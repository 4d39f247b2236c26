/*
 * Draws the roof terrace and the separate pieces that are laid over it. The parts of the roof are
 * strings or lists of strings in one space 1000 wide, listed from back to front, so a part hides
 * what comes before it. The scene places the couple and the two things by the same coordinates, so
 * moving the bench or the washing line here means moving them there too.
 */
import { backdrop } from '../../../../../art/backdrops';
import { centred, pictures } from '../../../../../art/drawing';
import { thingAt } from '../../../../../art/emoji';
import { halo } from '../../../../../art/furniture';
import { tights } from '../../../../../art/hosiery';
import { moved, round, slab, solid } from '../../../../../art/people/part';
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

const SKY = ['#4b4486', '#65508f', '#8a5c96', '#b46a94', '#dc7f8c', '#f79d86', '#ffc088'];
const WOOD = '#c98a54';

const city = repeat(14, (i) => {
  const [x, top] = [i * 74 - 10, 760 + ((i * 53) % 80)];
  // Since 7 leaves 1 when divided by 3, this is the same as `(n + i) % 3 > 0`. With three windows
  // to a row, one whole column stays dark: the left one in house 0, the right one in house 1.
  const lit = (n: number) => (n * 7 + i) % 3 > 0;
  return (
    box(x, top, 68, 200, 0, i % 2 ? '#c08ca8' : '#ac80a8') +
    repeat(12, (n) =>
      lit(n)
        ? box(x + 10 + (n % 3) * 18, top + 14 + Math.floor(n / 3) * 26, 10, 13, 1, '#ffe2a0')
        : '',
    )
  );
});
/**
 * The 42 joints make three rows of 14, with the middle row shifted by 38, half a tile. The floor
 * lines run from `i * 100` to `i * 160 - 300`: the one for 5 goes straight down at 500 and the
 * others spread out from it, which gives the floor its depth.
 */
const terrace = [
  box(0, 900, 1000, 110, 0, '#c4786a'),
  stroke(
    `M0 940H1000M0 975H1000${repeat(42, (i) => `M${(i % 14) * 76 + (Math.floor(i / 14) % 2) * 38} ${905 + Math.floor(i / 14) * 35}v35`)}`,
    '#a86058',
    3,
  ),
  box(0, 888, 1000, 22, 0, '#ecc8b0'),
  box(0, 1010, 1000, 324, 0, '#dcae94'),
  stroke(
    `M0 1056H1000M0 1120H1000M0 1210H1000${repeat(11, (i) => `M${i * 100} 1010L${i * 160 - 300} 1334`)}`,
    '#c4947e',
    3,
  ),
];
const washingLine = [
  solid(slab(322, 750, 10, 280), '#8a8fa4', 0),
  stroke('M326 762Q160 800 0 756', '#fff3e0', 4),
  thingAt('t-shirt', 70, 768, 120),
];
const fairyLights =
  stroke('M326 756Q660 850 1000 730', '#4a3a58', 3) +
  repeat(11, (i) => {
    const t = (i + 0.6) / 11;
    // These are the points of the wire's own curve, lowered by 8 so that the bulbs hang just under
    // it; the tiny square term of x is dropped. For bulb 5, t is about 0.51, which gives roughly
    // (669, 804). Whoever bends the wire must work out these numbers again.
    const [x, y] = [326 + 674 * t, 764 + 188 * t - 214 * t * t];
    return halo(x, y, 20, 0.25) + disc(x, y, 7, '#fff0a8');
  });
/**
 * The legs end at 920 + 172 = 1092, the same height at which the scene stands the couple.
 */
const bench = [
  faint(0.18, oval(500, 1098, 210, 22, '#3a1a30')),
  mirrored(500, solid(slab(346, 920, 16, 172), '#5a5068', 0)),
  ...[926, 964].map((y) => solid(slab(326, y, 348, 28), WOOD, 3)),
  solid('M332 1004H668L682 1026H318Z', '#e0a870', 0) + solid(slab(318, 1026, 364, 14), WOOD, 0),
];

/** A thought cloud, and the small puffs that lead from it towards (x, y). */
function cloud(fill: string, rim: string, x: number) {
  // Called twice, first 5 larger in the rim colour and then at true size in the fill. The second
  // layer covers the overlaps, so a rim is left only around the whole cloud.
  const puffs = (grown: number, colour: string) =>
    repeat(10, (i) => disc(i % 2 ? 82 : -82, -176 + (i >> 1) * 88, 62 + grown, colour)) +
    repeat(2, (i) => disc(0, i ? 186 : -186, 64 + grown, colour)) +
    box(-90, -180, 180, 360, 0, colour) +
    disc(x * 0.5, 278, 17 + grown, colour) +
    disc(x, 318, 10 + grown, colour);
  return centred(300, 670, puffs(5, rim), puffs(0, fill));
}

const HEART =
  'M0-150C70-290 280-250 280-70C280 70 110 170 0 250C-110 170-280 70-280-70C-280-250-70-290 0-150Z';
const hotPot = [
  mirrored(0, stroke('M84 78q24 0 20 16t-24 10', '#a8642c', 7)),
  solid('M-88 66Q-88 150 0 150T88 66Z', '#e0964a', 6),
  solid(round(0, 66, 88, 32), '#f4c078', 0),
  oval(0, 67, 78, 25, '#e2413c'),
  shape('M0 42A78 25 0 0 1 0 92C-30 76 30 58 0 42Z', '#fff0c8'),
  thingAt('mushroom', 24, 40, 38) + thingAt('shrimp', -62, 38, 44),
].join('');
const MELON = round(0, 0, 54, 46);

export default pictures({
  roof: backdrop(
    ...SKY.map((colour, i) => box(0, i && 140 + i * 100, 1000, 400, 0, colour)),
    repeat(20, (i) => disc((i * 397) % 1000, (i * 211) % 420, 1.5 + (i % 3), '#f6f0d2')),
    city,
    fairyLights,
    ...terrace,
    ...washingLine,
    thingAt('potted-plant', 196, 960, 120),
    thingAt('potted-plant', 810, 910, 150),
    ...bench,
  ),
  hisCloud: cloud('#e4f3ff', '#6fb0ea', 40),
  herCloud: cloud('#ffeaf2', '#f58cb0', -40),
  丝袜: centred(
    90,
    140,
    moved('translate(-45 -60)', tights().svg),
    mirrored(0, solid(slab(12, -68, 8, 22), '#ffd84a', 0)),
  ),
  西瓜: centred(
    116,
    116,
    faint(0.18, oval(0, 44, 54, 12, '#3a1a30')),
    solid(
      MELON,
      '#6cc45a',
      6,
      mirrored(0, stroke('M8-46Q20 0 8 46M26-42Q54 0 26 42', '#2c7a3c', 8)),
    ),
    stroke('M0-45q2-8 12-6', '#5a7a2c', 4),
  ),
  sharedThought: centred(
    580,
    520,
    shape(HEART, '#fff3e4'),
    stroke(HEART, '#ff7d96', 10),
    label('唯一的共识', 0, -92, 40, '#b0563c'),
    label('今晚吃火锅！', 8, -22, 60, '#e2413c'),
    hotPot,
    thingAt('hot-pepper', -176, 0, 72),
    thingAt('cut-of-meat', 104, 0, 72),
  ),
});
