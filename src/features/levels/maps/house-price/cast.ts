import type { Look } from '../../../../people/look';
import { bowTie, glasses, goldChain } from '../../../../people/wardrobe/accessories';
import {
  bun,
  GREY_HAIR,
  pumps,
  shorts,
  skirt,
  suit,
  vest,
} from '../../../../people/wardrobe/basics';
import { balding, messyHair, moustache } from '../../../../people/wardrobe/hair';
import { jacket, slippers } from '../../../../people/wardrobe/modern';

export const OWNER: Look = {
  mood: 'sly',
  wears: [messyHair(), vest(), goldChain(), shorts('#e87848'), slippers('#4888b8')],
};

export const BUTLER: Look = {
  age: 'old',
  wears: [
    balding(GREY_HAIR),
    moustache(GREY_HAIR),
    jacket('#3c3848'),
    bowTie(),
    shorts('#88a8c8'),
    slippers('#886848'),
  ],
};

export const VALUER: Look = {
  woman: true,
  mood: 'disgusted',
  wears: [bun(), glasses(), suit('#486898'), skirt('#486898'), pumps('#3c3848')],
};
