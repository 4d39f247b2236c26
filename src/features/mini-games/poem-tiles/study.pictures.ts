/*
 * Draws the study in two pictures of the same width, 1000 units: the wall with its windows,
 * pillars and couplet, and the desk with the sheet of paper on which the tiles lie. They are
 * separate so that people can be placed between them. Within each picture the parts are listed
 * from back to front, so their order decides what covers what.
 */
import { darker, lighter } from '../../../../art/colour';
import { combine, pictures } from '../../../../art/drawing';
import { GOLD } from '../../../../art/furniture/gold';
import { at, inked, rod, shadow, slab, spot } from '../../../../art/map';
import { couplet } from '../../../../art/notices';
import { box, disc, faint, mirrored, oval, repeat, shape, stroke } from '../../../../art/shapes';

/**
 * Also the base of the lighter and darker reds on the wall, which follow when it changes.
 */
const LACQUER = '#a8382e';
/**
 * The edges, grain and front of the desk are shades worked out from this one.
 */
const WOOD = '#7c4230';
const PAPER = '#f0e0b8';
/**
 * Used inside `faint` groups, which turn it into the pale washes of the landscape.
 */
const INK = '#6c7c70';

/**
 * The bars are spaced to stay within the pane: upright ones from x + 22 to x + 127, level ones
 * from 110 to 290.
 */
const lattice = (x: number) =>
  slab(x, 84, 150, 230, WOOD, 3) +
  box(x + 9, 93, 132, 212, 0, '#ffe9b4') +
  stroke(
    repeat(4, (i) => `M${x + 22 + i * 35} 93v212`) +
      repeat(6, (i) => `M${x + 9} ${110 + i * 36}h132`),
    '#d8a468',
    3,
  );

/**
 * The window and pillar are given for the left half and mirrored about 500, the middle. The
 * fretwork repeats every 100 units, so ten pieces fill the width.
 */
const wall = combine(
  1000,
  380,
  box(0, 0, 1000, 380, 0, darker(LACQUER, 0.16)),
  mirrored(
    500,
    lattice(182) +
      box(112, 0, 54, 380, 0, LACQUER) +
      box(120, 0, 10, 380, 0, lighter(LACQUER, 0.16)),
  ),
  couplet('书山有路', 56, 96, 40, PAPER, '#3a2418') +
    couplet('学海无涯', 944, 96, 40, PAPER, '#3a2418'),
  box(0, 0, 1000, 62, 0, '#246a68') + box(0, 58, 1000, 6, 0, GOLD),
  repeat(10, (i) =>
    stroke(
      `M${i * 100 + 14} 44V16h30v16H${i * 100 + 30}M${i * 100 + 86} 16v28H${i * 100 + 56}V28h14`,
      '#58a494',
      4,
    ),
  ),
);

/** A pale landscape in ink, which shows as the tiles go. */
const landscape = [
  faint(0.5, disc(660, 130, 44, '#e8a078')),
  faint(
    0.14,
    shape(
      'M206 400L290 250Q312 214 334 254L390 340L470 200Q494 164 516 204L600 350L680 270Q700 250 720 280L794 380V470H206Z',
      INK,
    ),
  ),
  faint(
    0.2,
    shape(
      'M206 470V420Q260 330 310 400T420 430Q480 470 540 470ZM560 470Q660 440 700 380T794 420V470Z',
      INK,
    ),
  ),
  faint(
    0.4,
    stroke('M250 500h110M420 530h150M620 496h120M300 552h60M640 548h70', INK, 3),
    shape('M450 496q46 22 96-4q-14 24-48 24t-48-20ZM486 500q12-30 28 0Z', INK),
    stroke(
      'M300 120q10-10 18 2q8-12 18-2M350 90q8-8 14 2q6-10 14-2M362 142q8-8 14 2q6-10 14-2',
      INK,
      3,
    ),
  ),
];

/**
 * Its parts are drawn around their own origin, and `at` sets them down on the desk.
 */
const inkstone = at(
  258,
  640,
  1,
  shadow(2, 8, 52, 40),
  slab(-46, -36, 92, 74, '#4c4a58', 20) +
    oval(0, 6, 34, 23, '#383644') +
    oval(0, -18, 26, 9, '#16141c'),
  stroke('M-14-20q8-3 16-2', '#8c8ca4', 2.5),
);

/**
 * The handle leans 8 units to the left on its way down, so the tip is drawn to the left of `x` as
 * well.
 */
const brush = (x: number, colour: string) =>
  rod(`M${x} 596l-8 62`, colour, 7) + inked(`M${x - 14} 656q-5 18 2 32q12-12 10-30Z`, '#2c2830');

/**
 * The sheet runs from x = 206 to 794, and the hills of `landscape` are cut off at the same edges,
 * so the two must change together. The start of each line of grain is (i * 370) % 900, which gives
 * 0, 370, 740, 210 and so on, and keeps the lines from forming columns.
 */
const desk = combine(
  1000,
  1004,
  box(0, 0, 1000, 1004, 0, WOOD),
  box(0, 0, 1000, 10, 0, lighter(WOOD, 0.25)),
  stroke(
    repeat(16, (i) => `M${(i * 370) % 900} ${50 + i * 48}q70 -8 150 0t130 0`),
    darker(WOOD, 0.12),
    3,
  ),
  box(200, 26, 604, 560, 6, darker(WOOD, 0.25)) +
    box(198, 20, 604, 560, 6, '#c8a868') +
    box(206, 28, 588, 544, 2, PAPER),
  ...landscape,
  inkstone,
  slab(700, 612, 86, 14, '#8fd0b4', 7) +
    brush(722, '#d8b070') +
    brush(748, LACQUER) +
    brush(774, '#d8b070'),
  // For wide screens: books and a cup of tea.
  repeat(3, (i) =>
    slab(30 + i * 8, 200 - i * 14, 120, 160, ['#3c5c8c', '#8c5c3c', '#34547c'][i] as string, 4),
  ),
  box(130, 186, 24, 90, 0, PAPER) + stroke('M58 172v160', PAPER, 2),
  spot(900, 300, 58, '#dce8ec') + spot(900, 296, 38, '#f8fcfc') + disc(900, 296, 30, '#b8b858'),
  box(0, 812, 1000, 192, 0, darker(WOOD, 0.34)) + box(0, 806, 1000, 8, 0, lighter(WOOD, 0.14)),
  box(0, 822, 1000, 3, 0, '#ab7425'),
);

/** The crown prince's study. The two people stand between its wall and the desk. */
export default pictures({ wall, desk });
