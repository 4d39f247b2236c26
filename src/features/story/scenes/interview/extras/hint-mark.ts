import { Component, type Point, tween } from '../../../../../engine';

const PERIOD_SECONDS = 0.5;
const MOVE_SECONDS = 0.1;
/** To either side, in units. */
const REACH = 5;

/**
 * Makes a hint mark wobble: sideways on an answer bubble ("dialog…"), up and down on a good
 * ("goods…"). The interview shows no such marks.
 */
export class LV10042Tips extends Component {
  #home!: Point;

  override onLoad(): void {
    this.#home = { x: this.node.x, y: this.node.y };
    this.schedule(this.#wobble, PERIOD_SECONDS);
  }

  #wobble = (): void => {
    const owner = this.node.parent?.name ?? '';
    const [wayX, wayY] = [
      owner.startsWith('dialog') ? -REACH : 0,
      owner.startsWith('goods') ? REACH : 0,
    ];
    const { x, y } = this.#home;
    const moves = tween(this.node);
    for (const side of [1, 0, -1, 0])
      moves.to(MOVE_SECONDS, { x: x + side * wayX, y: y + side * wayY });
    moves.start();
  };
}
