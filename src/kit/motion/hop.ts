import { type Node, tween } from '../../engine';

/** One jump on the spot. */
export function hop(node: Node, height = 40): void {
  tween(node).by(0.18, { y: height }, 'sineOut').by(0.18, { y: -height }, 'sineIn').start();
}
