import { fixedTo, type Look } from '../../../../people/look';
import { goldChain, rosette, sunglasses } from '../../../../people/wardrobe/accessories';
import { hairpin, tunic } from '../../../../people/wardrobe/ancient';
import {
  dress,
  earrings,
  GREY_HAIR,
  perm,
  pumps,
  shoes,
  shortHair,
  suit,
  trousers,
} from '../../../../people/wardrobe/basics';
import { balding, crewCut, moustache, wavyHair } from '../../../../people/wardrobe/hair';
import { jacket } from '../../../../people/wardrobe/modern';
import art from './pictures';

export const GROOM: Look = {
  mood: 'love',
  wears: [shortHair(), suit('#44548c'), trousers('#44548c'), rosette(), shoes()],
};
export const FATHER: Look = {
  age: 'old',
  body: 'fat',
  mood: 'happy',
  wears: [
    balding(GREY_HAIR),
    moustache(GREY_HAIR),
    tunic('#8c4890', '#ffd05a'),
    trousers('#54434a'),
    goldChain(),
    shoes(),
  ],
};
export const OWNER: Look = {
  wears: [crewCut(), sunglasses(), jacket('#48a078'), trousers('#44485c'), shoes()],
};

const GOWN = [dress('#e03848', '#ffd05a'), pumps('#e03848'), earrings()];
export const BRIDE: Look = {
  woman: true,
  mood: 'shy',
  wears: [wavyHair(), hairpin('#ff6a7a'), ...GOWN],
};
export const TRUE_BRIDE: Look = {
  woman: true,
  body: 'fat',
  complexion: '#e8b890',
  wears: [perm('#94848c'), fixedTo('eyes', art.warPaint), ...GOWN],
};
