/*
 * Describes how the people of this story look at its various stages. A later stage is mostly
 * derived from an earlier look with changedInto or wearing, so a change to a base look can carry
 * over to those built on it. The derived looks are computed as the module loads, so a base has to
 * stand above them.
 */
import { changedInto, type Look, wearing } from '../../../../people/look';
import { bowTie, chefHat, dirt, goldChain, veil } from '../../../../people/wardrobe/accessories';
import {
  BROWN_HAIR,
  bandagedFoot,
  bun,
  dress,
  GREY_HAIR,
  longHair,
  pearls,
  perm,
  pumps,
  rags,
  shirt,
  shoes,
  shortHair,
  shorts,
  slickHair,
  suit,
  trousers,
} from '../../../../people/wardrobe/basics';
import { messyHair, moustache, wavyHair } from '../../../../people/wardrobe/hair';
import { apron, eveningDress, hoodie, pyjamas } from '../../../../people/wardrobe/modern';
import { bouquet, bowl } from '../../../../people/wardrobe/things';

export const WIFE: Look = {
  woman: true,
  mood: 'sad',
  wears: [longHair(), pyjamas('#a8bcd4'), bandagedFoot()],
};
export const WIFE_HEALED = changedInto(WIFE, dress('#ffd060'), pumps('#e88c3c'));
export const WIFE_AT_WORK = wearing(WIFE_HEALED, apron('#2c9c7c'), chefHat());
export const BRIDE = changedInto(
  WIFE,
  bun(),
  veil(),
  eveningDress('#fff', '#ffc4d4'),
  pearls(),
  pumps('#fff'),
);

export const NEIGHBOUR: Look = {
  woman: true,
  mood: 'shocked',
  wears: [perm(GREY_HAIR), pyjamas('#a8bcd4')],
};

export const BOYFRIEND: Look = {
  mood: 'happy',
  wears: [shortHair(BROWN_HAIR), hoodie('#6cc0e8'), trousers('#5b6c92'), shoes('#fff'), bouquet()],
};
export const GROOM = wearing(BOYFRIEND, suit('#3c4468'), bowTie(), trousers('#3c4468'), shoes());

/**
 * Also drawn into the wall pictures of the flat, as are TYCOON and MISTRESS, so new clothes or
 * hair here change the portraits too.
 */
export const HUSBAND: Look = {
  mood: 'smug',
  wears: [slickHair(), moustache(), shirt('#78a880'), trousers('#54485a'), shoes()],
};
export const TYCOON = wearing(
  HUSBAND,
  suit('#f0c040', '#8c2ca0'),
  trousers('#f0c040'),
  goldChain(),
);
/**
 * Written out in full instead of being derived from HUSBAND, because his build and mood differ as
 * well. Changes to the husband don't reach him here.
 */
export const BEGGAR: Look = {
  body: 'thin',
  mood: 'crying',
  wears: [messyHair(), moustache(), rags(), shorts('#8c7c68'), dirt(), bowl()],
};

export const MISTRESS: Look = {
  woman: true,
  mood: 'smug',
  wears: [wavyHair('#d8683c'), dress('#a048c0', '#582870'), pumps('#582870')],
};
export const MISTRESS_IN_RAGS = changedInto(MISTRESS, rags('#c8b8c8'), trousers('#8c7c68'), dirt());
