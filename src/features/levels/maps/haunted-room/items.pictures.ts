/*
 * Draws the singer's belongings, the key and the pillow, each on its own canvas whose size comes
 * first in combine. Extra strings given to solid are details on that shape, and later layers cover
 * earlier ones. Rows are computed from an index: the frets of PiPa widen from 22 at the top to 34,
 * and its four strings spread from 3.3 apart to 6. The eleven pearls of JiaZhuang run from 30 to
 * 160 and sag along half a sine wave, from 78 at the ends to 92 in the middle.
 */
import { combine, pictures, place } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { GOLD, moved, round, slab, solid } from '../../../../../art/people/part';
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
import { yuanbao } from '../../../../../art/signs';

/**
 * The red of the robe, the letter's band, the pendant's cord and the wedding medallion; a change
 * here recolours them together.
 */
const RED = '#e0403c';
/**
 * Ground for letter and song book, and also the strokes across the neck of PiPa, so a darker paper
 * darkens those too.
 */
const PAPER = '#fff3d8';

/**
 * Five petals stand 7 from the middle, 1.257 radians apart, which is a fifth of a turn. The minus
 * before the cosine starts them at the top: petal 0 sits at x, y - 7, petal 1 at about x + 6.7, y
 * - 2.2. Neighbours are some 8.2 apart with a radius of 5.5, so they overlap, and the golden disc,
 * drawn last, hides where they meet. The flower reaches 12.5 from x, y, which is the room a caller
 * has to leave.
 */
const flower = (x: number, y: number, colour: string) =>
  repeat(5, (i) => disc(x + 7 * Math.sin(i * 1.257), y - 7 * Math.cos(i * 1.257), 5.5, colour)) +
  disc(x, y, 4, GOLD);

/**
 * Drawn from 5 to 62 and moved by x, so a pair is two calls. ChangXue draws boot(52) first and
 * boot(0) over it; the second sole then starts at 57, so the front boot covers it up to 62, and
 * the pair ends at 114 on a canvas of 118.
 */
const boot = (x: number) =>
  moved(
    `translate(${x} 0)`,
    solid(
      'M6 4L22 12L38 4V58Q58 62 60 80H6Z',
      '#e8587a',
      0,
      stroke('M6 18L22 26L38 18', GOLD, 4),
      flower(22, 48, '#fff'),
    ),
    solid('M5 80H62L56 100H7Z', '#fff', 3),
  );

/** The singer's ten belongings, and the key to the last. */
export default pictures({
  ChangPao: combine(
    190,
    250,
    stroke('M95 2V22M20 34H170', '#d9a05c', 6),
    mirrored(
      95,
      solid('M8 90H46L42 190Q22 176 8 196Z', '#fff', 4) +
        solid('M80 24L6 34V96H62Z', RED, 0, box(0, 84, 70, 8, 0, GOLD)),
    ),
    solid(
      'M76 24H114Q134 110 146 240H44Q56 110 76 24Z',
      RED,
      6,
      box(40, 214, 110, 30, 0, '#3f9ac8'),
      stroke(`M44 222${repeat(7, () => 'q8-12 15 0')}`, '#fff', 3),
      stroke('M95 60V214', GOLD, 5),
    ),
    solid(
      'M76 22L95 44L114 22Q146 34 136 60Q124 62 120 74Q106 72 95 88Q84 72 70 74Q66 62 54 60Q44 34 76 22Z',
      GOLD,
      0,
    ),
    mirrored(95, flower(76, 124, '#ffd8e4') + flower(70, 176, '#ffd8e4')),
  ),
  ChangXue: combine(118, 104, boot(52), boot(0)),
  FaZan: combine(
    130,
    84,
    solid('M2 58L96 26L99 34Z', GOLD, 0),
    repeat(
      2,
      (i) =>
        solid(round(36 + i * 25, 47 - i * 8, 13), '#e8303c', 3) +
        disc(40 + i * 25, 42 - i * 8, 3, '#fff'),
    ),
    repeat(
      3,
      (i) =>
        stroke(`M${98 + i * 10} 34v${26 + i * 7}`, GOLD, 2) +
        disc(98 + i * 10, 62 + i * 7, 4, '#fff'),
    ),
    moved('translate(106 26) scale(1.7)', flower(0, 0, '#4fd0d8')),
  ),
  ShuXin: combine(
    96,
    72,
    solid(slab(3, 3, 90, 66), PAPER, 0, box(0, 18, 96, 32, 0, RED), box(9, 22, 78, 24, 0, PAPER)),
    label('娘子亲启', 48, 41, 18, '#33305a'),
  ),
  PiPa: combine(
    100,
    190,
    repeat(2, (i) => stroke(`M32 ${20 + i * 13}H68`, PAPER, 6)),
    solid(round(50, 12, 12, 10), '#5fd0a8', 0),
    solid(
      'M43 18H57V60Q96 120 92 152Q86 187 50 187Q14 187 8 152Q4 120 43 60Z',
      '#f0c47c',
      6,
      box(40, 0, 20, 66, 0, '#8a4a2c'),
    ),
    repeat(7, (i) => stroke(`M${39 - i} ${72 + i * 8}H${61 + i}`, '#a8682c', 2.5)),
    box(32, 156, 36, 9, 3, '#8a4a2c'),
    stroke(
      repeat(4, (i) => `M${45 + i * 3.3} 24L${41 + i * 6} 158`),
      '#fffaf0',
      1.2,
    ),
  ),
  /** A plectrum of tortoiseshell. */
  BoPian: combine(
    84,
    84,
    solid(
      'M42 80Q10 50 6 22Q8 4 42 4Q76 4 78 22Q74 50 42 80Z',
      '#f0a03c',
      4,
      oval(20, 18, 9, 5, '#a8582c'),
    ),
    label('♪', 42, 52, 44, '#7d3620'),
  ),
  DiaoZhui: combine(
    80,
    150,
    stroke('M40 0V110', RED, 4),
    solid('M33 108H47L54 148H26Z', RED, 3),
    solid(
      `${round(40, 70, 34)}M30 70a10 10 0 1 1 20 0a10 10 0 1 1-20 0Z`,
      '#7fe0b0',
      4,
      stroke(round(40, 70, 23), '#c8f8dc', 3),
    ),
    solid('M40 20l10 10l-10 10l-10-10Z', RED, 0),
  ),
  QuPu: combine(
    110,
    76,
    solid(
      'M3 12Q30 2 55 12Q80 2 107 12V72Q80 62 55 72Q30 62 3 72Z',
      PAPER,
      0,
      stroke('M55 12V72', '#c8a878', 2),
    ),
    label('曲', 29, 35, 22, RED) +
      label('谱', 29, 59, 22, RED) +
      label('♪♫', 81, 50, 24, '#33305a'),
  ),
  HuaZhuangHe: combine(
    104,
    108,
    solid('M16 4H88L92 62H12Z', '#b8303c', 0) +
      solid(round(52, 32, 27, 22), '#cfeaff', 0, stroke('M40 38l16-18M52 42l12-14', '#fff', 3)),
    solid('M12 58H92L100 78H4Z', '#7d2030', 0),
    ['#ff6f9c', '#fff', '#5fc8e8']
      .map((colour, i) => solid(round(28 + i * 24, 67, 10, 7), colour, 0))
      .join(''),
    solid(slab(4, 78, 96, 27), '#d8403c', 0) + flower(52, 91, '#ffd8e4'),
  ),
  JiaZhuang: combine(
    190,
    100,
    solid(slab(8, 50, 70, 46), '#ff8fb0', 4) + solid(slab(116, 44, 66, 52), '#5fd0a8', 4),
    place(yuanbao(70), 6, 10) + place(yuanbao(70), 116, 6),
    solid(round(95, 52, 42), RED, 4) + label('囍', 95, 71, 50, GOLD),
    repeat(11, (i) => solid(round(30 + i * 13, 78 + 14 * Math.sin(i * 0.314), 6), '#fff', 0)),
  ),
  yaoshi: combine(
    120,
    120,
    faint(0.25, disc(60, 60, 58, '#fff3a0'), disc(60, 60, 44, '#fff3a0')),
    place(thing('key', { size: 84 }), 18, 18),
  ),
  zhentou: combine(
    150,
    84,
    solid(
      'M10 14Q75-4 140 14Q152 44 140 72Q75 88 10 72Q-2 44 10 14Z',
      '#ff9fb8',
      7,
      mirrored(75, box(16, 0, 10, 84, 0, GOLD)),
    ),
    flower(62, 42, '#fff') + flower(90, 40, '#fff') + shape('M72 54q6 12 16 6Z', '#5fb356'),
  ),
  skater: thing('mouse', { size: 66, flip: true }),
});
