import { addSkeleton, Node, type Rig, Skeleton } from '../engine';
import { PERSON_SIZE, SILHOUETTE_TINT } from '../people/person';
import type { Place } from './build';

/** A node for a `figure` of several people, which loops one of its animations. */
export function personNode<Name extends string>(
  name: string,
  rig: Rig<Name>,
  place: Place,
  animation: NoInfer<Name>,
): Node {
  const node = new Node(name).set({ ...PERSON_SIZE, anchorY: 0, ...place });
  addSkeleton(node, rig, { animation });
  return node;
}

/** The dark shape of such a figure. */
export function silhouetteNode<Name extends string>(
  name: string,
  rig: Rig<Name>,
  place: Place,
  animation: NoInfer<Name>,
): Node {
  const node = personNode(name, rig, { tint: SILHOUETTE_TINT, ...place }, animation);
  (node.get(Skeleton) as Skeleton).silhouette = true;
  return node;
}
