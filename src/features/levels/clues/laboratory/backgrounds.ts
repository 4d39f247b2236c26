import type { Picture, Waitable } from '../../../../engine';
import { fadeIn } from '../../../../kit/visibility';
import type { SceneSet } from '../../../../props/set';
import { picture } from '../../../../ui/build';

/** Fades a second background in over the set's first. */
export function changeBackground(set: SceneSet, next: Picture): Waitable {
  const second = set.backdrop.addChild(picture('背景2', next));
  return fadeIn(second);
}
