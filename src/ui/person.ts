import { Node, type Rig, Skeleton } from '../engine';
import type { Place } from './build';

/** Size of a standing grown-up in design units. */
const WIDTH = 150;
const HEIGHT = 340;
const SHADOW = 0x4a3340;

/**
 * A person who stands with the feet at the node's place and loops an animation. Several can be made
 * of one rig.
 */
export function personNode(name: string, rig: Rig, place: Place, animation = 'stand'): Node {
  return new Node(name)
    .set({ width: WIDTH, height: HEIGHT, anchorY: 0, ...place })
    .with(Skeleton, { rig: rig.copy?.() ?? rig, animation });
}

/** The dark shape of a person, where the person belongs. */
export function silhouetteNode(name: string, rig: Rig, place: Place, animation = 'stand'): Node {
  const node = personNode(name, rig, { tint: SHADOW, ...place }, animation);
  (node.get(Skeleton) as Skeleton).silhouette = true;
  return node;
}
