/*
 * Builds a table of finished tea icons, keyed by Chinese name, out of cups, pots and glasses from
 * vessels, blossoms and leaves from flora, and emoji. Small helpers above the table return pieces
 * of drawing for fruit, buds and straws; the entries nest those pieces in at, put or turned and
 * hand them to icon. The order of arguments is the order of painting, so what stands behind a
 * vessel has to come before it. Positions are laid out on a square of 100 units, which some pieces
 * overshoot on purpose. The table is computed once, when the module loads, and the helpers keep no
 * state.
 */
import type { Colour } from '../colour';
import { box, disc, label, mirrored, oval, shape, stroke } from '../shapes';
import {
  berries,
  blossom,
  chrysanthemum,
  daisy,
  fan,
  heap,
  jasmine,
  LEAF,
  leaf,
  lily,
  peachBlossom,
  peony,
  put,
  rose,
  stem,
} from './flora';
import {
  around,
  at,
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
  parts,
  RED,
  STEEL,
  tuft,
  turned,
  WHITE,
  WOOD,
  YELLOW,
} from './kit';
import { bowl, CLAY, fret, gaiwan, glass, glassHandle, PALE, teacup, teapot } from './vessels';

/**
 * Shared by the curved shape and the two drops of 茶宠, so that they keep one colour.
 */
const AMBER = '#f2b03c';

/**
 * The lower end stops at y = 40, which is 16 units below the mouth of the glass in 水果茶 at y = 24.
 * It has to be passed before that glass, whose body then hides the end; passed after it, the straw
 * would lie on the front.
 */
const straw = (colour: Colour) => parts([stroke('M54 40L60 6L74 1', colour, 6)]);

/**
 * The white disc of radius 40 leaves a rind 8 units wide. One wedge is drawn at the top and
 * repeated eight times. Seen from the centre, its corners at 38 and 62 lie 12 units aside and 33
 * up, so it spans about 40 of the 45 degrees it has, and a white gap of about 5 degrees remains. A
 * wider wedge or a higher count closes the gaps.
 */
const citrus = (colour: Colour) =>
  parts([
    disc(50, 50, 48, colour),
    disc(50, 50, 40, WHITE),
    around(8, shape('M50 45L38 17Q50 11 62 17Z', colour)),
  ]);

/**
 * The bud is drawn around its own origin, so put can turn it there and then set it at (x, y). The
 * green sepals come last, to cover the foot of the petals: these end at y = 12, the sepals at y =
 * 17. In 玫瑰花茶 the buds follow the glass and so lie over its wall; the one at x = 88 stands beside
 * it.
 */
const rosebud = (x: number, y: number, degrees: number) =>
  parts([
    put(
      x,
      y,
      degrees,
      shape('M0 12C-16 6 -10 -10 0 -16C10 -10 16 6 0 12Z', '#d82858'),
      stroke('M-6 -8Q4 -4 5 6', '#8c1438', 1.4),
      shape('M0 17L-11 2L-3 6L0 0L3 6L11 2Z', GREEN),
    ),
  ]);

/**
 * Unlike the buds, this is drawn on the full square of 100 and shrunk by scale, line widths
 * included: veins of 4 units come out at about 1.9 for 0.48 and 1.3 for 0.32. The veins begin just
 * below the notches between the tips and stop at y = 88, short of the base at 96, so they stay
 * within the outline.
 */
const calyx = (x: number, y: number, scale: number) =>
  at(x, y, scale, [
    shape(
      'M50 96C10 90 16 44 12 18L32 38L34 6L50 32L66 6L68 38L88 18C84 44 90 90 50 96Z',
      '#b01838',
    ),
    stroke('M34 42Q32 70 44 88M66 42Q68 70 56 88M50 40V88', '#680c24', 4),
  ]);

/**
 * The foot of the flower is its origin and is pinned to (50, 56), so flowers of different angles
 * grow from one point; at 0 degrees it points straight up. 金银花茶 uses -50, -17, 17 and 50, an even
 * fan with colours that alternate from left to right. The outer pair comes first and the inner
 * pair overlaps it, then the bowl covers the joint.
 */
const honeysuckle = (degrees: number, colour: Colour) =>
  parts([
    put(
      50,
      56,
      degrees,
      shape('M-3 0L-4 -28Q-14 -30 -15 -44L-7 -40L-4 -52L2 -42L12 -48Q14 -32 4 -27L3 0Z', colour),
      stroke('M0 -26V-38', ORANGE, 1.5),
    ),
  ]);

/**
 * Handles go before their glass: their ends lie at x = 76 and 74, so the profile needs a radius of
 * more than 26 there to hide them. What is passed to glass after the tea colour belongs to its
 * inside, while later arguments of icon lie in front. In the heaps the index sets the angle: i *
 * 67 gives 0, 67, 134 and so on, which keeps neighbouring grains from lining up. In 冰红茶 the
 * bottle, cap and label share one turned, so they tilt together while the fruit and ice stay as
 * they are.
 */
export const teas: Icons = {
  水果茶: icon(
    straw(GREEN),
    glass(
      '32 24 30 60 25 97',
      32,
      ORANGE,
      at(40, 76, 0.3, citrus(GREEN)),
      emoji('strawberry', 62, 58, 30),
    ),
    at(22, 26, 0.4, citrus(ORANGE)),
  ),
  冰红茶: icon(
    turned(
      14,
      [box(40, 0, 20, 11, 2, YELLOW)],
      glass('9 11 9 18 23 28 23 46 21 70 24 92 19 99', 24, '#a83c14'),
      [box(26, 44, 48, 34, 3, RED), label('冰', 50, 71, 27, WHITE)],
    ),
    at(78, 80, 0.36, citrus(YELLOW)),
    emoji('ice', 18, 80, 34),
  ),
  珍珠奶茶: icon(emoji('bubble-tea', 50, 50, 104)),
  薄荷茶: icon(
    fan(56, 34, 36, 3, 110, '#38b868', 0.6),
    glassHandle,
    glass(
      '30 30 30 60 28 96',
      40,
      '#7ce0b4',
      leaf(36, 86, 30, 10, LEAF, 0.6),
      leaf(52, 80, 28, 50, LEAF, 0.6),
    ),
    gleam('M27 44v22'),
  ),
  荷叶茶: icon(
    stem('M34 30Q20 56 24 84'),
    turned(-14, [
      tuft(46, 26, 44, 23, '#48a860', 9),
      stroke(
        'M46 26L10 22M46 26L26 9M46 26L56 6M46 26L80 18M46 26L76 38M46 26L46 46M46 26L20 40',
        '#a4dc94',
        1.8,
      ),
    ]),
    at(58, 68, 0.76, teacup('#bce4d4', '#a8b840')),
  ),
  枸杞子: icon(
    bowl(
      WOOD,
      stroke('M8 68Q50 92 92 68', BROWN, 2),
      '#a82818',
      heap((x, y, i) =>
        parts([
          put(x, y, i * 67, oval(0, 0, 11, 6, '#f04424'), stroke('M-5 -1h8', '#ff9868', 1.4)),
        ]),
      ),
    ),
    leaf(62, 28, 30, 50),
  ),
  决明子: icon(
    stem('M60 22Q92 22 92 54', '#88a848', 6),
    fan(60, 23, 24, 3, 160, GREEN, 0.7),
    at(60, 23, 0.26, blossom(YELLOW, ORANGE)),
    turned(-20, [box(66, 72, 24, 10, 5, WOOD)], [oval(34, 66, 36, 22, '#ecc888')]),
    at(
      40,
      72,
      0.8,
      heap((x, y, i) =>
        parts([
          put(
            x,
            y,
            i * 50,
            shape('M-12 -6H6L12 6H-6Z', '#744420'),
            stroke('M-6 -2L6 2', '#d0a060', 1.8),
          ),
        ]),
      ),
    ),
  ),
  陈皮: icon(
    emoji('tangerine', 76, 26, 46),
    at(
      44,
      58,
      0.94,
      [around(3, shape('M50 52C10 44 22 12 44 0Q46 10 58 10C78 22 76 46 50 52Z', '#c85c18'))],
      around(
        3,
        shape('M50 52C20 42 28 20 42 10Q48 18 56 17C68 26 68 44 50 52Z', '#fcecc4'),
        stroke('M50 48L46 24M48 38L38 30M48 36L57 27', '#e0b878', 1.6),
      ),
    ),
  ),
  牡丹花茶: icon(
    at(54, 58, 0.92, gaiwan('#f4c840', '#f0a088', fret(22, 66, 5, RED))),
    leaf(34, 32, 34, -100),
    at(32, 30, 0.6, peony('#e84c94')),
  ),
  月季花茶: icon(
    at(50, 56, 0.96, teacup('#9cd0f4', '#f8a890', dots('26 62 42 70 58 70 74 62', 3.5, WHITE))),
    leaf(50, 34, 38, 70),
    leaf(50, 34, 38, -70),
    at(50, 28, 0.56, rose('#fc8ca0')),
  ),
  金盏花茶: icon(
    glassHandle,
    glass('24 26 38 56 34 86 22 96', 42, '#ffd850'),
    at(42, 66, 0.44, daisy(ORANGE, BROWN)),
    at(66, 22, 0.46, chrysanthemum('#f87c18')),
  ),
  桃花茶: icon(
    at(50, 68, 0.7, bowl('#f8c4d0', '', '#ffdcb0', at(50, 48, 0.3, peachBlossom))),
    stem('M2 40Q36 14 96 12M44 22L60 38', BROWN, 4),
    each('22 26 54 16 84 20', (x, y) => at(x, y, 0.36, peachBlossom)),
  ),
  珠兰花茶: icon(
    at(46, 66, 0.8, teapot('#4c7cb4', stroke('M10 62Q50 78 90 62', WHITE, 4))),
    stem('M92 50Q84 16 14 14M78 28Q56 24 34 34', GREEN, 2.5),
    leaf(88, 42, 38, -6, LEAF),
    berries('12 12 21 18 29 10 38 19 47 12 56 21 64 16 34 35 44 29 54 33', 5, '#d8e454'),
  ),
  玉兰花茶: icon(
    at(62, 68, 0.74, teacup('#9c78c8', PALE)),
    stem('M6 96Q14 70 32 54', BROWN, 5),
    at(
      34,
      30,
      0.7,
      fan(50, 90, 74, 2, 76, '#f0c0dc', 0.44),
      fan(50, 90, 84, 2, 34, '#fce8f0', 0.44),
      leaf(50, 90, 76, 0, WHITE, 0.5),
    ),
  ),
  百合花茶: icon(
    at(44, 50, 1, glass('25 26 20 60 25 98', 44, '#f8cc68', stroke('M58 30L44 92', LEAF, 3))),
    at(60, 32, 0.68, lily(WHITE, '#f8d048')),
  ),
  桂花茶: icon(
    at(50, 56, 0.96, teapot(CLAY)),
    leaf(54, 34, 40, -66, LEAF),
    leaf(54, 34, 40, 60, LEAF),
    each('42 22 58 14 66 30 50 34 38 68 56 76 64 60', (x, y) =>
      at(x, y, 0.22, blossom('#ffc428', ORANGE, 4)),
    ),
  ),
  洛神花茶: icon(
    [oval(42, 94, 22, 5, ICE), box(39, 60, 6, 34, 0, ICE)],
    at(42, 50, 1, glass('27 6 36 44 22 62 4 68', 22, '#c8143c'), gleam('M28 18q-4 14 0 26')),
    calyx(78, 74, 0.48),
    calyx(70, 16, 0.32),
  ),
  金银花茶: icon(
    leaf(50, 52, 44, -84),
    leaf(50, 52, 44, 84),
    honeysuckle(-50, WHITE),
    honeysuckle(50, YELLOW),
    honeysuckle(-17, YELLOW),
    honeysuckle(17, WHITE),
    at(50, 70, 0.7, bowl(STEEL, stroke('M8 68Q50 92 92 68', GOLD, 7), PALE)),
  ),
  玫瑰花茶: icon(
    glass('22 16 22 24 34 30 34 60 34 92 26 97', 30, '#fcb4c0'),
    [box(25, 4, 50, 15, 4, WOOD)],
    rosebud(37, 48, -30),
    rosebud(63, 50, 30),
    rosebud(36, 78, 20),
    rosebud(62, 78, -40),
    rosebud(88, 84, 40),
  ),
  菊花茶: icon(
    teapot('#e4f6fa', box(0, 50, 100, 50, 0, '#f8e490')),
    at(50, 66, 0.5, chrysanthemum('#ffc418')),
    at(82, 88, 0.28, daisy(WHITE)),
    gleam('M24 56q-3 8 0 16'),
  ),
  茉莉花茶: icon(
    gaiwan('#58b088', PALE),
    leaf(26, 36, 32, -10, LEAF),
    at(22, 36, 0.42, jasmine),
    at(56, 70, 0.36, jasmine),
  ),
  茶宠: icon(
    [box(2, 82, 96, 15, 5, '#5c3420')],
    mirrored(50, parts([shape('M20 46L18 20L42 32Z', CLAY)], [oval(30, 81, 10, 6, CLAY)])),
    [oval(50, 56, 38, 29, CLAY), gleam('M24 48q6 -12 18 -14')],
    [oval(50, 63, 13, 9, '#d8886c'), dots('45 63 55 63', 2.2, INK)],
    mirrored(50, stroke('M29 53q6 -6 12 0', INK, 2.5)),
    [shape('M76 0Q52 4 50 30H58Q60 12 80 6Z', AMBER)],
    drop(88, 36, 4, AMBER),
    drop(38, 16, 4, AMBER),
  ),
};
