import { combine, pictures } from '../../../../art/drawing';
import { rod, slab } from '../../../../art/map';
import { box } from '../../../../art/shapes';

export default pictures({
  /** A board on a stake; the board's middle is that of the picture. */
  sign: combine(
    156,
    84,
    rod('M78 50V80', '#a8703c', 8),
    slab(2, 20, 152, 44, '#c8904c', 8),
    box(7, 25, 142, 34, 5, '#fff3da'),
  ),
});
