/*
 * Draws a table of antiques and turns each piece into two icons, one genuine and one fake. A piece
 * is a list of parts on a canvas of roughly 100 by 100 units, listed from back to front, because
 * SVG paints later shapes over earlier ones. The table holds the bare pieces without sparkle or
 * stamp, and is exported in that state. At load time pair runs over its entries, and the results
 * are merged into one record keyed by a prefix and the piece's name. An edit to a piece therefore
 * changes both of its icons.
 */
import type { Colour } from '../colour';
import { down, glow } from '../paint';
import { box, disc, faint, label, mirrored, oval, repeat, shape, stroke } from '../shapes';
import { calm, gown, head, plates, soldierHead, stand, TERRACOTTA } from './figures';
import { berries, blossom, fan, leaf, put, stem } from './flora';
import {
  around,
  at,
  BLACK,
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
  PAPER,
  type Part,
  PINK,
  parts,
  patterned,
  RED,
  ring,
  sparkle,
  tuft,
  turned,
  WHITE,
  YELLOW,
} from './kit';
import { BRONZE, COBALT, mouth, thrown, VERDIGRIS } from './vessels';

/**
 * Ground colour shared by the blue-and-white vase and dish, so the two stay a matching set. The
 * COBALT bands, rings and scrolls are painted on top of it and need it to stay pale to be
 * readable.
 */
const CHINA = '#f4f8fc';

/**
 * A row of five spirals for the vase, called at heights 52 and 84. They start at x 10, 28, 46, 64
 * and 82, and since each begins with its own M no line joins one to the next. From its start a
 * spiral makes a small arc of radius 3 to (+4, +3), then a wide one of radius 7 by (+6, -9), so
 * the first runs from (10, y) through (14, y+3) to (20, y-6). Keep each arc's step shorter than
 * twice its radius, or SVG enlarges the radius to reach the end point and the curl opens up.
 */
const scrolls = (y: number) =>
  stroke(
    repeat(5, (i) => `M${10 + i * 18} ${y}a3 3 0 1 1 4 3a7 7 0 1 1 6 -9`),
    COBALT,
    2.2,
  );

/** Somebody who sits cross-legged, hands in the lap. */
const seated = (skin: Colour, robe: Colour) =>
  parts(
    [oval(50, 77, 34, 11, robe)],
    [thrown('10 42 25 46 27 76', robe), shape('M40 43H60L44 64L34 50Z', skin)],
    [oval(50, 70, 10, 5, skin)],
    [oval(35, 34, 3, 9, skin), oval(65, 34, 3, 9, skin)],
    head(skin),
    calm(50, 30),
  );

/** The pieces by name, before anybody knows whether they are genuine. */
export const ANTIQUE_PIECES: Record<string, Part[]> = {
  夜明珠: [
    stand,
    [disc(50, 46, 38, glow('#ffffff', '#c8fce0', '#48d8b8')), gleam('M26 38q4 -14 18 -19', 5)],
    mirrored(50, stem('M50 86Q24 84 18 68', GOLD, 6)),
  ],
  手镯: [
    turned(
      -20,
      [stroke('M50 22a40 29 0 1 0 0.1 0', '#d02c3c', 15), gleam('M16 42q8 -14 26 -17')],
      [box(36, 69, 28, 21, 5, GOLD), disc(50, 79, 5, JADE)],
      [box(42, 13, 16, 18, 4, GOLD)],
    ),
  ],
  红豆: [
    [box(12, 8, 76, 48, 6, '#305890'), box(19, 15, 62, 40, 4, '#f8d878')],
    [box(6, 54, 88, 40, 6, '#305890'), box(6, 54, 88, 16, 6, '#fce8a0'), disc(50, 81, 5, GOLD)],
    [
      shape('M24 46C24 24 42 26 52 34C62 34 70 26 77 38C84 58 64 68 48 66Q26 64 24 46Z', '#d81c24'),

      gleam('M31 46q0 -10 9 -10'),
    ],
  ],
  俑头: [soldierHead(TERRACOTTA)],
  唐三彩: [
    [box(8, 90, 84, 8, 3, '#e8d8a8')],
    stem('M84 46Q98 50 92 72', '#f8ecc8', 6),
    stem('M32 58L28 88M42 60V88M70 60L68 88M80 56L84 88', '#c87020', 7),
    stem('M28 8Q44 14 48 38', '#f8ecc8', 8),
    [
      shape('M4 28L20 8L22 0L30 8Q40 18 44 38H76Q92 44 84 64H32Q22 54 24 30L10 36Z', '#d88424'),
      disc(21, 18, 2, INK),
    ],
    [
      shape('M46 34Q58 42 72 34V62Q58 70 46 62Z', '#38984c'),
      dots('53 50 65 48 59 59', 3, '#f8ecc8'),
    ],
  ],
  白菜: [
    stand,
    turned(
      24,
      [tuft(32, 28, 21, 21, '#289858', 9)],
      [tuft(68, 28, 21, 21, '#289858', 9)],
      [tuft(50, 22, 22, 21, '#58cc84', 9)],
      [
        shape(
          'M22 40L36 48L38 30L47 42L52 22L58 44L68 32L68 48L78 42Q76 90 50 90T22 40Z',
          '#f0fcec',
        ),
        stroke('M38 52Q38 76 46 86M62 52Q62 76 54 86', '#a8d8b0', 2),
      ],
    ),
  ],
  兵马俑: [
    stem('M80 98V14', BROWN, 3.5),
    [shape('M80 -2L86 18H74Z', BRONZE)],
    [box(24, 93, 50, 6, 2, '#8c7058')],
    stem('M41 78V90M57 78V90', TERRACOTTA, 10),
    [thrown('14 36 18 60 24 82', TERRACOTTA)],
    stem('M32 42L26 66M68 42L70 56H80', TERRACOTTA, 9),
    [patterned(box(34, 36, 32, 34, 6, '#94745c'), plates(8, INK, PAPER))],
    at(50, 19, 0.42, soldierHead(TERRACOTTA)),
  ],
  面具: [
    mirrored(
      50,
      parts([shape('M24 36L0 16L4 56L24 68Z', BRONZE), stroke('M8 32L18 46L10 52', VERDIGRIS, 2)]),
    ),
    [shape('M20 14H80V70Q78 92 50 92T20 70Z', '#e8b838')],
    mirrored(
      50,
      shape('M23 26Q36 20 47 34L24 33Z', VERDIGRIS) +
        parts([shape('M23 42Q38 34 46 52Q28 58 23 42Z', BRONZE), stroke('M26 43L43 50', INK, 2)]),
    ),
    [shape('M50 36L59 66H41Z', '#f8d060')],
    stroke('M30 75Q50 80 70 75', '#8c4c10', 3),
  ],
  金身: [
    [disc(50, 30, 29, '#f87838'), ring(50, 30, 24, YELLOW, 2)],
    [box(14, 84, 72, 14, 3, '#a82c24')],
    seated(GOLD, '#e8a01c'),
    dots('45 20 50 19 55 20', 1.2, BROWN),
    dots('38 48 41 55 46 59 54 59 59 55 62 48', 2.6, '#a82c24'),
  ],
  青花瓷瓶: [
    [
      patterned(
        thrown('16 2 7 12 8 34 36 58 32 86 16 98', CHINA),
        stroke('M30 8H70M30 34H70M20 92H80', COBALT, 5),
        scrolls(52),
        scrolls(84),
      ),
    ],
    at(50, 66, 0.28, blossom(COBALT, WHITE)),
  ],
  青花瓷盘: [
    stand,
    [
      disc(50, 46, 45, CHINA),
      ring(50, 46, 38, COBALT, 11),
      at(50, 46, 1, around(12, disc(50, 12, 3, WHITE))),
      ring(50, 46, 28, COBALT, 1.5),
    ],
    emoji('fish', 50, 46, 42, { tint: COBALT }),
  ],
  陶俑: [
    at(
      50,
      54,
      1,
      gown('#e09868', '#58906c'),
      [oval(50, 24, 21, 16, '#584440'), oval(38, 6, 12, 8, '#584440')],
      [oval(50, 32, 16, 14, '#f4dcbc'), dots('40 37 60 37', 3.5, '#f09080')],
      calm(50, 31),
    ),
  ],
  僵尸: [
    [box(48, 88, 14, 11, 3, BLACK), box(64, 88, 14, 11, 3, BLACK)],
    at(62, 50, 1, [thrown('12 44 19 50 23 90', '#34447c'), box(40, 64, 20, 16, 2, GOLD)]),
    berries('8 52 12 65', 6, '#a8d4bc'),
    stem('M52 52H17M52 64H21', '#44589c', 11),
    at(60, 28, 1.25, at(50, 72, 1, head('#a8d4bc'))),
    [shape('M42 14Q60 -8 78 14Z', RED)],
    [shape('M36 10H84L78 22H42Z', BLACK)],
    eye(49, 31, 3.5),
    eye(71, 31, 3.5),
    [box(54, 14, 12, 30, 1, YELLOW), label('敕', 60, 27, 11, RED), label('令', 60, 40, 11, RED)],
  ],
  佛像: [
    [
      shape('M50 -2Q100 30 80 84H20Q0 30 50 -2Z', '#74848c'),
      stroke('M50 6Q90 34 76 70M50 6Q10 34 24 70', '#a8b8b8', 2),
    ],
    seated('#dcd4c0', '#c0b49c'),
    [tuft(50, 19, 15, 7, '#485870', 10), disc(50, 11, 6, '#485870')],
    disc(50, 27, 1.5, RED),
    each('22 -50 78 50 36 -20 64 20 50 0', (x, degrees) =>
      leaf(x * 0.7 + 15, 100, 22, degrees, PINK, 0.8),
    ),
  ],
  翡翠弥勒佛: [
    [oval(50, 84, 47, 13, '#30a868')],
    [oval(50, 62, 40, 27, '#30a868')],
    [
      disc(50, 68, 24, '#88e4ac'),
      stroke('M48 76q2 3 4 0M34 54q7 5 13 0M53 54q7 5 13 0', '#208050', 2),
    ],
    berries('16 74 84 74', 8, '#88e4ac'),
    [oval(28, 32, 5, 12, '#88e4ac'), oval(72, 32, 5, 12, '#88e4ac')],
    [
      oval(50, 26, 22, 21, '#88e4ac'),
      stroke('M36 23q5 -6 10 0M54 23q5 -6 10 0', '#145c38', 2.2),
      shape('M40 31H60Q50 48 40 31Z', '#145c38'),
    ],
  ],
  琉璃瓶: [
    mirrored(50, stem('M42 22C12 12 14 40 28 48', GOLD, 4)),
    [drop(50, 10, 6, '#f078c0')],
    [
      patterned(
        thrown('12 16 5 28 34 46 28 70 5 86 20 98', down('#58e0e8', '#5878f0', '#d858d0')),
        faint(0.6, stroke('M14 62Q40 40 50 56T86 48M20 76Q44 56 54 70T84 62', WHITE, 3)),
      ),
      stroke('M39 17H61M32 97H68', GOLD, 4),
    ],
  ],
  小口罐: [
    [
      patterned(
        thrown('9 16 8 26 48 30 48 70 22 94', '#dc9c58'),
        stroke(
          'M0 38H100M0 70H100M2 62L14 44L26 62L38 44L50 62L62 44L74 62L86 44L98 62',
          '#582c1c',
          4,
        ),
      ),
    ],
    mouth(15, 13, '#dc9c58'),
  ],
  权杖: [
    turned(
      32,
      [box(45, 30, 10, 74, 5, GOLD), stroke('M46 60l8 4M46 70l8 4M46 80l8 4', RED, 3)],
      berries('50 101', 7, GOLD),
      fan(50, 44, 34, 4, 150, GOLD),
      berries('50 16', 17, '#9848d8'),
      [shape('M34 24L42 31L50 24L58 31L66 24L60 44H40Z', GOLD)],
    ),
  ],
};

/**
 * Halves the saturation of whatever it is applied to: 1 would leave the colours as they are and 0
 * would turn them grey. The id has to match the url(#dull) in pair. The definition is put into the
 * markup of the fake itself, so that icon does not depend on a filter defined elsewhere on the
 * page.
 */
const DULL = '<filter id="dull"><feColorMatrix type="saturate" values="0.5"/></filter>';

/** A genuine piece sparkles. Its fake is the same piece in dull colours, with the appraiser's stamp. */
function pair(name: string, piece: Part[]): Icons {
  // Built first, then copied with its svg extended, so the other fields that icon returns carry
  // over and the sparkles, coming last, lie on top of the piece. In the fake the piece is wrapped
  // in the filtered group while the stamp is passed as a separate part outside it, which keeps the
  // stamp's red at full strength. The stamp is drawn round the origin and moved to (80, 80); its
  // disc of radius 18 reaches to 98 and so stays on the canvas. For the name 手镯 the keys are 真手镯
  // and 假手镯.
  const genuine = icon(...piece);
  return {
    [`真${name}`]: { ...genuine, svg: genuine.svg + sparkle(87, 13, 11) + sparkle(10, 24, 7) },
    [`假${name}`]: icon(`${DULL}<g filter="url(#dull)">${parts(...piece)}</g>`, [
      put(80, 80, -14, disc(0, 0, 18, WHITE), ring(0, 0, 16, RED, 2.5), label('假', 0, 8, 21, RED)),
    ]),
  };
}

/**
 * Flattens the list of two-icon records into one, so the 18 pieces give 36 entries. The empty
 * object in front is the target that receives the keys, which leaves the records from pair
 * unchanged and yields an empty record if the table is empty. The prefixes differ, so a genuine
 * key cannot overwrite a fake one. This runs as the module loads and pair reads DULL, a const, so
 * it has to stay below DULL or loading throws.
 */
export const antiques: Icons = Object.assign(
  {},
  ...Object.entries(ANTIQUE_PIECES).map(([name, piece]) => pair(name, piece)),
);
