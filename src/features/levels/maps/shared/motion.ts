import { type Node, stopTweens, tween } from '../../../../engine';

/** Lets a node breathe from now on. */
export function huxiEffect(node: Node): void {
  stopTweens(node);
  tween(node).to(1, { scale: 1.03 }).to(1, { scale: 1 }).to(1, { scale: 0.98 }).repeat().start();
}

/** Shakes a node for 1.3 s. */
export function yaohuangAnim(node: Node): void {
  stopTweens(node);
  tween(node).to(0.1, { angle: -3 }).to(0.1, { angle: 3 }).repeat(6).to(0.1, { angle: 0 }).start();
}
