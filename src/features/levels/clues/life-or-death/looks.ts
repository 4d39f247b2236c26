import type { Look } from '../../../../people/look';
import { faceMask, glasses, sunglasses } from '../../../../people/wardrobe/accessories';
import {
  dress,
  GREY_HAIR,
  pearls,
  perm,
  pumps,
  shirt,
  shoes,
  shortHair,
  trousers,
} from '../../../../people/wardrobe/basics';
import { bob } from '../../../../people/wardrobe/hair';
import { coat } from '../../../../people/wardrobe/modern';

export const WIFE: Look = {
  woman: true,
  mood: 'cross',
  wears: [bob('#7a4438'), dress('#e8566c'), pumps('#a8304c')],
};

export const HUSBAND: Look = {
  mood: 'cross',
  wears: [shortHair(), glasses(), shirt('#f4f8ff'), trousers('#46587c'), shoes()],
};

/** The wife's mother, who will stop at nothing to save a marriage. */
export const MOTHER: Look = {
  woman: true,
  age: 'old',
  wears: [perm(GREY_HAIR), trousers('#2c2838'), coat('#3c3450'), shoes(), pearls()],
};

export const CAPTOR: Look = {
  ...MOTHER,
  wears: [...MOTHER.wears, { ...faceMask('#3c3450'), slot: 'beard' }, sunglasses()],
};
