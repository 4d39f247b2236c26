import { type Garment, type Look, wearing } from '../../../../people/look';
import { boots, eyeBags, scarf } from '../../../../people/wardrobe/accessories';
import { BROWN_HAIR, dress, shoes, trousers } from '../../../../people/wardrobe/basics';
import { bob, messyHair, pigtails } from '../../../../people/wardrobe/hair';
import { coat, jumper, slippers } from '../../../../people/wardrobe/modern';
import worn from './worn.pictures';

const shackle: Garment = { side: 'near', pieces: [['foot', worn.shackle]] };

/** His striped pyjamas pass for a convict's. */
export const FATHER: Look = {
  mood: 'tired',
  wears: [
    messyHair(),
    jumper('#f4f1ea', '#4a5474'),
    trousers('#7d88a8'),
    slippers('#f7a8bc'),
    eyeBags,
  ],
};
export const PRISONER = wearing(FATHER, shackle);

export const DAUGHTER: Look = {
  woman: true,
  age: 'child',
  wears: [pigtails(BROWN_HAIR), dress('#ffcf4a'), shoes('#e2574c')],
};

export const MOTHER: Look = {
  woman: true,
  mood: 'happy',
  wears: [bob(BROWN_HAIR), trousers('#3f4a6b'), coat('#ee5a3c'), scarf('#fff'), boots()],
};

export const PAINTED_CAT = { fur: '#fff', marks: '#ff7ab0', bib: '#8fd8f0' } as const;

const TOYS = ['#ff6a5c', '#ffcf4a', '#5cc2e8', '#7ed07a'];
export const toyColour = (i: number) => TOYS[i % TOYS.length] as string;
