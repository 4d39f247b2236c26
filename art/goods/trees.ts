/*
 * Builds the icons of trees, three aged ones with a number tag and a row of legendary ones, as a
 * table from Chinese name to drawing. Most are layered alike: trunk or stem first, then the
 * foliage that hides the ends of the boughs, then fruit or a tag in front. The helpers return
 * strings of drawing, which is why some entries can join them with a plus sign. The legendary
 * trees go through treasure where the others use icon.
 */
import { type Colour, darker, lighter } from '../colour';
import { box, disc, label, oval, repeat, shape, stroke } from '../shapes';
import { berries, fan, LEAF, stem } from './flora';
import {
  around,
  at,
  BROWN,
  dots,
  each,
  emoji,
  type Icons,
  INK,
  icon,
  ORANGE,
  PINK,
  parts,
  RED,
  STEEL,
  treasure,
  tuft,
  WHITE,
  WOOD,
  YELLOW,
} from './kit';
import { thrown } from './vessels';

/**
 * Each further place gets a colour lighter by 0.06, so five places run from 0 to 0.24, and later
 * tufts cover earlier ones. List them from back to front, with the one that should catch the light
 * last. The count starts anew with each call: 建木树 and 三株树 call this once per tuft, so theirs keep
 * the base colour.
 */
const crown = (places: string, rx: number, ry: number, colour: Colour, tips = 9) =>
  each(places, (x, y, i) => parts([tuft(x, y, rx, ry, lighter(colour, i * 0.06), tips)]));

/** A trunk with roots and two boughs; `girth` is half its width. */
const trunk = (girth: number, colour = BROWN) =>
  parts([
    stroke('M50 66L28 40M50 62L72 38', colour, girth),
    thrown(`${girth * 0.7} 30 ${girth} 66 ${girth} 90 ${girth * 2 + 6} 98`, colour),
    stroke('M47 68q-3 12 0 22M54 76v16', darker(colour, 0.5), 1.5),
  ]);

/**
 * The box spans x = 64 to 96, and the label is centred on 80. One Chinese character of size 25
 * fits the width of 32; two would need about 50. Pass the tag last, because broad roots reach
 * under it.
 */
const ageTag = (age: string) => parts([box(64, 66, 32, 31, 4, RED), label(age, 80, 91, 25, WHITE)]);

/**
 * The point (x, y) is the middle of the head; the body hangs down to y + 22. The body comes first
 * so that the head overlaps its top, and the red diamond covers the belly from y + 9 to y + 20. It
 * is handed straight to each, which also supplies an index, so a third parameter here would
 * receive that number.
 */
const babyFruit = (x: number, y: number) =>
  parts(
    [oval(x, y + 12, 8, 10, '#ffe0b4')],
    [disc(x, y, 8.5, '#ffe0b4'), dots(`${x - 3} ${y} ${x + 3} ${y}`, 1.3, INK)],
    shape(`M${x} ${y + 9}l5 5l-5 6l-5 -6Z`, RED),
  );

/**
 * The boughs of trunk end at (28, 40) and (72, 38), so a crown needs tufts near there to cover
 * them. In 千年古树 the trunk of girth 16 is moved 6 units left, to leave more of the tag's corner
 * free. In 梧桐树 the index picks the colour: even leaves are yellow, odd ones orange.
 */
export const trees: Icons = {
  十年古树: icon(trunk(4, WOOD), crown('34 38 66 36 50 22', 20, 18, '#80c844'), ageTag('十')),
  百年古树: icon(
    stem('M40 94C60 70 24 56 50 20M44 58L76 42M42 46L22 42', BROWN, 11),
    crown('22 44 76 38 50 15', 26, 12, '#2c8450', 12),
    ageTag('百'),
  ),
  千年古树: icon(
    at(44, 50, 1, trunk(16)),
    crown('20 38 80 38 32 20 68 20 50 28', 23, 19, '#f0b020'),
    stroke('M34 64q4 3 7 0M48 64q4 3 7 0', INK, 2),
    [shape('M44 70Q30 74 44 96Q58 74 44 70Z', WHITE)],
    ageTag('千'),
  ),

  扶桑树: treasure(
    [around(12, shape('M44 30L50 18L56 30Z', ORANGE))].map((rays) => at(50, 28, 0.95, rays)),
    berries('50 28', 20, '#f84c28'),
    stem('M38 96C76 76 30 66 22 48M62 96C24 76 70 66 78 48', '#8c3820', 8),
    crown('18 48 82 48', 19, 13, LEAF),
    berries('14 66 86 66', 7, '#f84c28'),
  ),
  不死树: treasure(
    stem('M30 44L10 34L6 18M28 40L30 12M72 38L90 26L92 12M70 40L68 12M50 34V6', '#dcd4cc', 5),
    trunk(10, '#dcd4cc'),
    each('8 20 30 12 50 8 68 14 92 16 16 44 84 42', (x, y) =>
      fan(x, y + 6, 17, 3, 110, '#e83c50', 0.5),
    ),
    emoji('red-heart', 50, 64, 24),
  ),
  人参果树: treasure(
    trunk(7),
    crown('24 28 76 28 50 20', 26, 19, LEAF),
    each('18 52 50 34 82 52', babyFruit),
  ),
  蟠桃树: treasure(
    trunk(7),
    crown('28 40 72 40 50 24', 26, 22, '#84c858'),
    each('22 48 50 22 76 48', (x, y) => emoji('peach', x, y, 38, { hue: -18 })),
  ),
  梧桐树: treasure(
    trunk(6, '#94a878'),
    each('24 52 76 52 30 28 70 28 50 18 50 44', (x, y, i) =>
      at(x, y, 0.44, [
        shape(
          'M50 2L64 32L94 22L82 54L96 72L60 74L50 92L40 74L4 72L18 54L6 22L36 32Z',
          i % 2 ? '#e87824' : '#f0a830',
        ),
        stroke('M50 84V22M50 66L22 38M50 66L78 38', '#a04c14', 3),
      ]),
    ),
  ),
  月桂树: treasure(
    [disc(50, 46, 46, '#30407c')],
    [shape('M56 2A44 44 0 1 0 88 72A38 38 0 0 1 56 2Z', '#fff0a0')],
    at(
      58,
      58,
      0.8,
      trunk(5, STEEL),
      crown('32 40 68 40 50 24', 22, 18, '#68b8a8'),
      dots('24 40 36 46 44 20 58 26 66 44 76 36', 3, YELLOW),
    ),
  ),
  建木树: treasure(
    [thrown('4 0 7 50 9 88 24 99', '#74508c')],
    repeat(4, (i) => crown(`50 ${62 - i * 18}`, 34 - i * 7, 8, '#289c94', 10)),
    [tuft(20, 78, 20, 8, WHITE, 7)],
    [tuft(80, 34, 18, 7, WHITE, 7)],
  ),
  三株树: treasure(
    [oval(50, 92, 40, 7, '#e06850')],
    stem('M46 90L20 50M50 90V30M54 90L80 50', BROWN, 6),
    each(
      '20 46 80 46 50 20',
      (x, y) =>
        crown(`${x} ${y}`, 20, 21, '#3c78ac') +
        berries(`${x} ${y - 9} ${x - 8} ${y + 5} ${x + 8} ${y + 5}`, 5.5, WHITE),
    ),
  ),
  世界树: treasure(
    emoji('globe-showing-asia-australia', 50, 76, 50),
    stem('M50 34V54M50 52Q26 56 26 80M50 52Q74 56 74 80M50 52Q42 62 46 72', BROWN, 6),
    stem('M50 52V30', BROWN, 13),
    crown('18 32 82 32 34 17 66 17 50 26', 21, 15, '#28a058'),
  ),
  菩提树: treasure(
    trunk(9),
    [
      shape('M50 58C-6 80 -8 22 36 12Q46 10 50 -2Q54 10 64 12C108 22 106 80 50 58Z', '#58b048'),
      stroke('M50 56V12M50 50L20 42M50 50L80 42M50 36L28 24M50 36L72 24', '#e8f0a0', 2.2),
    ],
    fan(50, 98, 26, 5, 160, PINK, 0.6),
  ),
};
