/*
 * Draws a set of legendary objects and three old books as icons, all of them finished by treasure.
 * The books share one builder, which stacks the page block, the cover with its stitches, the title
 * slip and then the picture of that book. The picture goes inside the same turned group, so it
 * tilts along with the cover. Parts are listed from back to front, so handles, stands and legs
 * come before the bodies that hide their ends.
 */
import type { Colour } from '../colour';
import { down } from '../paint';
import { box, disc, faint, label, mirrored, repeat, shape, stroke } from '../shapes';
import { SKIN } from './figures';
import { berries, fan, leaf, stem, whorl } from './flora';
import {
  around,
  at,
  BLUE,
  BROWN,
  dots,
  emoji,
  GOLD,
  gleam,
  type Icons,
  INK,
  JADE,
  ORANGE,
  PAPER,
  type Part,
  parts,
  patterned,
  RED,
  ring,
  STEEL,
  treasure,
  turned,
  WHITE,
  WOOD,
  YELLOW,
} from './kit';
import { thrown } from './vessels';

/** A classic, bound with thread, with its title on a slip. */
const classic = (title: string, cover: Colour, degrees: number, ...picture: Part[]) =>
  treasure(
    turned(
      degrees,
      [box(15, 8, 76, 88, 3, PAPER)],
      [
        box(9, 3, 77, 88, 3, cover),
        stroke('M17 4V90M10 16h7M10 47h7M10 78h7', PAPER, 1.6),
        box(21, 8, 61, 24, 1, WHITE),
        label(title, 51.5, 27, Math.min(20, 59 / title.length), INK),
      ],
      ...picture,
    ),
  );

/**
 * The dark path runs down the right side of the disc from (50, 20) to (50, 80), then returns
 * through the centre in two arcs of radius 15. The first has sweep 1 and bulges left, adding a
 * dark lobe below; the second has sweep 0 and bulges right, leaving a white lobe above. That is
 * why the dark dot sits at y 35 and the white one at y 65, and both must be painted after the
 * path. 周易 uses it at scale 0.56, which makes the radius 16.8.
 */
const yinYang = parts([
  disc(50, 50, 30, WHITE),
  shape('M50 20a30 30 0 0 1 0 60a15 15 0 0 1 0 -30a15 15 0 0 0 0 -30Z', '#28242c'),
  disc(50, 35, 5, '#28242c'),
  disc(50, 65, 5, WHITE),
]);

/**
 * Titles are sized to fit a slip 61 wide: the size is 59 divided by the number of characters,
 * capped at 20. Two characters give 29.5 and so 20, three about 19.7 and four 14.75. The tower 昊天塔
 * is built from the bottom up, with storeys at y 78, 59, 40 and 21 and scales 1, 0.81, 0.62 and
 * 0.43, so each one overlaps the larger one below. 生死簿 writes its title downwards one character at
 * a time at y 31, 54 and 77; the fallback to an empty string covers an index past the end, which
 * three steps do not reach.
 */
export const artefacts: Icons = {
  山海经: classic(
    '山海经',
    '#f0d8a0',
    -8,
    [shape('M20 78L36 40L48 60L62 46L82 78Z', '#389870')],
    [shape('M19 76q8 -12 16 0q8 -12 16 0q8 -12 16 0q8 -12 17 0V89H19Z', BLUE)],
    disc(73, 42, 6, RED),
  ),
  周易: classic(
    '周易',
    '#485070',
    7,
    at(51, 61, 0.56, around(8, stroke('M41 3h18M42 11h5m6 0h5', GOLD, 4)), yinYang),
  ),
  黄帝内经: classic(
    '黄帝内经',
    '#e8a820',
    0,
    [disc(51, 44, 8, SKIN), stroke('M51 56V70M34 66L51 56L68 66M43 85L51 70L59 85', SKIN, 9)],
    stroke('M51 46V72', RED, 1.2),
    dots('51 44 51 57 51 68 36 65 66 65 44 83 58 83', 2.2, RED),
  ),

  东皇钟: treasure([ring(50, 12, 9, '#d89c28', 5)], berries('50 91', 8, BROWN), [
    shape(
      'M24 36Q24 16 50 16T76 36Q76 66 92 86Q78 80 70 88Q50 78 30 88Q22 80 8 86Q24 66 24 36Z',
      '#d89c28',
    ),
    stroke('M25 32H75M19 74H81', '#884810', 3),
    disc(50, 53, 16, '#b82820'),
    label('皇', 50, 61, 22, YELLOW),
  ]),
  生死簿: treasure(
    turned(
      -8,
      [box(14, 8, 62, 88, 3, PAPER)],
      [
        box(8, 3, 63, 88, 3, '#302c3c'),
        box(26, 9, 28, 74, 1, '#b82828'),
        repeat(3, (i) => label('生死簿'[i] ?? '', 40, 31 + i * 23, 22, WHITE)),
      ],
    ),
    stem('M94 16L82 70', WOOD, 6),
    leaf(83, 66, 30, 194, RED),
  ),
  盘古斧: treasure(
    turned(
      24,
      [box(46, 0, 9, 104, 4, BROWN), stroke('M47 72l7 4M47 82l7 4M47 92l7 4', PAPER, 2)],
      mirrored(
        50,
        parts([
          shape('M50 20Q32 20 22 2Q-6 32 22 62Q32 42 50 42Z', '#788498'),
          stroke('M20 9Q0 32 20 55', WHITE, 4),
          stroke('M40 31l-8 -4l-3 8l-8 -4', ORANGE, 2.5),
        ]),
      ),
      berries('50 31', 9, RED),
    ),
  ),
  炼妖壶: treasure(
    [shape('M50 26C30 20 44 0 66 2C92 2 92 26 74 24Q64 14 56 26Z', '#c8a0f8')],
    dots('68 10 77 12', 2.2, INK),
    mirrored(50, parts([ring(18, 50, 10, GOLD, 4)])),
    [
      thrown('16 26 9 38 36 54 36 82 16 90 24 99', '#583890'),
      stroke('M36 28H64M28 97H72', GOLD, 4),
      disc(50, 68, 16, GOLD),
      label('妖', 50, 76, 22, '#583890'),
    ],
  ),
  昊天塔: treasure(
    stem('M50 16V0', GOLD, 3),
    [box(18, 92, 64, 8, 2, STEEL)],
    repeat(4, (i) =>
      at(
        50,
        78 - i * 19,
        1 - i * 0.19,
        [box(26, 48, 48, 18, 0, RED), box(44, 53, 12, 13, 4, INK)],
        [shape('M6 40Q24 46 34 34H66Q76 46 94 40Q88 52 76 51H24Q12 52 6 40Z', GOLD)],
      ),
    ),
  ),
  伏羲琴: treasure(
    stem('M14 74V92M22 80V98', RED, 4),
    turned(-34, [
      shape(
        'M-4 36H14L18 40L24 35H70L74 40L80 38H104V62H80L74 60L70 65H24L18 60L14 64H-4Z',
        '#743424',
      ),
      box(4, 37, 5, 26, 1, GOLD),
      box(95, 39, 4, 22, 1, GOLD),
      stroke('M8 42H96M8 47.5H96M8 53H96M8 58H96', PAPER, 1.2),
    ]),
    emoji('musical-notes', 22, 18, 30, { tint: JADE }),
  ),
  神农鼎: treasure(
    fan(50, 42, 42, 5, 100),
    berries('40 20 60 16', 4, RED),
    mirrored(50, stem('M20 44L8 38V22', '#b87838', 7) + stem('M30 76Q18 86 22 97', '#b87838', 9)),
    stem('M50 80V97', '#b87838', 9),
    [thrown('34 38 44 58 36 80 12 86', '#b87838'), label('药', 50, 74, 26, '#fff0b0')],
    [box(12, 35, 76, 8, 4, GOLD)],
  ),
  崆峒印: treasure(
    [
      shape('M12 58L28 46H92V82L76 96H12Z', '#4868b0'),
      shape('M12 58L28 46H92L76 58Z', '#90b0e8'),
      box(12, 58, 64, 38, 0, '#6088d0'),
      label('崆峒', 44, 85, 25, WHITE),
      box(12, 91, 64, 5, 0, RED),
    ],
    [
      shape('M26 53L34 20L44 32L54 0L66 30L74 20L80 50Z', '#a8c8f8'),
      stroke('M54 6L50 44M34 26V46M74 26L70 46', '#4868b0', 2),
    ],
  ),
  昆仑镜: treasure(
    [box(44, 70, 12, 30, 5, '#b88c3c')],
    at(50, 40, 0.82, whorl(8, 'round', '#d8a848', 1.06)),
    [
      patterned(
        disc(50, 40, 30, down('#68b8f0', '#e8f8ff')),
        shape('M18 70L40 32L52 50L62 40L84 70Z', '#5878b8'),
        shape('M40 32L47 43L40 41L33 44Z', WHITE),
      ),
      gleam('M56 18l14 14'),
    ],
    berries('50 81', 5, RED),
  ),
  女娲石: treasure([
    patterned(
      shape('M50 0L78 20L88 62L66 96H32L12 66L22 22Z', YELLOW),
      shape('M50 52L50 -9L100 20Z', '#f05050'),
      shape('M50 52L100 20V90Z', '#a868e0'),
      shape('M50 52L100 90L30 110Z', '#48a0f0'),
      shape('M50 52L30 110L-9 56Z', '#58d080'),
      faint(0.55, shape('M50 26L68 42L62 70H38L30 44Z', WHITE)),
    ),
    gleam('M28 28l14 -12', 4),
  ]),
};
