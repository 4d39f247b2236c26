/** The walking dead, as a comic draws them. */
import type { Look } from './look';
import type { Movement } from './movement';
import { rags, shoes, trousers } from './wardrobe/basics';

/**
 * The caller's garments follow the three basic ones in the list, and each call makes a new look.
 */
export const zombie = (...wears: Look['wears']): Look => ({
  complexion: '#a8cc98',
  mood: 'tired',
  wears: [rags('#8c8498'), trousers('#54607c'), shoes(), ...wears],
});

/**
 * The second key, at 0.9, is half of the length of 1.8, which spaces the two poses evenly.
 */
export const lurch: Movement = {
  length: 1.8,
  keys: {
    0: { near: [70, -24], far: [96, -14], twist: 20, lean: 8, head: 12, farFoot: [10, 0] },
    0.9: { near: [72, -12], far: [96, -28], lean: 1, head: -8, hip: [6, -5], farFoot: [16, 12] },
  },
};
