import { glide, type Node, type Point, type Script, stopTweens, tween } from '../../../../engine';

/** Lets a node breathe from now on. */
export function huxiEffect(node: Node): void {
  stopTweens(node);
  tween(node).to(1, { scale: 1.03 }).to(1, { scale: 1 }).to(1, { scale: 0.98 }).repeat().start();
}

/** Shakes a node for 1.3 s. */
export function yaohuangAnim(node: Node, degrees = 3): void {
  stopTweens(node);
  tween(node)
    .to(0.1, { angle: -degrees })
    .to(0.1, { angle: degrees })
    .repeat(6)
    .to(0.1, { angle: 0 })
    .start();
}

/** Gives away that something is shut up in a piece of furniture, until `stopRattling`. */
export function rattle(node: Node): void {
  tween(node)
    .to(0.06, { angle: -2 })
    .to(0.12, { angle: 2 })
    .to(0.12, { angle: -2 })
    .to(0.06, { angle: 0 })
    .delay(2)
    .repeat()
    .start();
}

export function stopRattling(node: Node): void {
  stopTweens(node);
  node.angle = 0;
}

/** Shows a hidden node, which grows from its anchor. */
export function popUp(node: Node, seconds = 0.3): void {
  const { scaleX, scaleY } = node;
  glide(node.set({ active: true, scale: 0 }), seconds, { scaleX, scaleY }, 'backOut');
}

/** Lets a hammer with its head at the upper left knock three times on a point of its parent. */
export function* knock(hammer: Node, { x, y }: Point, seconds: number): Script {
  tween(hammer.set({ x: x + hammer.width / 2, y }))
    .to(seconds * 0.22, { angle: -50 }, 'quadOut')
    .to(seconds * 0.1, { angle: 35 }, 'quadIn')
    .repeat(3)
    .start();
  yield seconds;
  stopRattling(hammer);
}
