import type { Movement } from '../../../people/movement';

/** Off the floor, and so without a shadow. */
const ALOFT = { level: 30 };

/** Upside down in the bin: only the legs show, and they pedal. */
export const burrow: Movement = {
  length: 0.26,
  glide: 0.1,
  stance: ALOFT,
  keys: {
    0: {
      near: [-10, -80],
      far: [30, -80],
      nearFoot: [58, 30],
      farFoot: [-54, 8],
      farHeel: 40,
      nearHeel: 0,
    },
    0.13: { nearFoot: [-46, 8], farFoot: [48, 34], farHeel: 0, nearHeel: 40 },
  },
};

/** Both arms up, under what he has found. */
export const showOff: Movement = {
  length: 0.6,
  glide: 0.08,
  keys: {
    0: {
      near: [-88, 30],
      far: [86, 30],
      nearHand: 'open',
      farHand: 'open',
      head: -5,
      look: [0, 1],
    },
    0.3: { near: [-82, 42], far: [82, 40], head: -8 },
  },
};

export const warmHands: Movement = {
  length: 0.8,
  keys: {
    0: { near: [58, -44], far: [80, -36], twist: 18, nearHand: 'open', farHand: 'open', lean: 7 },
    0.4: { near: [68, -38], far: [72, -42], lean: 9 },
  },
};
