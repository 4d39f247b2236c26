/** Blows and their answers. A blow lands at its moment 'impact', on somebody 150 units ahead. */
import type { Movement } from '../movement';
import { phone, scissors } from '../wardrobe/basics';
import { LYING, STANDING } from './basics';

/**
 * The pointing hand jabs from 76 to 98 ahead and down from 2 to -22, with the body leaning after
 * it. `speaks` belongs to the key, so whoever scolds needs no separate call of `speak`.
 */
export const scold: Movement = {
  length: 0.6,
  keys: {
    0: {
      speaks: true,
      near: [-24, -66],
      nearHand: 'fist',
      farHand: 'point',
      far: [76, 2],
      lean: 5,
      head: -2,
    },
    0.25: { far: [98, -22], lean: 10, head: -5 },
  },
};

/** A slap that ends at that height over the neck. */
const slapAt = (height: number, lean: number): Movement => ({
  length: 1.1,
  moments: { impact: 0.5 },
  keys: {
    0: { near: [-60, -60], nearHand: 'open' },
    0.18: { near: [-98, -4] },
    0.36: { near: [-86, 30], lean: -10, head: 4, twist: -4, hip: [-6, 0] },
    0.44: { near: [-20, -66] },
    0.5: { near: [84, height], lean, head: -lean / 2, twist: 32, hip: [16, -5], farHeel: 0 },
    0.75: { near: [70, height - 34], lean, head: -lean / 2, twist: 30, hip: [16, -5] },
    1.1: { near: [-20, -86] },
  },
});
/**
 * At the impact the hand is at [84, 34], and at 0.75 it has swept down to [70, 0]. The head turns
 * back by half the lean, here -7, to keep the face up. In slapAt the key at 0.5 and the moment
 * have to stay together, or the answer to the slap comes before or after the hand.
 */
export const slap = slapAt(34, 14);
/** For somebody who kneels or sits. */
export const slapDown = slapAt(8, 22);

/** Begins with the impact. */
export const struck: Movement = {
  length: 1.3,
  keys: {
    0: { mood: 'hurt', near: [-56, -60], far: [70, -40], nearHand: 'open', farHand: 'open' },
    0.1: { lean: -17, head: -14, hip: [-10, 0], look: [-3, 0] },
    0.45: { lean: -6, head: -2, hip: [-6, 0], near: [-10, 3], far: [44, -78], look: [-1, 0] },
    1.3: { lean: 0, head: 5, near: [-10, 3], far: [44, -78] },
  },
};
/**
 * `level: 0` follows the spread so that it replaces the level in LYING and the body ends on the
 * floor. The glide into that stance takes 0.45 seconds, as long as it is until 'impact'; at that
 * time the hips are at zero and the mood turns to dizzy. The 9 units at 0.58 are a small bounce,
 * gone by 0.72.
 */
export const fall: Movement = {
  length: 0.9,
  glide: 0.45,
  stance: { ...LYING, level: 0 },
  moments: { impact: 0.45 },
  keys: {
    0: { mood: 'shocked', near: [30, -20], far: [80, -10], nearHand: 'open', farHand: 'open' },
    0.25: { hip: [-20, 40], nearFoot: [-20, 70], farFoot: [-30, 90] },
    0.45: { mood: 'dizzy', hip: [0, 0], nearFoot: [-14, 50], farFoot: [-20, 64] },
    0.58: { hip: [0, 9] },
    0.72: { hip: [0, 0], nearFoot: [0, 0], farFoot: [0, 0], near: [-8, -84], far: [20, -86] },
    0.9: { near: [-8, -84], far: [20, -86] },
  },
};

/** Films with the phone held out. */
export const film: Movement = {
  length: 2.4,
  holds: phone(),
  keys: {
    0: { near: [72, -22], twist: 24, far: [50, -70], tilt: 6, lean: -2 },
    1.2: { near: [74, -14], tilt: 12, head: 3 },
  },
};
/**
 * The scissors are made once, when the module loads, and each use of the movement shares them.
 */
export const snip: Movement = {
  length: 0.36,
  holds: scissors(),
  keys: {
    0: { near: [52, -42], twist: 18, tilt: 55, lean: 7, head: -4 },
    0.18: { near: [66, -40], tilt: 70, lean: 9 },
  },
};

/**
 * The start of both fight and punch, so that a punch comes out of the guard without a jump.
 * Changing it moves both.
 */
const GUARD = {
  near: [24, -22],
  far: [66, -14],
  nearHand: 'fist',
  farHand: 'fist',
  nearFoot: [-16, 0],
  farFoot: [16, 0],
} as const;

/** Bobs with the fists up. */
export const fight: Movement = {
  length: 0.6,
  stance: STANDING,
  keys: {
    0: { ...GUARD, hip: [0, -6], lean: 5 },
    0.3: { hip: [3, -13], near: [28, -26], far: [70, -10] },
  },
};
/**
 * The fist first draws back to -22, then covers 102 units in a tenth of a second to be at 80 at
 * the impact. Hips and twist go with it and give the reach that the test of blows at 150 units
 * checks.
 */
export const punch: Movement = {
  length: 0.7,
  stance: STANDING,
  moments: { impact: 0.3 },
  keys: {
    0: { ...GUARD, hip: [0, -6] },
    0.2: { near: [-22, -46], lean: -7, hip: [-8, -8], twist: -4 },
    0.3: { near: [80, 42], far: [44, -44], lean: 10, head: -8, hip: [18, -6], twist: 34 },
    0.45: { near: [80, 38], lean: 9, head: -8, hip: [18, -6], twist: 34 },
  },
};
/**
 * The far foot swings back to -24 and then to 104 ahead at 0.35, when 'impact' comes. The body
 * leans back by 18 against the raised leg, and the head comes forward by 10 to keep looking ahead.
 * No key moves the near foot, which carries the weight.
 */
export const kick: Movement = {
  length: 0.8,
  stance: STANDING,
  moments: { impact: 0.35 },
  keys: {
    0: { near: [-10, -50], far: [56, -44], nearHand: 'fist', farHand: 'fist' },
    0.22: { farFoot: [-24, 34], lean: 6, farHeel: 30 },
    0.35: {
      farFoot: [104, 92],
      farHeel: -70,
      lean: -18,
      head: 10,
      hip: [12, -3],
      near: [-74, -52],
    },
    0.5: { farFoot: [98, 84], farHeel: -60, lean: -16, head: 10, hip: [12, -3] },
  },
};
/** Brings down what the hand holds: a sword, a broom. */
export const strike: Movement = {
  length: 0.9,
  moments: { impact: 0.42 },
  keys: {
    0: { near: [10, -50], tilt: 20, nearHand: 'fist' },
    0.3: { near: [72, 4], tilt: 4, lean: -10, twist: 24 },
    0.42: { near: [76, -34], tilt: 100, lean: 16, head: -8, twist: 30, hip: [12, -8] },
    0.62: { near: [66, -50], tilt: 112, lean: 15, head: -8, twist: 28, hip: [12, -8] },
  },
};
