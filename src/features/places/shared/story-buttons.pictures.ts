/*
 * Draws the notebook, task and bag icons that story-buttons.ts puts on its buttons. Repeated
 * details are spaced by the same 18 units, such as the notebook's rings at y 20, 38, 56 and 74,
 * and the task list shows two ticked lines and a dot for the third.
 */
import { darker } from '../../../../art/colour';
import { pictures } from '../../../../art/drawing';
import { emoji, GOLD, icon, RED, WHITE, WOOD } from '../../../../art/goods/kit';
import { box, disc, mirrored, repeat, shape, stroke } from '../../../../art/shapes';

/**
 * The bag's pockets are darkened from CANVAS and follow a change to it, but its flap has a fixed
 * lighter green that must be adjusted by hand.
 */
const [LEATHER, CANVAS, STRAP] = ['#b8543c', '#78ac5c', '#a8683a'];

// Each looks like the screen that it opens.
export default pictures({
  notebook: icon(
    [box(20, 12, 68, 84, 7, WHITE)],
    [box(14, 5, 70, 84, 7, LEATHER)],
    box(32, 16, 42, 16, 3, WHITE),
    emoji('deciduous-tree', 53, 60, 42),
    repeat(4, (i) => stroke(`M8 ${20 + i * 18}h14`, GOLD, 5)),
  ),
  task: icon(
    [box(12, 10, 76, 86, 9, WOOD)],
    box(20, 20, 60, 68, 4, WHITE),
    [box(34, 3, 32, 20, 6, GOLD)],
    repeat(3, (i) => stroke(`M46 ${38 + i * 18}h26`, '#b9a58c', 5)),
    repeat(2, (i) => stroke(`M26 ${37 + i * 18}l5 6l8 -11`, RED, 4.5)),
    disc(32, 74, 4, '#b9a58c'),
  ),
  bag: icon(
    stroke('M38 18Q38 4 50 4T62 18', STRAP, 6),
    [mirrored(50, box(4, 54, 16, 34, 7, darker(CANVAS, 0.25)))],
    [shape('M14 46Q14 14 44 14H56Q86 14 86 46V84Q86 96 74 96H26Q14 96 14 84Z', CANVAS)],
    [shape('M14 46Q14 14 44 14H56Q86 14 86 46Q50 58 14 46Z', '#92c274')],
    [box(28, 66, 44, 24, 7, darker(CANVAS, 0.2))],
    mirrored(50, box(29, 20, 8, 40, 2, STRAP) + box(26, 44, 14, 10, 3, GOLD)),
  ),
});
