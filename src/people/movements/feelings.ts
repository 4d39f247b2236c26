/** What the body says without words. */
import type { Movement } from '../movement';
import { KNEELING, STANDING } from './basics';

/**
 * The hands that salute and beg both start from. `as const` keeps the pairs as tuples and
 * `farInFront` as the literal true, so the spread still fits a key of a Movement.
 */
const CLASPED = { near: [40, -34], far: [48, -32], twist: 12, farInFront: true } as const;

/**
 * The same bend stands at 0.5 and again at 0.95 seconds, so the bow rests for 0.45 seconds before
 * the remaining 0.55 bring the body up. Without the second key it would start to rise at once.
 */
export const bow: Movement = {
  length: 1.5,
  keys: {
    0: { near: [-8, -86], far: [24, -88] },
    0.5: { lean: 36, head: 4, hip: [-14, -2] },
    0.95: { lean: 36, head: 4, hip: [-14, -2] },
  },
};
/** The greeting of the ancient chapters: a fist in the other hand. */
export const salute: Movement = {
  length: 1.4,
  keys: {
    0: { ...CLASPED, nearHand: 'fist' },
    0.45: { near: [58, -22], far: [66, -18], lean: 14 },
    0.95: { near: [58, -22], far: [66, -18], lean: 14 },
  },
};
export const beg: Movement = {
  length: 0.7,
  stance: KNEELING,
  glide: 0.35,
  keys: {
    0: { ...CLASPED, lean: 4, head: -10, look: [0, 0.8] },
    0.35: { near: [50, -20], far: [58, -18], lean: 9 },
  },
};
/**
 * The forehead is down at 0.55, the time of both the deepest key and 'impact'; move one and the
 * other has to follow. From there to 0.75 the lean eases only from 74 to 72, which keeps the head
 * low for a moment.
 */
export const kowtow: Movement = {
  length: 1.3,
  stance: KNEELING,
  moments: { impact: 0.55 },
  keys: {
    0: { near: [20, -60], far: [50, -56], nearHand: 'open', farHand: 'open' },
    0.55: { lean: 74, head: 6, hip: [-4, 0], near: [46, -6], far: [54, 4], twist: 14 },
    0.75: { lean: 72, head: 6, hip: [-4, 0], near: [46, -6], far: [54, 4], twist: 14 },
  },
};
/**
 * A jump: the hips dip to -12, then rise to 26 at 0.3 while both feet leave the floor by 34. The
 * feet are keyed at zero at 0.12 so that they stay down during the dip, and again at 0.5 so that
 * they land before the end at 0.6.
 */
export const cheer: Movement = {
  length: 0.6,
  stance: STANDING,
  keys: {
    0: {
      mood: 'laughing',
      near: [-96, 18],
      far: [84, 14],
      nearHand: 'fist',
      farHand: 'fist',
      hip: [0, -12],
    },
    0.12: { nearFoot: [0, 0], farFoot: [0, 0] },
    0.3: {
      near: [-82, 40],
      far: [82, 38],
      hip: [0, 26],
      head: -6,
      nearFoot: [-8, 34],
      farFoot: [-6, 34],
      nearHeel: 30,
      farHeel: 30,
    },
    0.5: { nearFoot: [0, 0], farFoot: [0, 0], nearHeel: 0, farHeel: 0 },
  },
};
/**
 * The palms meet at half the length: 44 units lie between the hands at 0 (22 and 66), and only 6
 * at 0.17 (42 and 48).
 */
export const clap: Movement = {
  length: 0.34,
  keys: {
    0: {
      near: [22, -34],
      far: [66, -30],
      twist: 10,
      nearHand: 'open',
      farHand: 'open',
      farInFront: true,
    },
    0.17: { near: [42, -32], far: [48, -30], head: 2 },
  },
};
export const shiver: Movement = {
  length: 0.16,
  keys: {
    0: { near: [14, -36], far: [-2, -40], farInFront: true, hip: [-1.5, -7], lean: 4, head: 3 },
    0.08: { hip: [1.5, -7], head: 4 },
  },
};
/**
 * A small hop backwards. The feet are off the floor at 0.14 and must be back at zero by 0.32,
 * while the hips stay 10 units behind.
 */
export const startle: Movement = {
  length: 0.9,
  glide: 0.08,
  keys: {
    0: { mood: 'shocked', near: [0, -24], far: [70, -6], nearHand: 'open', farHand: 'open' },
    0.14: { hip: [-12, 12], lean: -12, nearFoot: [-8, 14], farFoot: [-2, 20] },
    0.32: { hip: [-10, -5], lean: -8, nearFoot: [0, 0], farFoot: [0, 0] },
  },
};
export const think: Movement = {
  length: 2.6,
  keys: {
    0: {
      near: [12, -10],
      nearHand: 'fist',
      twist: 8,
      far: [4, -58],
      farInFront: true,
      head: -4,
      look: [0, 0.8],
    },
    1.3: { head: -8, look: [-1, 1] },
  },
};
export const fidget: Movement = {
  length: 1.6,
  keys: {
    0: { near: [2, -80], far: [14, -80], farInFront: true, head: 6, look: [-0.5, -0.8], lean: -2 },
    0.8: { lean: 3, head: 8, nearHeel: 18 },
  },
};
/**
 * There is no key at 0, so the breath in begins from whatever pose the person has. Head and lean
 * first go back, then sink forward past the middle.
 */
export const sigh: Movement = {
  length: 1.8,
  keys: {
    0.5: { head: -7, lean: -3 },
    1.1: { head: 11, lean: 7, hip: [0, -3], look: [0, -1] },
    1.5: { head: 10, lean: 6, look: [0, -1] },
  },
};
/**
 * The far foot rises to 36 and is back at height 0 at 0.3, exactly at 'impact', so whatever waits
 * for that moment meets the foot on the floor.
 */
export const stamp: Movement = {
  length: 0.45,
  stance: STANDING,
  moments: { impact: 0.3 },
  keys: {
    0: { near: [-44, -74], far: [54, -70], nearHand: 'fist', farHand: 'fist' },
    0.2: { farFoot: [14, 36], lean: -4, far: [60, -52] },
    0.3: { farFoot: [6, 0], lean: 6, hip: [0, -6], far: [52, -80] },
  },
};
/** For two who stand 110 units apart. */
export const hug: Movement = {
  length: 2,
  keys: {
    0: { near: [70, -34], far: [90, -26], twist: 24, nearHand: 'open', lean: 2, head: -8 },
    1: { lean: 4, head: -11 },
  },
};
/**
 * The pose at 0.5 mirrors hips, lean and head of that at 0: -10, 7 and -4 become 10, -7 and 4. The
 * hips come up to 0 at 0.25 and 0.75, which makes two bounces in each second.
 */
export const dance: Movement = {
  length: 1,
  stance: STANDING,
  keys: {
    0: {
      hip: [-10, -8],
      lean: 7,
      head: -4,
      near: [-70, -56],
      far: [82, 26],
      nearHand: 'open',
      farHand: 'open',
      farHeel: 20,
    },
    0.25: { hip: [0, 0] },
    0.5: {
      hip: [10, -8],
      lean: -7,
      head: 4,
      near: [-96, 10],
      far: [62, -66],
      nearHeel: 20,
      farHeel: 0,
    },
    0.75: { hip: [0, 0] },
  },
};
export const sleep: Movement = {
  length: 3.2,
  keys: { 0: { mood: 'sleeping', head: 2 }, 1.6: { head: 5 } },
};

/**
 * The hips move against the lean, to 6 when the body tilts by -9 and to -6 when it tilts by 9, so
 * the sway turns about the middle of the body.
 */
export const reel: Movement = {
  length: 1,
  keys: {
    0: { mood: 'dizzy', lean: -9, head: -9, hip: [6, -6] },
    0.5: { lean: 9, head: 9, hip: [-6, -6] },
  },
};
/** A strongman's pose. */
export const flex: Movement = {
  length: 0.9,
  keys: {
    0: { near: [-30, -70], far: [86, 10], nearHand: 'fist', farHand: 'fist', head: -4 },
    0.45: { far: [78, 22], hip: [0, -6] },
  },
};
