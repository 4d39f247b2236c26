/*
 * Builds a table of pictures of worn-out, broken or cast-off household things, each passed to
 * `icon` as layers from back to front. Damage is drawn in the same way as the object: holes are
 * dark patches on top, and dents and chips are cut into the outline itself. Tilted objects are
 * drawn upright inside `turned`, so their coordinates stay simple and the whole group leans
 * together. Wheels, blades and treads come from `around`, while screens and keypads come from
 * indexed loops. No randomness is involved, so the pictures are the same on every load.
 */
import { box, disc, label, oval, repeat, shape, stroke } from '../shapes';
import {
  around,
  at,
  BANKNOTE,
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
  ICE,
  type Icons,
  INK,
  icon,
  PAPER,
  PINK,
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

/**
 * 雪花电视 fills 14 columns and 12 rows, hence 168. Cell 16 is column 2, row 1, at (20, 35.2); 16 × 16
 * × 7 leaves 21 after `% 23`, then 0 after `% 3`, so it is white. That last remainder is always 0
 * to 2, which is why the cast to string holds. 大哥大 places key 7 at (46, 72) in the same manner.
 * `around` works about (50, 50), so 二八大杠 and 摇头电扇 draw spokes and blades there and shift them with
 * `at`. 藏钱的皮鞋 pads its angles with zeros because `each` takes numbers in pairs.
 */
export const rubbish: Icons = {
  香蕉皮: icon(
    [shape('M46 44Q26 52 4 48Q12 72 48 64ZM54 44Q74 52 97 54Q84 76 52 64Z', '#f9eaa8')],
    [box(46, 6, 9, 16, 2, BROWN)],
    [
      shape(
        'M44 18H57Q66 34 66 52Q72 76 92 86Q62 92 52 60Q46 90 10 88Q32 74 36 50Q36 32 44 18Z',
        YELLOW,
      ),
      dots('46 36 57 46 34 76 70 78', 2, BROWN),
      stroke('M51 26V56', '#e0a020', 2),
    ],
  ),
  空易拉罐: icon(
    turned(
      20,
      [
        patterned(
          shape('M26 16H74V40L64 52L75 62V86Q50 98 26 86V64L35 48L26 38Z', RED),
          stroke('M20 76Q40 52 52 62T80 40', WHITE, 8),
        ),
        stroke('M35 48l14 4M64 52l-10 -8', '#9c2a24', 2.5),
      ],
      [oval(50, 16, 24, 9, STEEL), oval(50, 18, 8, 4, INK)],
      [stroke('M50 13l7 -9', STEEL, 6)],
    ),
  ),
  破洞袜子: icon(
    [
      patterned(
        shape('M44 4H80V62Q82 76 70 82L32 96Q12 98 10 84Q10 74 22 68L44 56Z', WHITE),
        stroke('M40 14h44M40 25h44', BLUE, 6),
        disc(80, 76, 16, RED),
        disc(12, 88, 19, RED),
      ),
      tuft(24, 83, 9, 8, INK, 7),
      tuft(62, 47, 9, 10, INK, 7),
    ],
    stroke('M14 54q-7 -7 0 -14t0 -14M28 46q-7 -7 0 -14t0 -14', '#a8cc4c', 4),
  ),
  压扁的纸箱: icon(
    [shape('M20 46L6 28L40 24L48 42ZM56 42L70 20L98 34L84 48Z', '#c48f52')],
    [shape('M6 54L26 40L80 42L95 54L60 62Z', '#e6b878'), stroke('M48 42L36 57', PAPER, 7)],
    [shape('M6 54L60 62L54 71L62 82L2 74L11 65Z', '#d6a060'), stroke('M11 65L54 71', BROWN, 2)],
    [shape('M60 62L95 54L89 63L98 72L62 82L54 71Z', '#b67c42'), stroke('M54 71L89 63', BROWN, 2)],
    oval(66, 50, 11, 4, '#9a6a3c'),
  ),
  半个馒头: icon(
    [oval(50, 80, 46, 11, '#a9c4d6')],
    [
      shape(
        'M12 72Q8 24 58 20Q54 32 66 36Q60 48 72 52Q66 64 78 70Q76 82 46 82Q14 82 12 72Z',
        WHITE,
      ),
      shape('M58 20Q54 32 66 36Q60 48 72 52Q66 64 78 70Q74 80 58 81Q44 52 58 20Z', '#efdcb0'),
      dots('58 48 62 64 57 70', 1.6, WOOD),
    ],
    dots('84 56 90 66 80 42', 2.6, WHITE),
  ),
  漏气皮球: icon(
    [
      patterned(
        shape('M8 62Q4 26 36 20Q40 42 60 40Q80 36 86 56Q98 88 66 90H34Q10 88 8 62Z', WHITE),
        shape('M40 36Q14 50 22 92H0V10H34Z', RED),
        shape('M46 38Q36 64 44 92H68Q72 60 56 38Z', BLUE),
        shape('M66 36Q90 56 84 92H99V36Z', YELLOW),
      ),
      stroke('M34 26Q36 52 62 48', INK, 2),
    ],
    turned(-25, [box(44, 64, 30, 11, 4, '#f0c090'), box(54, 64, 10, 11, 0, PAPER)]),
    stroke('M62 30q0 -14 8 -22M72 30q6 -12 16 -14M82 36q6 -4 14 -2', ICE, 3),
  ),
  炸毛牙刷: icon(
    turned(
      -24,
      [
        stroke('M62 52L44 28M66 52L56 18M72 52L71 14M78 52L85 18M83 52L98 30', WHITE, 6),
        stroke('M66 52L56 18M78 52L85 18', '#6cc6f5', 4),
      ],
      [
        box(56, 50, 34, 12, 6, '#39b7b0'),
        box(36, 54, 26, 7, 2, '#39b7b0'),
        box(-2, 51, 46, 15, 7, '#39b7b0'),
        box(8, 56, 24, 5, 2.5, WHITE),
      ],
    ),
  ),
  缺口瓷碗: icon(
    [box(34, 76, 32, 12, 4, '#dfe6ee')],
    [oval(50, 34, 46, 15, '#dfe6ee')],
    [
      patterned(
        shape(
          'M4 34Q14 48 52 49L62 64L68 55L74 58L79 45Q92 41 96 34Q94 80 50 82Q6 80 4 34Z',
          WHITE,
        ),
        stroke('M4 44Q16 57 54 57M80 53L96 44M20 72Q50 84 80 72', BLUE, 3.5),
        dots('22 61 34 66 47 68', 3, BLUE),
      ),
      stroke('M62 64l-3 7l4 5', INK, 1.5),
    ],
    shape('M52 49L62 64L68 55L74 58L79 45Z', '#8d8790'),
    [shape('M78 92L86 78L97 90Z', WHITE)],
  ),
  零分试卷: icon(
    turned(-8, [
      shape('M16 4H84V80L70 96H16Z', WHITE),
      stroke('M25 16h24M25 28h16M25 42h18M25 62h26M25 76h22M25 87h26', '#9aa3ad', 3),
      label('0', 64, 46, 46, RED),
      stroke('M52 52h24M54 57h20M56 66l10 10m0 -10l-10 10', RED, 3),
      shape('M84 80H70V96Z', STEEL),
    ]),
  ),
  骨折雨伞: icon(
    [stroke('M48 8V58L62 68L58 88Q54 98 44 90', BROWN, 5)],
    stroke('M48 14L76 28L84 10M48 14L78 44L96 38', STEEL, 2.5),
    [
      shape(
        'M48 12Q8 16 3 52Q14 42 24 52Q36 42 48 52Q56 44 68 54L62 40L70 36Q62 18 48 12Z',
        '#8f68cf',
      ),
      shape('M48 12Q26 24 24 52Q36 42 48 52Z', '#c0a4ee'),
    ],
    turned(20, [box(49, 56, 18, 9, 2, WHITE)]),
  ),
  独眼小熊: icon(
    [dots('28 14 72 14', 11, WOOD), dots('28 14 72 14', 5, PAPER)],
    [stroke('M34 58L16 68M66 58L84 68', WOOD, 15)],
    [
      oval(50, 72, 23, 22, WOOD),
      box(46, 64, 15, 14, 2, BLUE),
      stroke('M44 68h5M58 74h5M53 62v5', WHITE, 1.5),
    ],
    [dots('28 87 72 87', 12, WOOD), dots('28 88 72 88', 6, PAPER)],
    [
      oval(50, 34, 28, 24, WOOD),
      oval(50, 44, 12, 9, PAPER),
      oval(50, 40, 4.5, 3, INK),
      stroke('M46 48q4 -3 8 0M57 24l11 11m0 -11l-11 11', INK, 2.5),
    ],
    eye(37, 29, 5),
  ),
  断跟高跟鞋: icon(
    [shape('M8 40L26 50L21 62L17 57L13 62Z', '#a52a35')],
    [shape('M14 72L22 70L40 94L35 97Z', '#a52a35')],
    [
      shape(
        'M14 10Q2 28 8 44Q32 50 44 74Q48 84 62 84H94Q100 74 76 62Q60 70 48 52Q34 26 14 10Z',
        RED,
      ),
      gleam('M14 28q0 8 8 12M76 70l10 5'),
    ],
    stroke('M5 66l-4 3M27 64l6 1', YELLOW, 3),
  ),
  背过的黑锅: icon(
    turned(
      -22,
      [box(76, 43, 28, 9, 4, BROWN), ring(5, 52, 6, BROWN, 3.5)],
      [shape('M6 48Q10 86 44 86Q78 86 82 48Z', BLACK), gleam('M17 67q6 9 15 11')],
      [
        oval(44, 47, 38, 20, '#6c6878'),
        oval(44, 48, 33, 15.5, '#28262e'),
        label('冤', 44, 57, 24, WHITE),
      ],
    ),
    drop(20, 20, 6),
  ),
  资深备胎: icon(
    [
      around(18, box(45, 3, 10, 12, 2, BLACK)),
      disc(50, 50, 43, BLACK),
      ring(50, 50, 34, '#615f6c', 2),
    ],
    [disc(50, 50, 25, STEEL), around(5, oval(50, 35, 4, 6, '#615f6c')), disc(50, 50, 5, WHITE)],
    emoji('broken-heart', 78, 78, 42),
  ),
  罢工闹钟: icon(
    [stroke('M26 82l-8 12M62 82l8 12', STEEL, 6)],
    [shape('M4 34Q4 10 30 16ZM84 34Q84 10 58 16Z', GOLD)],
    [disc(44, 56, 35, RED)],
    [
      disc(44, 56, 27, WHITE),
      stroke('M27 52q5 6 11 0M50 52q5 6 11 0', INK, 3),
      oval(44, 69, 4, 5, INK),
      dots('44 34 22 60 66 60', 1.6, INK),
    ],
    label('Z', 84, 22, 26, '#6cc6f5'),
    label('z', 92, 42, 18, '#6cc6f5'),
  ),
  前任的情书: icon(
    turned(
      -10,
      [box(16, 10, 68, 50, 2, WHITE), stroke('M26 20h46M26 29h34', PINK, 3)],
      [
        box(5, 36, 90, 52, 5, '#fcc0d2'),
        stroke('M7 39L50 68L93 39M7 86L36 60M93 86L64 60', '#df7d9c', 2),
      ],
      emoji('broken-heart', 50, 65, 38),
    ),
  ),
  断弦吉他: icon(
    turned(
      38,
      [
        disc(50, 78, 26, '#e8a04c'),
        disc(50, 50, 19, '#e8a04c'),
        disc(50, 60, 9, INK),
        box(40, 82, 20, 6, 2, BROWN),
      ],
      [box(45, 4, 10, 46, 1, BROWN), box(42, -8, 16, 16, 3, WOOD)],
      stroke('M47 4V84M50 4V84', WHITE, 1),
      stroke('M54 84Q58 60 76 62t4 12t12 -12M46 6Q32 26 24 14t-8 12', WHITE, 1.8),
    ),
  ),
  摇头电扇: icon(
    [box(44, 60, 12, 26, 2, '#6fbfae')],
    [box(24, 82, 52, 15, 6, '#6fbfae'), dots('38 90 50 90 62 90', 3, WHITE)],
    disc(50, 36, 34, '#eaf6f6'),
    at(
      50,
      36,
      1,
      around(3, [shape('M50 50Q30 28 48 21Q70 20 50 50Z', BLUE)]),
      around(12, stroke('M50 50V17', '#8aa4a8', 0.9)),
    ),
    [ring(50, 36, 33, '#6fbfae', 4)],
    [disc(50, 36, 7, WHITE)],
    stroke('M8 24q-6 12 0 24M92 24q6 12 0 24', '#6cc6f5', 3),
  ),
  老式收音机: icon(
    stroke('M72 32L92 5', STEEL, 3),
    [stroke('M28 34V22H62V34', BLACK, 5)],
    [
      box(4, 32, 92, 58, 10, '#a85c34'),
      box(11, 40, 44, 42, 6, PAPER),
      stroke(
        repeat(5, (i) => `M16 ${47 + i * 7}h34`),
        WOOD,
        3,
      ),
      box(61, 41, 28, 17, 3, YELLOW),
      stroke('M72 43v13', RED, 2),
    ],
    [dots('67 72 84 72', 6.5, WHITE)],
  ),
  雪花电视: icon(
    stroke('M30 5L50 26L72 3', STEEL, 3),
    stroke('M22 84l-4 12M78 84l4 12', BROWN, 6),
    [
      box(4, 24, 92, 64, 10, '#d8663c'),
      dots('84 40 84 56', 5, PAPER),
      stroke('M79 70h10M79 76h10', INK, 2),
    ],
    [
      patterned(
        box(11, 31, 62, 50, 11, '#aeb4bd'),
        repeat(168, (i) =>
          box(
            11 + (i % 14) * 4.5,
            31 + Math.floor(i / 14) * 4.2,
            4,
            3,
            0,
            ['#fff', '#555a66', '#aeb4bd'][((i * i * 7) % 23) % 3] as string,
          ),
        ),
      ),
    ],
  ),
  缝纫机: icon(
    [box(54, 8, 11, 16, 2, RED)],
    stroke('M23 56V76M54 14L22 20', STEEL, 2.5),
    [oval(90, 38, 7, 19, STEEL)],
    [
      shape('M13 22H72Q86 22 86 38V80H62V52Q62 44 52 44H33V60H13Z', BLACK),
      stroke('M22 33H62M74 50v22', GOLD, 2.5),
      disc(74, 37, 5, GOLD),
    ],
    [box(3, 78, 94, 14, 4, WOOD)],
    [shape('M10 75H42L38 97H6Z', '#6cc6f5'), stroke('M24 80v4m-1 4v4', WHITE, 2)],
  ),
  大哥大: icon(
    turned(
      14,
      [box(34, 2, 7, 26, 3, BLACK)],
      [
        shape('M31 24H69V96H31Z', BLACK),
        stroke('M42 30h16', STEEL, 2),
        box(36, 36, 28, 13, 2, '#a8e07c'),
        repeat(12, (i) =>
          box(36 + (i % 3) * 10, 54 + Math.floor(i / 3) * 9, 8, 6, 1.5, i === 0 ? RED : WHITE),
        ),
      ],
      [shape('M69 24l8 5V92l-8 4Z', '#615f6c')],
    ),
  ),
  二八大杠: icon(
    [ring(21, 68, 20, BLACK, 5), ring(79, 68, 20, BLACK, 5)],
    each('21 68 79 68', (x, y) => at(x, y, 1, around(6, stroke('M50 50V32', STEEL, 1)))),
    [stroke('M21 68L37 36H72L48 68ZM35 29L48 68M79 68L69 22M6 42H32', '#2f6b4c', 4.5)],
    [stroke('M69 22q0 -7 -13 -5', STEEL, 4)],
    [box(24, 24, 22, 7, 3.5, BROWN)],
    [disc(48, 68, 6, STEEL)],
  ),
  藏钱的皮鞋: icon(
    each('-18 0 4 0 26 0', (angle) =>
      at(
        30,
        34,
        1,
        turned(angle, [box(38, 22, 24, 46, 2, BANKNOTE), ring(50, 36, 6, '#c43c50', 2)]),
      ),
    ),
    [
      shape('M6 44Q26 54 44 38Q58 56 82 58Q98 62 96 78H6Z', BROWN),
      stroke('M48 52l5 -6M56 57l5 -6M74 60q-6 8 -4 17', PAPER, 2),
      gleam('M80 65l8 3'),
    ],
    [shape('M4 76H98V85H46L32 82V89H4Z', BLACK)],
  ),
  私房钱铁盒: icon(
    turned(-10, [box(14, 8, 76, 34, 8, '#2f68b0'), box(20, 13, 64, 24, 5, STEEL)]),
    turned(-14, [box(20, 24, 36, 30, 2, BANKNOTE), ring(38, 34, 6, '#c43c50', 2)]),
    turned(12, [box(44, 24, 36, 30, 2, BANKNOTE), ring(62, 34, 6, '#c43c50', 2)]),
    emoji('coin', 80, 48, 24),
    [
      box(8, 52, 84, 40, 8, '#3a7cc8'),
      stroke('M12 59H88M12 86H88', GOLD, 2.5),
      label('饼干', 50, 80, 20, WHITE),
    ],
  ),
};
