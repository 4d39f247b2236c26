import type { Script } from '../../../../engine';
import type { Speech } from '../../../../kit/clues/speech';
import { idle } from '../../../../people/movements/basics';
import { blows, throwTo } from '../../../story';
import { type Hut, ON_THE_RUG, RESCUE_LINES } from '../hut';

/** Beyond the left edge of the widest window, in the drawing's coordinates. */
const OUTSIDE = -140;

/** He runs off to fetch the child by force, and comes back through the air. */
export function* attack({ set, hero, wife }: Hut, speech: Speech): Script {
  speech.hush();
  speech.say({ ...RESCUE_LINES.start, delayTime: 0.8 });
  yield 0.5;
  yield hero.loop(idle).runTo(set.at(OUTSIDE, 0).x);
  wife.mood('shocked');
  yield* blows();
  yield* throwTo(hero.face('left'), set.at(ON_THE_RUG.x, ON_THE_RUG.y));
  yield speech.say({ ...RESCUE_LINES.end, delayTime: 2.4 });
}
