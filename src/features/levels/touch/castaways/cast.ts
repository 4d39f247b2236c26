/*
 * Describes the people of the sea level by their looks, and some of their movements. The couple's
 * rich looks are made from their poor ones, so a change to a poor look can carry over. A movement
 * gives its length in seconds and poses keyed by time; later keys name just the parts that change.
 */
import { changedInto, type Look } from '../../../../people/look';
import type { Movement } from '../../../../people/movement';
import { into, STANDING, sitUp } from '../../../../people/movements/basics';
import { bowTie, goldChain, sunglasses } from '../../../../people/wardrobe/accessories';
import {
  bun,
  dress,
  earrings,
  GREY_HAIR,
  pearls,
  pumps,
  rags,
  shoes,
  shorts,
  slickHair,
  suit,
  tee,
  trousers,
  vest,
} from '../../../../people/wardrobe/basics';
import { balding, moustache } from '../../../../people/wardrobe/hair';

export const GRANNY: Look = {
  woman: true,
  age: 'old',
  mood: 'sad',
  wears: [bun(GREY_HAIR), rags('#a890c0'), trousers('#6a5c74')],
};
/**
 * The mood follows the spread, so that it wins over one carried in from the poor look.
 */
export const GRAND_LADY: Look = {
  ...changedInto(GRANNY, dress('#d8386c', '#ffd05a'), pearls(), earrings(), pumps('#ffd05a')),
  mood: 'happy',
};
export const GRANDPA: Look = {
  age: 'old',
  mood: 'scared',
  wears: [balding(GREY_HAIR), moustache(GREY_HAIR), vest('#ffd86a'), shorts('#4a78d0')],
};
export const TYCOON: Look = {
  ...changedInto(GRANDPA, tee('#ff9a3c'), shorts('#38b89c'), sunglasses(), goldChain()),
  mood: 'laughing',
};
export const WAITER: Look = {
  mood: 'happy',
  wears: [slickHair('#8a5a44'), suit('#3c3c58', '#fff'), bowTie(), trousers('#3c3c58'), shoes()],
};

/**
 * Spread into the first key of flail and shuffle. The constant type keeps 'open' from widening to
 * a plain string.
 */
const OPEN_HANDS = { nearHand: 'open', farHand: 'open' } as const;

/**
 * The arms paddle against each other: while the near hand goes from 36 to -22, the far one goes
 * from -22 to 40. The second key sits at half the length, so a loop has equal strokes there and
 * back.
 */
export const flail: Movement = {
  length: 0.6,
  keys: {
    0: { ...OPEN_HANDS, speaks: true, near: [-92, 36], far: [96, -22], lean: -6, head: -6 },
    0.3: { near: [-100, -22], far: [84, 40], lean: 2, hip: [0, -12] },
  },
};
/** Knees in and out on the edges of the feet, with whirling hands. */
export const shuffle: Movement = {
  length: 1.6,
  stance: STANDING,
  glide: 0.15,
  keys: {
    0: { ...OPEN_HANDS, hip: [-14, -14], lean: 9, near: [-80, -50], far: [60, -30], farHeel: 30 },
    0.2: { hip: [0, 0], near: [-40, -30], far: [90, -50], nearFoot: [-10, 12] },
    0.4: {
      hip: [14, -14],
      lean: -9,
      near: [-20, -60],
      far: [96, -10],
      nearFoot: [0, 0],
      farHeel: 0,
    },
    0.6: { hip: [0, 0], farFoot: [20, 18] },
    0.8: { hip: [-14, -14], lean: 8, head: -6, near: [-70, -60], far: [82, 36], farFoot: [0, 0] },
    1: { hip: [0, 4] },
    1.2: { hip: [14, -14], lean: -8, head: 6, near: [-92, 30], far: [62, -66], nearHeel: 30 },
    1.4: { hip: [0, 4], nearHeel: 0 },
  },
};
/**
 * The hands are set once, at 0; the second key moves nothing but the head.
 */
export const serve: Movement = {
  length: 2.4,
  keys: { 0: { far: [104, -14], farHand: 'open', near: [-30, -64] }, 1.2: { head: 5 } },
};
/**
 * Starts from the stance of sitUp and overrides its level, hip, lean and feet. Length and keys
 * come after the spread, so they replace any that into supplies.
 */
export const lounge: Movement = {
  ...into({
    ...sitUp.stance,
    level: 56,
    hip: [0, 16],
    lean: -36,
    nearFoot: [96, 14],
    farFoot: [92, 40],
  }),
  length: 1,
  keys: {
    0: { far: [88, 10], farHand: 'open', near: [-20, -70], head: 14 },
    0.5: { far: [98, -14], head: 18, farFoot: [0, 12] },
  },
};
