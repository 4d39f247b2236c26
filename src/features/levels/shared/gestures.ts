/** Binds the nodes of a scene. A gesture that counts runs the level's reaction of that node's name. */
import type { Node } from '../../../engine';
import { ANodeDirectionMoveScript, SwipeDirection } from '../../../kit/swipe/swipe';
import { ANodeClickScript } from '../../../kit/tap/tap';
import { group } from '../../../ui/build';
import { ItemDrag } from './item-drag';

/** For a drag that hits only with the item's anchor inside an area, and jumps back after a miss. */
export const EXACT = { isExact: true, returnSeconds: 0 };

/**
 * An item for one of the areas; bind it once it lies in its place. It hits the first listed area that
 * its box overlaps: a hit hides it, and names the area in its `checkNode`. After a miss it glides back.
 */
export function dragOnto<N extends Node>(
  item: N,
  areas: Node | readonly Node[],
  how: Partial<ItemDrag> = {},
): N {
  item.add(ItemDrag, { checkNodeArray: [areas].flat(), ...how }).bind();
  return item;
}

/**
 * Props onto targets: any prop fits any shown target, the first listed that holds its anchor. A hit
 * hides both, and runs the reaction of the target's name.
 */
export function spendOn(
  props: readonly Node[],
  targets: readonly Node[],
  how: Partial<ItemDrag> = {},
): void {
  for (const prop of props)
    dragOnto(prop, targets, { isSpent: true, isExact: true, returnSeconds: 0.2, ...how });
}

/** The swipe hides the node, so as a rule it is an area over what the reaction moves. */
export function swipeable<N extends Node>(
  node: N,
  direction: keyof typeof SwipeDirection,
  how: Partial<ANodeDirectionMoveScript> = {},
): N {
  const directIndex = SwipeDirection[direction];
  return node.with(ANodeDirectionMoveScript, { directIndex, isEmitEvent: true, ...how });
}

/** For a tap that counts however long the finger stays; otherwise a press of 2 s is none. */
export const UNHURRIED = { windowSeconds: Number.POSITIVE_INFINITY };

/** For what is hidden at the first tap that counts. */
export const ONCE = { isEmitTargetHide: true };

/** Counts at every tap. */
export const tappable = <N extends Node>(node: N, how: Partial<ANodeClickScript> = {}): N =>
  node.with(ANodeClickScript, how);

/** Holds a standing figure by its middle, so that it can be dragged like a thing. */
export function byTheMiddle(name: string, figure: Node): Node {
  const [width, height] = [figure.width * figure.scaleY, figure.height * figure.scaleY];
  return group(name, { width, height }, [figure.set({ x: 0, y: -height / 2 })]);
}
