import type { Movement } from '../../../people/movement';

const OPEN = { nearHand: 'open', farHand: 'open' } as const;

/** Both hands spread above the table: nothing up his sleeves. */
export const present: Movement = {
  length: 1.6,
  keys: {
    0: { ...OPEN, near: [-84, -44], far: [88, -40], head: -2 },
    0.8: { near: [-88, -32], far: [92, -30], head: 3 },
  },
};

/** The hands cross and part, faster than the eye. */
export const whirl: Movement = {
  length: 0.36,
  glide: 0.1,
  keys: {
    0: { ...OPEN, near: [-88, -50], far: [92, -46], lean: -4, farInFront: true },
    0.18: { near: [30, -58], far: [-6, -44], lean: 5 },
  },
};
