import type { Node, Picture } from '../../../engine';
import type { SceneSet } from '../../../props/set';
import { type Place, picture } from '../../../ui/build';

/** Short ways to take a level's own pictures by their names, which their nodes get, too. */
export function furnishing<Key extends string>(set: SceneSet, art: Record<Key, Picture>) {
  const thing = (name: Key, place: Place = {}) => picture(name, art[name], place);

  /** Lays it into the set by its middle. */
  const put = (name: Key, x: number, y: number, inFrontOf?: Node, place?: Place) =>
    set.put(thing(name, place), x, y, inFrontOf);

  return { thing, put };
}
