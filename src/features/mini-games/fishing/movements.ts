import type { Key, Movement } from '../../../people/movement';

const GRIP: Key = {
  nearHand: 'fist',
  farHand: 'fist',
  nearFoot: [-12, 0],
  farFoot: [16, 0],
  twist: 14,
};

export const holdRod: Movement = {
  length: 2.6,
  keys: {
    0: { ...GRIP, near: [40, -66], far: [66, -46], tilt: -36, look: [1, 0] },
    1.3: { hip: [0, -3], lean: 2, tilt: -33 },
  },
};

/** Back over the shoulder, and forward with a snap. */
export const castOut: Movement = {
  length: 1.3,
  keys: {
    0: { ...GRIP, near: [40, -66], far: [66, -46], tilt: -36, lean: 0, hip: [0, 0] },
    0.4: { near: [-62, -30], far: [60, -30], tilt: -92, lean: -6, hip: [-8, -6] },
    0.48: { near: [-64, -28], tilt: -98, lean: -7 },
    0.66: { near: [62, -40], far: [80, -30], tilt: -16, lean: 13, hip: [10, -10] },
    1.28: { near: [46, -66], far: [72, -50], tilt: -26, lean: 7, hip: [4, -6] },
  },
};

export const watchFloat: Movement = {
  length: 1,
  keys: {
    0: {
      ...GRIP,
      near: [46, -66],
      far: [72, -50],
      tilt: -26,
      lean: 7,
      hip: [4, -6],
      look: [1, -1],
    },
    0.5: { lean: 10, head: 6 },
  },
};

/** The fish drags him forward, and he heaves back. */
export const tug: Movement = {
  length: 0.5,
  keys: {
    0: { ...GRIP, near: [62, -52], far: [86, -38], tilt: -30, lean: 12, hip: [8, -14], farHeel: 0 },
    0.25: { near: [42, -56], far: [66, -30], tilt: -52, lean: -12, hip: [-14, -18], farHeel: -20 },
  },
};

export const raiseRod: Movement = {
  length: 0.7,
  glide: 0.12,
  keys: {
    0: {
      ...GRIP,
      near: [56, -48],
      far: [76, -20],
      tilt: -58,
      lean: -7,
      hip: [-6, -4],
      look: [1, 0],
    },
    0.35: { tilt: -54, hip: [-6, -9] },
  },
};
