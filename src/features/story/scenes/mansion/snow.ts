import { snow } from '../../../../props/effects/water';
import type { SceneSet } from '../../../../props/set';
import { group } from '../../../../ui/build';

/** Flakes that fall in front of the backdrop only, so that faces and words stay clear. */
export function snowBehindPeople(set: SceneSet): void {
  const { width, height } = set;
  snow(set.put(group('雪', { width, height }), width / 2, height / 2), { lasting: true });
}
