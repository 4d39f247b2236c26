import { fixedTo, held, inFarHand, type Look } from '../../../../people/look';
import type { Movement } from '../../../../people/movement';
import { kowtow } from '../../../../people/movements/feelings';
import { goldChain } from '../../../../people/wardrobe/accessories';
import {
  dress,
  GREY_HAIR,
  pumps,
  shirt,
  shoes,
  slickHair,
  suit,
  trousers,
} from '../../../../people/wardrobe/basics';
import { balding, moustache, wavyHair } from '../../../../people/wardrobe/hair';
import art from './pictures';

export const SHOE = inFarHand(held(art.shoe));
export const BUMP = fixedTo('eyes', art.bump);

export const ELDER: Look = {
  age: 'old',
  body: 'fat',
  mood: 'angry',
  wears: [
    balding(GREY_HAIR),
    moustache(GREY_HAIR),
    shirt('#484058'),
    goldChain(),
    trousers('#706878'),
    shoes(),
    SHOE,
  ],
};
export const DEBTOR: Look = {
  mood: 'scared',
  wears: [slickHair(), suit('#4c6490'), trousers('#4c6490'), shoes()],
};
/** The old man has her other shoe. */
export const LADY: Look = {
  woman: true,
  mood: 'worried',
  wears: [wavyHair(), dress('#e8b040'), { ...pumps('#e83040'), side: 'far' }],
};

/** Holds the shoe up, ready to strike. */
export const brandish: Movement = {
  length: 0.9,
  keys: { 0: { far: [92, -6], farHand: 'fist', lean: 2 }, 0.45: { far: [96, -18], lean: 4 } },
};

/** The usual kowtow at a speed that a tapping finger can follow. */
const HASTE = 2.6;
export const hastyKowtow: Movement = {
  ...kowtow,
  length: kowtow.length / HASTE,
  moments: { impact: 0.55 / HASTE },
  keys: Object.fromEntries(Object.entries(kowtow.keys).map(([at, key]) => [+at / HASTE, key])),
};
