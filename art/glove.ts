import { centred } from './drawing';
import { inked, slab } from './map';

/** A white glove, fingers up. */
export const glove = centred(
  60,
  66,
  inked(
    'M-14 20L-27-2q2-8 9-2l5 7V-22q4-7 8 0v16V-27q4-7 8 0v21V-24q4-7 8 0v20V-17q4-6 8 0V8L14 20Z',
    '#ffffff',
  ),
  slab(-16, 19, 32, 11, '#e4e8f4', 3),
);
