/*
 * Describes how four people look, along with a garment and two movements for use on them. SACK
 * keeps what vest sets but replaces its pieces, which works only because pieces comes after the
 * spread. slapped multiplies its sideways values by way, so -1 mirrors the blow: the head goes to
 * -20 at 0.08 seconds and is back to -8 at 0.3.
 */
import type { Garment, Look } from '../../../../people/look';
import type { Movement } from '../../../../people/movement';
import { sunglasses } from '../../../../people/wardrobe/accessories';
import {
  dress,
  perm,
  pumps,
  shoes,
  slickHair,
  suit,
  trousers,
  vest,
} from '../../../../people/wardrobe/basics';
import { moustache, wavyHair } from '../../../../people/wardrobe/hair';
import art from './pictures';

/**
 * Fixed to the forearm, so it goes along with the arm's movements.
 */
const WATCH: Garment = { slot: 'back', side: 'near', pieces: [['forearm', art.wornWatch]] };

export const BOSS: Look = {
  body: 'fat',
  mood: 'smug',
  wears: [
    slickHair(),
    moustache(),
    suit('#8c2848', '#f4c24f'),
    trousers('#3c3048'),
    shoes(),
    WATCH,
  ],
};
export const DATE: Look = {
  woman: true,
  mood: 'happy',
  wears: [wavyHair('#7c4830'), dress('#f8a0b4'), pumps('#d84868')],
};

export const LANDLADY: Look = {
  woman: true,
  body: 'fat',
  mood: 'angry',
  wears: [perm(), dress('#48a078'), pumps('#8c2848')],
};
export const COLLECTOR: Look = {
  mood: 'cross',
  wears: [slickHair(), sunglasses(), suit('#3c3848'), trousers('#3c3848'), shoes()],
};

/** What is under his suit: a fertiliser sack. */
export const SACK: Garment = { ...vest('#f4f4e8'), pieces: [['chest', art.wornSack]] };

/** His head flies to one side: 1 is the way that he faces. */
export const slapped = (way: 1 | -1): Movement => ({
  length: 0.5,
  keys: {
    0: { mood: 'hurt' },
    0.08: { head: 20 * way, look: [3 * way, 0] },
    0.3: { head: 8 * way, look: [way, 0] },
  },
});

/**
 * The second key comes at half the length and shifts the near hand by only 2 and the head by 4, a
 * slight stir while the phone is held.
 */
export const holdPhone: Movement = {
  length: 2.4,
  keys: { 0: { near: [66, -26], twist: 24, far: [40, -70] }, 1.2: { near: [66, -24], head: 4 } },
};
