import { type Node, type Point, tween } from '../../../engine';
import type { Drag } from '../drag';

const SECONDS = 0.1;

/**
 * Lets a dragged node glide to a place in any parent, and tells when it is there. It returns from
 * later drags to where it lay when it was bound.
 */
export function nodeMoveToRecovery(
  drag: Drag,
  node: Node,
  place: Point,
  parent: Node,
  whenThere = () => {},
): void {
  const { recoveposi, recoveparent } = node;
  Object.assign(node, { recoveposi: place, recoveparent: parent });
  drag.nodeMoveToRecovery(node, SECONDS);
  Object.assign(node, { recoveposi, recoveparent });
  if (drag.isToRecovery) tween(node).delay(SECONDS).call(whenThere).start();
}
