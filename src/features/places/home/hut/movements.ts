import type { Movement } from '../../../../people/movement';

/** A hand on the belly, and deep breaths. */
export const holdBelly: Movement = {
  length: 1.1,
  keys: {
    0: { near: [22, -62], far: [52, -58], nearHand: 'open', farInFront: true, lean: -7, head: 2 },
    0.55: { lean: -3, head: 7 },
  },
};

/** Hands at the head, hopping from foot to foot. */
export const panic: Movement = {
  length: 0.5,
  keys: {
    0: {
      near: [-34, 14],
      far: [66, 16],
      nearHand: 'open',
      farHand: 'open',
      head: -3,
      nearFoot: [0, 14],
      farFoot: [0, 0],
    },
    0.25: { head: 3, hip: [0, -3], nearFoot: [0, 0], farFoot: [0, 14] },
  },
};

/** Rocks who is carried. */
export const rock: Movement = {
  length: 2.2,
  keys: {
    0: { lean: -3, head: 8, look: [0.6, -0.8] },
    1.1: { lean: 3, head: 11 },
  },
};

export const hammer: Movement = {
  length: 0.32,
  keys: {
    0: {
      near: [66, 6],
      far: [84, 24],
      twist: 22,
      nearHand: 'fist',
      tilt: 50,
      head: -10,
      look: [0.5, 1],
    },
    0.2: { near: [40, 26], tilt: -20 },
  },
};
