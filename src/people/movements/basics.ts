/** Stances, gaits and the gestures of a conversation. */
import type { Key, Movement, Stance } from '../movement';

/**
 * The level has to be given although it is 0: a stance without one keeps the old height, and
 * somebody who rises from `sitOn(60)` would stand 60 units above the floor.
 */
export const STANDING: Stance = { level: 0 };
/**
 * The ankles are behind the hips, and heels lifted by 150 degrees, well past the upright 90, make
 * the toes point backwards.
 */
export const KNEELING: Stance = {
  level: 0,
  hip: [-4, 56],
  lean: 3,
  near: [-12, -86],
  far: [34, -84],
  nearFoot: [-52, 16],
  farFoot: [-26, 20],
  nearHeel: 150,
  farHeel: 150,
};
/**
 * Has no level of its own, so that it fits a floor or a bed. `lieOn` adds one; `sitUp` doesn't,
 * and so somebody who lay at 50 also sits up at 50.
 */
export const LYING: Stance = {
  hip: [40, 30],
  lean: -88,
  head: 18,
  near: [-8, -84],
  far: [20, -86],
  nearFoot: [132, 14],
  farFoot: [130, 26],
  nearHeel: -70,
  farHeel: -80,
};

/** Gets into a stance, and stays there. */
export const into = (stance: Stance, seconds = 0.45): Movement => ({
  length: seconds,
  glide: seconds,
  stance,
  keys: {},
});

/**
 * Takes no stance, so it sways about whichever one the person is in: kneeling, with a lean of 3,
 * goes to 3.6 and then to 2.4.
 */
export const idle: Movement = {
  length: 5,
  keys: { 1.4: { head: 2, lean: 0.6 }, 3.6: { head: -1.5, lean: -0.6 } },
};

export const stand = into(STANDING);
export const kneel = into(KNEELING);
export const crouch = into({
  level: 0,
  hip: [-16, 44],
  lean: 16,
  head: -8,
  near: [22, -62],
  far: [52, -58],
  nearFoot: [-10, 12],
  farFoot: [22, 15],
});
/** On a seat so many units above the floor; the person's place is beneath the middle of the seat. */
export const sitOn = (height = 60) =>
  into({
    level: height,
    hip: [-8, 12],
    near: [8, -82],
    far: [46, -78],
    nearFoot: [30, -38],
    farFoot: [58, -35],
  });
/** On the back, the head behind the person's place and the feet before it. */
export const lieOn = (height = 0) => into({ ...LYING, level: height }, 0.7);
/** With the legs stretched out on the bed, or on the floor. */
export const sitUp = into({
  ...LYING,
  hip: [30, 18],
  lean: -2,
  head: 0,
  near: [4, -76],
  far: [44, -74],
  nearFoot: [108, 14],
  farFoot: [130, 20],
});

/** One step of each foot. `stride` and `lift` are in units; the arms swing between two places. */
function gait(
  length: number,
  stride: number,
  lift: number,
  lean: number,
  arms: [Key, Key],
): Movement {
  // The body stays in place and the feet pass beneath it. With a stride of 32 and a lift of 15 the
  // near foot goes from 38 over 4 to -28 on the ground, then returns through the air, 15 high; the
  // far foot does the same half a turn later. The hips sink by 6 while the feet are apart and rise
  // by 15 / 5 - 2 = 1 as they pass. The head takes back half of the lean.
  return {
    length,
    stance: STANDING,
    keys: {
      0: {
        ...arms[0],
        lean,
        head: -lean / 2,
        hip: [0, -6],
        nearFoot: [stride + 6, 0],
        farFoot: [-stride - 6, 2],
        nearHeel: -14,
        farHeel: 26,
      },
      [length / 4]: {
        hip: [0, lift / 5 - 2],
        nearFoot: [4, 0],
        farFoot: [-6, lift],
        nearHeel: 0,
        farHeel: 24,
      },
      [length / 2]: {
        ...arms[1],
        hip: [0, -6],
        nearFoot: [-stride + 4, 2],
        farFoot: [stride - 4, 0],
        nearHeel: 26,
        farHeel: -14,
      },
      [(length * 3) / 4]: {
        hip: [0, lift / 5 - 2],
        nearFoot: [0, lift],
        farFoot: [-4, 0],
        nearHeel: 24,
        farHeel: 0,
      },
    },
  };
}
/**
 * Each arm swings against the leg of its side: at 0 the near foot is in front and the near wrist
 * behind, at -50.
 */
export const walk = gait(0.62, 32, 15, 3, [
  { near: [-50, -84], far: [56, -76] },
  { near: [6, -82], far: [8, -88] },
]);
/**
 * The fists are named only in the first key and stay closed, as the second names no hands. The
 * higher lift also makes the hips bounce more: 38 / 5 - 2 = 5.6.
 */
export const run = gait(0.42, 50, 38, 13, [
  { near: [-52, -62], far: [70, -30], nearHand: 'fist', farHand: 'fist' },
  { near: [26, -40], far: [0, -66] },
]);

/** The two halves of `Person.carry`. */
export const carrying: Movement = {
  length: 1,
  keys: { 0: { lean: -4, near: [-6, -84], far: [82, -52], nearHand: 'open' } },
};
/**
 * The ankles are about as high as the hips, 92 and 104 against 100, so the legs are held up rather
 * than stood on.
 */
export const carried = into({
  level: 0,
  hip: [0, 100],
  lean: -50,
  head: 10,
  near: [14, -64],
  far: [34, -50],
  nearFoot: [62, 92],
  farFoot: [76, 104],
  nearHeel: 10,
  farHeel: 10,
});

/**
 * Only the far arm gestures. The near one stays where the stance has it, so one can talk while
 * kneeling or sitting.
 */
export const talk: Movement = {
  length: 1.8,
  keys: {
    0: { speaks: true, farHand: 'open', far: [62, -58] },
    0.45: { far: [78, -38], head: -4, lean: 2 },
    0.9: { far: [68, -56], head: 3 },
    1.3: { far: [80, -44], head: -2, lean: 1 },
  },
};
/**
 * Two jabs, at 0.2 and 0.65. The key between them draws the hand back from 100 to 86; without it
 * the arm would stay stretched.
 */
export const point: Movement = {
  length: 1.2,
  keys: {
    0: { farHand: 'point', far: [78, -16], near: [-26, -70], nearHand: 'fist' },
    0.2: { far: [100, -8], lean: 7, head: -4 },
    0.45: { far: [86, -10], lean: 4 },
    0.65: { far: [100, -8], lean: 7, head: -4 },
  },
};
export const wave: Movement = {
  length: 0.7,
  keys: {
    0: { farHand: 'open', far: [76, 24], head: -4, lean: -2, mood: 'happy' },
    0.35: { far: [94, 4], head: -2 },
  },
};
/**
 * The key at 0.4 brings the head up again. Without it the two nods, both 9, would run into one.
 */
export const nod: Movement = {
  length: 0.8,
  keys: {
    0.2: { head: 9, look: [0, -1] },
    0.4: { head: 0, look: [0, 0] },
    0.6: { head: 9, look: [0, -1] },
  },
};
export const shakeHead: Movement = {
  length: 0.9,
  keys: {
    0.15: { look: [-4, 0], head: -5 },
    0.35: { look: [3, 0], head: 4 },
    0.55: { look: [-4, 0], head: -5 },
    0.75: { look: [3, 0], head: 4 },
  },
};
/** Looks up at whoever tapped him. */
export const notice: Movement = {
  length: 0.9,
  keys: {
    0.12: { hip: [0, 5], look: [-3, 0.5], head: -8, lean: -3 },
    0.28: { hip: [0, 0], look: [-3, 0.5], head: -6, lean: -2 },
    0.65: { hip: [0, 0], look: [-3, 0.5], head: -6, lean: -2 },
  },
};
/**
 * The far forearm crosses the chest, so it must be drawn in front of the body. Afterwards only the
 * head moves, from -4 to -7.
 */
export const foldArms: Movement = {
  length: 3,
  keys: {
    0: {
      near: [22, -54],
      far: [-10, -50],
      farInFront: true,
      nearHand: 'fist',
      farHand: 'fist',
      lean: -4,
      head: -4,
    },
    1.5: { head: -7 },
  },
};
/** Holds out what is in the hand; the other takes it at the moment 'handOver'. */
export const give: Movement = {
  length: 1.2,
  moments: { handOver: 0.55 },
  keys: {
    0: { near: [0, -66], nearHand: 'open' },
    0.45: { near: [72, -36], twist: 22, lean: 8, head: -5 },
    0.75: { near: [72, -36], twist: 22, lean: 8, head: -5 },
  },
};
/**
 * Both wrists are places just below the face, while the sobs of the hips, 2 units down at 0.2 and
 * 0.65, count from the stance: one can cry on the knees too.
 */
export const cry: Movement = {
  length: 0.9,
  keys: {
    0: {
      mood: 'crying',
      near: [-9, 7],
      far: [52, 10],
      nearHand: 'fist',
      farHand: 'fist',
      farInFront: true,
      head: 4,
      lean: 2,
    },
    0.2: { hip: [0, -2], head: 7, near: [-11, 3] },
    0.45: { hip: [0, 0], head: 3, far: [54, 6] },
    0.65: { hip: [0, -2], head: 7 },
  },
};
/**
 * So short that, played over and over, it shakes the body nearly three times a second.
 */
export const laugh: Movement = {
  length: 0.36,
  keys: {
    0: { mood: 'laughing', near: [2, -68], far: [86, -26], farHand: 'point', lean: -7, head: -8 },
    0.18: { hip: [0, -3], lean: -4, head: -4, far: [86, -32] },
  },
};
