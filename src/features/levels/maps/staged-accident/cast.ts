import type { Look } from '../../../../people/look';
import { sunglasses } from '../../../../people/wardrobe/accessories';
import {
  bandagedFoot,
  bun,
  dress,
  GREY_HAIR,
  perm,
  pumps,
  shirt,
  shoes,
  shortHair,
  slickHair,
  trousers,
  vest,
} from '../../../../people/wardrobe/basics';
import { balding, crewCut, moustache, wavyHair } from '../../../../people/wardrobe/hair';
import { hoodie, jacket, sneakers } from '../../../../people/wardrobe/modern';

export const VICTIM: Look = {
  body: 'thin',
  mood: 'hurt',
  wears: [balding(), moustache(), vest(), trousers('#8c7c68'), bandagedFoot()],
};
export const DRIVER: Look = {
  mood: 'cross',
  wears: [slickHair('#b878d8'), shirt('#fff'), trousers('#3c4c74'), shoes()],
};
export const STRONGMAN: Look = {
  body: 'muscular',
  wears: [crewCut(), sunglasses(), jacket('#c8483c', '#3c3848'), trousers('#3c3848'), shoes()],
};
export const WOMAN: Look = {
  woman: true,
  mood: 'angry',
  wears: [wavyHair('#8c4830'), dress('#58b8a8'), pumps('#e8584c')],
};
const SLACKS = [trousers('#54607c'), shoes()];
export const ONLOOKERS: Look[] = [
  { woman: true, body: 'fat', mood: 'happy', wears: [perm(), shirt('#d85878'), ...SLACKS] },
  { mood: 'laughing', wears: [crewCut(), hoodie('#68b878'), ...SLACKS] },
  {
    woman: true,
    age: 'old',
    mood: 'disgusted',
    wears: [bun(GREY_HAIR), shirt('#8868b8'), ...SLACKS],
  },
  { body: 'fat', mood: 'shocked', wears: [balding(), shirt('#58a8d8'), ...SLACKS] },
  { woman: true, mood: 'smug', wears: [bun(), shirt('#f89840'), ...SLACKS] },
];
export const RIDER: Look = {
  mood: 'happy',
  wears: [shortHair(), hoodie('#f8c040'), trousers('#54607c'), sneakers('#e8584c')],
};
