/*
 * Answers a touch with a movement and its sound: a person plays one over what he is doing, and
 * another node shakes.
 */
import { Common5 } from '../../core/common5';
import type { Node } from '../../engine';
import type { Movement } from '../../people/movement';
import { stir } from '../../people/movements/basics';
import type { Person } from '../../people/person';
import { effects } from '../../sound';
import { shake } from './shake';

/** Who is asleep only stirs. */
export function move(person: Person, movement: Movement): void {
  // Read once, so that movement and sound agree.
  const { isAsleep } = person;
  person.playOver(isAsleep ? stir : movement);
  Common5.playRecipe(isAsleep ? effects.snore : effects.nudge);
}

export function rock(node: Node): void {
  shake(node);
  Common5.playRecipe(effects.nudge);
}
