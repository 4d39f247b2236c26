import { centred } from '../drawing';
import { disc, repeat } from '../shapes';

/** To be fixed to the head, on cheeks and brow. */
export const pimples = centred(
  130,
  110,
  repeat(6, (i) =>
    disc([-20, -6, 50, 38, 4, 56][i] ?? 0, [26, 38, 30, -26, -22, 14][i] ?? 0, 4.5, '#e8484c'),
  ),
);
