/*
 * Composes small vector pictures of things found in a sewer and collects them in one table keyed
 * by Chinese name. Primitive helpers turn numbers and SVG path text into markup strings; kit
 * helpers then group, tilt, repeat or clip those pieces, and icon closes each entry. Argument
 * order is paint order, so whatever comes later covers what came earlier, and many joins are
 * hidden that way. Coordinates live on a square of roughly 100 units with y growing downwards.
 * Nothing here keeps state: the pictures are composed once, when the module loads.
 */
import { box, disc, faint, label, mirrored, oval, repeat, shape, stroke } from '../shapes';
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
  tuft,
  turned,
  WHITE,
  WOOD,
  YELLOW,
} from './kit';

/**
 * Drawn at full size around the line x = 50, then handed on with the caller's position, scale and
 * tilt. The feeler and three legs are written for the left side and mirrored about 50, the body's
 * own centre. They must stay first: each leg starts inside the body oval, as at 36 42 where the
 * oval's edge is near x = 33.5, so the body hides its root, and the head hides the feeler's. The
 * head overlaps the body's top and follows it for the same reason. The eyes sit 7 units either
 * side of 50, so move them as a pair.
 */
const cockroach = (x: number, y: number, scale: number, turn: number) =>
  at(
    x,
    y,
    scale,
    turned(
      turn,
      mirrored(50, stroke('M46 18Q40 -2 24 0M36 42L18 34M34 56L14 58M36 70L20 86', '#6c341c', 4)),
      [oval(50, 60, 20, 32, '#a85428'), stroke('M50 34V91', INK, 2), gleam('M39 52v14')],
      [disc(50, 28, 15, '#74381c')],
      eye(43, 25, 5),
      eye(57, 25, 5),
    ),
  );

/**
 * Some numbers here depend on each other. The comb's nine teeth stand at 20, 28 and so on to 84,
 * leaving 4 units at both ends of its 72-wide back, and start at y = 32 so that they overlap it.
 * In the dentures, index 4 picks the fifth upper tooth, at 64 29, for gold. Sixteen pearls 15 wide
 * need 240 units on a circle of about 232, so neighbours overlap; fewer would open gaps. In the
 * sunglasses the shine stays outside the mirrored group, so both streaks slant the same way.
 * Outlines joined with + count as one argument, as the key's pieces do for patterned.
 */
export const sewerFinds: Icons = {
  蛇皮袋: icon(
    [stroke('M32 34C32 2 68 2 68 34', RED, 5)],
    [
      patterned(
        shape('M8 32Q50 24 92 32Q100 62 94 92Q50 98 6 92Q0 62 8 32Z', WHITE),
        faint(0.8, stroke('M16 20V99M50 20V99M84 20V99', BLUE, 10)),
        faint(0.7, stroke('M33 20V99M67 20V99M0 52H99M0 78H99', RED, 7)),
      ),
      stroke('M10 36Q50 28 90 36', BLACK, 2.5),
    ],
  ),
  一团头发: icon(
    [
      shape(
        'M14 30Q20 6 48 8Q76 8 78 34Q76 52 90 58L98 54Q94 72 76 66Q80 84 94 88Q70 96 60 74Q56 90 66 99Q42 96 40 74Q34 88 16 92Q26 80 22 68Q12 74 2 66Q20 56 14 30Z',
        '#38302c',
      ),
      stroke(
        'M24 30Q30 50 20 62M34 34Q40 60 28 80M46 36Q44 70 54 90M56 36Q58 70 76 85M66 34Q68 54 82 62M24 24C30 8 60 30 68 20M30 16C44 30 56 8 66 28',
        '#94806c',
        1.5,
      ),
    ],
    turned(-14, [
      box(16, 24, 72, 10, 4, PINK),
      stroke(
        repeat(9, (i) => `M${20 + i * 8} 32v13`),
        PINK,
        3.5,
      ),
    ]),
    drop(10, 86, 4),
  ),
  马桶搋子: icon(
    turned(
      25,
      [box(45, -2, 10, 66, 5, WOOD)],
      [
        box(41, 54, 18, 12, 3, RED),
        shape('M20 90Q20 60 50 60Q80 60 80 90Z', RED),
        gleam('M30 78q3 -8 11 -11'),
      ],
      [box(16, 86, 68, 9, 4.5, '#c0342c')],
    ),
  ),
  小黄鸭: icon(
    [shape('M22 32L2 36Q6 48 24 44Z', ORANGE)],
    [
      disc(38, 32, 22, YELLOW),
      shape('M14 66Q14 48 44 50Q74 58 92 40Q104 90 52 90Q14 90 14 66Z', YELLOW),
    ],
    [shape('M42 64Q60 64 76 60Q74 80 56 79Q44 78 42 64Z', GOLD)],
    eye(32, 28, 4.5),
    disc(42, 40, 4, '#fca070'),
  ),
  蟑螂一家: icon(
    cockroach(27, 38, 0.68, -14),
    cockroach(74, 36, 0.58, 16),
    cockroach(55, 79, 0.42, 0),
    emoji('ribbon', 80, 17, 20),
  ),
  生锈钥匙: icon(
    turned(-42, [
      patterned(
        ring(50, 16, 16, '#a08c70', 10) +
          box(45, 32, 10, 72, 3, '#a08c70') +
          box(40, 38, 20, 6, 3, '#a08c70') +
          shape('M54 76H74V84H65V91H74V99H54Z', '#a08c70'),
        each('36 8 62 26 50 60 66 96 48 84', (x, y) => tuft(x, y, 9, 9, '#b85420', 6)),
      ),
    ]),
  ),
  奶嘴: icon(
    turned(
      35,
      [ring(50, 78, 16, PINK, 7)],
      [
        shape('M42 48Q44 36 36 26Q30 4 50 4Q70 4 64 26Q56 36 58 48Z', '#f8c878'),
        gleam('M42 20q0 -8 6 -9'),
      ],
      [box(39, 52, 22, 15, 6, WHITE)],
      [box(16, 43, 68, 15, 7.5, '#6cc6f5')],
    ),
  ),
  爷爷的假牙: icon(
    oval(50, 52, 36, 20, '#7a2030'),
    [shape('M10 66Q50 78 90 66Q88 92 50 92Q12 92 10 66Z', '#f8808c')],
    each('16 59 28 62 39 64 50 64 61 62 73 59', (x, y) => parts([box(x, y, 11, 14, 4, WHITE)])),
    [shape('M4 40Q6 10 50 10Q94 10 96 40Q50 30 4 40Z', '#f8808c'), gleam('M22 23q10 -6 22 -6')],
    each('9 31 22 29 36 29 50 29 64 29 77 31', (x, y, i) =>
      parts([box(x, y, 14, 19, 5, i === 4 ? GOLD : WHITE)]),
    ),
  ),
  麻将发财: icon(
    turned(
      10,
      [box(24, 10, 62, 84, 10, '#2fa060')],
      [box(14, 5, 62, 82, 10, WHITE), label('發', 45, 65, 52, '#1c8a4c')],
    ),
  ),
  水龙头: icon(
    [box(2, 30, 10, 36, 3, '#94a4b4')],
    [
      shape('M10 38H38V26H56V38Q88 36 88 68H68Q68 58 56 58H10Z', STEEL),
      gleam('M16 44H58q14 0 20 8'),
    ],
    [box(43, 12, 8, 15, 1, '#94a4b4'), box(65, 64, 26, 8, 3, '#94a4b4')],
    [box(26, 6, 42, 10, 5, RED)],
    drop(78, 90, 7),
  ),
  半截口红: icon(
    [shape('M24 50V32l7 5l6 -8l5 6l6 -4V50Z', '#dc2444')],
    [box(20, 46, 32, 20, 2, GOLD), gleam('M27 50v10')],
    [box(17, 63, 38, 33, 4, BLACK), box(17, 68, 38, 3, 0, GOLD)],
    at(74, 26, 1, turned(40, [shape('M38 68l7 4l6 -6l5 6l6 -4V30Q44 32 38 46Z', '#dc2444')])),
    stroke('M64 92q8 -22 12 -8t16 -16', '#dc2444', 5),
  ),
  大佬墨镜: icon(
    turned(
      -10,
      stroke('M4 42L20 20l8 3M96 42L80 20l-8 3M40 42H60M42 51q8 -6 16 0', GOLD, 3.5),
      [
        mirrored(
          50,
          shape('M2 40H45Q48 76 22 76Q0 74 2 40Z', GOLD) +
            shape('M6 44H41Q42 72 22 72Q5 70 6 44Z', '#28262e'),
        ),
      ],
      gleam('M14 62L26 49M24 64l7 -8M66 62L78 49M76 64l7 -8'),
    ),
    sparkle(90, 26, 9),
  ),
  玩具小汽车: icon(
    [stroke('M76 46L84 32', STEEL, 4), ring(79, 22, 6, GOLD, 4), ring(92, 29, 6, GOLD, 4)],
    emoji('automobile', 48, 46, 96),
  ),
  井盖: icon(
    [disc(50, 50, 47, '#6c7078')],
    [
      disc(50, 50, 40, '#8c9098'),
      around(14, box(47, 14, 6, 12, 2, '#585c64')),
      ring(50, 50, 20, '#585c64', 2.5),
      label('污', 50, 59, 25, '#484c54'),
    ],
  ),
  泡水钱包: icon(
    turned(-12, [box(24, 8, 52, 30, 2, BANKNOTE), ring(50, 18, 6, '#c43c50', 2)]),
    [
      patterned(
        box(8, 22, 82, 54, 9, '#a8683c'),
        shape('M0 58q12 -8 25 0t25 0t25 0t25 0V80H0Z', '#74503c'),
      ),
      stroke('M16 30H82', PAPER, 1.5),
    ],
    [box(64, 38, 30, 20, 8, BROWN), disc(75, 48, 4, GOLD)],
    drop(24, 88, 5),
    drop(50, 93, 5),
    drop(76, 88, 5),
  ),
  落水手机: icon(
    turned(16, [
      box(27, 4, 44, 80, 8, BLACK),
      box(31, 10, 36, 68, 4, '#c8dcec'),
      stroke('M37 26l7 7m0 -7l-7 7M54 26l7 7m0 -7l-7 7M42 46q7 -7 14 0', INK, 2.5),
    ]),
    [
      shape(
        'M2 60Q14 66 20 74L26 60Q38 80 52 70Q66 80 78 60L82 74Q88 66 98 62Q94 97 50 97T2 60Z',
        '#5ab4ec',
      ),
      gleam('M24 85q12 5 24 4'),
    ],
    drop(12, 44, 5),
    drop(90, 44, 5),
  ),
  金汤匙: icon(
    turned(
      42,
      [shape('M47 36H53L58 94Q50 110 42 94Z', GOLD), disc(50, 93, 3.5, RED)],
      [oval(50, 18, 19, 25, GOLD), oval(50, 18, 14, 19, '#e8a01c'), gleam('M42 20q0 -10 6 -14')],
    ),
    sparkle(24, 24, 11),
    sparkle(80, 74, 8),
  ),
  存钱小猪: icon(
    emoji('coin', 54, 15, 28),
    stroke('M88 54q12 -2 8 -10', PINK, 3),
    [box(28, 76, 14, 19, 4, '#ec7c9c'), box(62, 76, 14, 19, 4, '#ec7c9c')],
    [
      oval(52, 58, 39, 30, '#fca8c0'),
      box(42, 33, 24, 5, 2.5, INK),
      label('¥', 62, 72, 27, '#d8587c'),
    ],
    [shape('M24 40L22 20L40 32Z', '#ec7c9c')],
    [box(3, 52, 17, 20, 7, '#ec7c9c'), dots('8 62 14 62', 1.8, INK)],
    eye(29, 51, 3.5),
  ),
  冠军奖杯: icon(emoji('trophy')),
  珍珠项链: icon(
    at(50, 42, 0.92, around(16, [disc(50, 13, 7.5, '#fff4ee')])),
    [box(45, 76, 10, 8, 2, GOLD)],
    [disc(50, 89, 11, '#fde0e8'), disc(46, 85, 3, '#fff')],
  ),
  下水道鳄鱼: icon(
    [oval(54, 82, 44, 15, '#8c9098'), oval(54, 81, 36, 10, INK)],
    [shape('M78 30l12 4l-7 8l10 7l-10 6l8 9l-12 4Z', '#34803a')],
    [
      shape(
        'M42 86V60L10 58Q2 54 8 50L48 44L6 32Q0 20 12 18L52 22Q84 14 84 50V84Q62 94 42 86Z',
        '#58a848',
      ),
      shape('M44 62H60V89L44 86Z', '#e0e498'),
      dots('12 24', 2, INK),
    ],
    shape('M10 33l3 8l5 -6l4 8l5 -5l4 7l5 -5ZM12 50l4 -6l4 5l5 -4l3 3Z', '#fff'),
    [disc(60, 19, 11, '#58a848')],
    eye(59, 19, 6),
  ),
  大金表: icon(
    turned(
      18,
      [
        box(33, 0, 34, 100, 8, '#e8a828'),
        stroke('M34 9H66M34 18H66M34 82H66M34 91H66M44 2V98M56 2V98', '#b87414', 1.5),
      ],
      [box(78, 45, 9, 10, 2, GOLD)],
      [disc(50, 50, 31, GOLD), around(12, disc(50, 23.5, 2.2, '#fff'))],
      [disc(50, 50, 22, '#1f7a54'), stroke('M40 42L50 50L62 36', YELLOW, 3)],
    ),
    sparkle(14, 20, 10),
  ),
  黄金马桶: icon(
    [shape('M34 70H74L80 96H28Z', '#e8a828')],
    [box(58, 12, 34, 48, 5, GOLD), disc(68, 27, 4, RED)],
    [box(55, 6, 40, 9, 4, '#ffe680')],
    [shape('M8 56H88Q86 82 46 82Q12 80 8 56Z', GOLD), gleam('M20 66q6 8 16 9')],
    [oval(40, 53, 35, 10, '#ffe680'), oval(40, 52, 23, 5, '#b87414')],
    sparkle(24, 24, 12),
  ),
  钻戒: icon(emoji('ring')),
};
