import { fixedTo, type Look, wearing } from '../../../../people/look';
import type { Movement } from '../../../../people/movement';
import { cap, faceMask, glasses, goldChain } from '../../../../people/wardrobe/accessories';
import {
  bun,
  dress,
  earrings,
  GREY_HAIR,
  longHair,
  perm,
  shirt,
  shoes,
  shortHair,
  trousers,
} from '../../../../people/wardrobe/basics';
import { balding, bob, moustache } from '../../../../people/wardrobe/hair';
import { coat, jacket, jumper, pyjamas } from '../../../../people/wardrobe/modern';
import art from './things.pictures';

const SCRUBS = '#58b8a0';

export const MOTHER: Look = {
  woman: true,
  age: 'old',
  mood: 'worried',
  wears: [bun(GREY_HAIR), shirt('#7a9ac8'), trousers('#5a5468'), shoes()],
};
export const IN_LAW: Look = {
  woman: true,
  age: 'old',
  body: 'fat',
  mood: 'laughing',
  wears: [perm('#8a4a58'), shirt('#d8485c'), goldChain(), earrings(), trousers('#54434a'), shoes()],
};
export const WIFE: Look = { woman: true, mood: 'happy', wears: [longHair(), pyjamas('#ffb0c8')] };
export const HUSBAND: Look = {
  mood: 'happy',
  wears: [shortHair(), jacket('#e8a850'), trousers('#4a5a88'), shoes()],
};
export const BABY: Look = { age: 'baby', mood: 'laughing', wears: [pyjamas('#ffe27a')] };
export const NURSE: Look = {
  woman: true,
  mood: 'worried',
  wears: [bob(), fixedTo('head', art.nurseCap, 'head'), dress('#ffd0dc'), shoes('#fff')],
};
export const DOCTOR: Look = {
  mood: 'worried',
  wears: [shortHair(), cap(SCRUBS), shirt(SCRUBS), trousers(SCRUBS), shoes('#fff')],
};
export const SPECIALIST: Look = {
  mood: 'determined',
  wears: [
    ...[balding(GREY_HAIR), moustache(GREY_HAIR), glasses()],
    ...[shirt(SCRUBS), coat('#fff'), trousers('#5a5468'), shoes()],
  ],
};
export const SURGEON = wearing(SPECIALIST, faceMask());
export const ONLOOKERS = {
  aunt: { woman: true, age: 'old', mood: 'sad', wears: [perm(GREY_HAIR), jumper('#a890c0')] },
  girl: { woman: true, mood: 'crying', wears: [bob('#c8843c'), shirt('#7fd0e8')] },
  uncle: { age: 'old', mood: 'angry', wears: [shortHair(GREY_HAIR), jacket('#7a8a60')] },
} satisfies Record<string, Look>;

/** Holds the near hand well away from the body, where what is in it can be seen and touched. */
export const holdAside = (seconds: number): Movement => ({
  length: seconds,
  keys: {
    0: { near: [-74, -62], far: [30, -44], farInFront: true, lean: -6 },
    [seconds / 2]: { head: 5, far: [30, -36], hip: [0, -3] },
  },
});
