import type { Movement } from '../../../people/movement';

const OPEN = { nearHand: 'open', farHand: 'open' } as const;

/** Both hands spread above the table: nothing up his sleeves. */
export const present: Movement = {
  length: 1.6,
  keys: {
    0: { ...OPEN, near: [-70, -62], far: [72, -62], head: -2 },
    0.8: { near: [-76, -52], far: [78, -52], head: 3 },
  },
};

/** The hands cross and part, faster than the eye. */
export const whirl: Movement = {
  length: 0.36,
  glide: 0.1,
  keys: {
    0: { ...OPEN, near: [-74, -60], far: [76, -58], lean: -4, farInFront: true },
    0.18: { near: [30, -58], far: [-6, -44], lean: 5 },
  },
};
