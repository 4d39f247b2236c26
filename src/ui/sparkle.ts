import { things } from '../core/pictures';
import { type Node, tween } from '../engine';
import { picture } from './build';

/** Where the sparks fly, how large they get, and after how many seconds. */
const SPARKS = [
  { x: -42, y: 30, scale: 0.6, delay: 0 },
  { x: 44, y: 40, scale: 0.75, delay: 0.07 },
  { x: 6, y: 62, scale: 0.5, delay: 0.14 },
];

/** Rewards a right move: some sparks fly up from the middle of the node, or a share of its height. */
export function sparkle(node: Node, share = 0.5): void {
  const box = node.localBox();
  const middle = { x: box.x + box.width / 2, y: box.y + box.height * share };
  for (const { x, y, scale, delay } of SPARKS) {
    const spark = picture('spark', things.sparkle, { ...middle, scale: 0 });
    tween(spark)
      .delay(delay)
      .to(0.25, { x: middle.x + x, y: middle.y + y, scale }, 'backOut')
      .to(0.3, { scale: 0, angle: 40 }, 'quadIn')
      .call(() => spark.destroy())
      .start();
    node.addChild(spark);
  }
}
