/*
 * Holds one look as plain data: a woman whose clothes are made by wardrobe functions when the
 * module loads.
 */
import type { Look } from '../../../people/look';
import { hairpin, robe } from '../../../people/wardrobe/ancient';
import { shoes } from '../../../people/wardrobe/basics';
import { coiledHair } from '../../../people/wardrobe/hair';
import { fan } from '../../../people/wardrobe/things';

export const SINGER: Look = {
  woman: true,
  wears: [coiledHair(), hairpin('#ff8fb0'), robe('#7cd4c8', '#fff', '#f0688c'), shoes(), fan()],
};
