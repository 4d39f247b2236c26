/*
 * Describes the looks of the seven people at the wedding and two movements of the guest. The looks
 * are plain constants that others can copy with a different mood, as the old photo does with guest
 * and bride. The movements are meant to be looped, and the level starts them when the guest takes
 * up the microphone or holds out his coin.
 */
import type { Look } from '../../../../people/look';
import type { Movement } from '../../../../people/movement';
import { bowTie, glasses, rosette, veil } from '../../../../people/wardrobe/accessories';
import {
  BROWN_HAIR,
  GREY_HAIR,
  longHair,
  pearls,
  perm,
  shirt,
  shoes,
  slickHair,
  suit,
  trousers,
} from '../../../../people/wardrobe/basics';
import { balding, messyHair, pigtails } from '../../../../people/wardrobe/hair';
import { eveningDress, hoodie, sneakers } from '../../../../people/wardrobe/modern';

export const GUEST: Look = {
  mood: 'sly',
  wears: [messyHair(), hoodie('#58b088'), trousers('#54607c'), sneakers('#fff')],
};
export const GROOM: Look = {
  body: 'fat',
  mood: 'happy',
  wears: [slickHair(), suit('#3c4468'), trousers('#3c4468'), rosette(), shoes()],
};
export const BRIDE: Look = {
  woman: true,
  mood: 'happy',
  wears: [longHair(BROWN_HAIR), eveningDress('#fff', '#f8b8c8'), pearls(), veil()],
};
export const AUNT: Look = {
  woman: true,
  age: 'old',
  mood: 'happy',
  wears: [perm(GREY_HAIR), shirt('#9a5ac8'), trousers('#54486c'), shoes()],
};
export const HOST: Look = {
  body: 'thin',
  mood: 'laughing',
  wears: [slickHair(), glasses(), suit('#e8b030'), trousers('#e8b030'), bowTie(), shoes()],
};
export const UNCLE: Look = {
  age: 'old',
  mood: 'happy',
  wears: [balding(), shirt('#6890b8'), trousers('#54486c'), shoes()],
};
export const FLOWER_GIRL: Look = {
  woman: true,
  age: 'child',
  mood: 'happy',
  wears: [pigtails(), eveningDress('#f8b8c8'), shoes()],
};

/**
 * The second key falls at half of the 1.6 seconds, so the hand sinks by 6 and has as long to rise
 * again before the loop restarts.
 */
export const holdOut: Movement = {
  length: 1.6,
  keys: { 0: { near: [56, -66], twist: 16 }, 0.8: { near: [58, -60], head: 3 } },
};
/**
 * The microphone hand is placed only in the first key, while the free hand swings between (84, 0)
 * and (76, 24).
 */
export const sing: Movement = {
  length: 1.2,
  keys: {
    0: {
      near: [40, -30],
      twist: 18,
      tilt: -20,
      far: [84, 0],
      farHand: 'open',
      lean: -6,
      head: -8,
      speaks: true,
      mood: 'crying',
    },
    0.6: { far: [76, 24], lean: 3, head: -2 },
  },
};
