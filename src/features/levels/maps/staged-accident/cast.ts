import type { Look } from '../../../../people/look';
import { sunglasses } from '../../../../people/wardrobe/accessories';
import {
  bandagedFoot,
  dress,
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
export const RIDER: Look = {
  mood: 'happy',
  wears: [shortHair(), hoodie('#f8c040'), trousers('#54607c'), sneakers('#e8584c')],
};
