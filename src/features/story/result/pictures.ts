/*
 * Makes four faces from any look, which the popup picks by key, and draws them for the hero in his
 * usual clothes.
 */
import { pictures } from '../../../../art/drawing';
import { face } from '../../../../art/people/still';
import { HERO } from '../../../people/family';
import type { Look } from '../../../people/look';

/** How the hero takes the result. */
export const faces = (hero: Look) => ({
  glad: face({ ...hero, mood: 'laughing' }),
  grave: face({ ...hero, mood: 'sad' }),
  torn: face({ ...hero, mood: 'worried' }),
  beaten: face({ ...hero, mood: 'dizzy' }),
});

export default pictures(faces(HERO));
