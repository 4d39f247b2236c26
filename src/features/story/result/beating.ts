import { Common5 } from '../../../core/common5';
import { type Point, type Script, tween } from '../../../engine';
import { fall } from '../../../people/movements/quarrels';
import type { Person } from '../../../people/person';
import { dizziness, impact } from '../../../props/effects/stars';
import { effects } from '../../../sound';

/** In seconds, from one to the next. */
const BLOWS = [0.3, 0.2, 0.35];

/** What is heard of a fight that nobody sees. */
export function* blows(): Script {
  for (const pause of BLOWS) {
    Common5.playRecipe(effects.hit);
    yield pause;
  }
}

/** Somebody flies backwards through the air, and sees stars where he lands. */
export function* throwTo(loser: Person, landing: Point): Script {
  loser.mood('dizzy').play(fall);
  yield tween(loser).jumpTo(0.45, landing, 160).play();
  impact(loser);
  dizziness(loser);
}
