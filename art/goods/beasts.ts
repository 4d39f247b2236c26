/*
 * Draws mythical beasts as icons, each finished by treasure. Small helpers supply legs, teeth and
 * wings that several beasts or several spots on one beast share, while the remaining shapes are
 * written out in place. Parts run from back to front: tails, wings and legs tend to come first,
 * then the body and head, then the face. Where a feature is symmetrical, one side is drawn and
 * mirrored about a given x, which has to be the middle of that head or body and not necessarily of
 * the canvas.
 */
import type { Colour } from '../colour';
import { down } from '../paint';
import { box, disc, mirrored, oval, repeat, shape, stroke } from '../shapes';
import { stern } from './figures';
import { fan, leaf, put, stem } from './flora';
import {
  around,
  BLACK,
  BLUE,
  BROWN,
  dots,
  drop,
  emoji,
  eye,
  GOLD,
  ICE,
  type Icons,
  INK,
  ORANGE,
  PAPER,
  PINK,
  parts,
  RED,
  ring,
  STEEL,
  treasure,
  tuft,
  turned,
  WHITE,
  YELLOW,
} from './kit';
import { thrown } from './vessels';

/**
 * Four legs for the side-on beasts 白泽 and 貔貅, the outer two splayed outwards. Call it before the
 * body oval and in the same colour, since the tops at y 66 to 72 are meant to vanish under the
 * body. The front leg has the least room: at x 32 the body of 白泽 reaches down to about y 71 and
 * the leg begins at 70, so raising that body or moving it right exposes the leg's end.
 */
const legs = (colour: Colour) => stem('M32 70L28 92M46 72V92M68 72V92M80 66L86 92', colour, 10);

/**
 * A row of touching triangles, each 10 wide with its base on y and its tip at y + length. A
 * positive length points down and a negative one up. In 饕餮 the upper row (25, 48, 5, 12) spans x
 * 25 to 75 with tips at y 60, and the single lower tooth (25, 84, 1, -13) has its tip at (30, 71).
 * The bases lie on the top and bottom edges of the mouth box, so they must move with it.
 */
const fangs = (x: number, y: number, count: number, length: number) =>
  shape(
    repeat(count, (i) => `M${x + i * 10} ${y}l5 ${length}l5 ${-length}Z`),
    WHITE,
  );

/** A wing whose feathers spread up and to the left from (x, y). */
const wing = (x: number, y: number, length: number, colour: Colour) =>
  repeat(4, (i) => leaf(x, y, length - i * 4, -30 - i * 22, colour, 0.35));

/**
 * 九尾狐 fans its nine tails from (50, 66) in steps of 27 degrees, from -108 to 108, so the fifth
 * stands upright; another count needs a new step and start to stay even. Wing feathers turn from
 * -30 by 22 degrees at a time and shorten by 4, so a wing of 46 has feathers of 46, 42, 38 and 34.
 * The tail of 重明鸟 is a fan turned by 180 degrees and shifted by (100, 130), which takes its root
 * from (50, 62) to (50, 68) and points it down. The horns of 白泽 mirror about x 32, the middle of
 * its head.
 */
export const beasts: Icons = {
  卧龙: treasure(
    stem('M36 80C70 96 98 84 86 62S50 62 48 66', '#48b060', 20),
    stroke('M58 86Q90 88 86 66', '#e8e890', 5),
    stem('M22 46L14 26M18 36L8 34M42 46L48 26M46 36L56 32', GOLD, 4),
    [tuft(32, 60, 28, 22, ORANGE, 10)],
    [oval(32, 60, 22, 18, '#58c070')],
    [oval(30, 75, 20, 11, '#98dc90'), dots('23 72 37 72', 2, INK)],
    stroke('M18 58q5 5 10 0M36 58q5 5 10 0', INK, 2.2),
    stroke('M12 76Q0 76 4 90M48 78Q58 82 52 94', GOLD, 2),
    stroke('M66 30h9l-9 10h9M78 14h12l-12 14h12', BLUE, 3),
  ),
  凤雏: treasure(
    turned(50, fan(66, 46, 42, 3, 50, '#38b8b0')),
    fan(44, 26, 26, 3, 70, RED),
    [disc(44, 48, 27, '#fc9838')],
    eye(33, 44, 5),
    eye(55, 44, 5),
    [shape('M37 52H51L44 62Z', YELLOW)],
    [
      shape('M14 62L26 72L34 64L44 74L54 64L64 72L74 62Q76 98 44 98T14 62Z', WHITE),
      dots('30 84 56 86', 3.5, GOLD),
    ],
  ),
  腾蛇: treasure(
    mirrored(50, wing(44, 48, 46, WHITE)),
    stem('M50 24C36 44 72 54 56 70S18 78 34 90S72 92 80 80', '#8858c8', 12),
    stroke('M50 28V40l-3 4m3 -4l3 4', RED, 2),
    [oval(50, 19, 16, 13, '#9868d8')],
    eye(43, 17, 4),
    eye(57, 17, 4),
  ),
  白泽: treasure(
    [tuft(86, 42, 13, 18, '#88d8e0', 7)],
    legs(WHITE),
    [oval(58, 62, 30, 18, WHITE), stroke('M62 62a4 4 0 1 1 6 3a8 8 0 1 1 3 -13', '#58b8c8', 2)],
    [tuft(32, 44, 30, 30, '#88d8e0', 10)],
    mirrored(32, stem('M24 26Q12 16 20 3', GOLD, 6)),
    [oval(32, 44, 19, 18, WHITE)],
    [drop(32, 70, 6, WHITE)],
    eye(24, 43, 3.5),
    eye(40, 43, 3.5),
    oval(32, 33, 2, 4, RED),
    stroke('M27 54q5 3 5 -4q0 7 5 4', INK, 1.8),
  ),
  重明鸟: treasure(
    put(100, 130, 180, fan(50, 62, 32, 5, 100, '#30a890')),
    mirrored(50, wing(40, 62, 46, ORANGE)),
    [oval(50, 60, 17, 20, RED)],
    fan(50, 20, 22, 3, 70, GOLD),
    [oval(50, 32, 23, 17, RED)],
    mirrored(50, oval(39, 30, 9.5, 7, WHITE) + dots('35 30 43 30', 3, INK)),
    [shape('M44 38H56L50 51Z', YELLOW)],
  ),
  饕餮: treasure(
    mirrored(
      50,
      stem('M30 24C20 -2 -4 12 10 28', PAPER, 9) + parts([oval(26, 93, 13, 6, '#387068')]),
    ),
    [box(8, 18, 84, 74, 30, '#488880')],
    [
      box(18, 48, 64, 36, 14, '#781828'),
      oval(50, 77, 15, 6, PINK),
      fangs(25, 48, 5, 12),
      fangs(25, 84, 1, -13),
      fangs(65, 84, 1, -13),
    ],
    mirrored(
      50,
      oval(33, 36, 8, 6, YELLOW) + disc(35, 36, 3, INK) + stroke('M22 26L44 33', INK, 3.5),
    ),
  ),
  混沌: treasure(
    mirrored(
      50,
      wing(32, 40, 36, PAPER) +
        leaf(22, 62, 28, -80, PAPER) +
        stem('M24 72L18 88M35 78L32 94M45 80V96', '#e87838', 7),
    ),
    [
      oval(50, 55, 35, 31, down('#ffd048', '#f07030')),
      stroke('M50 56a4 4 0 1 1 6 3a11 11 0 1 1 3 -17a19 19 0 0 1 -4 33', '#c04820', 2.5),
    ],
  ),
  貔貅: treasure(
    [tuft(88, 40, 11, 16, '#e89020', 6)],
    legs(GOLD),
    [oval(60, 64, 30, 20, GOLD)],
    repeat(3, (i) => leaf(56, 62, 32, 30 + i * 22, RED)),
    stem('M32 22Q34 6 48 6', RED, 6),
    [tuft(32, 42, 29, 26, '#e89020', 12)],
    [box(10, 26, 44, 38, 15, GOLD), box(16, 49, 32, 11, 5, '#781828'), oval(32, 45, 6, 4, BROWN)],
    eye(21, 38, 4.5),
    eye(43, 38, 4.5),
    [disc(32, 63, 11, YELLOW), box(28.5, 59.5, 7, 7, 0, BROWN)],
  ),
  九尾狐: treasure(
    repeat(9, (i) =>
      parts([
        put(
          50,
          66,
          i * 27 - 108,
          shape('M0 0Q-22 -36 0 -54Q22 -36 0 0Z', '#fc9c48'),
          shape('M-9 -41Q-6 -49 0 -54Q6 -49 9 -41L0 -44Z', WHITE),
        ),
      ]),
    ),
    [thrown('8 62 18 80 16 97', WHITE), stroke('M50 82V96', STEEL, 1.5)],
    [
      shape('M30 30L44 42H56L70 30L72 58L50 76L28 58Z', '#fff0e8'),
      mirrored(50, shape('M33 37L40 44L33 48Z', '#f05878') + stroke('M36 55l8 4', '#b82040', 2.5)),
      disc(50, 71, 2.6, INK),
    ],
  ),
  夔牛: treasure(
    emoji('high-voltage', 84, 24, 42),
    stem('M54 70V90', '#5080b0', 14),
    [box(44, 89, 20, 10, 3, BLACK)],
    stem('M84 54Q98 60 94 76', '#5080b0', 4),
    [oval(56, 54, 32, 22, '#5080b0')],
    [oval(8, 28, 9, 5, '#6898c8'), oval(52, 28, 9, 5, '#6898c8')],
    [oval(30, 36, 20, 22, '#6898c8')],
    [oval(30, 52, 17, 11, '#c0d8e8'), dots('24 50 36 50', 2.4, INK)],
    stern(30, 33),
    [ring(30, 62, 6, GOLD, 2.5)],
  ),
  太阳烛照: treasure(
    [around(10, shape('M36 22Q38 6 56 -2Q50 12 64 22Z', '#f86020'))],
    [disc(50, 50, 33, YELLOW)],
    [disc(50, 50, 28, '#30242c')],
    mirrored(50, shape('M30 42L46 50Q34 58 30 42Z', YELLOW)),
  ),
  太阴幽荧: treasure(
    [around(7, shape('M34 18Q44 -2 70 2Q56 8 62 18Z', '#88c8f8'))],
    [disc(50, 50, 38, '#f0f8ff')],
    [disc(56, 45, 28, '#283068')],
    stroke('M42 44q5 5 10 0M61 44q5 5 10 0', ICE, 2.5),
    dots('56 28 66 60 48 58', 1.6, WHITE),
    dots('22 58 36 76', 4, '#c0d8f0'),
  ),
};
