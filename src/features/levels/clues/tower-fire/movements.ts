import type { Movement } from '../../../../people/movement';

/** Waves for help: unlike a greeting, it brings no smile. */
export const hail: Movement = {
  length: 0.5,
  keys: {
    0: { farHand: 'open', far: [80, 24], lean: 4, speaks: true },
    0.25: { far: [98, 0], lean: 7 },
  },
};
