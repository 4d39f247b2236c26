import type { Look } from '../../../people/look';
import type { Movement } from '../../../people/movement';
import { idle } from '../../../people/movements/basics';
import { person } from '../../../people/person';
import { type Candidate, SHADOW } from './setting';

export type WorkerRow = [name: string, pitch: string, look: Look, habit: Movement];

/** Somebody who waits as a dark shape, and comes to life when she is hired. */
export function worker([name, pitch, look, habit]: WorkerRow): Candidate {
  const figure = person('skeleton', { woman: true, mood: 'happy', ...look }, { scale: 1.42 });
  return {
    name,
    pitch,
    figure,
    reveal(isHired) {
      figure.skeleton.silhouette = !isHired;
      figure.set({ tint: isHired ? 0xffffff : SHADOW }).loop(isHired ? habit : idle);
    },
  };
}
