/*
 * Holds the looks of a crying girl and her angry mother as plain data. The cover poses both from
 * here, so a change of mood or clothes shows there too.
 */
import type { Look } from '../../../../people/look';
import { glasses, headband } from '../../../../people/wardrobe/accessories';
import { dress, pumps, suit } from '../../../../people/wardrobe/basics';
import { pigtails, tightBun } from '../../../../people/wardrobe/hair';
import { narrowSkirt, sneakers } from '../../../../people/wardrobe/modern';

export const GIRL: Look = {
  woman: true,
  age: 'child',
  mood: 'crying',
  wears: [pigtails(), headband(), dress('#f8c850'), sneakers('#e8584c')],
};
export const MOTHER: Look = {
  woman: true,
  mood: 'angry',
  wears: [tightBun(), glasses(), suit('#9c5c94'), narrowSkirt('#6c4468'), pumps('#6c4468')],
};
