import { across, down } from '../paint';
import { box, disc, faint, label, mirrored, oval, repeat, shape, stroke } from '../shapes';
import {
  around,
  at,
  BLACK,
  BLUE,
  BROWN,
  dots,
  drop,
  emoji,
  GOLD,
  gleam,
  ICE,
  type Icons,
  icon,
  ORANGE,
  PINK,
  parts,
  patterned,
  RED,
  STEEL,
  sparkle,
  steam,
  tuft,
  turned,
  WHITE,
  WOOD,
  YELLOW,
} from './kit';

const SNOW = '#f4fbff';

export const icePrizes: Icons = {
  雪球: icon(stroke('M4 56L20 46M10 78L26 66M30 92L42 80', ICE, 4), [
    patterned(tuft(58, 42, 39, 38, '#c4e2f6', 11), disc(52, 35, 34, SNOW)),
    dots('46 30 66 44 50 52 64 24', 2.5, '#c4e2f6'),
  ]),
  冰溜子: icon(
    [
      shape('M8 18L18 68L28 22L38 54L44 22L56 99L68 22L80 74L92 18Z', '#a4dcf8'),
      gleam('M53 30L56 72M17 28l1 18M78 30l2 22', 2.5),
    ],
    [tuft(50, 15, 50, 12, SNOW)],
    drop(18, 86, 5),
  ),
  冻梨: icon(
    [stroke('M42 20Q42 8 50 3', BROWN, 4)],
    [
      shape(
        'M42 18Q58 16 64 32Q82 44 78 64Q74 88 42 88Q8 88 6 62Q4 44 20 32Q26 16 42 18Z',
        '#42302c',
      ),
      dots('24 56 36 66 52 52 40 46 22 70', 1.2, WOOD),
      shape('M20 33Q26 16 42 18Q58 16 64 32q-6 8 -12 2q-8 10 -16 0q-8 8 -16 -1Z', SNOW),
    ],
    [
      shape('M50 74H98A24 22 0 0 1 50 74Z', '#42302c'),
      shape('M54 74H94A20 17 0 0 1 54 74Z', '#fcf0cc'),
    ],
    emoji('snowflake', 84, 22, 28),
  ),
  雪人的鼻子: icon(
    [tuft(22, 62, 21, 30, SNOW, 8)],
    [
      shape('M24 42Q62 32 98 28Q66 62 30 78Q14 62 24 42Z', ORANGE),
      stroke('M42 40l4 12M58 48l3 9M72 34l2 7', '#c9601a', 2.5),
    ],
    [shape('M36 40Q52 26 74 31Q66 40 58 38Q48 46 36 40Z', SNOW)],
    drop(62, 82, 5),
  ),
  单只手套: icon(
    turned(
      14,
      [
        patterned(
          box(30, 4, 50, 72, 25, '#3aa4b8') + stroke('M38 60L16 40', '#3aa4b8', 18),
          stroke('M28 62l7 -6l7 6l7 -6l7 6l7 -6l7 6l7 -6l7 6', WHITE, 3),
        ),
        at(55, 32, 1, around(6, stroke('M50 50V38m-3 1l3 3l3 -3', WHITE, 2))),
      ],
      [box(30, 72, 48, 22, 7, WHITE), stroke('M40 77v12M49 77v12M59 77v12M68 77v12', STEEL, 2)],
    ),
  ),
  毛线帽: icon(
    [
      patterned(
        shape('M14 74Q12 24 50 22Q88 24 86 74Z', '#f0a830'),
        stroke('M10 54l10 -9l10 9l10 -9l10 9l10 -9l10 9l10 -9l10 9', WHITE, 5),
      ),
    ],
    [tuft(50, 15, 15, 14, WHITE, 10)],
    [
      box(8, 68, 84, 24, 9, '#dc7c24'),
      stroke(
        repeat(8, (i) => `M${18 + i * 9} 73v14`),
        '#b05c14',
        2.5,
      ),
    ],
  ),
  兔毛耳罩: icon(
    [mirrored(50, oval(37, 18, 7, 17, WHITE) + oval(37, 19, 3, 11, PINK))],
    [stroke('M20 62C18 20 82 20 80 62', '#b58ae6', 7)],
    [mirrored(50, tuft(22, 72, 22, 24, WHITE, 12) + tuft(22, 72, 11, 12, '#fde0e8', 8))],
  ),
  红围巾: icon(emoji('scarf')),
  烤红薯: icon(
    steam(58, 20),
    turned(
      20,
      [
        shape('M28 54Q26 24 52 22Q76 26 72 54Z', '#fcb424'),
        stroke('M44 32v12M56 34v10', ORANGE, 2.5),
      ],
      [
        shape('M26 46l9 7l7 -8l9 9l8 -9l7 7l8 -7Q80 80 50 100Q22 80 26 46Z', '#94384c'),
        stroke('M36 66h10M54 76h9M44 86h7', '#5c2030', 2.5),
      ],
    ),
  ),
  热水袋: icon(
    turned(
      -14,
      [box(43, 0, 14, 12, 3, WHITE)],
      [
        shape(
          'M36 9H64L59 22Q80 24 80 42V82Q80 96 66 96H34Q20 96 20 82V42Q20 24 41 22Z',
          '#f06c7c',
        ),
        stroke(
          repeat(5, (i) => `M32 ${42 + i * 9}l18 7l18 -7`),
          '#c8445c',
          2.5,
        ),
      ],
    ),
    stroke('M90 34q-5 -6 0 -12t0 -12', WHITE, 3),
  ),
  冰陀螺: icon(
    [oval(46, 88, 40, 9, ICE)],
    turned(
      10,
      [shape('M42 76H58L50 90Z', STEEL)],
      [
        patterned(
          shape('M20 34H80V54Q74 70 56 80H44Q26 70 20 54Z', WOOD),
          stroke('M18 48Q50 62 82 48', RED, 6),
        ),
      ],
      [oval(50, 34, 30, 12, YELLOW), oval(50, 34, 20, 7.5, BLUE), oval(50, 34, 9, 3.5, RED)],
    ),
    [stroke('M97 50L88 6', BROWN, 4)],
    stroke('M88 6Q56 -2 30 12T8 48', RED, 2),
  ),
  铲雪锹: icon(
    turned(
      35,
      [stroke('M40 -2H60V6L50 16L40 6Z', BLACK, 4.5)],
      [box(46, 14, 8, 46, 2, WOOD)],
      [
        shape('M26 54H74L78 94H22Z', RED),
        stroke('M38 60v26M50 60v26M62 60v26', '#b02c28', 2.5),
        box(22, 89, 56, 6, 1, STEEL),
      ],
    ),
    [tuft(62, 87, 28, 11, SNOW, 9)],
  ),
  甜味铁栏杆: icon(
    [
      stroke('M14 22V92M38 22V92M62 22V92M86 22V92', '#7c8894', 7),
      dots('14 12 38 12 62 12 86 12', 6, '#7c8894'),
    ],
    [box(2, 28, 96, 10, 4, '#94a4b4')],
    [box(4, 24, 60, 7, 3.5, SNOW), tuft(50, 93, 50, 6, SNOW)],
    emoji('tongue', 52, 58, 52),
    emoji('snowflake', 88, 62, 22),
  ),
  滑雪镜: icon(
    [box(0, 38, 100, 20, 5, RED)],
    [
      shape(
        'M8 40Q8 24 50 24Q92 24 92 40V60Q90 78 66 76Q58 74 50 62Q42 74 34 76Q10 78 8 60Z',
        WHITE,
      ),
    ],
    [
      shape(
        'M15 42Q15 31 50 31Q85 31 85 42V58Q84 70 67 69Q60 66 50 53Q40 66 33 69Q16 70 15 58Z',
        across('#39c0f0', '#9a6cf0', '#fc9040'),
      ),
      gleam('M24 56L36 38M34 56L42 44'),
    ],
  ),
  溜冰鞋: icon(emoji('ice-skate')),
  迷你雪人: icon(emoji('snowman-without-snow')),
  木爬犁: icon(
    [stroke('M14 66H78Q94 64 90 46M32 50V66M66 50V66', BROWN, 5)],
    [stroke('M4 84H72Q92 82 86 60M20 60V84M58 60V84', '#a8683c', 6)],
    repeat(4, (i) => parts([shape(`M${8 + i * 16} 62l13 -26h14l-13 26Z`, '#e0a860')])),
    stroke('M86 60Q102 34 84 16Q72 10 76 22Q86 30 90 46', RED, 2.5),
  ),
  滑雪板: icon(
    turned(
      42,
      [
        patterned(
          shape(
            'M32 12Q32 -8 50 -8Q68 -8 68 12Q63 50 68 88Q68 108 50 108Q32 108 32 88Q37 50 32 12Z',
            '#8f58d8',
          ),
          stroke('M28 18L72 2M28 98L72 82', YELLOW, 8),
          stroke('M28 56L72 44', '#5ff0e0', 6),
        ),
      ],
      [
        box(35, 27, 30, 11, 5, BLACK),
        box(35, 63, 30, 11, 5, BLACK),
        box(46, 27, 8, 11, 0, WHITE),
        box(46, 63, 8, 11, 0, WHITE),
      ],
    ),
  ),
  雪花水晶球: icon(
    [
      disc(50, 42, 39, down('#5a94e0', ICE)),
      shape('M19 65Q50 54 81 65Q50 96 19 65Z', SNOW),
      at(50, 38, 1, around(6, stroke('M50 50V30m-5 2l5 5l5 -5', '#fff', 2.8))),
      dots('24 46 76 42 70 22 74 54', 2, '#fff'),
      gleam('M19 34q4 -16 18 -22'),
    ],
    [shape('M26 74H74L82 97H18Z', '#a8443c'), stroke('M24 86H76', GOLD, 3)],
  ),
  冰雕天鹅: icon(
    [box(14, 80, 74, 17, 3, '#84c8f0'), gleam('M24 92l6 -7M34 92l6 -7')],
    [shape('M16 16L2 28L20 26Z', '#84c8f0')],
    [
      stroke('M22 20Q30 4 39 16Q44 28 28 46Q16 66 36 72', ICE, 12),
      shape('M24 60H80L96 50Q92 82 56 82Q26 82 24 60Z', ICE),
    ],
    [
      shape('M42 66L52 40L84 18L80 38L92 36L82 54L88 56L68 72Z', '#e0f6ff'),
      stroke('M52 40L60 62L80 38M60 62L82 54', '#84c8f0', 1.5),
    ],
    disc(25, 17, 2, BLUE),
    sparkle(62, 14, 9),
  ),
  走丢的企鹅: icon(emoji('penguin', 44, 52, 94), label('?', 88, 32, 36, YELLOW)),
  冰封猛犸象: icon(
    [shape('M4 20L18 6H96V80L84 95H4Z', '#a4dcf8')],
    emoji('mammoth', 46, 57, 74),
    faint(0.3, box(4, 20, 80, 75, 0, ICE)),
    stroke('M5 20H84V94M84 20L95 7', SNOW, 2.5),
    gleam('M10 44L26 26M62 90L78 72', 4),
  ),
  冰雪王冠: icon(
    [
      shape('M14 78L2 28L22 46L28 16L40 42L50 2L60 42L72 16L78 46L98 28L86 78Z', '#a4dcf8'),
      shape('M50 2V76L40 42ZM28 16L32 76L22 46ZM72 16L68 76L60 42Z', SNOW),
    ],
    [shape('M12 72Q50 62 88 72L85 90Q50 80 15 90Z', '#dceefc'), dots('26 78 74 78', 3.5, BLUE)],
    [shape('M50 54L61 70L50 86L39 70Z', BLUE), gleam('M45 69l5 -7', 2)],
  ),
  雪地摩托: icon(
    [box(44, 66, 54, 21, 10, BLACK), dots('55 77 71 77 87 77', 5.5, STEEL)],
    [stroke('M2 78Q4 88 14 88H38M28 66L22 87', STEEL, 5)],
    [shape('M24 46L40 18L46 22L42 46Z', ICE)],
    stroke('M44 46L52 28H60', BLACK, 4),
    [box(54, 43, 40, 14, 6, BLACK)],
    [
      shape('M4 64Q12 44 42 40L56 54H96L92 68H14Z', RED),
      stroke('M30 58H84', WHITE, 3),
      oval(17, 56, 5, 3.5, YELLOW),
    ],
    emoji('snowflake', 82, 20, 26),
  ),
};
