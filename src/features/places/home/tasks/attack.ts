import { Common5 } from '../../../../core/common5';
import { type Script, tween } from '../../../../engine';
import type { Speech } from '../../../../kit/clues/speech';
import { idle } from '../../../../people/movements/basics';
import { fall } from '../../../../people/movements/quarrels';
import { dizziness, impact } from '../../../../props/effects/stars';
import { effects } from '../../../../sound';
import { type Hut, ON_THE_RUG, RESCUE_LINES } from '../hut';

/** Beyond the left edge of the widest window, in the drawing's coordinates. */
const OUTSIDE = -140;
const BLOWS = [0.3, 0.2, 0.35];

/** He runs off to fetch the child by force, and comes back through the air. */
export function* attack({ set, hero, wife }: Hut, speech: Speech): Script {
  speech.hush();
  speech.say({ ...RESCUE_LINES.start, delayTime: 0.8 });
  yield 0.5;
  yield hero.loop(idle).runTo(set.at(OUTSIDE, 0).x);
  wife.mood('shocked');
  for (const pause of BLOWS) {
    Common5.playRecipe(effects.hit);
    yield pause;
  }
  hero.face('left').play(fall);
  yield tween(hero).jumpTo(0.45, set.at(ON_THE_RUG.x, ON_THE_RUG.y), 160).play();
  impact(hero);
  dizziness(hero);
  yield speech.say({ ...RESCUE_LINES.end, delayTime: 2.4 });
}
