import type { Look } from '../../../../people/look';
import { boots, goldChain } from '../../../../people/wardrobe/accessories';
import {
  earrings,
  pearls,
  pumps,
  shoes,
  slickHair,
  suit,
  tee,
  trousers,
} from '../../../../people/wardrobe/basics';
import { crewCut, moustache, pigtails, wavyHair } from '../../../../people/wardrobe/hair';
import { apron, eveningDress } from '../../../../people/wardrobe/modern';

export const FISHMONGER: Look = {
  mood: 'cross',
  wears: [crewCut(), tee('#e8e0c8'), apron('#4888b8'), trousers('#586070'), boots('#e8c040')],
};

/** She comes along to every customer who doesn't pay. */
export const DAUGHTER: Look = {
  woman: true,
  age: 'child',
  mood: 'love',
  wears: [pigtails(), tee('#f8d048'), apron('#58b0a0'), trousers('#586070'), boots('#f07058')],
};

export const BOSS: Look = {
  body: 'fat',
  mood: 'sly',
  wears: [slickHair(), moustache(), suit('#7c3848'), goldChain(), trousers('#7c3848'), shoes()],
};

export const BOSSES_WIFE: Look = {
  woman: true,
  mood: 'smug',
  wears: [wavyHair(), eveningDress('#30a090', '#f0c040'), pearls(), earrings(), pumps('#c82c30')],
};
