/** What only this scene's people do. */
import type { Movement } from '../../../../people/movement';

/** Holds out what is in the far hand. */
export const present: Movement = {
  length: 2.4,
  keys: {
    0: { far: [96, -44], farHand: 'fist', near: [-26, -70], nearHand: 'fist', lean: -2 },
    1.2: { far: [98, -36], head: -3 },
  },
};

export const reachUp: Movement = {
  length: 0.9,
  keys: {
    0: { far: [100, -14], farHand: 'open', near: [-6, -70], head: -6, lean: 3 },
    0.45: { far: [100, 0], lean: 6, nearHeel: 14, farHeel: 14 },
  },
};

/** In one pull, as if it hurt less that way. Then her hands shake. */
export const tearUp: Movement = {
  length: 1.5,
  keys: {
    0: { near: [-60, -56], far: [98, -16], nearHand: 'fist', farHand: 'fist', head: -6, lean: -4 },
    0.4: { near: [-54, -66], far: [88, -40], head: 4, lean: 0 },
    0.6: { near: [-50, -70], far: [84, -50], head: 8 },
    0.7: { near: [-47, -67], far: [87, -53] },
    0.8: { near: [-50, -70], far: [84, -50] },
    0.9: { near: [-47, -67], far: [87, -53] },
    1: { near: [-50, -70], far: [84, -50] },
    1.5: { near: [-40, -80], far: [70, -66], head: 10 },
  },
};
