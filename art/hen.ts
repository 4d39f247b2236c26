import { centred } from './drawing';
import { inked, rod } from './map';
import { disc } from './shapes';

/** A white hen, facing right. */
export const hen = centred(
  120,
  116,
  rod('M-8 34V52h9M12 34V52h9', '#f0a030', 4),
  inked('M22-40q-4-16 6-12q6-8 10 2q8 0 4 10Z', '#e8403c'),
  inked('M-54-22Q-30-4 8-12Q10-44 32-44Q52-42 48-14Q52 40 0 40Q-50 38-54-22Z', '#fff4dc'),
  inked('M47-32l11 6l-11 6Z', '#f0a030') + disc(36, -30, 3, '#3c2420'),
  inked('M-26 2Q0-2 18 6Q4 34-26 2Z', '#e8c48c'),
);
