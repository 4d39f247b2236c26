/*
 * Holds the looks of the hawker, her husband and the two customers, from which `flat()` makes its
 * people. Moods are only the opening ones; the level changes them as the bowl fills.
 */
import type { Look } from '../../../../people/look';
import { glasses, hardHat, headband } from '../../../../people/wardrobe/accessories';
import { bun, shorts, tee, trousers, vest } from '../../../../people/wardrobe/basics';
import { balding, crewCut, pigtails } from '../../../../people/wardrobe/hair';
import { apron, hoodie, slippers } from '../../../../people/wardrobe/modern';
import { chopsticks } from '../../../../people/wardrobe/things';

export const HAWKER: Look = {
  woman: true,
  mood: 'worried',
  wears: [bun(), headband('#f8c040'), tee('#f07858'), trousers('#54485a'), apron('#fff3da')],
};

/** The things upstairs are his. */
export const HUSBAND: Look = {
  body: 'fat',
  mood: 'sleeping',
  wears: [balding(), vest(), shorts('#5c84c4'), slippers('#4a90d8')],
};

/**
 * The order matters: the scene puts the first on the left, facing right, and the second on the
 * right, facing left.
 */
export const CUSTOMERS: readonly Look[] = [
  { mood: 'cross', wears: [crewCut(), hardHat(), tee('#5c84c4'), chopsticks()] },
  { woman: true, mood: 'tired', wears: [pigtails(), glasses(), hoodie('#b898e8'), chopsticks()] },
];
