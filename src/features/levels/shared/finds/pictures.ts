import { combine, pictures } from '../../../../../art/drawing';
import { box, stroke } from '../../../../../art/shapes';

/** A loop as from a felt pen, whose end runs past its beginning. */
const LOOP = 'M78 11C40 2 9 28 9 62C9 94 36 112 63 111C94 110 113 86 111 57C109 30 88 15 56 21';

export default pictures({
  markSp: combine(120, 120, stroke(LOOP, '#fff', 11), stroke(LOOP, '#f0382e', 6)),
  slot: combine(
    92,
    80,
    box(0, 0, 92, 80, 18, '#c99a5e'),
    box(3, 3, 86, 74, 15, '#e8cfa4'),
    box(3, 8, 86, 69, 15, '#fffaf0'),
  ),
});
