import { Component } from '../component';
import { applyInverse, contains } from '../geometry';

/** Shows the node's children only inside its rectangle, or, inverted, only outside of it. */
export class Mask extends Component {
  inverted = false;

  /** Whether a point of the world is on the side that the mask shows. */
  lets(x: number, y: number): boolean {
    const point = applyInverse(this.node.worldMatrix(), x, y);
    return contains(this.node.localBox(), point.x, point.y) !== this.inverted;
  }
}
