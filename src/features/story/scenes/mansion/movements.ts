/** What only this scene's people do. */
import type { Movement } from '../../../../people/movement';

/** The phone is in the far hand, which leaves the near one free for a slap. */
export const stream: Movement = {
  length: 2.4,
  keys: {
    0: { far: [98, -34], farHand: 'fist', near: [-26, -68], nearHand: 'fist', lean: 1 },
    1.2: { far: [100, -28], head: 3, lean: 3 },
  },
};
/** Begins with the impact. Then she glares at him, with the phone held low. */
export const slapOnCamera: Movement = {
  length: 2.5,
  keys: {
    0: { near: [84, 6], nearHand: 'open', far: [20, -84], farHand: 'fist', lean: 14, head: -14 },
    0.01: { twist: 32, hip: [12, -8] },
    0.4: { near: [72, -26], lean: 12, head: -12, twist: 30, hip: [12, -6] },
    0.8: { near: [-24, -66], nearHand: 'fist', twist: 0, lean: 4, head: 2, hip: [0, 0] },
    1.5: { lean: 7, head: -2 },
    2.5: { lean: 4 },
  },
};

/** Shows off what is in the hand. */
export const flaunt: Movement = {
  length: 0.9,
  keys: {
    0: { near: [76, -34], twist: 28, tilt: 14, far: [40, -74], lean: -3, head: -3 },
    0.45: { near: [80, -24], tilt: 34, lean: -1, head: 1 },
  },
};
/** Two snips, and the shirt is off. */
export const cutShirt: Movement = {
  length: 0.8,
  moments: { cut: 0.46 },
  keys: {
    0: { near: [44, -62], twist: 22, tilt: 100, lean: 10, head: -6, hip: [0, -10] },
    0.15: { near: [64, -66], tilt: 98, lean: 15, head: -11, hip: [4, -16] },
    0.3: { near: [42, -66], tilt: 104, lean: 12 },
    0.46: { near: [68, -64], tilt: 96, lean: 17, head: -12, hip: [6, -18] },
  },
};

export const wince: Movement = {
  length: 0.8,
  keys: {
    0: { mood: 'hurt', nearHand: 'fist', farHand: 'fist' },
    0.15: { lean: -9, head: -8, nearFoot: [-4, 26], far: [60, -40] },
    0.45: { lean: -4, nearFoot: [-2, 16] },
  },
};
export const explain: Movement = {
  length: 2.4,
  keys: {
    0: { near: [-46, -74], nearHand: 'point', far: [58, -62], farHand: 'open', head: -5 },
    1.2: { near: [-52, -72], far: [64, -54], head: -2 },
  },
};
export const plead: Movement = {
  length: 1,
  keys: {
    0: { near: [6, -64], far: [86, -24], farHand: 'open', lean: 4, head: -3 },
    0.5: { far: [94, -14], lean: 7, head: 0 },
  },
};
export const freeze: Movement = {
  length: 0.18,
  keys: {
    0: { near: [-34, -80], far: [46, -76], nearHand: 'fist', farHand: 'fist', head: 4 },
    0.09: { hip: [2, 0], head: 5 },
  },
};
export const vow: Movement = {
  length: 2,
  keys: {
    0: { near: [-30, -80], nearHand: 'fist', far: [66, -22], farHand: 'fist', lean: -3, head: -4 },
    1: { far: [68, -14], head: -6 },
  },
};
export const waveGoodbye: Movement = {
  length: 0.8,
  keys: {
    0: { near: [-24, -68], nearHand: 'fist', far: [72, 6], farHand: 'open', head: -5, lean: -3 },
    0.4: { far: [84, -10], head: -2 },
  },
};
/** For two who face each other. */
export const holdHands: Movement = {
  length: 2.4,
  keys: {
    0: { near: [58, -60], far: [78, -56], twist: 22, head: 1 },
    1.2: { lean: 2, head: 4 },
  },
};
