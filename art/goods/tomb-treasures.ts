/*
 * Builds the icons of grave goods and adventurers' gear as a table from Chinese name to finished
 * drawing. The entries stack plain shapes, turned bodies from thrown and repeated ornaments, from
 * the back to the front, because later arguments cover earlier ones. Symmetric objects draw one
 * side and let mirrored add the other about x = 50; slanted ones are drawn upright and tilted as a
 * whole by turned, so their coordinates stay easy to read. BRONZE and VERDIGRIS from vessels serve
 * as body and ornament on many pieces, and a change there reaches them together. Everything is
 * evaluated once, on loading.
 */
import { box, disc, faint, label, mirrored, oval, repeat, shape, stroke } from '../shapes';
import { plates, stand } from './figures';
import { berries, fan, put, stem } from './flora';
import {
  around,
  at,
  BLACK,
  BLUE,
  BROWN,
  dots,
  drop,
  each,
  emoji,
  eye,
  GOLD,
  gleam,
  type Icons,
  INK,
  icon,
  JADE,
  ORANGE,
  PAPER,
  parts,
  patterned,
  RED,
  ring,
  STEEL,
  tuft,
  turned,
  WHITE,
  WOOD,
  YELLOW,
} from './kit';
import { BRONZE, fret, mouth, thrown, VERDIGRIS } from './vessels';

/**
 * A disc of radius 13 with three green spots. Since dots reads its places from a string of x y
 * pairs, the offsets are worked out in a template: pill(83, 84) yields 78 81 88 88 86 77. The
 * farthest spot has its centre 7.6 units from the middle and a radius of 3.2, so it ends at 10.8,
 * inside the edge; larger offsets would let spots stick out. In 过期长生丹 the pill spans y = 71 to 97,
 * which leaves room above it for the wavy lines that start at 62 and 64.
 */
const pill = (x: number, y: number) =>
  parts([
    disc(x, y, 13, '#c8a838'),
    dots(`${x - 5} ${y - 3} ${x + 5} ${y + 4} ${x + 3} ${y - 7}`, 3.2, '#58844c'),
  ]);

/**
 * In 编钟 the pairs given to each are x and size, not x and y. The height 22 + size * 50 keeps the
 * tops level: for 0.62 the centre is at 53 and the top 31 higher, at 22, behind the beam painted
 * last. In 始皇冕冠 the zeros merely fill the pairs; five beads hang 7 apart, from y = 37 to 65. The
 * arc of 半两钱 ends 0.1 beside its start, as an arc between equal points draws nothing, and its
 * square runs the other way round, so that it stays a hole.
 */
export const tombTreasures: Icons = {
  匕首: icon(
    turned(
      40,
      [shape('M40 60Q34 24 56 -4Q56 28 61 60Z', STEEL), gleam('M47 54Q44 30 52 12')],
      [ring(50, 96, 7, GOLD, 4)],
      [box(43, 62, 14, 28, 3, BLACK), stroke('M44 70l12 3M44 79l12 3', RED, 2.5)],
      [box(32, 57, 36, 8, 4, GOLD)],
    ),
  ),
  半两钱: icon([
    shape('M50 4a46 46 0 1 0 0.1 0ZM38 38H62V62H38Z', '#b89050'),
    ring(50, 50, 42, '#7c5828', 2),
    faint(0.7, dots('40 18 50 20 62 82', 6, BRONZE)),
    label('两', 23, 60, 26, '#543414'),
    label('半', 77, 60, 26, '#543414'),
  ]),
  云纹瓦当: icon(
    [shape('M24 18L56 2Q98 4 98 50L76 84Z', '#a06c48')],
    at(44, 56, 0.88, [
      disc(50, 50, 48, '#d09870'),
      ring(50, 50, 41, BLACK, 2.5),
      disc(50, 50, 9, BLACK),
      around(
        4,
        stroke('M50 40V28M42 27a4 4 0 1 0 -6 3M36 30C26 14 74 14 64 30a4 4 0 1 0 -6 -3', BLACK, 3),
      ),
    ]),
  ),
  陶埙: icon(
    [
      thrown('8 8 22 24 42 66 34 90 18 95', '#8c5038'),
      dots('38 44 33 58 36 72 62 44 67 58 64 72', 4.5, '#2c1810'),
      gleam('M36 24l-8 14'),
    ],
    mouth(8, 9, '#8c5038'),
    emoji('musical-note', 86, 20, 28),
  ),
  青铜酒爵: icon(
    mirrored(50, stem('M42 24V8', BRONZE, 4) + berries('42 7', 4.5, BRONZE)),
    [stroke('M66 40C90 36 88 62 66 60', BRONZE, 5)],
    [shape('M46 66L50 94L55 66Z', VERDIGRIS)],
    [shape('M34 62L22 99L46 68ZM66 62L78 99L54 68Z', BRONZE)],
    [
      shape('M2 14Q40 28 62 22L96 12Q72 28 68 38V58Q50 82 32 58V38Q20 28 2 24Z', BRONZE),
      fret(34, 44, 3, VERDIGRIS),
    ],
  ),
  青铜戈: icon(
    turned(
      18,
      [shape('M66 28Q92 40 86 70L80 62L76 72Q76 46 64 38Z', RED)],
      [box(58, 0, 8, 102, 3, '#8c3020')],
      [
        shape('M0 26Q14 12 40 14H88V28H68V58H56Q56 30 36 31Q14 34 0 26Z', BRONZE),
        stroke('M12 24L52 21', VERDIGRIS, 2),
        stroke('M57 34l10 4M57 44l10 4', GOLD, 2.5),
      ],
    ),
  ),
  长明灯: icon(
    [thrown('6 54 4 66 12 72 4 78 8 90 28 98', '#b88c3c')],
    [thrown('36 46 30 58 8 62', '#b88c3c')],
    mouth(46, 36, '#e0b860'),
    [drop(50, 31, 15, ORANGE), drop(50, 36, 8, '#fff0a0')],
  ),
  寻龙罗盘: icon(
    [box(5, 5, 90, 90, 10, '#a82c24')],
    [
      disc(50, 50, 41, GOLD),
      ring(50, 50, 32, BLACK, 12),
      around(8, stroke('M44 15h12M44 19h4m4 0h4', GOLD, 2)),
      around(16, stroke('M50 26v6', BROWN, 1.5)),
    ],
    [disc(50, 50, 16, WHITE)],
    turned(35, shape('M50 28L55 50H45Z', RED), shape('M50 72L55 50H45Z', BLUE)),
  ),
  黑驴蹄子: icon(
    turned(
      20,
      [shape('M34 6H62Q58 40 70 62H26Q40 40 34 6Z', BLACK)],
      [oval(48, 7, 14, 5, '#d8a090')],
      [
        shape('M26 62H70L78 92Q46 102 14 92Z', '#706464'),
        stroke('M16 92Q46 101 76 92', STEEL, 5),
        gleam('M30 76l-4 10'),
      ],
      [tuft(48, 62, 25, 9, BLACK, 12)],
      [box(40, 22, 17, 28, 1, YELLOW), label('镇', 48.5, 42, 15, RED)],
    ),
  ),
  机关弩: icon(
    turned(
      40,
      stroke('M4 40L50 66L96 40', PAPER, 1.5),
      [box(43, 16, 14, 86, 4, WOOD)],
      stem('M4 40Q18 20 50 22T96 40', '#703020', 7),
      [box(39, 62, 22, 16, 3, GOLD), disc(50, 70, 4, BROWN)],
      stroke('M50 64V8', INK, 3),
      [shape('M50 -6L58 12H42Z', STEEL)],
    ),
  ),
  将军头盔: icon(
    [tuft(58, 12, 18, 11, RED, 9)],
    stem('M50 30V12', GOLD, 5),
    [oval(50, 68, 24, 20, '#302428')],
    mirrored(
      50,
      parts([patterned(shape('M18 54H34L38 94Q16 98 4 86Z', '#7c8494'), plates(10, BLACK, GOLD))]),
    ),
    [shape('M16 58C14 12 86 12 84 58Z', '#8c98a8'), gleam('M28 42q4 -9 12 -12')],
    [shape('M12 52L42 50L50 36L58 50L88 52V61H58L50 68L42 61H12Z', GOLD), disc(50, 53, 4, RED)],
  ),
  编钟: icon(
    mirrored(50, parts([box(1, 14, 6, 76, 2, '#8c2820')], [box(-2, 86, 16, 8, 2, '#8c2820')])),
    each('26 0.62 55 0.5 79 0.38', (x, size) =>
      at(
        x,
        22 + size * 50,
        size,
        [box(44, -6, 12, 30, 2, VERDIGRIS)],
        [
          shape('M34 20H66Q72 60 78 100Q50 80 22 100Q28 60 34 20Z', BRONZE),
          dots('41 34 50 34 59 34 40 48 50 48 60 48', 3.5, GOLD),
          stroke('M31 66H69', VERDIGRIS, 5),
        ],
      ),
    ),
    [box(-2, 12, 104, 11, 4, '#b03428'), fret(10, 14, 7, GOLD)],
  ),
  过期长生丹: icon(
    [box(32, 2, 14, 12, 3, RED)],
    at(
      39,
      50,
      1,
      [thrown('7 12 22 24 18 40 8 44 34 58 34 88 16 96', '#d8a050')],
      [put(50, 70, -10, box(-22, -12, 44, 24, 2, WHITE), label('过期', 0, 7, 19, RED))],
    ),
    pill(83, 84),
    stroke('M80 62q-6 -6 0 -12t0 -12M92 64q-6 -6 0 -12', '#88b040', 3.5),
  ),
  和氏璧: icon(stand, [
    ring(50, 46, 28, '#d0f0d8', 30),
    ring(50, 46, 40, '#78b898', 1.5),
    ring(50, 46, 16, '#78b898', 1.5),
    at(50, 46, 1, around(10, stroke('M50 22a2 2 0 1 1 2 2a5 5 0 1 1 2 -7', '#58a080', 1.8))),
  ]),
  燕国地图: icon(
    [
      box(8, 20, 72, 60, 2, PAPER),
      shape('M18 44L30 28L58 30L64 52L46 70L24 66Z', '#b4c880'),
      label('燕', 41, 58, 24, '#a02820'),
    ],
    [shape('M74 22L82 -2L88 22Z', STEEL)],
    [box(68, 16, 24, 70, 7, '#e4c890'), stroke('M70 52H90', RED, 4)],
    [box(2, 12, 9, 76, 4, BROWN)],
  ),
  黄金虎枕: icon(
    stem('M88 60Q102 44 92 32', GOLD, 6),
    [
      shape('M30 38Q62 52 90 38Q98 60 92 82H30Z', GOLD),
      stroke('M64 48v14M75 46v16M85 46v12', '#b06810', 4),
    ],
    [oval(80, 82, 13, 6, GOLD), oval(16, 82, 12, 6, GOLD), oval(44, 82, 12, 6, GOLD)],
    berries('12 32 46 32', 8, GOLD),
    [
      oval(29, 54, 27, 24, GOLD),
      label('王', 29, 47, 15, '#904c10'),
      oval(29, 67, 12, 8, '#fff0b0'),
      stroke('M22 68q4 3 7 -4q3 7 7 4M4 56h6M48 56h6', '#904c10', 2),
    ],
    eye(18, 54, 4),
    eye(40, 54, 4),
  ),
  青铜仙鹤: icon(
    [tuft(54, 93, 28, 6, VERDIGRIS, 8)],
    stem('M50 62V92M60 62L68 76L58 90', BRONZE, 3),
    stem('M42 52C14 42 50 16 30 10', BRONZE, 7),
    [shape('M26 6L2 16L28 14Z', GOLD)],
    [disc(30, 10, 7, BRONZE), disc(29, 10, 1.6, INK)],
    [shape('M32 50Q56 24 96 66Q50 74 32 50Z', BRONZE)],
    turned(60, fan(50, 50, 44, 4, 50, '#84c4ac', 0.25)),
  ),
  始皇冕冠: icon(
    stem('M14 66H86', GOLD, 4),
    [thrown('18 28 22 60 26 86', BLACK), box(25, 76, 50, 9, 2, GOLD), disc(50, 58, 7, GOLD)],
    [shape('M14 12H86L100 28H0Z', '#302c38'), box(0, 26, 100, 6, 1, RED)],
    each('5 0 15 0 25 0 75 0 85 0 95 0', (x) =>
      repeat(5, (j) => disc(x, 37 + j * 7, 3.2, j % 2 ? JADE : YELLOW)),
    ),
  ),
  铜车马: icon(
    stem('M74 54V20', VERDIGRIS, 3),
    [shape('M48 24Q74 -2 100 24Z', BRONZE)],
    emoji('horse', 28, 60, 62, { tint: BRONZE }),
    [box(56, 46, 40, 24, 3, BRONZE), fret(60, 50, 3, GOLD)],
    at(76, 74, 0.4, [ring(50, 50, 44, '#b88c3c', 12), around(8, stroke('M50 50V8', '#b88c3c', 6))]),
  ),
  金缕玉衣: icon(
    turned(
      28,
      ...[
        stroke('M32 38L26 66M68 38L74 66M42 66L41 96M58 66L59 96', '#88ccac', 14),
        box(32, 28, 36, 44, 8, '#88ccac'),
        oval(50, 15, 15, 16, '#88ccac'),
      ].map((limb) => [patterned(limb, plates(8, '#f8d850', '#b8e8d0'))]),
      stroke('M42 14h5M53 14h5', VERDIGRIS, 2.5),
    ),
  ),
};
