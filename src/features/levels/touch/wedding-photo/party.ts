/*
 * Holds the starting looks of the four people and the poses laid over them. The looks carry some
 * of the faults, such as the best man's dizzy face and the sleeping bridesmaid, which the level
 * changes later through their mood.
 */
import type { Look } from '../../../../people/look';
import type { Key } from '../../../../people/movement';
import { bowTie } from '../../../../people/wardrobe/accessories';
import {
  BROWN_HAIR,
  bun,
  dress,
  pearls,
  pumps,
  shoes,
  slickHair,
  suit,
  trousers,
} from '../../../../people/wardrobe/basics';
import { wavyHair } from '../../../../people/wardrobe/hair';

/**
 * The cover draws the couple from these looks too.
 */
export const BRIDE: Look = {
  woman: true,
  mood: 'happy',
  wears: [bun(BROWN_HAIR), dress('#fff', '#ffd8e0'), pearls(), pumps('#fff')],
};
export const GROOM: Look = {
  mood: 'happy',
  wears: [trousers('#3c3848'), suit('#46425a'), bowTie(), shoes()],
};
export const BEST_MAN: Look = {
  mood: 'dizzy',
  wears: [slickHair('#8a5a44'), trousers('#8c98b4'), suit('#9caccc', '#f088a8'), shoes()],
};
export const BRIDESMAID: Look = {
  woman: true,
  mood: 'sleeping',
  wears: [wavyHair(), dress('#c8a8f0'), pumps('#a880dc')],
};

/**
 * Sets other parts than POINTING does, so the two can be combined or dropped singly.
 */
export const SLOUCH: Key = { lean: 13, head: -6, hip: [-10, -12] };
export const POINTING: Key = { near: [-70, 0], nearHand: 'point' };
export const SELFIE: Key = { far: [74, -36], farHand: 'fist' };
/**
 * Moves the near hand and leaves the far one to HOLDING, so the bride can do both.
 */
export const WAVING: Key = { near: [-84, 22], nearHand: 'open' };
export const HOLDING: Key = { far: [60, -56], farHand: 'fist' };
