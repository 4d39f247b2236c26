/*
 * Describes the two figures at the harbour; the moods are just where they start, since the level
 * changes them as the building goes on.
 */
import type { Look } from '../../../../people/look';
import { boots, hardHat, strawHat } from '../../../../people/wardrobe/accessories';
import { shortHair, trousers, vest } from '../../../../people/wardrobe/basics';
import { jacket } from '../../../../people/wardrobe/modern';

export const MARSHALLER: Look = {
  mood: 'worried',
  wears: [shortHair(), hardHat(), jacket('#f8c828'), trousers('#44507a'), boots()],
};
export const ANGLER: Look = {
  age: 'old',
  mood: 'sleeping',
  wears: [strawHat(), vest(), trousers('#6a5c54')],
};
