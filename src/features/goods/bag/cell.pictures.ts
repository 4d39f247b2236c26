/*
 * Draws a rounded frame, a thin yellow line over a broad orange one, sliced 24 units in from each
 * side.
 */
import { combine, pictures } from '../../../../art/drawing';
import { stroke } from '../../../../art/shapes';
import { ORANGE, sliced } from '../../../../art/ui';

const outline = 'M20 5H36Q51 5 51 20V36Q51 51 36 51H20Q5 51 5 36V20Q5 5 20 5Z';
const frame = combine(56, 56, stroke(outline, ORANGE, 10), stroke(outline, '#fff07a', 4));

export default pictures({ chosen: sliced(frame, 24, 24, 24, 24) });
