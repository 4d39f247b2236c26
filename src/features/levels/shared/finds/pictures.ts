import { combine, pictures } from '../../../../../art/drawing';
import { box, stroke } from '../../../../../art/shapes';

/** A loop as from a felt pen, whose end runs past its beginning. */
const LOOP = 'M78 11C40 2 9 28 9 62C9 94 36 112 63 111C94 110 113 86 111 57C109 30 88 15 56 21';

export default pictures({
  markSp: combine(120, 120, stroke(LOOP, '#fff', 11), stroke(LOOP, '#f0382e', 6)),
  slot: combine(
    114,
    86,
    box(0, 0, 114, 86, 14, '#c99a5e'),
    box(3, 3, 108, 80, 11, '#dcbc88'),
    // Darker than the white things that may lie in it.
    box(3, 7, 108, 76, 11, '#f4e2bc'),
  ),
  priceTag: combine(114, 26, box(0, 0, 114, 26, 8, '#a83428')),
});
