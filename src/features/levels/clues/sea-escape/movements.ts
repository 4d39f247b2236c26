import type { Movement } from '../../../../people/movement';

/** Looks up at the phone on its stick. */
export const selfie: Movement = {
  length: 2,
  keys: {
    0: { far: [92, -24], tilt: 12, near: [-26, -64], nearHand: 'fist', head: -6, look: [1, 0.6] },
    1: { far: [94, -18], head: -2, lean: 4 },
  },
};

/** Rows with both arms to keep the balance. */
export const teeter: Movement = {
  length: 0.9,
  keys: {
    0: { near: [-92, 10], far: [90, -40], nearHand: 'open', farHand: 'open', lean: 5 },
    0.45: { near: [-86, -44], far: [96, 14], lean: -5, look: [0.5, -1] },
  },
};

export const aimHigh: Movement = {
  length: 1,
  keys: { 0: { far: [108, -8], head: -8, look: [0.8, 1] }, 0.5: { far: [108, -12] } },
};
