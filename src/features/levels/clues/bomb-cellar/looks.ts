/*
 * Describes the couple's clothes as plain data for the scenes and the cover. singed returns a new
 * look with hair and dirt added last, and leaves the one it is given unchanged, so GROOM and BRIDE
 * can be reused.
 */
import type { Look } from '../../../../people/look';
import { dirt, veil } from '../../../../people/wardrobe/accessories';
import {
  BROWN_HAIR,
  dress,
  longHair,
  pumps,
  shoes,
  slickHair,
  suit,
  trousers,
} from '../../../../people/wardrobe/basics';
import { messyHair } from '../../../../people/wardrobe/hair';

export const GROOM: Look = {
  mood: 'scared',
  wears: [slickHair(), suit('#4c68a8'), trousers('#3c5088'), shoes()],
};

export const BRIDE: Look = {
  woman: true,
  mood: 'scared',
  wears: [longHair(BROWN_HAIR), veil(), dress('#fff', '#ffb4c8'), pumps('#e2574c')],
};

/** After fire or a blast. */
export const singed = (look: Look): Look => ({
  ...look,
  wears: [...look.wears, messyHair('#3c3438'), dirt()],
});
