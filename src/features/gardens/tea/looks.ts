import { fixedTo, type Look } from '../../../people/look';
import type { Movement } from '../../../people/movement';
import { strawHat } from '../../../people/wardrobe/accessories';
import { tunic } from '../../../people/wardrobe/ancient';
import { shoes, shortHair, trousers } from '../../../people/wardrobe/basics';
import { pigtails, twinBuns } from '../../../people/wardrobe/hair';
import art from './pictures';

const basket = fixedTo('back', art.basket, 'back');

export const PICKERS = {
  nan: {
    mood: 'happy',
    wears: [shortHair(), strawHat(), tunic('#4c78b8'), trousers('#54485a'), shoes(), basket],
  },
  nv: {
    woman: true,
    mood: 'happy',
    wears: [pigtails(), strawHat(), tunic('#f0708c'), trousers('#44608f'), shoes(), basket],
  },
} satisfies Record<string, Look>;

/** She dries the leaves before the hut. */
export const TEA_GIRL: Look = {
  woman: true,
  mood: 'happy',
  wears: [twinBuns(), tunic('#f2a03c'), trousers('#7c4c3c'), shoes()],
};

/** Plucks with both hands in turn. */
export const caicha: Movement = {
  length: 0.5,
  keys: {
    0: { near: [78, -40], far: [52, -30], twist: 20, lean: 14, head: -4, look: [0.6, -0.6] },
    0.25: { near: [34, -26], far: [94, -36], lean: 10, nearHand: 'fist' },
  },
};
