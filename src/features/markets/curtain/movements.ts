import type { Movement } from '../../../people/movement';
import { idle, wave } from '../../../people/movements/basics';

const tapFoot: Movement = {
  length: 0.5,
  keys: {
    0: { farHeel: 0, farFoot: [0, 0] },
    0.25: { farHeel: 26, farFoot: [10, 10], hip: [-4, 0] },
  },
};

const sway: Movement = {
  length: 1,
  keys: {
    0: { hip: [-12, -4], lean: 5, nearHeel: 14 },
    0.5: { hip: [12, -4], lean: -5, nearHeel: 0 },
  },
};

const handsOnHips: Movement = {
  length: 1.2,
  keys: {
    0: {
      near: [-34, -66],
      far: [36, -66],
      nearHand: 'fist',
      farHand: 'fist',
      hip: [-6, 0],
      lean: 2,
    },
    0.6: { hip: [6, -4], lean: -3 },
  },
};

/** For each count of stakes: what shows of a candidate moves, first in a tease, then again and again. */
export const TEASES = [idle, tapFoot, sway, handsOnHips, wave];
