/*
 * Builds a table of layered vector pictures of glazed vessels, keyed by ware name, with `treasure`
 * assembling the layers of each entry. The drawings share a canvas of about 100 units, and layers
 * are listed from back to front. Surface decoration goes through `patterned`, which takes the
 * vessel's outline first and the bands, cracks or glows after it. The helper `crackle` supplies
 * the crack nets used on two of the wares. Everything is worked out once, when the module loads.
 */
import type { Colour } from '../colour';
import { down, glow } from '../paint';
import { box, mirrored, oval, repeat, shape, stroke } from '../shapes';
import { berries, blossom, fan, peony, put, stem, whorl } from './flora';
import {
  at,
  each,
  emoji,
  GOLD,
  gleam,
  type Icons,
  PAPER,
  parts,
  patterned,
  ring,
  treasure,
  tuft,
  WHITE,
  YELLOW,
} from './kit';
import { COBALT, mouth, thrown } from './vessels';

/** A glaze's fine cracks: a net with cells of about `cell` units. */
const crackle = (cell: number, colour: Colour, width: number) => {
  // The shift depends only on `i` and `j`, so neighbouring cells compute the same point and their
  // lines meet. It runs from 0 to 0.56 of a cell, to the right and down only. With `cell` 24, knot
  // (1, 2) is 24 + 3 × 3.36 = 34.08 across and 48 + 2 × 3.36 = 54.72 down.
  const knot = (i: number, j: number) =>
    `${i * cell + ((i * 7 + j * 13) % 5) * cell * 0.14} ${j * cell + ((i * 11 + j * 3) % 5) * cell * 0.14}`;
  // Rounding up makes the last knots reach at least 100: a cell of 24 gives 5 cells, ending at 120
  // or beyond.
  const count = Math.ceil(100 / cell);
  // A cell draws just its top and left sides; the next cells right and below supply the other two,
  // so no line is drawn twice.
  return stroke(
    repeat(count, (i) =>
      repeat(count, (j) => `M${knot(i + 1, j)}L${knot(i, j)}L${knot(i, j + 1)}`),
    ),
    colour,
    width,
  );
};

/**
 * The order of numbers differs between two helpers: `thrown` lists width before height, while
 * `mouth` takes height first. 钧窑瓷 starts its profile with `44 14` and closes it with `mouth(14,
 * 44)`, so change both together or the rim leaves the body. Bands and crack nets run past the
 * outline on purpose of coverage, and belong after it inside `patterned`. 哥窑瓷 lays a coarse dark
 * net of 6 by 6 cells over a fine one of 13 by 13.
 */
export const porcelain: Icons = {
  汝窑瓷: treasure(
    [box(32, 78, 36, 12, 3, '#88bcc4')],
    [tuft(50, 32, 48, 15, '#78acb8', 10)],
    each('16 -24 84 24 32 -10 68 10 50 0', (x, degrees) =>
      parts([put(x * 0.8 + 10, 60, degrees, oval(0, -1, 14, 25, '#a8dce0'))]),
    ),
    gleam('M45 46v14'),
  ),
  耀州瓷: treasure(
    stem('M58 22C98 12 96 56 76 64', '#8ca050', 6),
    stem('M28 66Q10 58 8 30', '#8ca050', 7),
    [thrown('14 8 7 22 10 36 36 50 34 84 18 96', '#8ca050')],
    at(50, 67, 0.42, peony('#a8bc68')),
  ),
  官窑瓷: treasure(
    [box(24, 14, 12, 22, 3, '#90c4b0'), box(64, 14, 12, 22, 3, '#90c4b0')],
    [
      patterned(
        shape('M36 4H64V40L84 62L74 92H26L16 62L36 40Z', '#a8d8c4'),
        crackle(24, '#689888', 1.2),
      ),
      stroke('M37 5H63M27 93H73', '#785060', 5),
    ],
  ),
  定窑瓷: treasure(
    [tuft(62, 44, 38, 38, '#f4ead0', 12), ring(62, 44, 27, '#d0b884', 1.5)],
    at(64, 44, 0.4, whorl(8, 'pointed', '#fcf4e0')),
    at(30, 52, 0.94, [
      thrown('13 2 5 12 6 44 30 62 28 88 14 98', WHITE),
      stroke('M38 3H62', '#b88c3c', 3.5),
      stroke('M34 86Q30 66 42 70Q50 52 58 70Q70 66 66 86', '#d0b884', 2),
    ]),
  ),
  磁州瓷: treasure(
    [
      patterned(
        thrown('11 3 7 14 38 18 34 52 17 86 21 98', '#f8ecd0'),
        stroke('M0 6H100M0 24H100M0 80H100M0 92H100', '#382c28', 6),
        fan(50, 72, 30, 2, 110, '#382c28'),
      ),
    ],
    at(50, 47, 0.36, blossom('#382c28', PAPER)),
  ),
  钧窑瓷: treasure(
    [
      patterned(
        thrown('44 14 20 30 22 42 42 54 38 76 18 82 28 94', down('#78b0e8', '#8888d8')),
        oval(38, 62, 30, 24, glow('#c82870', '#b83890', '#b8389000')),
        oval(68, 30, 22, 18, glow('#c82870', '#b8389000')),
      ),
      gleam('M22 56q-2 8 2 14'),
    ],
    mouth(14, 44, '#a8ccf0', '#884ca0'),
  ),
  景德镇瓷: treasure(
    berries('50 6', 6, GOLD),
    [
      patterned(
        thrown('16 26 38 34 36 66 20 90 25 98', WHITE),
        box(0, 24, 100, 14, 0, YELLOW),
        box(0, 84, 100, 16, 0, COBALT),
      ),
    ],
    [shape('M28 27Q50 -6 72 27Z', COBALT)],
    fan(46, 66, 26, 2, 170),
    at(44, 60, 0.36, peony('#f06088')),
    emoji('butterfly', 70, 50, 18),
  ),
  哥窑瓷: treasure(
    mirrored(
      50,
      stem('M20 38C-4 32 -2 64 16 62', '#e4d4ac', 6) + stem('M30 76L26 90', '#c8b488', 9),
    ),
    [
      patterned(
        thrown('34 28 28 38 42 54 38 76 18 84', '#ece0bc'),
        crackle(8, '#d8a848', 0.8),
        crackle(17, '#403028', 1.5),
      ),
    ],
    mouth(28, 35, '#ece0bc'),
  ),
};
