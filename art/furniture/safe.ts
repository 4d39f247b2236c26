import { combine, type Drawing } from '../drawing';
import { rod, slab, spot } from '../map';
import { box, repeat } from '../shapes';

const STEEL = '#7c8898';

/** A safe with a keypad, 150 × 170; the open one shows an empty shelf and its door from the side. */
export const safe = (isOpen: boolean): Drawing =>
  combine(
    190,
    170,
    slab(34, 150, 24, 16, '#4c5464', 3) + slab(132, 150, 24, 16, '#4c5464', 3),
    slab(22, 4, 146, 152, STEEL, 12),
    isOpen
      ? box(36, 18, 118, 124, 6, '#343844') + slab(160, 10, 26, 142, '#a8b4c4', 6)
      : slab(36, 18, 118, 124, '#a8b4c4', 6) +
          box(50, 32, 54, 18, 3, '#58d878') +
          repeat(9, (i) =>
            box(50 + (i % 3) * 19, 60 + Math.floor(i / 3) * 22, 15, 16, 3, '#4c5464'),
          ) +
          rod('M130 64v44', '#f0c040', 7) +
          spot(130, 86, 11, '#f0c040'),
  );
