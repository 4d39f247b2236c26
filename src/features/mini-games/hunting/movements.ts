import type { Key, Movement } from '../../../people/movement';

const BRACED: Key = { nearFoot: [-16, 0], farFoot: [20, 0], nearHand: 'fist', farHand: 'fist' };
const SHOULDERED: Key = { ...BRACED, near: [44, -44], far: [88, -22], twist: 16, tilt: -20 };

/** He scans the bushes, the tool at the ready. */
export const lurk: Movement = {
  length: 3,
  keys: {
    0: {
      ...BRACED,
      near: [36, -66],
      far: [74, -54],
      twist: 12,
      tilt: -10,
      lean: 3,
      look: [1, 0.3],
    },
    1.5: { hip: [0, -5], near: [38, -62], lean: 7, tilt: -15, look: [0.4, 0] },
  },
};

export const aim: Movement = {
  length: 0.8,
  keys: {
    0: { ...SHOULDERED, hip: [0, -12], lean: 5, head: 4, look: [1, 0.4] },
    0.4: { tilt: -26, far: [86, -16] },
  },
};

export const recoil: Movement = {
  length: 0.5,
  glide: 0.04,
  keys: {
    0: { ...SHOULDERED, hip: [-12, -8], lean: -9, head: -5, tilt: -36 },
    0.45: { hip: [0, -10], lean: 2, head: 0, tilt: -22 },
  },
};

/** The arm circles behind the head. */
export const twirl: Movement = {
  length: 0.36,
  keys: {
    0: { ...BRACED, near: [-84, 40], far: [80, -30], hip: [-6, -6], lean: -5, look: [1, 0.4] },
    0.18: { near: [-66, 52], lean: -2 },
  },
};

/** A throw, and a heave on the rope. */
export const fling: Movement = {
  length: 0.8,
  glide: 0.08,
  keys: {
    0: { ...BRACED, near: [84, -14], far: [-10, -70], twist: 22, hip: [12, -10], lean: 16 },
    0.4: { near: [76, -30], far: [80, -34], twist: 20, hip: [10, -10], lean: 12 },
    0.6: { near: [26, -56], far: [50, -46], hip: [-12, -14], lean: -11 },
    0.78: { lean: -8 },
  },
};
