import { after, type Node, Skeleton } from '../engine';

/**
 * Shows a figure and starts an animation on it, in another skin if one is named. Returns how long
 * one turn takes, in seconds.
 */
export function playFigure(
  node: Node | undefined,
  name: string,
  loop = false,
  skin?: string | null,
  whenDone?: () => void,
): number {
  const skeleton = node?.get(Skeleton);
  if (!node || !skeleton) {
    console.error(`No figure to play "${name}" on "${node?.path() ?? 'nothing'}"`);
    // The story goes on without the picture.
    if (whenDone) after(0, whenDone, node);
    return 0;
  }
  node.active = true;
  if (skin) skeleton.skin = skin;
  skeleton.play(name, loop, whenDone);
  return skeleton.clip?.length ?? 0;
}
