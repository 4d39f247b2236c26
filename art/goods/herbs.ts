import { type Colour, darker } from '../colour';
import { box, disc, mirrored, oval, repeat, shape, stroke } from '../shapes';
import {
  berries,
  blossom,
  chrysanthemum,
  daisy,
  fan,
  LEAF,
  leaf,
  lily,
  peony,
  put,
  rose,
  stem,
  whorl,
} from './flora';
import {
  around,
  at,
  BROWN,
  dots,
  each,
  emoji,
  eye,
  GOLD,
  GREEN,
  type Icons,
  icon,
  ORANGE,
  PINK,
  parts,
  patterned,
  RED,
  treasure,
  tuft,
  turned,
  WHITE,
  WOOD,
  YELLOW,
} from './kit';
import { CLAY, COBALT, thrown } from './vessels';

const ROOT = '#e8c890';

const pot = (colour: Colour) =>
  parts([thrown('22 76 20 88 16 99', colour)], [box(24, 71, 52, 9, 3, colour)]);

/** Two leaves on a stalk, for a flower at the top of the icon. */
const stalk = (breadth = 0.4) => stem('M50 40V98') + fan(50, 94, 44, 2, 116, LEAF, breadth);

const heartLeaf = (x: number, y: number, degrees: number) =>
  parts([
    put(
      x,
      y,
      degrees,
      shape('M0 0C-26 12 -24 -22 0 -36C24 -22 26 12 0 0Z', '#94405c'),
      shape('M0 -3C-21 7 -19 -20 0 -32C19 -20 21 7 0 -3Z', LEAF),
      stroke('M0 -3V-26M0 -6L-9 -16M0 -6L9 -16', '#a4d484', 1.3),
    ),
  ]);

const bellflower = parts([
  shape(
    'M50 2Q60 22 70 24L96 36Q82 52 80 62L78 90Q60 82 50 82T22 90L20 62Q18 52 4 36L30 24Q40 22 50 2Z',
    '#6c74e4',
  ),
  around(5, stroke('M50 50V16', '#3c3ca4', 2)),
  disc(50, 50, 8, WHITE),
]);

const tulip = (colour: Colour) =>
  leaf(50, 52, 52, 0, darker(colour), 0.6) +
  mirrored(50, parts([shape('M54 54C24 58 22 26 28 6Q58 22 54 54Z', colour)]));

export const herbs: Icons = {
  香菜: icon(
    turned(
      20,
      stem('M46 98L48 70L24 34M50 98V22M54 98L52 70L76 34', '#a4d468', 4),
      each('20 42 80 42 28 20 72 20 50 12 38 40 62 40', (x, y) =>
        at(x, y, 0.34, whorl(3, 'frilled', '#48ac3c')),
      ),
      [box(41, 74, 18, 7, 2, RED)],
    ),
  ),
  景天: icon(
    pot(CLAY),
    at(
      50,
      40,
      0.82,
      whorl(8, 'pointed', '#e890a0'),
      whorl(8, 'pointed', '#78c0a0', 0.9),
      whorl(6, 'pointed', '#98d8b4', 0.66, 22),
      whorl(4, 'pointed', '#c4ecc8', 0.36),
    ),
  ),
  桔梗: icon(
    stem('M48 98Q46 70 38 44M48 88Q76 70 80 36'),
    leaf(47, 88, 34, -64),
    leaf(50, 94, 34, 70),
    berries('80 30', 13, '#9c9cf0'),
    at(38, 36, 0.72, bellflower),
  ),
  薰衣草: icon(
    repeat(3, (i) =>
      parts([
        put(
          50,
          78,
          i * 26 - 26,
          stroke('M0 20V-60', LEAF, 3),
          repeat(
            6,
            (j) =>
              oval(-4, -30 - j * 8, 5.5, 4.5, '#8858d0') +
              oval(4, -32 - j * 8, 5.5, 4.5, '#b490ec'),
          ),
        ),
      ]),
    ),
    emoji('ribbon', 50, 78, 28, { tint: GOLD }),
  ),
  紫萱: icon(
    fan(50, 98, 60, 6, 130, GREEN, 0.14),
    stem('M50 96V40'),
    at(50, 37, 0.76, lily('#a850cc', YELLOW)),
  ),
  飞蓬: icon(
    stem('M50 98V24M50 84L22 48M50 84L80 52'),
    fan(50, 96, 32, 2, 130, GREEN, 0.2),
    each('50 22 21 48 79 52', (x, y) => at(x, y, 0.46, daisy('#f8f0ff'))),
  ),
  迷迭香: icon(
    turned(
      35,
      stem('M50 108V10', BROWN),
      repeat(8, (i) => fan(50, 92 - i * 11, 30 - i, 2, 100, '#4c8c6c', 0.2)),
      each('38 30 64 50 40 66', (x, y) => at(x, y, 0.17, blossom('#98b4fc', WHITE, 4))),
    ),
  ),
  三七: icon(
    stem('M50 76V20'),
    fan(48, 52, 42, 2, 170),
    fan(50, 52, 42, 2, 110),
    berries('50 8 41 13 59 13 38 22 62 22 50 17 45 26 55 26', 6, RED),
    [
      stroke('M40 88L26 98M60 88L72 98', '#a08858', 5),
      tuft(50, 79, 21, 16, '#a08858', 7),
      stroke('M40 76h7M52 83h8', BROWN, 1.6),
    ],
  ),
  鱼腥草: icon(
    stem('M50 98V30', '#b45c68'),
    heartLeaf(38, 72, -70),
    heartLeaf(62, 78, 80),
    heartLeaf(62, 48, 46),
    at(36, 30, 0.46, whorl(4, 'oval', WHITE, 1, 45)),
    [box(32, 6, 8, 26, 4, '#dcd844')],
  ),
  栀子花: icon(
    turned(30, around(5, leaf(50, 50, 54, 0, '#28743c', 0.5))),
    at(50, 50, 0.76, rose('#fffcec')),
  ),
  牡丹: icon(
    fan(50, 62, 56, 2, 250, LEAF, 0.5),
    leaf(50, 60, 44, 180, LEAF, 0.5),
    at(50, 45, 0.92, peony('#d82860')),
  ),
  迎春花: icon(
    stem('M6 96Q4 6 60 8Q86 12 90 44M10 70Q50 30 70 86', '#6c8c34'),
    each('18 30 44 11 74 15 89 44 38 54 62 62 72 87', (x, y) =>
      at(x, y, 0.29, whorl(6, 'oval', YELLOW), disc(50, 50, 9, ORANGE)),
    ),
  ),
  杜鹃花: icon(
    pot(COBALT),
    fan(50, 66, 48, 6, 170, LEAF),
    each('50 22 27 48 72 48', (x, y) =>
      at(
        x,
        y,
        0.48,
        whorl(5, 'pointed', '#f8486c'),
        dots('50 22 45 30 55 30', 2.5, '#8c1030'),
        stroke('M50 50L70 30M50 50L76 44M50 50L60 24', WHITE, 2.5),
      ),
    ),
  ),
  向日葵: icon(emoji('sunflower', 50, 50, 104)),
  芍药: icon(
    stalk(0.25),
    stem('M50 80Q80 70 86 50'),
    berries('86 48', 10, '#f078a8'),
    at(
      44,
      36,
      0.74,
      whorl(8, 'round', '#f8a8cc'),
      [tuft(50, 50, 26, 26, '#fff0c0', 16)],
      [tuft(50, 50, 13, 13, YELLOW, 9)],
    ),
  ),
  菊花: icon(stalk(0.6), at(50, 39, 0.82, chrysanthemum('#fcb818'))),
  百合: icon(
    stem('M30 98Q30 60 54 40M30 80L16 44'),
    leaf(30, 96, 50, 70, LEAF, 0.25),
    leaf(18, 50, 36, -14, '#ecf4c8', 0.35),
    at(60, 40, 0.82, lily(WHITE, PINK)),
  ),
  月季: icon(
    turned(
      -18,
      stem('M50 40V100'),
      shape('M51 62l8 2l-8 5ZM49 86l-8 2l8 5Z', LEAF),
      leaf(50, 76, 36, -70, LEAF, 0.6),
      leaf(50, 88, 36, 66, LEAF, 0.6),
      at(50, 32, 0.66, rose('#f03c40')),
    ),
  ),
  藏红花: icon(
    fan(50, 84, 50, 4, 130, LEAF, 0.1),
    [oval(50, 89, 14, 10, WOOD)],
    stem('M50 82V60', '#e8e0f0', 5),
    fan(50, 68, 56, 3, 80, '#8858c8', 0.5),
    stem('M50 56Q46 20 30 6M50 56V2M50 56Q54 20 70 6', '#f02814', 3.5),
    fan(50, 70, 40, 2, 50, '#c0a0f0', 0.55),
  ),
  郁金香: icon(
    stem('M50 98L30 46M50 98L72 56'),
    fan(50, 98, 54, 2, 104, GREEN, 0.3),
    at(28, 44, 0.86, tulip(RED)),
    at(74, 54, 0.76, tulip(YELLOW)),
  ),

  肉苁蓉: treasure(
    [shape('M2 98Q50 70 98 98Z', '#e8b868')],
    turned(
      12,
      [
        patterned(
          thrown('2 0 18 20 19 60 14 92', '#a87444'),
          repeat(5, (i) =>
            stroke(
              `M${26 - (i % 2) * 6} ${50 + i * 8}q6 9 12 0q6 9 12 0q6 9 12 0q6 9 12 0`,
              '#603818',
              1.8,
            ),
          ),
        ),
      ],
      each('50 6 42 18 58 18 36 32 50 29 64 32 42 43 58 43', (x, y) =>
        at(x, y, 0.17, blossom('#c890e0')),
      ),
    ),
  ),
  铁皮石斛: treasure(
    repeat(3, (i) =>
      repeat(5, (j) =>
        parts([put(50, 98, i * 24 - 24, box(-5, -17 - j * 16, 10, 17, 4, '#7c9c54'))]),
      ),
    ),
    leaf(30, 56, 30, -80),
    leaf(70, 56, 30, 80),
    leaf(50, 22, 24, 10),
    each('20 26 80 28', (x, y) => at(x, y, 0.38, lily('#f0f088', '#b83060'))),
  ),
  冬虫夏草: treasure(
    [shape('M58 52C76 34 60 18 84 0C90 14 78 22 78 34Q76 48 66 58Z', '#5c3820')],
    each('10 74 18 82 29 85 40 82 49 75 56 66', (x, y) =>
      parts([disc(x, y + 10, 3, ROOT)], [disc(x, y, 11, '#dca040')]),
    ),
    [disc(62, 55, 11, '#b86428')],
    eye(64, 54, 3.5),
  ),
  灵芝草: treasure(
    fan(50, 98, 40, 6, 150, GREEN, 0.2),
    stem('M50 96V24M50 90Q26 76 24 54M50 90Q74 76 76 54', '#682850', 6),
    each('50 20 23 50 77 50', (x, y) =>
      at(
        x,
        y,
        0.54,
        [tuft(50, 54, 48, 32, '#f0d8a0', 5)],
        [
          tuft(50, 46, 47, 30, '#8c3878', 5),
          stroke('M22 52C14 22 86 22 78 52M37 58C28 38 72 38 63 58', '#e0a0d0', 4),
        ],
      ),
    ),
  ),
  何首乌: treasure(
    stem('M50 30Q44 10 64 12'),
    at(50, 50, 1, heartLeaf(66, 18, 84)),
    [
      stroke('M36 56L18 68M64 56L82 66M42 78L34 94M58 78L68 94', '#64402c', 11),
      oval(50, 66, 20, 20, '#64402c'),
      disc(48, 38, 16, '#64402c'),
      stroke('M40 64h14M46 73h14', '#a07850', 2),
    ],
    eye(42, 38, 3.5),
    eye(55, 38, 3.5),
  ),
  茯苓: treasure(
    [tuft(42, 42, 40, 36, '#6c4428', 9)],
    [oval(48, 44, 28, 27, '#fff4e4')],
    each('14 70 42 74 68 62', (x, y) =>
      parts([
        shape(`M${x} ${y + 6}l8 -6h20v18l-7 7h-21Z`, '#e4d4c0'),
        box(x, y + 6, 21, 19, 1, WHITE),
      ]),
    ),
  ),
  人参: treasure(
    fan(50, 32, 36, 4, 150),
    berries('50 6 44 12 56 12', 5, RED),
    stroke(
      'M34 84Q20 96 8 92M62 88Q72 100 86 96M26 62Q10 62 6 76M74 60Q90 62 94 78M48 74V98',
      ROOT,
      1.5,
    ),
    [
      shape(
        'M50 28Q66 30 64 48L78 60L62 58Q62 74 66 92Q54 82 50 70Q44 82 30 88Q38 72 37 58L22 64L36 48Q34 30 50 28Z',
        '#f4dca4',
      ),
      stroke('M43 42h12M42 50h16M44 58h10', WOOD, 1.6),
    ],
    stroke('M38 35H62', RED, 3.5),
  ),
  重楼: treasure(
    stem('M50 99V20'),
    repeat(7, (i) => leaf(50, 66, 46 - 14 * Math.abs(Math.cos(i * 0.9)), i * 51.4, LEAF)),
    fan(50, 26, 30, 6, 220, '#a8d050', 0.3),
    berries('50 22', 8, '#78307c'),
  ),
  雪见: treasure(
    [tuft(50, 84, 46, 13, '#e4f4ff', 9)],
    fan(50, 84, 52, 5, 150, '#3c9478', 0.55),
    stem('M50 70V14'),
    each('50 10 42 24 58 28 48 40', (x, y) => at(x, y, 0.2, blossom('#fcc4e0', WHITE))),
    emoji('snowflake', 18, 20, 30),
  ),
  龙葵: treasure(
    stem('M8 14Q50 4 54 36M54 36L30 62M54 36L54 72M54 36L78 60'),
    leaf(46, 18, 48, 84, LEAF, 0.6),
    leaf(26, 12, 40, -150, LEAF, 0.6),
    berries('30 66 78 64 54 56 42 85 67 84', 13, '#3c2c64'),
    at(54, 28, 0.26, whorl(5, 'pointed', WHITE), disc(50, 50, 12, GOLD)),
  ),
};
