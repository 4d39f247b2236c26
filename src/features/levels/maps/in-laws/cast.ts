import type { Look } from '../../../../people/look';
import type { Movement } from '../../../../people/movement';
import { headband } from '../../../../people/wardrobe/accessories';
import {
  GREY_HAIR,
  perm,
  shirt,
  shoes,
  shortHair,
  shorts,
  trousers,
  vest,
} from '../../../../people/wardrobe/basics';
import { balding, bob, tuft } from '../../../../people/wardrobe/hair';
import { jacket, pyjamas, slippers } from '../../../../people/wardrobe/modern';

export const HUSBAND: Look = {
  mood: 'worried',
  wears: [shortHair(), vest(), shorts('#5878b8'), slippers('#58a8d8')],
};
export const WIFE: Look = {
  woman: true,
  mood: 'cross',
  wears: [bob('#6e4438'), headband('#f8d070'), pyjamas('#f090a8'), slippers('#fff')],
};
export const MOTHER: Look = {
  woman: true,
  age: 'old',
  mood: 'cross',
  wears: [perm(GREY_HAIR), shirt('#8c8878'), trousers('#4c4858'), shoes()],
};
/** He sits the quarrel out in the wardrobe. */
export const FATHER: Look = {
  age: 'old',
  mood: 'scared',
  wears: [balding(), shirt('#88a8c8'), trousers('#9890a0'), slippers('#fff')],
};
export const INFANT: Look = { age: 'baby', wears: [tuft(), pyjamas('#98d8f0')] };

export const NEW_RED = '#e03c48';
export const newJacket = () => jacket(NEW_RED, '#ffd870');

/** A slap without a backswing. */
export const cuff: Movement = {
  length: 0.7,
  keys: {
    0: { near: [84, 34], nearHand: 'open', lean: 14, head: -7, twist: 32, hip: [16, -5] },
    0.3: { near: [70, 0] },
    0.7: { near: [-20, -86], lean: 0, head: 0, twist: 0, hip: [0, 0] },
  },
};
