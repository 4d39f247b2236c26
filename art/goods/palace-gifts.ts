/*
 * Draws the palace gifts as plain icons, without the rays that `treasure` gives. Small helpers
 * make the pieces that recur, such as tassels and strings of pearls, and the record layers them
 * with bodies, flowers and written characters. Arguments run from back to front, so a tassel or
 * pearl string listed before a body seems to hang from behind it, and one listed after lies on
 * top. Lists become solid bodies with an edge, and bare strings stay flat, so moving a piece into
 * or out of a list changes its look. The record is filled as the module loads and needs the
 * helpers defined above it.
 */
import type { Colour } from '../colour';
import { box, disc, label, mirrored, oval, repeat, shape, stroke } from '../shapes';
import { calm, SKIN } from './figures';
import { berries, blossom, fan, LEAF, leaf, peachBlossom, put, stem } from './flora';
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
  ORANGE,
  PAPER,
  PINK,
  parts,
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
import { plate, thrown } from './vessels';

/**
 * Shared by the crown's body, one nail guard, the hairpin's flower and the trimmings of the shoe,
 * so a change here recolours them together.
 */
const KINGFISHER = '#28a4d8';

/**
 * (x, y) is the middle of the gold bead, and the skirt widens from 4 to 12 units over the 18 below
 * it. The bead is a list of its own, drawn second, so it keeps its own edge on top of the threads.
 * At y = 83 the skirt ends at 101, which the 0.9 scale in `icon` still brings inside the picture,
 * at about 96.
 */
const tassel = (x: number, y: number, colour = RED) =>
  parts([shape(`M${x - 2} ${y}h4l4 18h-12Z`, colour)], [disc(x, y, 3.5, GOLD)]);

/**
 * (x, y) is the first pearl. Pearls are 6.8 wide and 7 apart, so they nearly touch. With y = 46
 * and 4 pearls, the last sits at 67 and the drop's round end at 77; its tip at 69 tucks into that
 * pearl and its bottom reaches 81. The string thus ends at y + 7 × count + 7, which should stay
 * within 100.
 */
const pearls = (x: number, y: number, count: number) =>
  repeat(count, (i) => disc(x, y + i * 7, 3.4, WHITE)) + drop(x, y + count * 7 + 3, 4, RED);

/**
 * The guard is drawn upwards from its foot at the origin, so `degrees` leans it about the foot,
 * which stays at (x, 92). Upright, its tip would lie at (x + 14, 2). Bands and stone share the
 * list with the gold, so they get no edge of their own.
 */
const nailGuard = (x: number, degrees: number, stone: Colour) =>
  parts([
    put(
      x,
      92,
      degrees,
      shape('M-11 0Q-14 -52 14 -90Q6 -44 11 0Q0 7 -11 0Z', GOLD),
      stroke('M-10 -8H10M-8 -36L6 -46M-5 -50L6 -58', '#b06810', 2),
      oval(0, -22, 5.5, 8, stone),
    ),
  ]);

/**
 * The seven marks are drawn 30 to 37 units from the icon's middle. Scaled by 0.4 they land about
 * 12 to 15 units from the fruit's middle, well inside a skin of radius 23. They are flat lines, so
 * they need to come after the skin.
 */
const lychee = (x: number, y: number) =>
  parts([
    tuft(x, y, 23, 24, '#dc3444', 18),
    at(x, y, 0.4, around(7, stroke('M44 20l6 -7l6 7', '#8c1828', 4))),
  ]);

/**
 * Some entries rest on matching numbers. In 绿头牌 the pairs are an x and an angle, not a point; the
 * upright tablet comes last to lie over the other two, and the index also picks its character from
 * 丽华贵, so a fourth pair would get an empty label. In 霓裳羽衣 the half turn about (100, 84) maps (50,
 * 42) onto itself, so the fans hang down as a skirt without shifting; their sizes run 58, 45, 32,
 * with the largest at the back.
 */
export const palaceGifts: Icons = {
  绣花手帕: icon(
    [shape('M50 2Q62 30 98 54Q72 66 54 98Q34 72 2 62Q34 36 50 2Z', '#f8a0bc')],
    [
      shape('M50 10Q62 36 89 55Q70 64 53 90Q36 68 12 60Q36 40 50 10Z', WHITE),
      stroke('M50 16Q48 32 42 42M53 24L60 42', '#e0c8c8', 1.5),
    ],
    leaf(52, 62, 24, 70),
    leaf(52, 62, 24, -90),
    at(52, 61, 0.28, blossom(RED)),
    emoji('sewing-needle', 80, 26, 40),
  ),
  胭脂盒: icon(
    [disc(60, 32, 30, GOLD), disc(60, 32, 26, '#58b0b0')],
    at(60, 30, 0.36, peachBlossom),
    [
      shape('M6 64V80C10 102 82 102 86 80V64Z', '#58b0b0'),
      stroke('M8 78C20 94 72 94 84 78', GOLD, 3),
    ],
    [oval(46, 64, 40, 17, GOLD), oval(46, 64, 34, 13, '#e02c54'), gleam('M26 62q8 -6 20 -6')],
  ),
  桃木梳: icon(
    turned(
      -18,
      stroke(
        repeat(11, (i) => `M${10 + i * 8} 50V78`),
        '#d89458',
        3.5,
      ),
      [shape('M4 56C4 8 96 8 96 56Z', '#c07440')],
      at(50, 39, 0.26, peachBlossom),
      leaf(38, 42, 18, -100),
      leaf(62, 42, 18, 100),
    ),
  ),
  鸳鸯香囊: icon(
    stroke('M50 26C22 -4 78 -4 50 26', RED, 3),
    tassel(10, 58),
    tassel(90, 58),
    tassel(50, 83),
    [shape('M50 24C20 0 -10 34 14 58L50 84L86 58C110 34 80 0 50 24Z', GOLD)],
    [shape('M50 29C22 7 -2 34 18 55L50 78L82 55C102 34 78 7 50 29Z', '#30a8b0')],
    mirrored(
      50,
      parts(
        [
          shape('M16 38L26 42Q36 38 44 46Q42 58 30 56Q20 54 16 38Z', ORANGE),
          shape('M24 44l4 -10l6 12Z', RED),
        ],
        [disc(40, 39, 6, WHITE), shape('M45 37l5 3l-5 2Z', RED), disc(41, 38, 1.3, INK)],
      ),
    ),
  ),
  美人团扇: icon(
    turned(
      16,
      stem('M50 70V102', BROWN, 5),
      [disc(50, 38, 38, WOOD), disc(50, 38, 34, '#fcf0e0')],
      [shape('M28 64Q50 40 72 64Q50 80 28 64Z', PINK)],
      [oval(50, 32, 17, 15, BLACK), oval(50, 15, 9, 7, BLACK)],
      [oval(50, 39, 13, 13, SKIN)],
      calm(50, 38),
      at(65, 22, 0.16, blossom(RED)),
    ),
    tassel(56, 82),
  ),
  绿头牌: icon(
    [box(0, 66, 100, 28, 6, '#982c24')],
    each('21 -9 79 9 50 0', (x, degrees, i) =>
      parts([
        put(
          x,
          86,
          degrees,
          box(-12, -70, 24, 70, 3, '#fcf0d0'),
          tuft(0, -68, 15, 14, '#28a060', 5),
          label('丽华贵'[i] ?? '', 0, -32, 18, INK),
          label('妃', 0, -11, 18, INK),
        ),
      ]),
    ),
  ),
  花盆底鞋: icon(
    [shape('M32 54H70L62 74L72 96H30L40 74Z', WHITE), stroke('M32 91H70', STEEL, 3)],
    [
      shape('M2 38Q20 42 42 28Q66 40 90 16Q100 40 92 58H20Q4 56 2 38Z', '#d83858'),
      stroke('M14 57H92M42 29Q66 41 89 18', GOLD, 4),
    ],
    at(36, 44, 0.2, blossom(WHITE)),
    at(74, 44, 0.18, blossom(KINGFISHER)),
    tassel(6, 46, KINGFISHER),
  ),
  试过毒的糕: icon(
    plate(
      WHITE,
      JADE,
      [tuft(48, 66, 33, 18, '#e07c9c', 8)],
      [tuft(48, 52, 33, 19, '#fcb8cc', 8), dots('48 52 39 50 57 50 43 58 53 58', 3, RED)],
    ),
    stem('M52 48L80 6', STEEL, 3.5),
    stroke('M52 48L61 34', '#402850', 4),
    [ring(82, 5, 4, STEEL, 2.5)],
    emoji('skull', 22, 22, 28),
  ),
  油纸伞: icon(
    turned(
      24,
      stem('M50 4V100', WOOD, 4),
      [
        shape('M0 46Q20 18 50 10Q80 18 100 46Q50 66 0 46Z', '#e85040'),
        stroke('M50 10L14 50M50 10L36 55M50 10L64 55M50 10L86 50', '#a02820', 1.5),
        stroke('M6 44Q50 62 94 44', PAPER, 3),
      ],
      at(36, 34, 0.18, blossom(WHITE)),
      at(62, 36, 0.22, blossom(WHITE)),
    ),
  ),
  暖手炉: icon(
    stem('M14 60C6 -10 94 -10 86 60', '#c87838', 4),
    [
      shape('M20 56C22 26 78 26 80 56Z', GOLD),
      dots('34 48 44 48 56 48 66 48 40 41 50 39 60 41', 2.8, '#d83010'),
    ],
    [thrown('32 54 48 66 42 88 26 96', '#c87838'), gleam('M18 68q0 10 6 15')],
    at(50, 75, 0.26, blossom(GOLD, RED)),
    at(50, 26, 0.7, steam(50, 56)),
  ),
  鎏金护甲: icon(nailGuard(30, -6, RED), nailGuard(58, 16, KINGFISHER), sparkle(14, 22, 9)),
  贵妃的荔枝: icon(
    stem('M28 40L50 8L70 36', BROWN),
    leaf(50, 10, 42, 96, LEAF),
    leaf(50, 10, 38, -100),
    lychee(26, 52),
    lychee(74, 48),
    berries('52 72', 19, WHITE),
    [shape('M30 74L40 80L46 74L54 82L62 74L74 74Q72 98 52 98T30 74Z', '#dc3444')],
  ),
  宫斗秘籍: icon(
    [shape('M0 22H100V86H56Q50 92 44 86H0Z', '#84348c')],
    mirrored(50, parts([shape('M5 16Q30 8 50 20V84Q30 74 5 80Z', '#fcf0d4')])),
    label('宫', 27, 58, 34, INK),
    label('斗', 73, 58, 34, RED),
    tassel(50, 80),
  ),
  告状鹦鹉: icon(emoji('parrot', 42, 56, 88, { flip: true }), [
    shape('M74 58L72 40L86 52Z', WHITE),
    disc(83, 66, 17, WHITE),
    label('告', 83, 75, 23, RED),
  ]),
  金步摇: icon(
    stem('M6 96L56 30', GOLD, 5),
    pearls(62, 46, 4),
    pearls(76, 42, 6),
    pearls(90, 34, 4),
    turned(30, fan(52, 30, 34, 5, 150, GOLD)),
    stem('M60 34Q78 42 92 28', GOLD, 3),
    at(60, 30, 0.28, blossom(KINGFISHER, RED)),
  ),
  琵琶: icon(
    turned(
      28,
      stem('M38 6H62M38 14H62', PAPER, 4),
      [box(44, -6, 12, 26, 5, '#703020')],
      [thrown('5 18 7 38 32 72 26 98 8 102', '#703020')],
      [
        thrown('3 24 5 40 28 73 22 95 8 98', '#f0c884'),
        stroke('M44 36h12M42 44h16M40 52h20M38 60h24', BROWN, 2),
        box(38, 82, 24, 6, 2, '#703020'),
      ],
      stroke('M47 16V84M50 16V84M53 16V84', WHITE, 0.8),
    ),
  ),
  带编御猫: icon(
    stem('M70 90Q98 88 90 58', ORANGE, 9),
    [oval(48, 76, 28, 22, ORANGE)],
    mirrored(48, parts([shape('M20 40L16 12L40 24Z', ORANGE)])),
    [oval(48, 44, 32, 23, ORANGE), oval(48, 55, 12, 8, WHITE)],
    [shape('M30 24Q48 -2 66 24Z', RED), disc(48, 8, 4, GOLD), box(27, 21, 42, 7, 3, BLACK)],
    mirrored(48, eye(35, 43, 4.5) + stroke('M48 51q-2 8 -7 4M26 52H12M27 57L14 61', INK, 1.6)),
    [box(36, 69, 24, 25, 4, YELLOW), label('御', 48, 89, 19, RED)],
  ),
  玉如意: icon(
    tassel(12, 80),
    stem('M14 76C44 92 34 44 66 38', JADE, 12),
    [oval(14, 75, 12, 10, JADE)],
    [
      dots('56 26 74 18 84 36', 15, JADE),
      oval(68, 38, 18, 15, JADE),
      stroke(
        'M56 28a3 3 0 1 1 3 -4a7 7 0 1 1 -11 -2M84 38a3 3 0 1 0 1 -5a7 7 0 1 0 6 11',
        '#208858',
        2,
      ),
    ],
    [oval(71, 29, 8, 8, GOLD), disc(71, 29, 5, RED)],
    berries('42 64', 6, GOLD),
  ),
  霓裳羽衣: icon(
    stem('M6 86C-4 50 24 60 10 30S90 0 90 30S104 50 94 86', '#88d8f0', 4),
    ...['#b898f0', '#88d8f0', '#fcb8d0']
      .map((colour, i) => fan(50, 42, 58 - i * 13, 6, 76, colour, 0.3))
      .map((tier) => put(100, 84, 180, tier)),
    [
      shape('M40 12L50 20L60 12L84 34L74 46L62 34L60 46H40L38 34L26 46L16 34Z', WHITE),
      box(39, 38, 22, 8, 2, GOLD),
      stroke('M41 14L54 34M59 14L50 26', PINK, 2.5),
    ],
  ),
  凤冠: icon(
    pearls(8, 52, 5),
    pearls(92, 52, 5),
    pearls(20, 64, 3),
    pearls(80, 64, 3),
    fan(50, 56, 52, 7, 170, GOLD, 0.35),
    [shape('M18 68C12 16 88 16 82 68Q50 56 18 68Z', KINGFISHER)],
    stem('M18 68Q50 54 82 68', GOLD, 7),
    fan(50, 50, 22, 5, 170, GOLD),
    berries('50 50', 7, RED),
    berries('28 50 72 50 34 35 66 35 50 6', 4, WHITE),
  ),
};
