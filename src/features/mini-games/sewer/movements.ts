/*
 * Gives the sewer's worker two movements on one shared grip: holding the tool at rest, and working
 * it.
 */
import type { Key, Movement } from '../../../people/movement';

/** One stroke of the tool, down and up again. */
export const STROKE_SECONDS = 0.5;

const GRIP: Key = {
  nearHand: 'fist',
  farHand: 'fist',
  twist: 26,
  nearFoot: [-16, 0],
  farFoot: [14, 0],
};

export const holdUpright: Movement = {
  length: 2.4,
  keys: {
    0: { ...GRIP, near: [76, -50], far: [88, -18], lean: 2, look: [0.8, -0.6] },
    1.2: { hip: [0, -4], head: 5 },
  },
};

/**
 * He bends deepest at half a stroke, 0.25 seconds, just when the scene's tool ends its way down
 * and hits the clog. Both take their timing from STROKE_SECONDS.
 */
export const plunge: Movement = {
  length: STROKE_SECONDS,
  keys: {
    0: {
      ...GRIP,
      near: [72, -44],
      far: [82, -18],
      lean: 8,
      hip: [-4, -8],
      head: -4,
      look: [1, -1],
    },
    [STROKE_SECONDS / 2]: { near: [66, -48], far: [78, -26], lean: 20, hip: [-12, -30], head: -14 },
  },
};
