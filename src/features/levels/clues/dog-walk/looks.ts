/*
 * Describes the three people and the dog as plain data, which the scene, the cover and the bar
 * icons share.
 */
import type { Look } from '../../../../people/look';
import { goldChain, sunglasses, sunHat } from '../../../../people/wardrobe/accessories';
import {
  dress,
  earrings,
  perm,
  pumps,
  shoes,
  shortHair,
  trousers,
} from '../../../../people/wardrobe/basics';
import { pigtails } from '../../../../people/wardrobe/hair';
import { hoodie, sneakers } from '../../../../people/wardrobe/modern';

/**
 * Kept apart because the duel swaps her perm for messy hair, which must have the same colour.
 */
export const HER_HAIR = '#c8583c';

/**
 * The duel takes off what she wears on face, head, neck and ears, so a change to this list alters
 * what those hits show.
 */
export const OWNER: Look = {
  woman: true,
  body: 'fat',
  mood: 'smug',
  wears: [
    perm(HER_HAIR),
    dress('#b04cb8', '#ffd84a'),
    pumps('#e2404c'),
    earrings(),
    goldChain(),
    sunglasses(),
    sunHat(),
  ],
};

export const PLAYER: Look = {
  mood: 'cross',
  wears: [shortHair(), hoodie('#3f9ce0'), trousers('#3f4a6b'), sneakers('#fff')],
};

export const CHILD: Look = {
  woman: true,
  age: 'child',
  wears: [pigtails(), dress('#ffcf4a'), shoes('#e2574c')],
};

/**
 * `as const` keeps the colours as literal, read-only types.
 */
export const COAT = { fur: '#8c94a8', marks: '#444a60', bib: '#ffffff' } as const;
