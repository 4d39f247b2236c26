import { HERO } from '../../../people/family';
import { wearing } from '../../../people/look';
import { person } from '../../../people/person';
import { hardHat } from '../../../people/wardrobe/accessories';
import { shirt } from '../../../people/wardrobe/basics';
import type { Place } from '../../../ui/build';

/** The hero in the school's work clothes. */
export const apprentice = (place: Place) =>
  person('男主', wearing(HERO, shirt('#4a86d8'), hardHat()), place).mood('determined');
