/*
 * Draws everyday goods, from food to household things, as a table from name to icon that is filled
 * once at import. A few entries are a single `emoji`, while the others layer boxes, discs, paths
 * and labels, sometimes with an emoji added as a detail. The layers run from back to front, so the
 * order of the arguments is part of the picture. Repeated pieces come from `each`, which walks a
 * string of number pairs, or from `repeat`, which supplies an index, and `mirrored` saves writing
 * the second half of a symmetrical shape.
 */
import { across, down } from '../paint';
import { box, disc, label, mirrored, oval, repeat, shape, stroke } from '../shapes';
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
  GOLD,
  GREEN,
  gleam,
  ICE,
  type Icons,
  INK,
  icon,
  ORANGE,
  PAPER,
  PINK,
  parts,
  patterned,
  RED,
  ring,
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
 * Pairs given to `each` need not be positions. 鸡毛掸子 reads the first number as an angle and pads
 * with 0; its five rows take colours 0, 1, 2, 0, 1 through row % 3, which keeps the index inside
 * the three-colour array. In 腊肉 the second number shifts the lower edge, so -6 turns 94 into 88
 * and shortens that strip. The arcs of 蚊香 end at x = 60, 34, 74, 20 and 88, which is where the
 * ember disc sits, so both must move together. The two outlines of 玉镯子 run in opposite directions,
 * which keeps the middle open under the nonzero fill rule.
 */
export const groceries: Icons = {
  鸡蛋: icon(
    [
      shape('M36 10C56 10 66 42 66 56A30 30 0 0 1 6 56C6 42 16 10 36 10Z', '#f2c08c'),
      gleam('M18 44q2 -14 10 -22'),
    ],
    [shape('M72 34C88 34 96 58 96 68A24 24 0 0 1 48 68C48 58 56 34 72 34Z', WHITE)],
  ),
  棒棒糖: icon(emoji('lollipop')),
  辣条: icon(
    turned(
      10,
      each('30 8 44 2 58 6', (x, y) =>
        parts([
          box(x, y, 12, 40, 4, '#d8501c'),
          dots(`${x + 4} ${y + 6} ${x + 7} ${y + 14}`, 1.2, PAPER),
        ]),
      ),
      [
        shape('M20 34l8 -4l7 5l8 -5l7 5l8 -5l7 5l8 -5l7 4V96H20Z', YELLOW),
        box(20, 42, 60, 28, 0, RED),
        label('辣条', 50, 65, 24, WHITE),
      ],
      emoji('hot-pepper', 50, 83, 24),
    ),
  ),
  大葱: icon(
    turned(
      40,
      stroke('M50 96v10M47 96l-7 8M53 96l7 8', PAPER, 2),
      [shape('M43 50Q40 20 24 4Q44 4 50 30Q54 4 76 2Q60 24 57 50Z', '#3f9a44')],
      [shape('M44 50Q42 8 50 -10Q60 10 56 50Z', GREEN)],
      [box(42, 42, 16, 56, 7, down('#a8d870', WHITE, WHITE)), box(42, 62, 16, 5, 0, RED)],
    ),
  ),
  老冰棍: icon(
    turned(
      20,
      [box(44, 66, 12, 33, 6, '#e8c088')],
      [
        shape('M28 74V16Q28 4 42 4H54Q52 16 62 16Q62 26 72 26V74Z', '#eefaff'),
        stroke('M42 18V44M58 30V44', ICE, 4),
      ],
      [shape('M25 48l10 -4l10 5l10 -5l10 5l10 -4V78H25Z', BLUE), label('冰', 50, 72, 21, WHITE)],
    ),
  ),
  泡面: icon(
    [shape('M16 40Q14 6 52 6Q70 8 74 18Z', STEEL)],
    [
      oval(50, 42, 41, 12, WHITE),
      oval(50, 42, 36, 9, '#f8d068'),
      stroke('M24 42q4 -5 8 0t8 0t8 0t8 0t8 0t8 0', '#d89828', 2),
    ],
    [stroke('M94 8L68 26', WHITE, 5)],
    stroke('M62 24q-4 5 0 9t0 9M68 22q-4 5 0 10t0 10', '#f8d068', 3.5),
    [
      shape('M10 46Q50 62 90 46L78 90Q50 100 22 90Z', RED),
      disc(50, 74, 15, YELLOW),
      label('面', 50, 82, 21, RED),
    ],
  ),
  橘子汽水: icon(
    [
      shape(
        'M34 10H48Q48 32 58 44Q61 50 61 90Q61 97 52 97H30Q21 97 21 90Q21 50 24 44Q34 32 34 10Z',
        down(ICE, ORANGE, ORANGE, ORANGE),
      ),
      box(21, 58, 40, 20, 0, WHITE),
      stroke('M24 68q8 -8 17 0t17 0', BLUE, 3),
      dots('38 46 48 51 42 36 34 87', 2, WHITE),
    ],
    [box(31, 3, 20, 8, 2, RED)],
    emoji('tangerine', 72, 76, 44),
  ),
  卷纸: icon(emoji('roll-of-paper')),
  肥皂: icon(
    turned(
      -12,
      [box(6, 44, 84, 44, 16, '#e8a838')],
      [
        box(6, 34, 84, 42, 16, '#fcd060'),
        box(22, 43, 52, 24, 10, '#f0b844'),
        label('皂', 48, 62, 19, '#a86010'),
      ],
    ),
    [disc(78, 28, 14, '#e0f6ff'), gleam('M70 26q2 -6 8 -7')],
    [disc(56, 16, 8, '#e0f6ff')],
    [disc(90, 7, 5, '#e0f6ff')],
    [dots('14 84 26 88', 8, '#e0f6ff')],
  ),
  冰糖葫芦: icon(
    turned(
      36,
      [box(48, -8, 4, 116, 2, '#e8c088')],
      repeat(5, (i) =>
        parts([
          oval(50, 72 - i * 16, 13, 10.5, '#dc2c2c'),
          gleam(`M42 ${71 - i * 16}q2 -4 6 -4`),
          disc(56, 74 - i * 16, 1, YELLOW),
        ]),
      ),
    ),
  ),
  酱油: icon(
    [
      shape('M36 12H52V28Q68 36 68 50V90Q68 97 60 97H28Q20 97 20 90V50Q20 36 36 28Z', '#4c2c24'),
      box(20, 52, 48, 34, 0, PAPER),
      label('酱油', 44, 77, 21, RED),
      gleam('M27 46q2 -6 8 -9'),
    ],
    [box(33, 2, 22, 13, 3, RED)],
    [oval(80, 88, 18, 9, WHITE), oval(80, 86, 13, 5, '#4c2c24')],
  ),
  蚊香: icon(
    [stroke('M50 70L34 94M50 70L66 94', STEEL, 4)],
    [
      stroke(
        'M50 58a5 4 0 0 1 10 0a13 9 0 0 1 -26 0a20 15 0 0 1 40 0a27 20 0 0 1 -54 0a34 26 0 0 1 68 0',
        '#3f8a54',
        6,
      ),
    ],
    disc(88, 58, 4, '#ff6a2c'),
    stroke('M89 50q8 -10 0 -20t0 -22', WHITE, 3),
    emoji('mosquito', 20, 18, 34),
  ),
  黄桃罐头: icon(
    [box(16, 20, 68, 76, 16, '#fce49c')],
    each('36 38 62 40 34 82 64 82', (x, y) =>
      parts([shape(`M${x - 14} ${y - 7}h28a14 15 0 0 1 -28 0Z`, '#fcac24')]),
    ),
    [box(16, 52, 68, 24, 0, WHITE), label('黄桃', 50, 71, 20, '#e06c14')],
    [box(20, 6, 60, 16, 4, GREEN), stroke('M30 10v8M43 10v8M57 10v8M70 10v8', '#34803a', 2)],
  ),
  大西瓜: icon(
    [
      patterned(
        disc(46, 46, 42, '#6cc04c'),
        stroke(
          'M46 2l-4 16l6 12l-6 14l6 14l-4 32M32 4L20 22l2 12l-6 12l6 14l-2 10l12 18M60 4l12 18l-2 12l6 12l-6 14',
          '#256c34',
          7,
        ),
      ),
    ],
    emoji('watermelon', 70, 72, 56),
  ),
  鸡毛掸子: icon(
    turned(
      40,
      [box(47, 56, 6, 52, 3, WOOD), box(46, 92, 8, 16, 3, RED)],
      repeat(5, (row) =>
        at(
          50,
          26 + row * 10,
          1.1,
          each('-64 0 64 0 -30 0 30 0 0 0', (angle) =>
            turned(angle, [
              shape(
                'M50 54Q38 36 52 24Q62 38 50 54Z',
                ['#1f6a5c', '#c0342c', '#f0a040'][row % 3] as string,
              ),
              stroke('M50 52L51 32', '#fcd08c', 0.8),
            ]),
          ),
        ),
      ),
    ),
    [shape('M74 88Q72 70 94 66Q94 86 74 88Z', '#c0342c'), stroke('M70 92L88 72', '#fcd08c', 1.5)],
  ),
  搪瓷脸盆: icon(
    [
      shape('M8 46L22 80Q50 94 78 80L92 46Z', WHITE),
      stroke('M23 78Q50 91 77 78', RED, 4),
      dots('34 75 50 79 66 75', 3.5, PINK),
    ],
    [
      oval(50, 43, 49, 27, RED),
      oval(50, 43, 43, 22, WHITE),
      oval(50, 47, 29, 16, '#fde0dc'),
      label('囍', 50, 57, 28, RED),
      oval(88, 56, 4, 2.5, BLACK),
    ],
  ),
  暖水瓶: icon(
    [stroke('M66 32H84V70H66', STEEL, 6)],
    [box(38, 2, 18, 14, 3, WOOD)],
    [shape('M35 13H59L70 30H24Z', STEEL)],
    [box(24, 28, 46, 64, 4, RED), gleam('M30 36V80')],
    emoji('hibiscus', 49, 60, 34),
    [box(22, 87, 50, 10, 3, STEEL)],
  ),
  手电筒: icon(emoji('flashlight')),
  一袋大米: icon(
    [
      shape('M22 30Q4 70 14 92Q50 100 86 92Q96 70 78 30Z', '#e0c088'),
      shape('M50 44L74 68L50 92L26 68Z', RED),
      label('米', 50, 77, 26, WHITE),
    ],
    [
      shape('M22 30Q50 -8 78 30Z', WHITE),
      stroke('M40 22l3 -2M52 17l3 2M60 24l3 -1M48 25h3', STEEL, 2),
    ],
    [box(16, 27, 68, 12, 6, '#cca468')],
  ),
  大桶豆油: icon(
    [stroke('M56 14H78Q86 16 80 36', RED, 5)],
    [
      shape('M38 14H58L82 34V90Q82 97 74 97H22Q14 97 14 90V34Z', '#fcc838'),
      stroke('M16 42H80M16 88H80', '#e0a020', 2),
      gleam('M22 35l14 -12'),
      box(14, 50, 68, 32, 0, '#3f9a44'),
      label('豆油', 48, 75, 25, WHITE),
    ],
    [box(36, 3, 24, 13, 3, RED)],
  ),
  东北花棉袄: icon(
    [
      patterned(
        mirrored(50, shape('M51 14H34Q14 18 8 40L1 70L18 74L24 50L22 92H51Z', '#e02c38')),
        each(
          '34 34 68 40 36 70 66 76 12 54 88 56',
          (x, y) =>
            oval(x + 6, y + 7, 7, 4, '#2fa050') +
            tuft(x, y, 9, 9, '#fcb4cc', 6) +
            disc(x, y, 3, YELLOW),
        ),
      ),
      stroke('M50 22V91M45 40h10M45 56h10M45 72h10', GOLD, 2.5),
    ],
    [mirrored(50, shape('M50 24L32 17L36 7H50Z', '#2fa050'))],
  ),
  腊肉: icon(
    stroke('M32 8V24M68 8V24', PAPER, 2.5),
    [box(6, 4, 88, 7, 3.5, WOOD)],
    each('32 0 68 -6', (x, y) =>
      at(x, 50, 1, [
        patterned(
          shape(
            `M38 22Q50 16 62 22Q68 50 62 70L66 ${94 + y}Q50 ${102 + y} 36 ${92 + y}Q40 70 35 54Z`,
            '#a8342c',
          ),
          stroke('M46 18Q42 50 48 70L46 100M57 18Q60 50 56 70L59 100', '#f8d0a0', 4),
          stroke('M37 18Q33 50 39 70L36 100', '#6c341c', 5),
        ),
      ]),
    ),
  ),
  大红灯笼: icon(
    stroke('M50 0V12', GOLD, 3),
    [shape('M45 76H55L59 99H41Z', GOLD)],
    [box(34, 9, 32, 70, 4, GOLD)],
    [
      oval(50, 44, 45, 30, '#ec3430'),
      stroke('M38 16Q2 44 38 72M62 16Q98 44 62 72', '#fca040', 1.8),
      label('福', 50, 55, 31, YELLOW),
    ],
  ),
  榴莲: icon(
    [stroke('M48 16L52 3', BROWN, 7)],
    [
      around(20, shape('M42 16L50 6L58 16Z', '#a3a83c')),
      disc(50, 50, 37, '#a3a83c'),
      stroke(
        'M22 42l4 -6l4 6M22 62l4 -6l4 6M34 28l4 -6l4 6M32 52l4 -6l4 6M33 76l4 -6l4 6',
        '#6c7424',
        2,
      ),
    ],
    [shape('M62 18Q100 52 62 88Q32 52 62 18Z', WHITE)],
    [oval(63, 42, 11, 14, YELLOW)],
    [oval(63, 64, 12, 14, YELLOW)],
  ),
  生日蛋糕: icon(
    [oval(50, 87, 48, 10, '#dfe6ee')],
    [shape('M10 48V80Q50 98 90 80V48Z', '#fcc890'), stroke('M11 72Q50 88 89 72', PINK, 5)],
    [
      oval(50, 48, 40, 14, WHITE),
      shape('M10 48V60q7 10 13 2q7 14 14 3q7 14 13 2q7 12 14 -2q7 10 13 -3q7 8 13 -2V48Z', WHITE),
    ],
    each('34 24 50 20 66 24', (x, y) =>
      parts([box(x - 3, y, 6, 24, 2, BLUE)], drop(x, y - 6, 4.5, GOLD)),
    ),
    [dots('21 48 40 55 60 55 79 48', 5.5, RED)],
  ),
  电饭煲: icon(
    steam(50, 20),
    [box(2, 50, 96, 9, 4, BLACK), box(22, 86, 56, 10, 3, BLACK)],
    [
      box(10, 42, 80, 49, 14, WHITE),
      box(36, 58, 28, 26, 5, RED),
      box(41, 62, 18, 8, 2, '#a8e07c'),
      box(44, 75, 12, 5, 2, WHITE),
      dots('22 68 78 68', 4, PINK),
    ],
    [box(42, 23, 16, 9, 3, BLACK)],
    [shape('M10 46Q12 29 50 29Q88 29 90 46Z', '#f06c5c')],
  ),
  陈年老酒: icon(
    [
      shape('M34 24Q6 34 10 60Q14 84 30 96H70Q86 84 90 60Q94 34 66 24Z', '#7c4428'),
      gleam('M19 52q2 -10 10 -15'),
      shape('M50 38L75 63L50 88L25 63Z', RED),
      label('酒', 50, 72, 25, INK),
    ],
    [shape('M30 20Q26 3 50 3Q74 3 70 20L80 34L62 30L50 36L38 30L20 34Z', RED)],
    stroke('M31 21Q50 27 69 21', GOLD, 3),
  ),
  儿童三轮车: icon(
    [disc(30, 72, 11, BLACK)],
    [stroke('M16 80Q36 46 66 48M74 72L62 18M32 58V44', RED, 7)],
    [stroke('M48 14L62 19L78 10', BLUE, 6)],
    [shape('M16 24H23L26 38H46Q48 47 38 47H20Z', YELLOW)],
    [disc(16, 81, 14, BLACK), disc(16, 81, 8, YELLOW)],
    [disc(74, 72, 23, BLACK), disc(74, 72, 16, YELLOW), stroke('M74 72l-7 10h-6', RED, 4)],
    stroke('M74 72L68 48', RED, 5),
  ),
  烤全羊: icon(
    emoji('fire', 36, 80, 38),
    emoji('fire', 64, 80, 38),
    [stroke('M7 96V28M93 96V28M0 36H100', BROWN, 4.5)],
    [stroke('M38 46L32 64M46 48L44 64M70 48L70 64M78 44L84 62', '#a85420', 6)],
    [
      oval(58, 36, 29, 18, '#cc742c'),
      stroke('M48 26l-4 16M59 25l-4 18M70 26l-4 16', '#843c14', 2.5),
      gleam('M44 23q14 -4 28 0', 2),
    ],
    [shape('M10 38Q16 18 30 20Q40 28 32 40Q20 48 10 38Z', '#cc742c'), stroke('M18 31l6 1', INK, 2)],
    [stroke('M26 20Q30 6 40 12Q44 22 35 22', PAPER, 5)],
  ),
  玉镯子: icon(
    turned(-25, [
      shape(
        'M3 50a47 35 0 1 0 94 0a47 35 0 1 0 -94 0ZM18 47a32 20 0 1 1 64 0a32 20 0 1 1 -64 0Z',
        across('#2fa870', '#b8f0d0', '#3cb880'),
      ),
      gleam('M14 62q10 12 28 14M50 20q16 0 26 7'),
    ]),
  ),
  燕窝礼盒: icon(
    [box(10, 6, 80, 44, 4, '#c02c34'), label('燕窝', 50, 34, 25, YELLOW)],
    [shape('M10 46H90L97 72H3Z', '#f8c840')],
    each('30 54 70 54', (x, y) =>
      parts([
        shape(`M${x - 18} ${y - 5}q18 -10 36 0q-4 20 -18 20t-18 -20Z`, WHITE),
        stroke(`M${x - 12} ${y}q12 7 24 0M${x - 8} ${y + 7}q8 4 16 0`, '#dcc8a0', 1.5),
      ]),
    ),
    [box(3, 70, 94, 22, 3, '#c02c34'), box(43, 70, 14, 22, 0, GOLD)],
  ),
  千年灵芝: icon(
    [stroke('M50 90Q40 70 50 46M52 84Q70 82 76 68', '#6c341c', 11)],
    [
      shape('M4 36Q2 8 48 8Q94 8 92 36Q86 56 56 50Q48 44 40 50Q10 56 4 36Z', '#f0b04c'),
      shape('M11 33Q12 12 48 12Q84 12 85 33Q80 48 56 43Q48 38 40 43Q16 48 11 33Z', '#b0442c'),
      stroke('M24 32Q26 20 48 20Q70 20 72 32M37 34Q48 24 59 34', '#74241c', 3),
    ],
    [oval(79, 65, 18, 10, '#f0b04c'), oval(79, 64, 13, 6, '#b0442c')],
    [tuft(48, 92, 26, 7, GREEN, 9)],
    sparkle(16, 70, 9),
  ),
  大金链子: icon(
    at(50, 40, 0.86, around(14, [ring(50, 11, 8, GOLD, 6)])),
    [disc(50, 80, 18, GOLD), ring(50, 80, 14, '#e0a020', 1.5), label('豪', 50, 87, 19, '#a86010')],
    sparkle(90, 76, 8),
  ),
  貂皮大衣: icon(
    [mirrored(50, stroke('M30 24Q14 34 13 62', '#6c4c44', 18))],
    [
      shape('M30 14H70L82 90H18Z', '#7c584c'),
      stroke('M50 40V90M34 54l-3 16M66 54l3 16', '#4c302c', 2),
    ],
    [mirrored(50, tuft(13, 68, 12, 8, PAPER, 8)), tuft(50, 90, 38, 8, PAPER, 16)],
    [mirrored(50, tuft(36, 18, 16, 14, PAPER, 9) + tuft(43, 34, 10, 12, PAPER, 7))],
    shape('M42 8H58L50 30Z', '#4c302c'),
    dots('55 56 55 70', 2.5, GOLD),
  ),
  按摩椅: icon(
    [
      box(24, 3, 52, 64, 18, '#5c4038'),
      box(32, 22, 36, 42, 8, '#e8c8a0'),
      dots('42 34 58 34 42 48 58 48', 4.5, '#c0946c'),
    ],
    [box(35, 8, 30, 14, 6, PAPER)],
    [mirrored(50, box(8, 44, 21, 42, 10, '#5c4038') + stroke('M18 54V74', '#5ff0e0', 3))],
    [box(27, 58, 46, 15, 6, '#e8c8a0')],
    [
      box(29, 72, 42, 26, 6, '#5c4038'),
      box(35, 76, 12, 19, 5, '#e8c8a0'),
      box(53, 76, 12, 19, 5, '#e8c8a0'),
    ],
    mirrored(50, stroke('M14 12l-5 6l5 6l-5 6', ORANGE, 3)),
  ),
};
