import type { Look } from '../../../../people/look';
import type { Movement } from '../../../../people/movement';
import { headband, sunglasses } from '../../../../people/wardrobe/accessories';
import {
  BROWN_HAIR,
  bun,
  GREY_HAIR,
  perm,
  shirt,
  shoes,
  shortHair,
  shorts,
  slickHair,
  suit,
  tee,
  trousers,
} from '../../../../people/wardrobe/basics';
import { tuft } from '../../../../people/wardrobe/hair';
import { gloves, jumper, pyjamas, slippers } from '../../../../people/wardrobe/modern';

export const WIFE: Look = {
  woman: true,
  body: 'pregnant',
  mood: 'hurt',
  wears: [bun(BROWN_HAIR), pyjamas('#ffb0c4')],
};
export const HUSBAND: Look = {
  mood: 'worried',
  wears: [shortHair(), trousers('#5b6c92'), jumper('#e8483c'), slippers('#6cb0e8')],
};
export const GRANDMOTHER: Look = {
  woman: true,
  age: 'old',
  mood: 'happy',
  wears: [perm(GREY_HAIR), shirt('#a8609c'), trousers('#54485a'), shoes()],
};
/** Ten babies are one player short: she keeps the goal. */
export const KEEPERS_KIT = [tee('#48c070'), gloves('#ffd04a'), headband('#ffd04a')];
export const SINGER: Look = {
  mood: 'laughing',
  wears: [slickHair('#f0c050'), sunglasses(), suit('#fff', '#e848a8'), trousers('#fff'), shoes()],
};
export const BABY: Look = { age: 'baby', wears: [tuft(), tee('#e8483c'), shorts('#fff')] };

export const pant: Movement = {
  length: 0.7,
  keys: { 0: { lean: -16, head: 6 }, 0.35: { lean: -10, head: 10 } },
};

/** Both fists in the air, without getting up. */
export const rally: Movement = {
  length: 0.8,
  keys: {
    0: { near: [-70, 10], far: [80, 10], nearHand: 'fist', farHand: 'fist' },
    0.4: { near: [-76, 44], far: [84, 44] },
  },
};

export const retch: Movement = {
  length: 1,
  keys: {
    0: { lean: -16 },
    0.3: { lean: 16, head: 14 },
    0.5: { lean: 4 },
    0.7: { lean: 18, head: 16 },
  },
};

/** Three strokes on what the far hand holds. */
export const beatGong: Movement = {
  length: 1.3 / 3,
  keys: {
    0: { far: [84, -30], farHand: 'fist', near: [-40, -30], nearHand: 'fist' },
    0.2: { near: [64, -50], twist: 24 },
  },
};

export const shakeRattle: Movement = {
  length: 0.24,
  keys: {
    0: { far: [88, -20], farHand: 'fist', tilt: -20 },
    0.12: { far: [94, -26], tilt: 20 },
  },
};
