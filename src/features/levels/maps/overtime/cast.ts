import type { Look } from '../../../../people/look';
import { glasses } from '../../../../people/wardrobe/accessories';
import {
  bun,
  shirt,
  shoes,
  shortHair,
  slickHair,
  suit,
  trousers,
} from '../../../../people/wardrobe/basics';
import { balding } from '../../../../people/wardrobe/hair';

export const BOSS: Look = {
  body: 'fat',
  mood: 'sly',
  wears: [slickHair(), suit('#3c4c74'), trousers('#3c4c74'), shoes()],
};
export const NIGHT_OWL: Look = { mood: 'shocked', wears: [shortHair(), shirt('#fff')] };
export const DOZER: Look = { woman: true, mood: 'tired', wears: [bun(), shirt('#f0c060')] };
/** The clerk without his cap. */
export const BAREHEADED: Look = {
  body: 'thin',
  mood: 'tired',
  wears: [balding(), glasses(), shirt('#e88c74'), trousers('#54607c'), shoes()],
};
