/*
 * Dresses the people of the kowtow level and defines two movements of its own. The looks of the
 * elder, the debtor and the lady build on the shared family, and the guard is put together here.
 * The shoe and the bump are exported by themselves because the level puts them on and takes them
 * off during play.
 */
import { fixedTo, held, inFarHand, type Look, wearing } from '../../../../people/look';
import type { Movement } from '../../../../people/movement';
import { kowtow } from '../../../../people/movements/feelings';
import { goldChain, sunglasses } from '../../../../people/wardrobe/accessories';
import { dress, pumps, shirt, shoes, suit, trousers } from '../../../../people/wardrobe/basics';
import { crewCut } from '../../../../people/wardrobe/hair';
import * as family from '../shared/godfather-cast';
import art from './pictures';

/**
 * The elder's look includes it, and the level passes this same value to takeOff and wear.
 */
export const SHOE = inFarHand(held(art.shoe));
export const BUMP = fixedTo('eyes', art.bump);

export const ELDER: Look = {
  ...wearing(family.ELDER, shirt('#484058'), goldChain(), SHOE),
  mood: 'angry',
};
export const DEBTOR: Look = { ...family.SUITOR, mood: 'scared' };
/** The old man has her other shoe. */
export const LADY: Look = {
  ...wearing(family.LADY, dress('#e8b040'), { ...pumps('#e83040'), side: 'far' }),
  mood: 'worried',
};
export const GUARD: Look = {
  body: 'muscular',
  mood: 'cross',
  wears: [crewCut(), sunglasses(), suit('#383440'), trousers('#383440'), shoes()],
};

/** Holds the shoe up, ready to strike. */
export const brandish: Movement = {
  length: 0.9,
  keys: { 0: { far: [92, -6], farHand: 'fist', lean: 2 }, 0.45: { far: [96, -18], lean: 4 } },
};

/** The usual kowtow at a speed that a tapping finger can follow. */
const HASTE = 2.6;
/**
 * Divides every time by 2.6, so the impact comes after about 0.21 seconds instead of 0.55.
 * Object.entries gives the key times as strings, hence the plus sign.
 */
export const hastyKowtow: Movement = {
  ...kowtow,
  length: kowtow.length / HASTE,
  moments: { impact: 0.55 / HASTE },
  keys: Object.fromEntries(Object.entries(kowtow.keys).map(([at, key]) => [+at / HASTE, key])),
};
