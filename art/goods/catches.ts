/*
 * Draws the things a fishing line can bring up, from fish and crabs to wrecks, litter and gold, as
 * one record of icons keyed by name. Each entry is an independent call to icon, with no state or
 * helper shared between them, so one can be changed without touching another. Some are just
 * ready-made emoji, some add emoji to drawn shapes and the rest are drawn throughout. Parts are
 * listed from back to front. Drops, sparkles and waves are often placed outside the turned group,
 * so that they stay upright while the object itself is tilted.
 */
import { glow } from '../paint';
import { box, disc, label, mirrored, oval, shape, stroke } from '../shapes';
import {
  at,
  BLACK,
  BROWN,
  dots,
  drop,
  each,
  emoji,
  eye,
  GOLD,
  GREEN,
  gleam,
  ICE,
  type Icons,
  INK,
  icon,
  ORANGE,
  PAPER,
  patterned,
  RED,
  ring,
  STEEL,
  sparkle,
  tuft,
  turned,
  WHITE,
  WOOD,
  YELLOW,
} from './kit';

/**
 * 金条 repeats one bar at three places, and the order of the points matters. The bar spans x 27 to
 * 73 and y 28 to 68 before it is moved. Centred on (27, 70) and (73, 70), two bars cover x 4 to 50
 * and 50 to 96, so they just touch; the third, at (50, 42), covers y 20 to 60 and overlaps their
 * tops, which start at 48, so it has to come last. The whiskers and fins of 长须鲶鱼 mirror about x
 * 44, the centre of its body. 灯笼鱼 paints its glowing disc last to cover the end of the stalk.
 */
export const catches: Icons = {
  鱼骨: icon(
    turned(
      -25,
      [stroke('M28 50H82M42 30q7 20 0 40M55 32q7 18 0 36M68 38q5 12 0 24', WHITE, 5)],
      [shape('M78 50L99 32L94 50L99 68Z', WHITE)],
      [
        shape('M0 52Q10 28 32 28Q38 50 32 72Q14 72 4 60L14 56Z', WHITE),
        stroke('M16 40l8 8m0 -8l-8 8', INK, 2.5),
      ],
    ),
  ),
  水草: icon(
    [stroke('M36 88Q14 72 22 56T14 24M64 88Q86 72 76 58T86 32', '#3a9a58', 10)],
    [stroke('M50 88Q38 70 50 52T46 20Q44 12 52 6', '#72c850', 12)],
    [oval(40, 90, 18, 8, '#a9a39c')],
    [oval(64, 92, 13, 6, STEEL)],
    dots('72 18 30 10', 4.5, ICE),
    disc(80, 7, 3, ICE),
  ),
  破雨靴: icon(
    [shape('M8 84L90 82V94H64V90L12 99Z', BLACK)],
    [
      shape('M44 10H88V82H50L6 74Q4 58 28 56Q46 52 44 10Z', '#e8c030'),
      box(62, 44, 17, 17, 2, '#6a9a58'),
      stroke('M60 49h5M76 56h5M70 42v5', INK, 1.5),
      shape('M8 74l5 8l5 -6l6 8l5 -5Z', WHITE),
    ],
    [oval(66, 11, 23, 7, '#c89c20'), oval(66, 11, 18, 4, INK)],
    [stroke('M54 12q-6 10 0 16t-2 14', GREEN, 5)],
    drop(18, 42, 5),
  ),
  田螺: icon(
    turned(
      24,
      [oval(50, 13, 8, 10, '#5d6234')],
      [oval(50, 26, 17, 12, '#6c7038')],
      [oval(50, 43, 27, 16, '#7c7c3c'), gleam('M32 40q6 -6 16 -7')],
      [oval(50, 68, 36, 26, '#8c8844'), stroke('M24 56q-5 12 2 24M36 50q-6 18 2 36', '#5d6234', 2)],
      [oval(62, 74, 19, 18, PAPER), oval(62, 74, 14, 13, BROWN), ring(62, 74, 6, WOOD, 2)],
    ),
  ),
  泥鳅: icon(
    turned(
      -24,
      [
        oval(93, 42, 9, 12, '#c8a460'),
        shape('M46 44Q58 28 66 48Z', '#c8a460'),
        shape('M24 56L32 72L36 56Z', '#c8a460'),
      ],
      [
        patterned(
          shape(
            'M2 50Q10 34 32 35Q48 36 60 46Q72 52 88 36L92 46Q76 72 56 64Q42 58 30 60Q10 64 2 50Z',
            '#a0844c',
          ),
          stroke('M4 58Q20 63 32 60Q44 58 58 65', '#f0d898', 6),
        ),
        dots('32 43 42 47 50 47 58 54 68 56 78 50', 2.5, '#54421f'),
      ],
      stroke('M5 48L0 36M5 53L-1 62M10 57L8 69', '#c8a460', 2),
      eye(16, 46, 4.5),
    ),
    drop(76, 80, 6, BROWN),
    drop(60, 90, 4, BROWN),
  ),
  漂流瓶: icon(
    turned(
      35,
      [box(43, -2, 14, 14, 3, WOOD)],
      [
        shape('M41 10H59V26Q72 32 72 46V86Q72 94 62 94H38Q28 94 28 86V46Q28 32 41 26Z', '#a4e4d4'),
        gleam('M34 48V80'),
      ],
      [box(42, 40, 18, 46, 3, PAPER), box(42, 59, 18, 6, 0, RED)],
    ),
    [shape('M2 80q12 -12 24 0t24 0t24 0t24 0Q90 98 50 98T2 80Z', '#5ab4ec')],
  ),
  小龙虾: icon(emoji('lobster')),
  吐舌河蚌: icon(
    [oval(50, 64, 45, 20, '#6a6478'), oval(50, 59, 39, 12, '#f4dce4')],
    [shape('M36 54H68Q76 94 56 94Q36 94 36 54Z', '#f87c94'), stroke('M53 62l2 18', '#d0506c', 2)],
    [
      shape('M4 52Q6 14 52 12Q94 14 96 52Q50 36 4 52Z', '#7c7690'),
      stroke('M18 38Q50 16 82 38M32 23Q50 14 68 23', '#a9a3bd', 2.5),
    ],
    eye(38, 48, 6),
    eye(62, 48, 6),
  ),
  躺平海星: icon(
    [
      shape(
        'M44 14Q52 4 58 16L66 38L92 38Q102 44 92 52L72 62L82 84Q82 94 70 90L50 76L26 90Q14 92 18 80L28 60L6 48Q0 38 12 36L36 36Z',
        '#f98a64',
      ),
      dots('50 22 18 43 84 45 28 79 73 80', 2.5, PAPER),
      stroke('M36 51h9M56 51h9M45 61q5 4 10 0', INK, 2.8),
    ],
    label('z', 80, 26, 26, '#6cc6f5'),
  ),
  胖头鱼: icon(
    [shape('M76 52L99 30Q94 52 99 74ZM54 28L74 20L76 42Z', '#5c7c94')],
    [oval(60, 53, 26, 20, '#8fb0c4'), stroke('M68 44q5 4 0 8q5 4 0 8', '#5c7c94', 2)],
    [patterned(disc(36, 52, 33, '#7c9cb4'), oval(34, 84, 36, 20, WHITE))],
    [stroke('M4 56h14M5 64h11', '#f7a08a', 7)],
    eye(26, 41, 8),
    [shape('M52 62L70 66L58 80Z', '#5c7c94')],
  ),
  长须鲶鱼: icon(
    [shape('M50 30Q70 10 82 18L84 2Q102 14 96 34L88 28Q84 56 68 68Z', '#4c5c6c')],
    [mirrored(44, oval(14, 70, 11, 6, '#4c5c6c'))],
    [
      patterned(oval(44, 52, 33, 25, '#5f7284'), oval(44, 76, 30, 16, PAPER)),
      stroke('M24 58Q44 68 64 58', INK, 3),
    ],
    eye(28, 43, 4),
    eye(60, 43, 4),
    mirrored(44, stroke('M24 54Q-2 50 4 92M36 72Q28 82 32 94', '#e0c890', 3)),
  ),
  生气河豚: icon(emoji('blowfish', 48, 54, 96), emoji('anger-symbol', 84, 16, 30)),
  大闸蟹: icon(
    [
      mirrored(
        50,
        stroke('M28 56L8 52L2 64M28 64L10 68L6 82M32 70L18 80L18 94M30 46L18 32', '#7c8450', 5.5),
      ),
    ],
    [
      mirrored(
        50,
        shape('M14 30Q4 12 22 3L23 18L34 8Q40 28 22 34Z', '#d8d0a0') +
          tuft(20, 31, 11, 8, '#54421f', 8),
      ),
    ],
    [oval(50, 60, 29, 23, '#66784c')],
    [stroke('M50 38V82M22 62H78M50 62q-14 -16 -14 -4q14 4 28 0q0 -12 -14 4', '#f0d078', 3.5)],
    eye(41, 36, 4),
    eye(59, 36, 4),
  ),
  路痴水母: icon(
    [
      stroke(
        'M22 52q-10 12 0 22t-4 20M37 54q-8 12 0 20t0 22M52 54q8 12 0 20t2 20M66 52q10 10 2 20t10 18',
        '#e0a4ec',
        5.5,
      ),
    ],
    [
      shape(
        'M6 50Q6 10 44 10Q82 10 82 50q-9 12 -19 3q-9 10 -19 1q-10 9 -19 -1q-10 9 -19 -3Z',
        '#cc94f0',
      ),
      gleam('M16 34q4 -12 16 -16'),
      stroke(
        'M32 38a2 2 0 1 1 3 -2a5 5 0 1 1 -5 -5M56 38a2 2 0 1 1 3 -2a5 5 0 1 1 -5 -5M39 48q3 -3 5 0t5 0',
        INK,
        2,
      ),
    ],
    label('?', 90, 28, 32, YELLOW),
  ),
  八爪鱼: icon(emoji('octopus')),
  漏电鳗鱼: icon(
    [
      stroke('M24 26Q78 12 66 44Q58 54 38 60Q20 78 50 84Q74 88 92 74', '#3f6ca8', 16),
      stroke('M40 28Q70 22 60 42M36 70Q36 80 54 80Q72 82 86 74', YELLOW, 3),
      oval(22, 27, 18, 12, '#3f6ca8'),
      stroke('M5 30h14', INK, 2),
    ],
    eye(20, 22, 4),
    emoji('high-voltage', 86, 36, 38),
    emoji('high-voltage', 14, 60, 32),
  ),
  千年王八: icon(
    [
      stroke('M36 68L30 84M76 68L84 84M86 64l11 2M32 60L18 42', '#a3b06c', 11),
      oval(16, 36, 14, 12, '#a3b06c'),
    ],
    [
      shape('M26 68Q28 24 60 24Q90 26 92 68Q60 80 26 68Z', '#4f7c48'),
      stroke('M28 64Q60 75 90 64', '#c8c070', 4),
      ring(60, 47, 16, '#c8c070', 2),
      label('寿', 60, 55, 21, YELLOW),
    ],
    [shape('M4 42Q14 40 22 44Q22 62 8 76Q10 58 4 42Z', WHITE)],
    disc(14, 34, 2.5, INK),
    stroke('M8 27Q20 22 26 34', WHITE, 4),
  ),
  灯笼鱼: icon(
    stroke('M50 32Q42 0 18 14', '#6a5c9c', 3.5),
    [shape('M78 58L99 40V78ZM58 32L78 26L76 44Z', '#50447c')],
    [
      oval(50, 60, 36, 31, '#6a5c9c'),
      shape('M15 52Q36 62 56 60Q48 84 20 76Z', INK),
      shape(
        'M15 52l5 12l5 -8l5 11l5 -8l5 9l5 -7ZM20 76l5 -9l5 11l5 -8l5 7l4 -8l4 4Q36 82 20 76Z',
        '#fff',
      ),
    ],
    eye(44, 45, 7),
    [disc(14, 22, 11, glow('#fff', YELLOW))],
  ),
  好运锦鲤: icon(
    [
      shape(
        'M66 72Q52 78 34 76Q44 88 56 86Q50 94 52 100Q72 92 74 74ZM34 38Q20 46 22 60Q38 56 42 44ZM50 16Q60 0 76 4Q74 18 62 24Z',
        '#fcb88c',
      ),
    ],
    [
      patterned(
        shape('M10 18Q24 4 52 14Q96 34 74 80L64 76Q68 52 40 46Q14 38 10 18Z', WHITE),
        oval(30, 20, 10, 9, RED),
        oval(62, 30, 15, 12, RED),
        oval(76, 58, 12, 9, ORANGE),
        disc(48, 42, 5, BLACK),
      ),
    ],
    eye(22, 28, 3),
    stroke('M11 16Q6 8 10 3M11 21Q2 24 3 32', GOLD, 2),
    emoji('coin', 18, 80, 28),
    sparkle(90, 16, 9),
  ),
  别人的鱼竿: icon(
    stroke('M88 8V66q0 12 -8 10q-4 -2 -3 -7', WHITE, 1.8),
    [stroke('M16 80Q40 16 88 7', '#2f8a8a', 5)],
    [stroke('M9 95L22 66', WOOD, 10)],
    [disc(33, 74, 11, STEEL), disc(33, 74, 4, BLACK)],
    [disc(88, 44, 7, WHITE), shape('M81 44a7 7 0 0 1 14 0Z', RED)],
    stroke('M44 32l8 10', RED, 1.5),
    [box(42, 40, 32, 19, 3, PAPER), label('老王', 58, 55, 14, INK)],
  ),
  生锈船锚: icon(
    [
      patterned(
        ring(50, 13, 9, '#7c8894', 6) +
          stroke('M50 24V88M30 34H70M14 64Q22 90 50 90Q78 90 86 64', '#7c8894', 10) +
          mirrored(50, shape('M2 72L8 48L28 64Z', '#7c8894')),
        each('52 48 28 84 70 32 84 68 56 90 42 8', (x, y) => tuft(x, y, 10, 9, '#c0662c', 6)),
      ),
    ],
    [stroke('M34 30q-6 10 0 16t-2 14', GREEN, 4)],
  ),
  红珊瑚: icon(
    [
      stroke(
        'M50 88V56Q50 40 42 30V8M50 70Q20 66 18 44L8 32M20 50L28 32M50 60Q76 58 78 36L90 22M78 40L68 22V12M46 38L58 26M42 24L28 14M64 58Q84 68 92 52',
        '#ee4a44',
        8,
      ),
      dots('50 66 42 20 20 50 78 38 50 48', 1.6, '#ffb8a0'),
    ],
    [tuft(50, 90, 28, 9, '#a9a39c', 8)],
  ),
  海盗望远镜: icon(
    turned(
      -32,
      [box(-2, 42, 28, 16, 3, GOLD)],
      [box(20, 38, 30, 24, 3, '#e0a030')],
      [box(44, 33, 48, 34, 3, '#6c3c2c'), box(44, 33, 6, 34, 1, GOLD)],
      emoji('skull-and-crossbones', 68, 50, 28),
      [box(86, 30, 12, 40, 4, GOLD), oval(96, 50, 4, 16, ICE)],
    ),
  ),
  河神的金斧: icon(
    [oval(46, 88, 40, 10, '#5ab4ec'), oval(46, 88, 22, 4, ICE)],
    turned(
      14,
      [box(45, 4, 10, 84, 4, '#e0a030')],
      [
        shape('M64 14H44Q28 14 16 2Q0 28 16 54Q28 38 44 36H64Z', GOLD),
        stroke('M17 11Q8 28 17 45', '#fff3b0', 4),
      ],
    ),
    sparkle(84, 50, 10),
    drop(16, 70, 4),
  ),
  沉船宝箱: icon(
    [
      shape('M12 44L16 16Q50 2 84 16L88 44Z', '#6c4428'),
      stroke('M28 12L26 42M72 12L74 42', '#c8a040', 6),
    ],
    [tuft(50, 48, 38, 16, YELLOW), dots('34 42 50 38 64 44', 4, '#e0a020')],
    [
      box(8, 50, 84, 42, 4, BROWN),
      stroke('M10 65H90M10 78H90', '#633a20', 1.5),
      stroke('M26 53V89M74 53V89', '#c8a040', 7),
    ],
    [box(42, 50, 16, 20, 4, GOLD), disc(50, 60, 3, INK)],
    [stroke('M8 94q-8 -12 0 -20t-2 -18M90 94q8 -8 2 -18', GREEN, 6)],
    dots('94 30 92 12', 4, ICE),
  ),
  金条: icon(
    each('27 70 73 70 50 42', (x, y) =>
      at(x, y, 1, [
        shape('M38 28H62L68 50H32Z', '#ffe680'),
        shape('M32 50H68L73 68H27Z', GOLD),
        shape('M62 28L68 34L73 68L68 50Z', '#e0a020'),
        label('999', 50, 64, 13, '#b87414'),
      ]),
    ),
    sparkle(82, 24, 11),
  ),
};
