/*
 * Draws the small pictures of the dialogue box. The name plate is sliced so that it can widen for
 * a long name while its round ends keep their form.
 */
import { combine, pictures } from '../../../../art/drawing';
import { box, shape, stroke } from '../../../../art/shapes';
import { soupPot } from '../../../../art/soup-pot';
import { CREAM, ORANGE, sliced } from '../../../../art/ui';

export default pictures({
  /** Takes the speaker's colour. */
  namePlate: sliced(
    combine(80, 68, box(0, 0, 80, 68, 34, CREAM), box(4, 4, 72, 60, 30, '#fff')),
    36,
    33,
    36,
    33,
  ),
  soup: soupPot(),
  next: combine(32, 28, shape('M5 6H27L16 22Z', ORANGE), stroke('M5 6H27L16 22Z', ORANGE, 7)),
});
