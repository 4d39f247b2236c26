import { darker } from '../../../../art/colour';
import { combine, pictures } from '../../../../art/drawing';
import { box, disc, stroke } from '../../../../art/shapes';
import { CREAM, RIM, RIM_SHADE, sliced } from '../../../../art/ui';

const slip = combine(
  48,
  48,
  box(0, 4, 48, 44, 12, RIM_SHADE),
  box(0, 0, 48, 44, 12, RIM),
  box(3, 3, 42, 38, 9, CREAM),
);

export default pictures({
  slip: sliced(slip, 16, 16, 16, 18),
  /** Points down. */
  arrow: combine(
    44,
    44,
    disc(22, 22, 22, darker(RIM, 0.15)),
    stroke('M12 18L22 28L32 18', '#fff', 6),
  ),
});
