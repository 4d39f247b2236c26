import { type Node, Skeleton } from '../engine';

/**
 * Shows the node and plays an animation on it once. The end belongs to this very call: a later
 * animation of the same figure doesn't repeat it.
 */
export function playOnce(node: Node | undefined, name: string, whenDone: () => void): void {
  const skeleton = node?.get(Skeleton);
  if (!node || !skeleton) {
    console.error(`No figure to play "${name}" on "${node?.path() ?? 'nothing'}"`);
    whenDone();
    return;
  }
  node.active = true;
  skeleton.play(name, false, whenDone);
}

/** Shows the node and loops an animation on it, in another look if one is named. */
export function playLoop(node: Node | undefined, name: string, skin = ''): void {
  const skeleton = node?.get(Skeleton);
  if (!node || !skeleton) return;
  node.active = true;
  if (skin) skeleton.skin = skin;
  skeleton.play(name, true);
}
