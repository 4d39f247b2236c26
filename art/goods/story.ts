/*
 * Composes the icons for the goods of the story, from planks and medicine to jades, manuals and
 * generals' tallies. Three local builders hold what a family of goods has in common and take the
 * differing part as an argument; the remaining entries are composed directly from shapes,
 * gradients and emoji. Tassels, cords and covers are painted first, so the jade, beast or emblem
 * passed in lands on top. A tally paints its outline twice, in gold and then in its own colour at
 * 0.84, which leaves a gold rim. A manual spaces its title signs 17 apart from y = 27, so a
 * one-sign family name ends at 78, within the white strip, and a two-sign name would run past it.
 */
import type { Colour } from '../colour';
import { place } from '../drawing';
import { jade } from '../jade';
import { down, glow } from '../paint';
import { box, disc, label, mirrored, oval, shape, stroke } from '../shapes';
import {
  around,
  at,
  BLACK,
  BLUE,
  BROWN,
  dots,
  each,
  emoji,
  eye,
  GOLD,
  gleam,
  ICE,
  type Icons,
  INK,
  icon,
  ORANGE,
  PAPER,
  type Part,
  PINK,
  parts,
  patterned,
  RED,
  ring,
  STEEL,
  steam,
  treasure,
  tuft,
  turned,
  WHITE,
  WOOD,
  YELLOW,
} from './kit';

/** A general's tally: a plaque of its own shape with her beast on it. */
const tally = (outline: string, colour: Colour, ...beast: Part[]) =>
  treasure(
    [shape('M46 84H54L58 104H42Z', RED)],
    [shape(outline, GOLD)],
    at(50, 48, 0.84, [shape(outline, colour)]),
    ...beast,
  );

/** A jade pendant on its red cord. */
const pendant = (...jade: Part[]) =>
  treasure(
    stroke('M50 -2V20M50 70V88', RED, 3.5),
    [shape('M46 88H54L59 104H41Z', RED)],
    [disc(50, 87, 4, GOLD)],
    ...jade,
  );

/** A family's manual, bound with thread. */
const manual = (family: string, cover: Colour, turn: number, emblem: string) =>
  treasure(
    turned(
      turn,
      [box(20, 10, 66, 86, 3, PAPER)],
      [
        box(14, 5, 67, 86, 3, cover),
        stroke('M23 6V90M15 18h8M15 38h8M15 58h8M15 78h8', PAPER, 1.8),
        box(53, 10, 23, 70, 1, WHITE),
        [...`${family}氏心法`].map((sign, i) => label(sign, 64.5, 27 + i * 17, 16.5, INK)).join(''),
      ],
      emblem,
    ),
  );

/**
 * A few entries rest on less obvious rules. Points are read in pairs, so the lotus angles carry a
 * filler 0 after each: '-72 0 72 0 -38 0 38 0 0 0' gives five petals, outermost first, and the
 * upright one ends on top. Ore lumps shrink by 0.1 each, from 1 to 0.7. Eight-digit colours ending
 * in 00 are fully transparent, which lets the tint on the white jade fade out rather than stop at
 * an edge. The spectacles' glints stay outside the mirrored lenses so that both slant alike. 衣服
 * and 包包 are closed with icon, the others with treasure, directly or through a builder.
 */
export const story: Icons = {
  木板: treasure(
    each('50 32 50 66', (x, y, i) =>
      at(
        x,
        y,
        1,
        turned(i ? -8 : -20, [
          box(2, 36, 96, 28, 3, i ? '#e0a860' : WOOD),
          stroke('M18 44H50q10 -4 30 0M24 56H44m22 0H84', BROWN, 1.6),
          oval(55, 54, 6, 3, BROWN),
          dots('9 43 9 57 91 43 91 57', 2, BLACK),
        ]),
      ),
    ),
  ),
  纱布: treasure(
    [
      shape('M34 62H94l-4 7l5 7l-5 6l4 6H34Z', WHITE),
      stroke('M60 64V86M70 64V86M80 64V86M44 71H88M44 79H88', '#dcd4c8', 1.2),
    ],
    [box(6, 26, 58, 60, 14, WHITE), stroke('M35 52V74M24 63H46', BLUE, 8)],
    [
      oval(35, 28, 29, 14, '#f0e8dc'),
      stroke('M35 28a5 2 0 0 1 8 0a11 5 0 0 1 -22 0a17 8 0 0 1 34 0', '#b8ac9c', 1.8),
    ],
  ),
  剪刀: treasure(emoji('scissors')),
  药水: treasure(
    [box(40, 2, 20, 16, 4, WOOD)],
    [
      shape('M38 16H62V30Q80 36 80 52V88Q80 96 70 96H30Q20 96 20 88V52Q20 36 38 30Z', ICE),
      box(24, 46, 52, 46, 6, '#a85428'),
      gleam('M28 44q3 -6 10 -8'),
    ],
    [box(34, 14, 32, 7, 3, ICE)],
    [box(33, 54, 34, 31, 4, WHITE), stroke('M50 61V78M41.5 69.5h17', '#2fa060', 6)],
  ),
  // Still folded: it is bought before the birth.
  包被: treasure(
    [box(4, 62, 92, 26, 13, PINK), stroke('M22 75H94', WHITE, 3)],
    [
      box(4, 22, 92, 44, 16, '#fcc8d8'),
      stroke('M22 54H94', WHITE, 3),
      dots('16 36 28 44 34 31 68 31 74 44 85 35', 3, WHITE),
    ],
    [box(44, 21, 12, 68, 2, YELLOW)],
    emoji('ribbon', 50, 26, 44),
  ),
  乌鸡: treasure(
    stroke('M42 82v14h-7M58 82v14h-7', BLACK, 4),
    [tuft(82, 42, 15, 21, '#38343c', 8)],
    [shape('M18 28L3 34L18 39Z', '#94a4b4')],
    [dots('22 12 31 9 39 14', 6.5, '#c02c54'), oval(20, 44, 4, 7, '#c02c54')],
    [tuft(52, 62, 36, 26, BLACK), tuft(31, 32, 17, 20, BLACK, 9)],
    [tuft(58, 62, 19, 13, '#686478', 8)],
    disc(35, 36, 3.5, '#5fd0e0'),
    eye(26, 28, 4),
  ),
  烟花: treasure(
    at(70, 26, 0.56, around(10, stroke('M50 32V14', PINK, 6), disc(50, 2, 5, YELLOW))),
    at(24, 22, 0.36, around(8, stroke('M50 32V8', '#6cc6f5', 9))),
    each('22 46 40 42 58 48', (x, y) =>
      parts([box(x, y, 17, 24, 3, GOLD), oval(x + 8.5, y + 3, 6, 2, INK)]),
    ),
    [box(16, 60, 66, 36, 4, RED), label('烟花', 49, 87, 24, YELLOW)],
  ),
  进口奶粉: treasure(
    [
      shape('M14 20H80V86Q47 102 14 86Z', WHITE),
      shape('M14 72Q47 86 80 72V86Q47 102 14 86Z', BLUE),
    ],
    emoji('cow-face', 45, 54, 42),
    [box(11, 12, 72, 14, 6, GOLD), oval(47, 13, 36, 9, '#ffe680')],
    emoji('baby-bottle', 82, 74, 46),
  ),
  装修设计师证: treasure(
    turned(
      -6,
      [
        box(2, 16, 96, 68, 6, '#b82c34'),
        box(8, 22, 84, 56, 2, WHITE),
        label('设计师', 50, 42, 19, '#b82c34'),
        stroke('M48 52H82M48 61H66', STEEL, 3),
      ],
      emoji('house', 27, 61, 28),
      [shape('M70 76L66 98L77 92L88 98L84 76Z', RED)],
      [tuft(77, 73, 13, 13, GOLD, 10)],
    ),
  ),
  飞天玉佩: pendant(
    [disc(50, 46, 39, '#e8f8e4'), disc(50, 46, 33, '#4cac84')],
    stroke('M30 42Q20 20 46 18Q70 16 76 36Q78 50 66 48M30 42Q22 56 30 62', '#c0f0d0', 3),
    [
      shape('M36 40L48 37Q54 54 78 56Q70 62 74 68Q40 74 36 40Z', WHITE),
      stroke('M39 42L26 48M46 40L60 33', WHITE, 4),
      stroke('M44 52Q52 64 68 63', '#a0d4b4', 1.5),
    ],
    [disc(40, 31, 6.5, WHITE), disc(43, 23, 4, WHITE)],
    [tuft(42, 72, 12, 5, '#c0f0d0', 6)],
  ),
  龙形玉佩: pendant(emoji('dragon', 50, 46, 86, { tint: '#3cc088' })),
  凤形玉佩: pendant(
    [
      stroke('M50 56Q84 52 86 22M50 58Q80 70 94 46M48 60Q62 88 86 72', '#f8b4a4', 9),
      dots('86 22 94 46 86 72', 7, '#f8b4a4'),
      dots('86 22 94 46 86 72', 3, '#e0645c'),
    ],
    [shape('M16 22L2 30L17 32ZM22 16L18 2L28 10L34 2L32 18Z', '#e0645c')],
    [
      disc(25, 25, 11, '#fcd0c0'),
      stroke('M27 28Q18 56 40 62', '#fcd0c0', 13),
      oval(42, 60, 20, 14, '#fcd0c0'),
    ],
    [
      shape('M34 56Q38 26 68 12Q68 28 62 32Q66 42 58 46Q56 62 34 56Z', '#fce4d8'),
      stroke('M42 50L58 28', '#f09c8c', 2),
    ],
    disc(23, 24, 2.2, INK),
  ),
  衣服礼包: treasure(
    emoji('t-shirt', 34, 30, 56),
    emoji('dress', 68, 28, 54, { tint: PINK }),
    [box(12, 50, 76, 46, 4, '#8f68cf'), box(43, 50, 14, 46, 0, YELLOW)],
    [box(7, 46, 86, 13, 3, '#b58ae6'), box(43, 46, 14, 13, 0, YELLOW)],
    emoji('ribbon', 50, 60, 34, { tint: GOLD }),
  ),
  和田玉: treasure(
    [shape('M10 72H90L96 92H82L78 85H22L18 92H4Z', '#74381c')],
    [
      patterned(
        shape('M6 54Q6 22 44 16Q88 10 95 46Q98 78 54 78Q8 82 6 54Z', down('#fffff4', '#cce8c0')),
        oval(90, 24, 26, 24, glow('#d88830', '#e8a850', '#e8a85000')),
      ),
      label('玉', 47, 62, 36, '#68a878'),
      gleam('M16 46q4 -16 20 -20', 4),
    ],
  ),
  翡翠: treasure(
    [
      shape('M30 30L52 6L82 12L98 44L90 80L56 90Z', '#948878'),
      dots('78 26 86 50 68 16', 3, '#6c6054'),
    ],
    [
      patterned(
        shape('M2 58L14 26L44 16L70 34L74 72L52 96L18 90Z', '#b8ac98'),
        shape('M9 58L19 31L43 23L64 38L67 70L49 89L22 84Z', glow('#a8f8c0', '#30c070', '#108850')),
      ),
      gleam('M22 54l8 -16M30 56l6 -12', 3.5),
    ],
  ),
  玉髓: treasure(
    each('52 30 28 68 74 70', (x, y, i) => {
      // The index chooses both the colour and the tilt, so the order of the points matters. The
      // stone at 52 30 is blue and turned by -20, the one at 28 68 is pink at 5, and the one at 74
      // 70 is green at 30. A fourth point would find no colour in the list and fall back to ICE.
      // The pale oval starts at alpha d0, about 82 percent, and fades to nothing, so it must
      // follow the stone's own shape to lighten its middle while the colour still shows round the
      // rim. The highlight sits inside the same turn and tilts with its stone.
      const colour = ['#78b8f0', '#f890b0', '#68d8b0'][i] ?? ICE;
      return at(
        x,
        y,
        0.56,
        turned(i * 25 - 20, [
          shape('M2 56Q4 18 46 12Q92 8 98 48Q98 88 52 90Q6 90 2 56Z', colour),
          oval(56, 60, 36, 26, glow('#ffffffd0', '#ffffff00')),
          gleam('M18 46q6 -18 28 -21', 7),
        ]),
      );
    }),
  ),
  金矿: treasure(
    [
      shape('M2 78L12 42L36 16L68 20L90 44L98 80L72 94H26Z', '#7c706c'),
      shape('M12 42L36 16L68 20L52 48Z', '#9c908c'),
    ],
    each('36 40 70 52 28 72 60 78', (x, y, i) =>
      at(x, y, 1 - i * 0.1, [
        shape('M34 52L42 36L60 36L67 52L54 65Z', GOLD),
        shape('M34 52L42 36L60 36L52 50Z', '#ffec90'),
      ]),
    ),
  ),
  皇玉藏宝图: treasure(place(jade(), 0, 0, { width: 100 })),
  // The coat that the wife wears.
  衣服: icon(
    [mirrored(50, shape('M32 10Q16 14 12 30L2 64L17 68L30 36Z', '#3f74c0'))],
    [
      shape('M32 8H68L71 48L86 94Q50 102 14 94L29 48Z', '#4a86d8'),
      stroke('M50 30V97', '#2f5a9c', 2),
    ],
    [oval(50, 8, 14, 6, '#2f5a9c')],
    [mirrored(50, shape('M38 2L50 32L32 24L36 18L28 12Z', '#7cacec'))],
    [box(27, 48, 46, 8, 2, '#2f5a9c')],
    box(44, 46, 12, 12, 3, GOLD) + dots('42 38 58 38 41 68 59 68', 2.6, GOLD),
  ),
  包包: icon(emoji('handbag')),
  青龙符: tally('M50 0L88 18V72L50 92L12 72V18Z', '#14646c', emoji('dragon-face', 50, 45, 62)),
  白虎符: tally(
    'M10 6Q50 -4 90 6V52Q86 80 50 94Q14 80 10 52Z',
    '#3f6ca8',
    [dots('31 23 69 23', 8, WHITE), dots('31 23 69 23', 4, INK)],
    [
      tuft(50, 45, 29, 26, WHITE, 10),
      stroke('M44 25h12M45 29.5h10M43 34h14M50 25v9', INK, 1.8),
      mirrored(
        50,
        stroke('M25 42l7 2M25 51l8 -1M34 37l9 4M50 54q-3 7 -10 3', INK, 2.2) +
          disc(39, 44, 3, '#e8a01c') +
          disc(39, 44, 1.4, INK) +
          shape('M41 59l2 7l3 -7Z', INK),
      ),
      shape('M45 49h10l-5 6Z', '#e0645c'),
    ],
  ),
  朱雀符: tally(
    'M50 -4Q66 18 98 46Q70 72 50 96Q30 72 2 46Q34 18 50 -4Z',
    '#9c1c28',
    [
      mirrored(
        50,
        shape('M50 48Q34 44 20 30Q20 52 34 54Q38 60 50 58Z', ORANGE) +
          stroke('M50 56Q48 68 38 70', YELLOW, 4),
      ),
      stroke('M50 58V78', YELLOW, 4),
    ],
    [
      oval(50, 48, 7, 13, '#fc6444'),
      disc(50, 31, 7, '#fc6444'),
      shape('M45 28L36 33L45 35ZM48 25L52 14L57 26Z', YELLOW),
      disc(49, 30, 1.5, INK),
    ],
  ),
  玄武符: tally(
    'M30 2H70L94 26V66L70 90H30L6 66V26Z',
    '#2c3460',
    [
      stroke('M66 56Q82 40 66 28Q56 20 44 26', '#9cdcf0', 6),
      oval(42, 27, 7, 5, '#9cdcf0'),
      disc(41, 26, 1.3, INK),
    ],
    emoji('turtle', 48, 46, 62),
  ),
  麒麟符: tally(
    'M50 0A46 46 0 0 1 50 92A46 46 0 0 1 50 0Z',
    '#6c3494',
    [tuft(74, 38, 7, 11, ORANGE, 6), tuft(43, 36, 11, 14, ORANGE, 7)],
    stroke('M35 26L40 13M38 19l7 -1', PAPER, 3),
    [
      stroke('M42 54L32 58L33 66M47 56V72M62 56L59 72M68 52L72 68', YELLOW, 5),
      oval(55, 50, 18, 10, YELLOW),
      stroke('M36 34L42 48', YELLOW, 11),
      oval(34, 31, 9, 8, YELLOW),
      box(19, 30, 16, 9, 4, YELLOW),
      stroke('M46 47q3 4 6 0q3 4 6 0q3 4 6 0M49 53q3 4 6 0q3 4 6 0', '#c88414', 1.4),
    ],
    disc(32, 29, 2, INK),
    stroke('M22 37q-4 8 2 12', WHITE, 1.5),
  ),
  雪莲花: treasure(
    [mirrored(50, shape('M50 86Q18 98 2 70Q30 62 50 86Z', '#4ca878'))],
    at(
      50,
      70,
      1,
      each('-72 0 72 0 -38 0 38 0 0 0', (angle) =>
        turned(angle, [shape('M50 62Q22 26 50 -6Q78 26 50 62Z', down(WHITE, '#d0f0e8'))]),
      ),
    ),
    [tuft(50, 54, 14, 11, '#9c5cc0', 9), dots('44 52 52 49 56 55', 1.8, YELLOW)],
    [mirrored(50, shape('M52 86Q22 86 24 54Q48 58 52 86Z', WHITE))],
    emoji('snowflake', 14, 16, 24),
  ),
  金元宝: treasure(
    [oval(50, 44, 38, 12, '#e09c1c')],
    [oval(50, 42, 23, 24, YELLOW), gleam('M37 34q3 -8 11 -10')],
    [
      shape('M0 32Q22 56 50 56Q78 56 100 32Q96 86 50 86Q4 86 0 32Z', GOLD),
      gleam('M14 54q6 14 20 19'),
    ],
  ),
  少林禅茶: treasure(
    steam(50, 24),
    [shape('M12 38Q14 78 38 82V88H62V82Q86 78 88 38Z', '#c8803c'), label('禅', 50, 74, 24, WHITE)],
    [oval(50, 38, 38, 10, '#e0a860'), oval(50, 39, 32, 7, '#9cc850')],
    each('6 74 10 83 19 89 29 93 40 95 60 95 71 93 81 89 90 83 94 74', (x, y) =>
      parts([disc(x, y, 5.5, '#74381c')]),
    ),
    [disc(50, 95, 6.5, RED)],
  ),
  书剑古茶: treasure(
    turned(
      42,
      [shape('M45 22H55V98L50 108L45 98Z', STEEL)],
      [box(46, -8, 8, 28, 3, BROWN), box(36, 17, 28, 7, 3, GOLD)],
    ),
    [box(14, 76, 76, 17, 3, '#2f58a0'), box(22, 80, 68, 9, 1, PAPER)],
    [shape('M18 42Q20 72 38 76H58Q76 72 78 42Z', '#b8e0d0'), label('茶', 48, 69, 19, '#1f6a54')],
    [shape('M16 43Q48 16 80 43Z', '#d0f0e4'), box(42, 23, 12, 9, 3, '#d0f0e4')],
  ),
  功夫茶: treasure(
    [box(2, 82, 96, 12, 4, BROWN)],
    turned(
      -16,
      [ring(84, 36, 12, '#a04c30', 6), stroke('M38 42L18 28', '#a04c30', 9)],
      [disc(58, 12, 5, '#a04c30'), oval(58, 20, 16, 6, '#a04c30')],
      [oval(58, 40, 27, 21, '#b85838'), label('功夫', 58, 47, 18, PAPER)],
    ),
    stroke('M12 40Q9 50 15 70', GOLD, 3),
    each('16 70 44 70 72 70', (x, y) =>
      parts([shape(`M${x - 11} ${y}h22q-2 14 -11 14t-11 -14Z`, WHITE), oval(x, y, 11, 3, GOLD)]),
    ),
  ),
  楚氏心法: manual(
    '楚',
    '#2f58a0',
    -8,
    stroke('M38 62a3 3 0 1 1 4 -4a8 8 0 1 1 -9 -7M30 76q8 -7 18 0', ICE, 2.5),
  ),
  秦氏心法: manual('秦', '#8c2428', 8, emoji('fire', 38, 64, 26)),
  金丝眼镜: treasure(
    turned(
      -8,
      stroke('M4 46L18 20l8 3M96 46L82 20l-8 3M43 48q7 -7 14 0', GOLD, 2.5),
      stroke('M4 54Q8 92 50 88T96 54', GOLD, 1.2),
      mirrored(50, disc(24, 52, 19, '#e0f6ff') + ring(24, 52, 19, GOLD, 4)),
      stroke('M15 56L27 42M67 56L79 42', '#a4dcf8', 3),
    ),
  ),
  领带: treasure(
    turned(
      14,
      [mirrored(50, shape('M50 14L26 2L22 16L36 28Z', WHITE))],
      [
        patterned(
          shape('M44 26H56L68 80L50 100L32 80Z', '#c02c44'),
          stroke('M30 52L70 30M30 70L70 48M30 88L70 66M40 100L70 84', GOLD, 3.5),
        ),
      ],
      [shape('M39 12H61L56 28H44Z', '#c02c44')],
    ),
  ),
  肌肉衣: treasure(
    stroke('M50 14V8q8 -4 0 -9', STEEL, 3),
    [mirrored(50, oval(12, 54, 11, 17, '#e8a068') + disc(19, 31, 15, '#e8a068'))],
    [
      shape('M24 18L40 13Q50 24 60 13L76 18L78 50L69 94H31L22 50Z', '#f4b47c'),
      mirrored(
        50,
        stroke('M50 30V86M50 44Q42 56 26 48M36 62q7 4 14 0M37 74q7 4 13 0', '#b8683c', 2.5),
      ),
      stroke('M40 14Q50 25 60 14', WHITE, 4),
      box(31, 88, 38, 6, 0, WHITE),
    ],
  ),
  假发: treasure(
    [box(43, 70, 14, 22, 2, WOOD), oval(50, 93, 24, 6, WOOD)],
    [oval(50, 50, 24, 29, '#f0e4d8')],
    [
      shape(
        'M22 58Q8 34 22 20Q26 0 56 4Q80 0 92 14Q84 16 84 24Q90 40 78 58L72 36Q50 44 32 32Z',
        '#3c3440',
      ),
      stroke('M30 22Q46 8 72 13M40 27Q56 32 74 24', '#847c94', 2.5),
    ],
  ),
  传国玉玺: treasure(
    [
      box(12, 54, 76, 40, 4, '#a8e4c0'),
      label('受命于天', 50, 81, 17, '#b82c34'),
      shape('M74 94L88 80V94Z', GOLD),
    ],
    [shape('M22 42H78L88 56H12Z', '#d0f4dc')],
    emoji('dragon', 50, 26, 58, { tint: GOLD }),
  ),
};
