/*
 * Draws the two backgrounds of the tool bar: the cell behind each tool, 136 square, and the frame
 * that marks the chosen one, 16 larger each way.
 */
import { combine, pictures } from '../../../../art/drawing';
import { slab } from '../../../../art/map';
import { box, shape, stroke } from '../../../../art/shapes';

/**
 * Stroked twice on the same path, 13 wide in brown and 8 in yellow, which leaves a brown edge of
 * 2.5 on both sides.
 */
const FRAME = 'M26 8H126q18 0 18 18V126q0 18-18 18H26q-18 0-18-18V26q0-18 18-18Z';

export default pictures({
  cell: combine(
    136,
    136,
    slab(2, 2, 132, 132, '#a8703c', 16),
    box(7, 7, 122, 122, 12, '#fff3d8'),
    shape('M7 99H129v18q0 12-12 12H19q-12 0-12-12Z', '#7a4c2c'),
  ),
  chosen: combine(152, 152, stroke(FRAME, '#b8500c', 13), stroke(FRAME, '#ffd83c', 8)),
});
