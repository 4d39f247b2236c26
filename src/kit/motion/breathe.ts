import { type Node, tween } from '../../engine';

/** Makes a node breathe for as long as it exists. */
export function breathe(node: Node): void {
  const height = node.scaleY;
  tween(node)
    .to(2, { scaleY: 0.99 * height }, 'sineInOut')
    .to(2, { scaleY: 1.01 * height }, 'sineInOut')
    .repeat()
    .start();
}
