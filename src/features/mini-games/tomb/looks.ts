import type { Look } from '../../../people/look';
import { boots } from '../../../people/wardrobe/accessories';
import { armour } from '../../../people/wardrobe/ancient';
import { trousers } from '../../../people/wardrobe/basics';
import { moustache, topknot } from '../../../people/wardrobe/hair';

const CLAY = '#c49a74';
const DARK_CLAY = '#a07858';

/** A warrior of the clay army. He keeps his eyes shut while anybody looks. */
export const CLAY_WARRIOR: Look = {
  mood: 'sleeping',
  complexion: CLAY,
  wears: [
    topknot(DARK_CLAY),
    moustache(DARK_CLAY),
    trousers(DARK_CLAY),
    boots(DARK_CLAY),
    armour(DARK_CLAY, CLAY),
  ],
};
