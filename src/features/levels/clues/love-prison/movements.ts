import type { Movement } from '../../../../people/movement';
import { into, sitUp } from '../../../../people/movements/basics';

/** On the floor, with the knees drawn up. */
export const huddle = into({
  ...sitUp.stance,
  nearFoot: [96, 12],
  farFoot: [116, 16],
  nearHeel: -10,
  farHeel: -10,
  lean: 4,
  near: [34, -58],
  far: [70, -56],
});

/** The head sinks slowly, and jerks up again. */
export const nodOff: Movement = {
  length: 3.2,
  keys: { 0: { head: -2, lean: 0 }, 2.6: { head: 13, lean: 6 }, 2.85: { head: -5, lean: -1 } },
};

export const yawn: Movement = {
  length: 1.8,
  keys: {
    0: { near: [4, -76], far: [44, -74], mood: 'sleeping', nearHand: 'fist', farHand: 'fist' },
    0.5: { near: [-84, 30], far: [88, 30], head: -10, lean: -6, speaks: true },
    1.3: { near: [-88, 36], far: [92, 36], head: -12, lean: -8 },
  },
};

/** Both hands thrown up. */
export const despair: Movement = {
  length: 1.2,
  keys: {
    0: { near: [-86, 24], far: [92, 24], nearHand: 'open', farHand: 'open', head: -4, lean: -2 },
    0.6: { near: [-88, 12], far: [94, 12], head: 4, lean: 2 },
  },
};

/** Stooping, a finger at the lips, with a look over the shoulder. */
export const sneak: Movement = {
  length: 2.8,
  keys: {
    0: { near: [24, 0], nearHand: 'point', lean: 8, hip: [0, -8], look: [0.6, 0] },
    1.2: { lean: 9, hip: [0, -11], look: [0.6, 0] },
    1.5: { lean: 4, look: [-1, 0] },
    2.4: { near: [24, 2], lean: 4, hip: [0, -6], look: [-1, 0] },
  },
};
