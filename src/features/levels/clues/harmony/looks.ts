import type { Look } from '../../../../people/look';
import { glasses, headband } from '../../../../people/wardrobe/accessories';
import { perm, shoes, tee, trousers } from '../../../../people/wardrobe/basics';
import { bob, pigtails, twinBuns } from '../../../../people/wardrobe/hair';
import { jumper, pyjamas, slippers } from '../../../../people/wardrobe/modern';

export const LOOKOUT: Look = {
  woman: true,
  mood: 'worried',
  wears: [twinBuns(), pyjamas('#f8b860'), slippers('#fff')],
};

/** She studies by candlelight, in the upper bunk. */
export const SWOT: Look = {
  woman: true,
  mood: 'shocked',
  wears: [bob('#8a5440'), glasses(), headband(), pyjamas('#a8d8b8')],
};

export const VISITOR: Look = {
  woman: true,
  mood: 'shocked',
  wears: [pigtails(), tee('#88b8f0'), trousers('#d85878'), shoes()],
};

export const MATRON: Look = {
  woman: true,
  body: 'fat',
  mood: 'cross',
  wears: [perm('#7c4c6c'), glasses(), jumper('#8c64b4', '#c4a4e0'), trousers('#403850'), shoes()],
};
