/*
 * Draws herbs and garden flowers as a table from plant name to icon, computed at import. An entry
 * usually starts with a stem or pot, adds leaves, and ends with the flowers, so that blooms cover
 * the stem ends beneath them. The flower helpers draw at full icon size around (50, 50), and `at`
 * then shrinks and places each bloom. The local helpers are constants that the table uses while it
 * is being built, so they have to be defined above it.
 */
import { type Colour, darker, lighter } from '../colour';
import { box, disc, mirrored, oval, repeat, shape, stroke } from '../shapes';
import {
  berries,
  blossom,
  daisy,
  fan,
  heartLeaf,
  LEAF,
  leaf,
  lily,
  peony,
  put,
  rose,
  stem,
  whorl,
} from './flora';
import {
  around,
  at,
  BROWN,
  dots,
  each,
  emoji,
  GOLD,
  GREEN,
  type Icons,
  icon,
  ORANGE,
  PINK,
  parts,
  RED,
  tuft,
  turned,
  WHITE,
  WOOD,
  YELLOW,
} from './kit';
import { CLAY, COBALT, thrown } from './vessels';

/**
 * A flowerpot for the bottom of the icon. The profile pairs are half-width and height around x =
 * 50, so the wall narrows from 28–72 at y = 76 to 34–66 at y = 99. The rim box spans 24–76, which
 * leaves it 4 units proud of the wall on either side, and its height from 71 to 80 hides the
 * wall's upper edge. List the pot before the plant, so that leaves and petals hang over the rim.
 */
const pot = (colour: Colour) =>
  parts([thrown('22 76 20 88 16 99', colour)], [box(24, 71, 52, 9, 3, colour)]);

/** Two leaves on a stalk, for a flower at the top of the icon. */
const stalk = (breadth = 0.4) => stem('M50 40V98') + fan(50, 94, 44, 2, 116, LEAF, breadth);

/**
 * One open flower at full icon size, stored as ready markup because its colours are fixed. The
 * five tips of the outline lie about 72 degrees apart around (50, 50), which is why `around(5,
 * ...)` puts a vein into each lobe; moving the outline off that centre would break the match. The
 * white disc comes last to cover the point where the veins meet.
 */
const bellflower = parts([
  shape(
    'M50 2Q60 22 70 24L96 36Q82 52 80 62L78 90Q60 82 50 82T22 90L20 62Q18 52 4 36L30 24Q40 22 50 2Z',
    '#6c74e4',
  ),
  around(5, stroke('M50 50V16', '#3c3ca4', 2)),
  disc(50, 50, 8, WHITE),
]);

/**
 * A flower seen from the side, with its base near (50, 54). The dark middle petal comes first and
 * grows from y = 52 up to y = 0, 31.2 units wide (52 * 0.6), so it shows in the gap between the
 * front petals. Each front petal starts at x = 54, past the mirror line, so the two overlap from
 * 46 to 54 and leave no slit. Placed at (28, 44) with scale 0.86, the base lands at y = 47.4, just
 * covering a stem that ends at (30, 46).
 */
const tulip = (colour: Colour) =>
  leaf(50, 52, 52, 0, darker(colour), 0.6) +
  mirrored(50, parts([shape('M54 54C24 58 22 26 28 6Q58 22 54 54Z', colour)]));

/**
 * Rings of petals must go from large to small, as in 景天 with scales 1, 0.9, 0.66 and 0.36, or the
 * wide ring would hide the inner ones. `whorl` divides its outline width by the scale, so lines
 * keep their weight: 1.4 / 0.36 is about 3.9, which shrinks back to 1.4. In 薰衣草 the coordinates
 * inside `put` are relative to (50, 78), and the sprigs lean -26, 0 and 26 degrees. 菊花 mirrors
 * eight strokes into sixteen and joins them with an empty separator, since an array turned into
 * text by default would put commas between the tags.
 */
export const herbs: Icons = {
  香菜: icon(
    turned(
      20,
      stem('M46 98L48 70L24 34M50 98V22M54 98L52 70L76 34', '#a4d468', 4),
      each('20 42 80 42 28 20 72 20 50 12 38 40 62 40', (x, y) =>
        at(x, y, 0.34, whorl(3, 'frilled', '#48ac3c')),
      ),
      [box(41, 74, 18, 7, 2, RED)],
    ),
  ),
  景天: icon(
    pot(CLAY),
    at(
      50,
      40,
      0.82,
      whorl(8, 'pointed', '#e890a0'),
      whorl(8, 'pointed', '#78c0a0', 0.9),
      whorl(6, 'pointed', '#98d8b4', 0.66, 22),
      whorl(4, 'pointed', '#c4ecc8', 0.36),
    ),
  ),
  桔梗: icon(
    stem('M48 98Q46 70 38 44M48 88Q76 70 80 36'),
    leaf(47, 88, 34, -64),
    leaf(50, 94, 34, 70),
    berries('80 30', 13, '#9c9cf0'),
    at(38, 36, 0.72, bellflower),
  ),
  薰衣草: icon(
    repeat(3, (i) =>
      parts([
        put(
          50,
          78,
          i * 26 - 26,
          stroke('M0 20V-60', LEAF, 3),
          repeat(
            6,
            (j) =>
              oval(-4, -30 - j * 8, 5.5, 4.5, '#8858d0') +
              oval(4, -32 - j * 8, 5.5, 4.5, '#b490ec'),
          ),
        ),
      ]),
    ),
    emoji('ribbon', 50, 78, 28, { tint: GOLD }),
  ),
  紫萱: icon(
    stem('M26 98Q24 56 56 38M28 72Q50 66 76 78'),
    fan(26, 98, 56, 3, 44, GREEN, 0.14),
    at(60, 32, 0.66, turned(20, lily('#a850cc', YELLOW))),
    at(78, 78, 0.42, lily('#c880e0', YELLOW)),
  ),
  飞蓬: icon(
    stem('M50 98V24M50 84L22 48M50 84L80 52'),
    fan(50, 96, 32, 2, 130, GREEN, 0.2),
    each('50 22 21 48 79 52', (x, y) => at(x, y, 0.46, daisy('#f8f0ff'))),
  ),
  迷迭香: icon(
    turned(
      35,
      stem('M50 108V10', BROWN),
      repeat(8, (i) => fan(50, 92 - i * 11, 30 - i, 2, 100, '#4c8c6c', 0.2)),
      each('38 30 64 50 40 66', (x, y) => at(x, y, 0.17, blossom('#98b4fc', WHITE, 4))),
    ),
  ),
  三七: icon(
    stem('M50 76V20'),
    fan(48, 52, 42, 2, 170),
    fan(50, 52, 42, 2, 110),
    berries('50 8 41 13 59 13 38 22 62 22 50 17 45 26 55 26', 6, RED),
    [
      stroke('M40 88L26 98M60 88L72 98', '#a08858', 5),
      tuft(50, 79, 21, 16, '#a08858', 7),
      stroke('M40 76h7M52 83h8', BROWN, 1.6),
    ],
  ),
  鱼腥草: icon(
    stem('M50 98V30', '#b45c68'),
    heartLeaf(38, 72, -70),
    heartLeaf(62, 78, 80),
    heartLeaf(62, 48, 46),
    at(36, 30, 0.46, whorl(4, 'oval', WHITE, 1, 45)),
    [box(32, 6, 8, 26, 4, '#dcd844')],
  ),
  栀子花: icon(
    turned(30, around(5, leaf(50, 50, 54, 0, '#28743c', 0.5))),
    at(50, 50, 0.76, rose('#fffcec')),
  ),
  牡丹: icon(
    fan(50, 62, 56, 2, 250, LEAF, 0.5),
    leaf(50, 60, 44, 180, LEAF, 0.5),
    at(50, 45, 0.92, peony('#d82860')),
  ),
  迎春花: icon(
    stem('M6 96Q4 6 60 8Q86 12 90 44M10 70Q50 30 70 86', '#6c8c34'),
    each('18 30 44 11 74 15 89 44 38 54 62 62 72 87', (x, y) =>
      at(x, y, 0.29, whorl(6, 'oval', YELLOW), disc(50, 50, 9, ORANGE)),
    ),
  ),
  杜鹃花: icon(
    pot(COBALT),
    fan(50, 66, 48, 6, 170, LEAF),
    each('50 22 27 48 72 48', (x, y) =>
      at(
        x,
        y,
        0.48,
        whorl(5, 'pointed', '#f8486c'),
        dots('50 22 45 30 55 30', 2.5, '#8c1030'),
        stroke('M50 50L70 30M50 50L76 44M50 50L60 24', WHITE, 2.5),
      ),
    ),
  ),
  向日葵: icon(emoji('sunflower', 50, 50, 104)),
  芍药: icon(
    stalk(0.25),
    stem('M50 80Q80 70 86 50'),
    berries('86 48', 10, '#f078a8'),
    at(
      44,
      36,
      0.74,
      whorl(8, 'round', '#f8a8cc'),
      [tuft(50, 50, 26, 26, '#fff0c0', 16)],
      [tuft(50, 50, 13, 13, YELLOW, 9)],
    ),
  ),
  菊花: icon(
    stem('M50 60V98'),
    fan(50, 96, 34, 2, 140, LEAF, 0.6),
    mirrored(
      50,
      [
        'M50 56Q20 76 8 62q-2 -8 6 -8',
        'M50 56Q8 58 4 38q2 -8 9 -3',
        'M50 56Q14 42 16 18q5 -6 9 0',
        'M50 56Q24 30 34 8q6 -4 8 3',
        'M50 56Q38 30 48 8',
        'M50 58Q22 52 28 32q5 -4 7 2',
        'M50 58Q34 44 44 26',
        'M50 60Q40 52 47 42',
      ]
        .map((petal, i) => stem(petal, lighter(GOLD, i * 0.06), 7))
        .join(''),
    ),
  ),
  百合: icon(
    stem('M30 98Q30 60 54 40M30 80L16 44'),
    leaf(30, 96, 50, 70, LEAF, 0.25),
    leaf(18, 50, 36, -14, '#ecf4c8', 0.35),
    at(60, 40, 0.82, lily(WHITE, PINK)),
  ),
  月季: icon(
    turned(
      -18,
      stem('M50 40V100'),
      shape('M51 62l8 2l-8 5ZM49 86l-8 2l8 5Z', LEAF),
      leaf(50, 76, 36, -70, LEAF, 0.6),
      leaf(50, 88, 36, 66, LEAF, 0.6),
      at(50, 32, 0.66, rose('#f03c40')),
    ),
  ),
  藏红花: icon(
    fan(50, 84, 50, 4, 130, LEAF, 0.1),
    [oval(50, 89, 14, 10, WOOD)],
    stem('M50 82V60', '#e8e0f0', 5),
    fan(50, 68, 56, 3, 80, '#8858c8', 0.5),
    stem('M50 56Q46 20 30 6M50 56V2M50 56Q54 20 70 6', '#f02814', 3.5),
    fan(50, 70, 40, 2, 50, '#c0a0f0', 0.55),
  ),
  郁金香: icon(
    stem('M50 98L30 46M50 98L72 56'),
    fan(50, 98, 54, 2, 104, GREEN, 0.3),
    at(28, 44, 0.86, tulip(RED)),
    at(74, 54, 0.76, tulip(YELLOW)),
  ),
};
