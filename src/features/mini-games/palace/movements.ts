import type { Movement } from '../../../people/movement';

/** Hands folded, swaying a little under the veil. */
export const demure: Movement = {
  length: 2.6,
  keys: {
    0: { near: [10, -62], far: [26, -60], farInFront: true, head: 4, lean: -1 },
    1.3: { near: [12, -58], far: [28, -56], head: -2, lean: 2 },
  },
};

/** Both hands take the veil by its hem, and fling it up. */
export const unveil: Movement = {
  length: 0.8,
  keys: {
    0: { near: [10, -62], far: [26, -60] },
    0.35: { near: [-46, -4], far: [62, -2], head: 6, hip: [0, -8] },
    0.6: {
      near: [-84, 34],
      far: [86, 36],
      head: -6,
      hip: [0, 0],
      nearHand: 'open',
      farHand: 'open',
    },
  },
};

/** A court dance: the arms rise in turn, stretched wide, and the body follows. */
export const sway: Movement = {
  length: 1.2,
  keys: {
    0: { near: [-88, 30], far: [84, -50], nearHand: 'open', farHand: 'open', lean: 6, head: 5 },
    0.3: { near: [-92, -12], far: [96, -12], hip: [0, -8] },
    0.6: { near: [-78, -56], far: [90, 32], hip: [0, 0], lean: -6, head: -5 },
    0.9: { near: [-92, -12], far: [96, -12], hip: [0, -8] },
  },
};

export const pluck: Movement = {
  length: 0.36,
  keys: {
    0: { near: [4, -58], far: [66, -16], head: 5, nearHand: 'open' },
    0.18: { near: [16, -72], far: [66, -20], head: 7 },
  },
};

export const blowFlute: Movement = {
  length: 1.2,
  keys: {
    0: { near: [46, -4], far: [80, -10], twist: 18, farInFront: true, lean: -4, head: 3 },
    0.6: { near: [48, -2], far: [82, -6], lean: 5 },
  },
};

export const flourish: Movement = {
  length: 0.9,
  keys: {
    0: { near: [-80, 6], far: [60, -50], farHand: 'open', lean: -4, head: -4 },
    0.45: { near: [-60, -50], far: [86, 14], lean: 5, head: 4 },
  },
};
