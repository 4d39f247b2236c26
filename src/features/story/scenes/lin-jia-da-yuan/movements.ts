/** What only this scene's people do. */
import type { Movement } from '../../../../people/movement';
import { slapDown } from '../../../../people/movements/quarrels';

/** The phone is in the far hand, which leaves the near one free for a slap. */
const FILMING = { far: [98, -44], farHand: 'fist' } as const;

/**
 * The mother-in-law loops this in the hall. The second key sits at half the length, 1.2 of 2.4,
 * and names just the far arm, head and lean.
 */
export const stream: Movement = {
  length: 2.4,
  keys: {
    0: { ...FILMING, near: [-26, -68], nearHand: 'fist', lean: 1 },
    1.2: { far: [100, -36], head: 3, lean: 3 },
  },
};
/**
 * The spread is shallow, so keys and key 0 are each copied by hand: without the inner spreads,
 * slapDown's other keys and the rest of its first pose would be lost. The length stays that of
 * slapDown, and the hall waits for it before the line is spoken.
 */
export const slapOnCamera: Movement = {
  ...slapDown,
  keys: { ...slapDown.keys, 0: { ...slapDown.keys[0], far: [70, -60] } },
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
  moments: { cut: 0.5 },
  keys: {
    0: { near: [56, -40], twist: 24, tilt: 70, lean: 8, head: -4 },
    0.15: { near: [84, -44], tilt: 90, lean: 18, head: -10 },
    0.3: { near: [58, -48], tilt: 70, lean: 12 },
    0.5: { near: [86, -40], tilt: 95, lean: 22, head: -12 },
  },
};

/**
 * The recoil peaks early: lean is -9 at 0.15 and has eased to -4 at 0.45, well before the end at
 * 0.8.
 */
export const wince: Movement = {
  length: 0.8,
  keys: {
    0: { mood: 'hurt', nearHand: 'fist', farHand: 'fist' },
    0.15: { lean: -9, head: -8, nearFoot: [-4, 26], far: [60, -40] },
    0.45: { lean: -4, nearFoot: [-2, 16] },
  },
};
/**
 * The hero's loop in the hall once his injured foot is found.
 */
export const explain: Movement = {
  length: 2.4,
  keys: {
    0: { near: [-46, -74], nearHand: 'point', far: [58, -62], farHand: 'open', head: -5 },
    1.2: { near: [-52, -72], far: [64, -54], head: -2 },
  },
};
/**
 * The wife's loop in the hall after her line.
 */
export const plead: Movement = {
  length: 1,
  keys: {
    0: { near: [6, -64], far: [86, -24], farHand: 'open', lean: 4, head: -3 },
    0.5: { far: [94, -14], lean: 7, head: 0 },
  },
};
/**
 * A shiver when looped: the hip shifts by 2 and back within 0.18, between five and six times a
 * second.
 */
export const freeze: Movement = {
  length: 0.18,
  keys: {
    0: { near: [-34, -80], far: [46, -76], nearHand: 'fist', farHand: 'fist', head: 4 },
    0.09: { hip: [2, 0], head: 5 },
  },
};
/**
 * The hero's loop at the door after his line.
 */
export const vow: Movement = {
  length: 2,
  keys: {
    0: { near: [-30, -80], nearHand: 'fist', far: [66, -22], farHand: 'fist', lean: -3, head: -4 },
    1: { far: [68, -14], head: -6 },
  },
};
/** For two who face each other. */
export const holdHands: Movement = {
  length: 2.4,
  keys: {
    0: { near: [52, -62], far: [72, -58], twist: 18, head: 1 },
    1.2: { lean: 2, head: 4 },
  },
};
