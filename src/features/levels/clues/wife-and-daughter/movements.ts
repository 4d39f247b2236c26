import type { Movement } from '../../../../people/movement';

/** It looks like a slap, and comes down as a pat on the head. */
export const taishou: Movement = {
  length: 3,
  keys: {
    0: { near: [-20, -80], nearHand: 'open' },
    0.6: { near: [-70, 40], lean: -4 },
    1.8: { near: [-72, 44], lean: -4 },
    2.5: { near: [96, -8], twist: 30, lean: 12, mood: 'crying' },
    2.9: { near: [96, -16], twist: 30, lean: 12 },
  },
};

export const pat: Movement = {
  length: 0.9,
  keys: {
    0: { near: [96, -16], twist: 30, lean: 12, nearHand: 'open' },
    0.45: { near: [98, -6] },
  },
};

export const hideHands: Movement = {
  length: 2,
  keys: { 0: { near: [-34, -62], far: [-24, -66], lean: -3, head: 4 }, 1: { lean: -1, head: 7 } },
};

/** With a fan, though nobody else is hot. */
export const coolOff: Movement = {
  length: 0.5,
  keys: {
    0: { near: [60, -40], twist: 12, tilt: -16, head: -4 },
    0.25: { near: [64, -28], tilt: 18 },
  },
};

/** The violin is in the far hand. */
export const fiddle: Movement = {
  length: 1.2,
  keys: {
    0: { far: [52, -20], near: [34, -34], twist: 10, nearHand: 'fist', head: 6, farInFront: true },
    0.6: { near: [58, -8], lean: 5, head: 10 },
  },
};
