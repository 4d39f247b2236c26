import { solid } from '../people/part';
import { box } from '../shapes';

/** The casing of an air conditioner on a wall, 280 × 108, with a dark display at (233, 39). */
export const AIR_CONDITIONER =
  solid('M20 4H260Q276 4 276 20V74Q276 104 246 104H34Q4 104 4 74V20Q4 4 20 4Z', '#ffffff', 6) +
  box(24, 76, 232, 18, 8, '#55607c') +
  box(28, 83, 224, 4, 2, '#c8d4e4') +
  box(206, 22, 54, 34, 6, '#2c3c58');
