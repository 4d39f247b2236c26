/*
 * Describes three figures as plain data, joining traits such as age and mood to a list of hair and
 * clothes made by the wardrobe's functions.
 */
import type { Look } from '../../../../people/look';
import {
  dress,
  GREY_HAIR,
  pearls,
  pumps,
  shirt,
  shoes,
  slickHair,
  suit,
  trousers,
} from '../../../../people/wardrobe/basics';
import { balding, moustache, wavyHair } from '../../../../people/wardrobe/hair';

export const ELDER: Look = {
  age: 'old',
  body: 'fat',
  mood: 'smug',
  wears: [balding(GREY_HAIR), moustache(GREY_HAIR), shirt('#b83838'), trousers('#443c48'), shoes()],
};
/**
 * Suit and trousers are coloured separately, so change both to keep them matching.
 */
export const SUITOR: Look = {
  mood: 'happy',
  wears: [slickHair(), suit('#4c6490'), trousers('#4c6490'), shoes()],
};
export const LADY: Look = {
  woman: true,
  mood: 'cross',
  wears: [wavyHair(), dress('#884898'), pearls(), pumps('#443c48')],
};
