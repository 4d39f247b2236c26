import { remark } from '../../../../kit/answers/remark';
import type { Line } from '../../../../kit/clues/speech';
import { spotOn } from '../../../../kit/clues/spots';
import { held } from '../../../../people/look';
import type { Person } from '../../../../people/person';
import art from './pictures';

/** Gives a man his birdcage, and whoever taps it something to hear. */
export function withBirdcage(man: Person, words: Line): Person {
  remark(spotOn(man, 'hand', '鸟笼', { y: -64, width: 96, height: 124 }), words);
  return man.hold(held(art.birdcage));
}
