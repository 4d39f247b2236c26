import { Component, Node, type Picture, type Point, Sprite, seeded, tween } from '../../engine';
import { layer } from '../base/layers';
import { getRelativePosition } from '../common5/geometry';

/** A separate generator, so that this effect doesn't change the game's random sequence. */
const random = seeded(20);

/** A burst of coins that flies to the currency bar. Purely visual: the money is already booked. */
export class MoneyFlyEffect extends Component {
  picture: Picture | undefined;
  /** Where the coins fly to. Without it they flutter away above their source. */
  endPoint?: Node;
  /** Where they fly to while a screen is open over the current one. */
  endPoint2?: Node;

  playAnim(source: Node): void {
    const screens = layer('prefabLayer')?.children.length ?? 0;
    const end = (screens > 1 && this.endPoint2) || this.endPoint;
    this.playCoinFlyAnim(
      20 + random() * 15,
      getRelativePosition(source, this.node),
      end && getRelativePosition(end, this.node),
      60 + random() * 60,
    );
  }

  playCoinFlyAnim(count: number, start: Point, end: Point | undefined, spread: number): void {
    for (let index = 0; index < Math.floor(count); index++) {
      const turn = random() * Math.PI * 2;
      const way = spread * Math.sqrt(random());
      const x = Math.cos(turn) * way;
      const y = Math.sin(turn) * way;
      const coin = this.#coin().set({ ...start, scale: 0.3, opacity: 255 });
      const flight = tween(coin)
        .to(0.25, { x: start.x + x, y: start.y + y, scale: 0.7 }, 'quadOut')
        .delay(random() * 0.25);
      if (end) flight.to(0.45, { ...end, scale: 0.45 }, 'quadIn');
      else flight.by(0.8, { x, y: 240, opacity: -255 }, 'cubicIn');
      flight.call(() => coin.set({ active: false })).start();
    }
  }

  /** Reuses a coin that has landed, or makes a new one. */
  #coin(): Node {
    const landed = this.node.children.find((child) => !child.active);
    if (landed) return landed.set({ active: true });
    const coin = new Node('coin').set({ width: 80, height: 80 });
    return this.node.addChild(coin.with(Sprite, { picture: this.picture }));
  }
}
