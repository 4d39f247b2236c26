import type { Node, Picture } from '../../../../engine';
import type { Place } from '../../../../ui/build';
import type { MapSet } from '../../shared/finds/map-set';
import { furnishing as furnishSet } from '../../shared/furnishing';
import type { MapRecord } from './record';

/** Two short ways to lay a map's own pictures into its set, each by its middle. */
export function furnishing<Key extends string, Name extends string>(
  set: MapSet,
  art: Record<Key, Picture>,
  record: MapRecord<Name>,
) {
  const { put } = furnishSet(set, art);

  /** An item is drawn as the node that its find hides. */
  function item(name: Name, x: number, y: number, inFrontOf?: Node, place?: Place): Node {
    const shown = record.ChaNode[name].bindNodeName as Key;
    const node = put(shown, x, y, inFrontOf, place);
    set.item(name, art[shown], node);
    return node;
  }

  return { put, item };
}
