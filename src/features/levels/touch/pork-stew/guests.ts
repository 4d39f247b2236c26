import type { Look } from '../../../../people/look';
import { boots, scarf } from '../../../../people/wardrobe/accessories';
import {
  bun,
  GREY_HAIR,
  perm,
  shoes,
  shorts,
  tee,
  trousers,
  vest,
} from '../../../../people/wardrobe/basics';
import { balding, crewCut, moustache } from '../../../../people/wardrobe/hair';
import { jacket, pyjamas } from '../../../../people/wardrobe/modern';

export const PORTER: Look = {
  mood: 'tired',
  complexion: '#eab48c',
  wears: [crewCut(), vest(), trousers('#4c6078'), boots()],
};
export const BOSS: Look = {
  mood: 'sly',
  wears: [balding(), moustache(), trousers('#4a4654'), jacket('#5c4c48'), shoes()],
};
export const GRANNY: Look = {
  woman: true,
  age: 'old',
  mood: 'happy',
  wears: [bun(GREY_HAIR), pyjamas('#d8403c', '#ffe08c'), scarf('#48a868'), shoes()],
};
export const AUNTIE: Look = {
  woman: true,
  mood: 'happy',
  wears: [perm(), tee('#f8d060'), shorts('#5c8cd0'), shoes()],
};
