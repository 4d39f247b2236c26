/*
 * Composes the icons for statues of gods of wealth and for beast-shaped wine vessels. One builder
 * sets a figure above a named plinth, and the other throws a vessel from a profile and lays a
 * beast over it; two vessels skip that builder because the animal itself carries a smaller pot.
 * Figures are stacked from back to front: things held behind, then gown, head, headgear or beard,
 * and the face last. Moving a face ahead of its head would hide it.
 */
import { type Colour, darker } from '../colour';
import { box, disc, label, mirrored, oval, repeat, shape, stroke } from '../shapes';
import { calm, gown, head, SKIN, stern } from './figures';
import { berries, fan, leaf, stem } from './flora';
import {
  at,
  BLACK,
  BLUE,
  BROWN,
  dots,
  emoji,
  eye,
  GOLD,
  type Icons,
  INK,
  JADE,
  ORANGE,
  PAPER,
  type Part,
  PINK,
  parts,
  patterned,
  RED,
  STEEL,
  treasure,
  tuft,
  turned,
  WHITE,
  YELLOW,
} from './kit';
import { fret, mouth, thrown } from './vessels';

/** A god of wealth on a plinth that bears his name. */
const god = (name: string, ...figure: Part[]) =>
  treasure(at(50, 42, 0.96, ...figure), [
    box(16, 82, 68, 19, 3, '#74381c'),
    label(name, 50, 97, 16, YELLOW),
  ]);

/**
 * The top edge is fixed to the chin between x = 39 and 61, and sags to y = 39 in the middle. The
 * tip lies at y = 38 + length, while the side control points go down by 0.7 of the length, which
 * keeps the sides full before they close. A length of 8 gives controls at 41.6 and a tip at 46; 34
 * gives 59.8 and 72. A length of 1 or less would bring the tip up to the top edge and collapse the
 * shape. Draw it after the head and gown it must cover.
 */
const beard = (length: number, colour: Colour) =>
  parts([
    shape(
      `M39 36Q50 42 61 36Q60 ${36 + length * 0.7} 50 ${38 + length}Q40 ${36 + length * 0.7} 39 36Z`,
      colour,
    ),
  ]);

/**
 * The yellow mound comes first because the boat must cover its lower part: the mound reaches down
 * to y = 64, while the boat's rim dips to y = 50 in the middle. In the boat's path, T reflects the
 * previous control point, 88 82, to 12 82 about 50 82, so the left side follows the right if that
 * point is moved. The factor 0.36 is fixed here, and callers choose only the position.
 */
const ingot = (x: number, y: number) =>
  at(
    x,
    y,
    0.36,
    [oval(50, 42, 24, 22, YELLOW)],
    [shape('M0 34Q50 66 100 34Q88 82 50 82T0 34Z', GOLD)],
  );

/** A wine vessel with the head of a guardian beast on its belly. */
const zun = (profile: string, lip: number, colour: Colour, ...beast: Part[]) =>
  treasure(
    [
      patterned(
        thrown(profile, colour),
        fret(4, 20, 8, darker(colour, 0.5)),
        stroke('M0 92H100', GOLD, 4),
      ),
    ],
    mouth(8, lip, GOLD, darker(colour, 0.7)),
    ...beast,
  );

/**
 * Each vessel states its opening twice, and the two must agree: a profile starting '32 8' goes
 * with a lip of 32 and a mouth at height 8, and the smaller pots keep the same match, such as '34
 * 4' with mouth(4, 34). Change one alone and the rim no longer meets the body. A god's name is set
 * at size 16 on a plinth 68 wide, so three characters take about 48 and a fifth would overrun it.
 * The five bead columns run from x = 36 to 64 in steps of 7, inside a tray spanning 31 to 69.
 */
export const statues: Icons = {
  王亥雕像: god(
    '王亥',
    at(
      38,
      50,
      1,
      gown('#b88850', PAPER),
      berries('50 13', 7, BLACK),
      head(SKIN),
      beard(8, BLACK),
      calm(50, 28),
    ),
    emoji('ox', 76, 70, 54, { flip: true }),
  ),
  比干雕像: god(
    '比干',
    gown('#d03830', GOLD),
    stem('M16 16H84', BLACK, 6),
    head(SKIN),
    [box(35, 2, 30, 20, 7, BLACK), disc(50, 14, 4, GOLD)],
    beard(18, WHITE),
    calm(50, 28),
    emoji('red-heart', 50, 70, 24, { tint: GOLD }),
  ),
  范蠡雕像: god(
    '范蠡',
    gown('#5890c8', WHITE),
    head(SKIN),
    [shape('M20 24L50 2L80 24Z', '#e0bc70')],
    beard(10, BLACK),
    calm(50, 29),
    [
      box(28, 60, 44, 22, 2, BROWN),
      box(31, 63, 38, 16, 1, PAPER),
      repeat(5, (i) => dots(`${36 + i * 7} 66 ${36 + i * 7} 72 ${36 + i * 7} 76`, 2.4, RED)),
    ],
  ),
  关羽雕像: god(
    '关羽',
    stem('M84 90V30', '#982820', 4),
    [shape('M81 40V6Q84 4 88 4Q104 24 90 40Z', STEEL)],
    gown('#309058', GOLD),
    head('#d84830'),
    [shape('M33 28Q30 4 50 4T67 28Q50 14 33 28Z', '#309058'), disc(50, 13, 3.5, GOLD)],
    beard(34, BLACK),
    stern(50, 31),
  ),
  赵公明雕像: god(
    '赵公明',
    stem('M16 66L8 12', STEEL, 6),
    stroke('M5 22h9M7 34h9M9 46h9', BLACK, 2),
    gown(BLACK, GOLD),
    head('#a87858'),
    fan(50, 22, 22, 5, 150, GOLD, 0.6),
    berries('50 14', 4, RED),
    [tuft(50, 43, 16, 8, '#282428', 9)],
    stern(50, 31),
    ingot(80, 56),
  ),

  青龙尊: zun(
    '32 8 14 26 16 44 30 60 16 84 28 98',
    32,
    '#38a8a0',
    emoji('dragon-face', 50, 60, 66),
  ),
  白虎尊: zun(
    '24 8 20 24 44 36 44 78 28 88 32 98',
    24,
    '#8898b0',
    berries('28 40 72 40', 8, WHITE),
    [
      oval(50, 61, 29, 25, WHITE),
      label('王', 50, 53, 16, INK),
      mirrored(
        50,
        stroke('M23 58h8M24 67l8 -2M50 69q-3 10 -10 6', INK, 2.5) +
          shape('M41 77l2 7l3 -7Z', STEEL) +
          oval(39, 60, 4.5, 3.5, BLUE) +
          stroke('M34 54l10 4', INK, 2),
      ),
      oval(50, 68, 4, 3, PINK),
    ],
  ),
  玄武尊: treasure(
    at(
      54,
      32,
      0.6,
      [thrown('34 4 18 30 26 90', '#485870'), fret(34, 40, 3, GOLD)],
      mouth(4, 34, GOLD, BLACK),
    ),
    stem('M30 78L24 92M76 78L82 92M24 72L10 62', '#688898', 12),
    [disc(11, 58, 10, '#688898')],
    eye(9, 56, 3),
    [
      shape('M18 80C20 34 92 34 94 80Z', '#384458'),
      stroke('M22 76H90M44 76L40 62L48 52H64L72 62L68 76M40 62H28M72 62H84', GOLD, 2),
    ],
    stem('M88 66C104 44 76 42 86 22', JADE, 5),
    [oval(88, 20, 7, 5, JADE), disc(89, 19, 1.4, INK)],
  ),
  朱雀尊: treasure(
    turned(40, fan(62, 48, 50, 3, 44, ORANGE, 0.3)),
    at(52, 36, 0.5, [thrown('28 0 16 30 22 70', '#b83028')], mouth(0, 28, GOLD, INK)),
    stem('M44 80L40 96H32M60 80V96H52', GOLD, 5),
    [oval(50, 64, 30, 21, '#d83c2c'), stroke('M30 58Q16 46 20 26', '#d83c2c', 13)],
    fan(22, 20, 20, 3, 70, GOLD),
    [disc(20, 25, 10, '#d83c2c'), shape('M12 20L-2 28L12 31Z', GOLD)],
    eye(19, 24, 3),
    repeat(3, (i) => leaf(40, 62, 36, 80 + i * 17, GOLD, 0.25)),
  ),
};
