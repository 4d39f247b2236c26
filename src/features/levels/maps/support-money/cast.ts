import type { Look } from '../../../../people/look';
import type { Movement } from '../../../../people/movement';
import {
  bun,
  GREY_HAIR,
  pearls,
  pumps,
  shirt,
  shoes,
  shortHair,
  trousers,
} from '../../../../people/wardrobe/basics';
import { wavyHair } from '../../../../people/wardrobe/hair';
import { apron, eveningDress, jumper, slippers } from '../../../../people/wardrobe/modern';

export const MOTHER: Look = {
  woman: true,
  age: 'old',
  mood: 'cross',
  wears: [bun(GREY_HAIR), shirt('#7888a8'), trousers('#4c4858'), shoes()],
};
export const SON: Look = {
  mood: 'worried',
  wears: [
    shortHair(),
    jumper('#5c8cc8'),
    apron('#f8a8c0'),
    trousers('#54607c'),
    slippers('#58a8d8'),
  ],
};
export const WIFE: Look = {
  woman: true,
  mood: 'disgusted',
  wears: [wavyHair('#a84830'), eveningDress('#9c58b8'), pearls(), pumps('#9c58b8')],
};

/** He fans whoever sits before him. */
export const fanHer: Movement = {
  length: 0.9,
  keys: {
    0: { near: [80, 14], far: [6, -84], lean: 2, look: [0.6, -0.5] },
    0.45: { near: [88, -6], lean: 6 },
  },
};
/** She shakes her bill at them. */
export const demand: Movement = {
  length: 0.9,
  keys: {
    0: { near: [80, -72], tilt: -36, far: [-46, -72], farHand: 'fist', look: [0.8, 0.3] },
    0.2: { near: [90, -50], lean: 3 },
    0.4: { near: [84, -68] },
  },
};
