/** Small movements that never end, so that nothing stands quite still. */
import { type Node, tween } from '../engine';

/** Lets a light, a glint or a ripple come and go. */
export function twinkling(node: Node, seconds: number): Node {
  tween(node)
    .to(seconds, { opacity: 30 }, 'sineInOut')
    .to(seconds, { opacity: 255 }, 'sineInOut')
    .repeat()
    .start();
  return node;
}

/** Lets a flag, a lantern or a beam swing about its anchor, so many degrees to each side. */
export function swaying(node: Node, degrees: number, seconds: number): Node {
  tween(node.set({ angle: node.angle - degrees }))
    .by(seconds, { angle: 2 * degrees }, 'sineInOut')
    .by(seconds, { angle: -2 * degrees }, 'sineInOut')
    .repeat()
    .start();
  return node;
}

/** Lets what floats rise by so many units and sink again. */
export function bobbing(node: Node, height = 7, seconds = 0.6): Node {
  tween(node)
    .by(seconds, { y: height }, 'sineInOut')
    .by(seconds, { y: -height }, 'sineInOut')
    .repeat()
    .start();
  return node;
}
