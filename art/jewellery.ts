import { centred } from './drawing';
import { inked, spot } from './map';
import { box, disc, oval, repeat, stroke } from './shapes';

/** A show-off's gold chain, as it hangs on a chest. */
export const thickChain = centred(
  96,
  70,
  repeat(9, (i) => spot(-36 * Math.cos(i * 0.393), -22 + 44 * Math.sin(i * 0.393), 8, '#f0c040')),
);

/** A money toad with a coin in its mouth. */
export const goldenToad = centred(
  110,
  100,
  oval(0, 38, 50, 9, '#c89830'),
  inked('M-46 34Q-52-22 0-22T46 34Z', '#f0c040'),
  spot(-20, -24, 14, '#f0c040') + spot(20, -24, 14, '#f0c040'),
  disc(-20, -25, 6, '#c82c30') + disc(20, -25, 6, '#c82c30'),
  stroke('M-28 0Q0 12 28 0', '#8c6010', 4),
  spot(0, 14, 13, '#ffe890') + box(-4, 10, 8, 8, 0, '#8c6010'),
);
