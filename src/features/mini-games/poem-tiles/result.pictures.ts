/*
 * Draws the backdrop of the result window and the two marked papers, one for each outcome. The
 * hall is painted from back to front: gold frame, wall, floor, rug, pillars, then the writing.
 */
import { rug } from '../../../../art/backdrops';
import { centred, combine, pictures } from '../../../../art/drawing';
import { GOLD } from '../../../../art/furniture/gold';
import { slab } from '../../../../art/map';
import { couplet, plaque } from '../../../../art/notices';
import { box, label, mirrored, stroke } from '../../../../art/shapes';

/**
 * Shared by the examination papers and both halves of the couplet.
 */
const PAPER = '#f6e8c4';

/** The examination paper, with the tutor's mark in red. */
const paper = (mark: string) =>
  centred(
    110,
    140,
    stroke('M-30-56L0-68L30-56', '#5a2c22', 2),
    slab(-44, -54, 88, 112, PAPER, 2),
    slab(-50, -58, 100, 9, GOLD, 4) + slab(-50, 54, 100, 9, GOLD, 4),
    label(mark, 0, 26, 64, '#d02c24'),
  );

/**
 * The hall is 516 wide, so its pillars mirror about 258, and the couplet stands at 66 and 516 - 66
 * = 450.
 */
export default pictures({
  hall: combine(
    516,
    416,
    slab(1, 1, 514, 414, GOLD, 10),
    box(8, 8, 500, 290, 4, '#2c6664') + box(8, 290, 500, 118, 4, '#b98a58'),
    box(8, 250, 500, 42, 0, '#7c4230'),
    rug(258, 356, 440, '#b8382f', GOLD),
    mirrored(258, box(8, 8, 30, 296, 0, '#a8382e')),
    couplet('书山有路', 66, 40, 26, PAPER, '#3a2418') +
      couplet('学海无涯', 450, 40, 26, PAPER, '#3a2418'),
    plaque('储君宫', 258, 22, 30, '#3c1c1c'),
  ),
  top: paper('甲'),
  bottom: paper('丁'),
});
