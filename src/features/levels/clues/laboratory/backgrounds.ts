import { glide, type Picture, type Waitable } from '../../../../engine';
import type { SceneSet } from '../../../../props/set';
import { picture } from '../../../../ui/build';

/** Fades a second background in over the set's first. */
export function changeBackground(set: SceneSet, next: Picture): Waitable {
  const second = set.backdrop.addChild(picture('背景2', next, { opacity: 0 }));
  return glide(second, 0.5, { opacity: 255 });
}
