import type { Look } from '../../../../people/look';
import { hairBow } from '../../../../people/wardrobe/accessories';
import { BROWN_HAIR, dress, pumps, shortHair, trousers } from '../../../../people/wardrobe/basics';
import { ponytail } from '../../../../people/wardrobe/hair';
import { hoodie, sneakers } from '../../../../people/wardrobe/modern';

export const SUITOR: Look = {
  mood: 'determined',
  wears: [shortHair(), trousers('#4c5c84'), hoodie('#f8b840'), sneakers('#f05848')],
};
export const SWEETHEART: Look = {
  woman: true,
  mood: 'smug',
  wears: [ponytail(BROWN_HAIR), hairBow(), dress('#f890b0'), pumps('#e8587c')],
};
