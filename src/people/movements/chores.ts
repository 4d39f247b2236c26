/** Things done with the hands. Each brings its tool, unless the hand holds another. */
import { inFarHand } from '../look';
import type { Movement } from '../movement';
import { phone } from '../wardrobe/basics';
import { bowl, broom, cup, mop } from '../wardrobe/things';
import { STANDING } from './basics';

/**
 * The moment `bite` is the time of the key that brings the near wrist to (14, 2), close below the
 * mouth at (17, 23). Whoever shifts one must shift the other.
 */
export const eat: Movement = {
  length: 0.9,
  holds: inFarHand(bowl()),
  moments: { bite: 0.45 },
  keys: {
    0: {
      near: [34, -34],
      far: [56, -40],
      twist: 12,
      nearHand: 'fist',
      farInFront: true,
      head: 5,
      speaks: true,
    },
    0.45: { near: [14, 2], head: 1 },
  },
};
/**
 * Cup and head tip back together, in two steps: -50 with -8, then -78 with -15.
 */
export const drink: Movement = {
  length: 1.8,
  holds: cup(),
  keys: {
    0: { near: [26, -46], twist: 14 },
    0.5: { near: [36, 2], tilt: -50, head: -8, twist: 22 },
    1.2: { near: [34, 12], tilt: -78, head: -15, lean: -4, twist: 22 },
  },
};
export const call: Movement = {
  length: 2.4,
  holds: inFarHand(phone()),
  keys: {
    0: { far: [66, 14], tilt: -10, head: 4, speaks: true, near: [-24, -68], nearHand: 'fist' },
    1.2: { head: 7, lean: -2 },
  },
};
export const browse: Movement = {
  length: 0.9,
  holds: phone(),
  keys: {
    0: { near: [38, -44], twist: 14, tilt: 18, head: 9, look: [0.6, -1] },
    0.45: { near: [39, -42], head: 10 },
  },
};
/**
 * Both hands are on the broom, so both have places in each key. The far arm comes in front, or the
 * body would hide its grip.
 */
export const sweep: Movement = {
  length: 0.9,
  stance: STANDING,
  holds: broom(),
  keys: {
    0: {
      near: [22, -62],
      far: [26, -36],
      twist: 12,
      farHand: 'fist',
      farInFront: true,
      tilt: -8,
      lean: 10,
      hip: [-4, -4],
      look: [0, -1],
    },
    0.45: { near: [46, -52], far: [34, -30], tilt: -32, lean: 14 },
  },
};
/**
 * Shares its keys with `sweep`: a change there changes both.
 */
export const mopUp: Movement = { ...sweep, holds: mop() };
/**
 * Four keys, 0.15 seconds apart, lead the hand round an oval, about 20 units wide and 36 high.
 */
export const wipe: Movement = {
  length: 0.6,
  keys: {
    0: { near: [56, -30], twist: 22, nearHand: 'open', lean: 8, head: -4 },
    0.15: { near: [68, -12] },
    0.3: { near: [76, -30], lean: 11 },
    0.45: { near: [66, -48] },
  },
};
/**
 * The hands take turns: while the near one rises by 8 the far one sinks by 8.
 */
export const typeAway: Movement = {
  length: 0.3,
  keys: {
    0: { near: [46, -50], far: [76, -42], twist: 14, lean: 6, look: [0.5, -0.5] },
    0.15: { near: [48, -42], far: [74, -50] },
  },
};
/**
 * The hand swings back first, to -76. It opens in the key at 0.4, which is also the moment
 * `release`, when the arm is stretched forward.
 */
export const toss: Movement = {
  length: 0.8,
  moments: { release: 0.4 },
  keys: {
    0: { near: [-40, -76] },
    0.26: { near: [-76, -62], lean: -6 },
    0.4: { near: [76, -10], twist: 26, lean: 10, head: -6, nearHand: 'open' },
  },
};
/**
 * The head turns back by 16 against a lean of 22, so that the face stays nearly upright.
 */
export const push: Movement = {
  length: 0.8,
  stance: STANDING,
  keys: {
    0: {
      near: [70, -8],
      far: [88, 0],
      twist: 22,
      nearHand: 'open',
      farHand: 'open',
      lean: 22,
      head: -16,
      hip: [0, -12],
      nearFoot: [-34, 2],
      nearHeel: 26,
      farFoot: [14, 0],
    },
    0.4: { lean: 26, hip: [6, -14] },
  },
};
/**
 * A squat: the hips go 44 down and 20 back. No key names the feet, so they stay planted.
 */
export const exercise: Movement = {
  length: 0.9,
  stance: STANDING,
  keys: {
    0: { near: [56, -18], far: [98, -12], twist: 14 },
    0.45: { hip: [-20, -44], lean: 18, head: -14, near: [62, 0], far: [96, 8] },
  },
};
/**
 * Hips and lean count from the stance: at 0.45 they are at 56 - 14 = 42 and 68 + 8 = 76. The
 * wrists are places that turn with the trunk, so they are given anew and drawn in, from 66 to 44,
 * as the chest comes down to the hands.
 */
export const pushUps: Movement = {
  length: 0.9,
  stance: {
    level: 0,
    hip: [-20, 56],
    lean: 68,
    head: -46,
    near: [66, -34],
    far: [72, -24],
    nearFoot: [-108, 18],
    farFoot: [-100, 22],
    nearHeel: 70,
    farHeel: 70,
  },
  keys: {
    0: { near: [66, -34], far: [72, -24] },
    0.45: { hip: [0, -14], lean: 8, near: [44, -26], far: [50, -18] },
  },
};
/** Shows what is in the far hand, or reaches for something. */
export const holdOut: Movement = {
  length: 2.2,
  keys: { 0: { far: [94, -44], farHand: 'open' }, 1.1: { far: [94, -50], head: 4, lean: 2 } },
};
