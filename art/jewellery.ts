import { centred } from './drawing';
import { spot } from './map';
import { repeat } from './shapes';

/** A show-off's gold chain, as it hangs on a chest. */
export const thickChain = centred(
  96,
  70,
  repeat(9, (i) => spot(-36 * Math.cos(i * 0.393), -22 + 44 * Math.sin(i * 0.393), 8, '#f0c040')),
);
