import type { Look } from '../../../../people/look';
import { perm, shoes, trousers } from '../../../../people/wardrobe/basics';
import { twinBuns } from '../../../../people/wardrobe/hair';
import { jumper, pyjamas } from '../../../../people/wardrobe/modern';

export const STUDENT: Look = { woman: true, wears: [twinBuns('#6e4a44'), pyjamas('#b8a0f0')] };

export const MOTHER: Look = {
  woman: true,
  mood: 'cross',
  wears: [perm('#5c3840'), jumper('#d8485c', '#f8c040'), trousers('#54485a'), shoes()],
};
