/** What only this scene's people do. */
import type { Movement } from '../../../../people/movement';

/** Holds out what is in the far hand. */
export const present: Movement = {
  length: 2.4,
  keys: {
    0: { far: [96, -44], farHand: 'fist', near: [-26, -70], nearHand: 'fist', lean: -2 },
    1.2: { far: [98, -36], head: -3 },
  },
};

export const reachUp: Movement = {
  length: 0.9,
  keys: {
    0: { far: [100, -14], farHand: 'open', near: [-6, -70], head: -6, lean: 3 },
    0.45: { far: [100, 0], lean: 6, nearHeel: 14, farHeel: 14 },
  },
};

/** She hesitates, and her hands shake, before she pulls. */
export const tearUp: Movement = {
  length: 1.5,
  moments: { rip: 0.9 },
  keys: {
    0: { near: [30, -44], far: [70, -40], nearHand: 'fist', farHand: 'fist', twist: 16, head: 8 },
    0.3: { near: [33, -40], far: [68, -44] },
    0.45: { near: [29, -45], far: [72, -39] },
    0.6: { near: [33, -40], far: [68, -44] },
    0.8: { near: [30, -44], far: [70, -40], twist: 16, head: 8 },
    0.95: { near: [-60, -56], far: [98, -16], twist: 0, head: -6, lean: -4 },
    1.5: { near: [-50, -70], far: [84, -50], head: 6 },
  },
};
