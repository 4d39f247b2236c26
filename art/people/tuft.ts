import { centred } from '../drawing';
import { repeat, stroke } from '../shapes';

/** A tuft of hair, as under the arms. */
export const tuftOfHair = centred(
  70,
  60,
  stroke(
    repeat(
      9,
      (i) => `M${-20 + i * 5} -16q${(i - 4) * 7} 14 ${(i - 4) * 2} 22t${i % 2 ? 5 : -5} 16`,
    ),
    '#2c2428',
    4,
  ),
);
