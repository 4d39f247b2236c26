import type { Movement } from '../../../../people/movement';

/** Lifted off the ground, all limbs spread. */
export const jolt: Movement = {
  length: 0.12,
  keys: {
    0: {
      hip: [-4, 18],
      near: [-96, 14],
      far: [96, 14],
      nearHand: 'open',
      farHand: 'open',
      nearFoot: [-34, 24],
      farFoot: [34, 24],
      head: -5,
    },
    0.06: { hip: [4, 22], near: [-92, 26], far: [92, 2], head: 5 },
  },
};

/** Waves what the far hand holds; the other rests on the hip. */
export const flutter: Movement = {
  length: 0.8,
  keys: {
    0: { near: [-26, -70], far: [76, -62], tilt: 24 },
    0.4: { far: [72, -56], tilt: 6, head: 2 },
  },
};
