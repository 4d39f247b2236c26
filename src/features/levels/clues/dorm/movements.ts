/*
 * Defines the level's own poses as keyframes, which the scenes loop. The keys are seconds within
 * `length`, and the later ones name only what changes. The last key comes before the end, which
 * leaves time to return to the first.
 */
import type { Movement } from '../../../../people/movement';

/** Keeps what is in the far hand out of everybody's reach. */
export const holdAloft: Movement = {
  length: 1.2,
  keys: {
    0: { far: [102, 4], farHand: 'fist', near: [-30, -66], nearHand: 'fist', lean: -2 },
    0.6: { far: [100, 14], head: -3, lean: 0 },
  },
};

/**
 * The eyes go from 0.2 to 1 in 1.8 seconds, as along a line of print, and have the remaining 0.8
 * to come back.
 */
export const read: Movement = {
  length: 2.6,
  keys: {
    0: { near: [26, -58], far: [66, -56], twist: 12, head: 8, look: [0.2, -1] },
    1.8: { near: [27, -56], head: 10, look: [1, -1] },
  },
};

/**
 * Names no food, so it serves for walnuts and melon alike.
 */
export const nibble: Movement = {
  length: 1.5,
  keys: {
    0: { near: [50, -46], twist: 14, far: [46, -78], lean: -4 },
    0.5: { near: [30, -8], head: 3, speaks: true },
    1: { near: [34, -14], lean: -3 },
  },
};

/** Presses both hands to his ears. */
export const coverEars: Movement = {
  length: 0.9,
  keys: {
    0: { near: [-22, 30], nearHand: 'open', far: [52, 34], farHand: 'open', head: 4, lean: 2 },
    0.45: { head: -5, lean: -3 },
  },
};

/** Keeps his weight off the near leg. */
export const favourLeg: Movement = {
  length: 1.4,
  keys: {
    0: { near: [-26, -68], nearHand: 'fist', nearFoot: [-14, 6], nearHeel: 20, lean: 2 },
    0.7: { nearFoot: [-16, 14], nearHeel: 30, hip: [3, -2], lean: 4 },
  },
};

export const inspect: Movement = {
  length: 2.6,
  keys: {
    0: { near: [84, -30], twist: 28, tilt: 26, lean: 5, far: [40, -74] },
    1.3: { near: [88, -42], tilt: 44, lean: 10, head: 3 },
  },
};

/**
 * One stroke takes 0.4 seconds, which makes 2.5 in a second.
 */
export const fanHard: Movement = {
  length: 0.4,
  keys: {
    0: { near: [76, -24], twist: 28, tilt: 16, lean: 2 },
    0.2: { near: [84, -50], tilt: 72, lean: 8 },
  },
};
