/*
 * Draws winter things, from snow and ice to warm clothes and sledges, as a table from name to icon
 * that is built once at import. Entries stack their pieces from back to front inside `icon`, with
 * snow caps, gleams and drops placed late so that they lie on top of the object. `patterned` takes
 * the body first and the decoration after it, which lets stripes and zigzags run past the edge of
 * the body. Long objects are drawn upright in plain coordinates and tilted as a whole by `turned`,
 * so their parts stay aligned when the angle changes.
 */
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
  GREEN,
  gleam,
  ICE,
  type Icons,
  INK,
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

/**
 * The shared colour of lying snow, snowmen and frosted edges, a white with a slight blue cast
 * because its red is lowest and its blue highest. Fabric, fur and glints use `WHITE` or a plain
 * white instead, so a change here recolours the snow in many icons at once without touching those.
 * It has to stand above the table, which reads it while the module loads.
 */
const SNOW = '#f4fbff';

/**
 * In 雪球 the pale disc is offset by (-6, -7) and reaches about 46 units from the ball's centre,
 * beyond its radius of 40; `patterned` cuts it, which leaves a shaded crescent at the lower right.
 * 毛线帽 joins eight path fragments into one stroke, at x = 18, 27 and so on to 81, and each needs
 * its own M to start a separate rib. The slats of 木爬犁 are 14 wide and 16 apart, leaving gaps of 2.
 * In 冰封猛犸象 the faint box must follow the emoji, so that the animal appears to be inside the ice.
 */
export const icePrizes: Icons = {
  雪球: icon(
    [tuft(50, 86, 48, 10, '#dceefc')],
    [
      patterned(disc(50, 48, 40, '#c4e2f6'), disc(44, 41, 37, SNOW)),
      stroke('M30 40q4 -4 9 -2M54 28q5 -2 9 2M48 58q5 3 10 0M66 46l4 -3', '#b0d4ee', 2.5),
    ],
    [disc(86, 82, 11, SNOW)],
    emoji('snowflake', 12, 14, 24),
  ),
  冰溜子: icon(
    [
      shape('M8 18L18 68L28 22L38 54L44 22L56 99L68 22L80 74L92 18Z', '#a4dcf8'),
      gleam('M53 30L56 72M17 28l1 18M78 30l2 22', 2.5),
    ],
    [tuft(50, 15, 50, 12, SNOW)],
    drop(18, 86, 5),
  ),
  冻梨: icon(
    [stroke('M44 16Q44 8 52 3', BROWN, 4)],
    [
      shape(
        'M44 12Q58 12 62 34Q80 48 78 68Q74 94 42 94Q8 94 6 66Q6 48 24 34Q28 12 44 12Z',
        '#54382c',
      ),
      dots('24 62 36 74 52 52 40 46 22 76 46 30', 1.3, WOOD),
      gleam('M16 62q2 -12 14 -20q4 -4 5 -16', 4),
    ],
    at(
      76,
      72,
      0.56,
      turned(20, [
        shape(
          'M50 6Q64 6 68 30Q88 46 86 66Q82 94 50 94Q16 94 14 66Q14 46 32 30Q36 6 50 6Z',
          '#54382c',
        ),
        oval(50, 65, 29, 23, '#fcf0cc'),
        oval(50, 38, 12, 25, '#fcf0cc'),
        drop(44, 64, 4, BROWN),
        drop(56, 64, 4, BROWN),
      ]),
    ),
    emoji('snowflake', 82, 20, 28),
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
      stroke('M58 22V92M88 22V92', '#7c8894', 8),
      shape('M58 0l8 18h-16ZM88 0l8 18h-16Z', '#7c8894'),
    ],
    [box(46, 26, 54, 8, 3, '#94a4b4'), box(46, 78, 54, 8, 3, '#94a4b4')],
    [box(46, 22, 54, 6, 3, SNOW)],
    [
      disc(22, 50, 22, '#f8c9a0'),
      oval(33, 59, 8, 8, '#7a2020'),
      disc(12, 58, 5, PINK),
      stroke('M20 43l8 4l-8 3', INK, 2.5),
    ],
    [shape('M0 42Q2 20 24 22Q40 24 43 38Z', BLUE), disc(16, 18, 6, WHITE)],
    [stroke('M35 61Q46 66 57 59', '#f8708c', 8), oval(58, 59, 5, 8, '#f8708c')],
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
  迷你雪人: icon(
    stroke('M28 64L6 50m8 5l-1 -11M72 64L94 50m-8 5l1 -11', BROWN, 3.5),
    [oval(50, 74, 28, 23, SNOW), dots('50 72 50 83', 2.8, INK)],
    [disc(50, 38, 21, SNOW), dots('42 35 58 35', 2.8, INK), dots('36 43 64 43', 3.5, '#fcc8d8')],
    [shape('M49 38L66 43L49 46Z', ORANGE)],
    [stroke('M34 55Q50 62 66 55M62 58l4 16', GREEN, 7)],
    turned(-10, [shape('M38 23L43 2H65L70 23Z', RED)]),
  ),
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
