import { Common5 } from '../../../../core/common5';
import { contains, type Node, type Point, Skeleton } from '../../../../engine';
import type { Item } from '../../shared/finds/map-set';
import type { ItemEntry } from './record';

/** The items that have had the first of their two taps. */
const awake = new WeakSet<Item>();

/** Judges a tap on an item of a checklist. Returns the node to be marked, if it is a find. */
export function checklistHit(item: Item, entry: ItemEntry, { x, y }: Point): Node | undefined {
  if (!entry.isSpecialType) return item;
  if (awake.has(item)) {
    const spot = item.child('specialTouchArea');
    return contains(spot.worldBox(), x, y) ? spot : undefined;
  }
  awake.add(item);
  item.get(Skeleton)?.play('animation2');
  Common5.playEffect('word/jijiao');
  return undefined;
}
