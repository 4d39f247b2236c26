import { pictures } from '../../../../art/drawing';
import { face } from '../../../../art/people/still';
import { HERO } from '../../../people/family';
import type { Mood } from '../../../people/look';

const hero = (mood: Mood) => face({ ...HERO, mood });

/** How the hero takes the result. */
export default pictures({
  glad: hero('laughing'),
  grave: hero('sad'),
  torn: hero('worried'),
  beaten: hero('dizzy'),
});
