/*
 * Draws the dish of each restaurant as a food emoji on one shared plate; the keys are the ids that
 * `dishOf` turns into strings for its lookup.
 */
import { combine, pictures } from '../../../../art/drawing';
import { thingAt } from '../../../../art/emoji';
import { inked } from '../../../../art/map';
import { oval } from '../../../../art/shapes';

/**
 * The cream oval covers the blue one except for a thin rim.
 */
const served = (food: string) =>
  combine(
    100,
    84,
    inked('M2 64a48 17 0 0 0 96 0a48 17 0 0 0-96 0Z', '#ffffff'),
    oval(50, 64, 40, 12, '#8cb8e8'),
    oval(50, 64, 36, 10, '#f4f8ff'),
    thingAt(food, 14, 2, 72),
  );

/** The dish that each restaurant is known for, by its `IndustryId`. */
export default pictures({
  0: served('fish'),
  1: served('dumpling'),
  2: served('hot-pepper'),
  3: served('pot-of-food'),
  4: served('crab'),
  5: served('oyster'),
  6: served('poultry-leg'),
  7: served('steaming-bowl'),
  8: served('lobster'),
});
