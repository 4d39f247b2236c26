import type { Node } from '../../../../engine';
import type { Mood } from '../../../../people/look';
import { wave } from '../../../../people/movements/basics';
import { type Person, person } from '../../../../people/person';
import { sceneSet } from '../../../../props/set';
import backdrops from './backdrops.pictures';
import { boyfriend, GIRL } from './looks';

const MEN_IN_ROWS = [8, 7, 8, 7, 8, 6, 6];
const MOODS: readonly Mood[] = ['angry', 'crying', 'cross', 'shocked', 'sad'];

/** All fifty meet at last. */
export function groupPhoto(): { set: Node; girl: Person } {
  const set = sceneSet('合影', backdrops.meeting);
  let n = 0;
  MEN_IN_ROWS.forEach((count, row) => {
    for (let seat = 0; seat < count; seat++, n++) {
      const x = 500 + (seat - (count - 1) / 2) * 74;
      const man = person('男友', boyfriend(n), { scale: 0.56 }).mood(
        MOODS[n % MOODS.length] as Mood,
      );
      set.stand(man, x, 506 + row * 74).face(x > 500 ? 'left' : 'right');
    }
  });
  // At the side, which leaves the floor to her bubble.
  const girl = set.stand(person('渣女', GIRL, { scale: 0.9 }), 300, 1130).loop(wave);
  return { set, girl };
}
