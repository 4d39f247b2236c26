import { Component } from './component';
import { covers } from './geometry';

/** Shows the node's children only inside its rectangle, or, inverted, only outside of it. */
export class Mask extends Component {
  inverted = false;

  /** Whether a point of the world is on the side that the mask shows. */
  lets(x: number, y: number): boolean {
    return covers(this.node.worldMatrix(), this.node.localBox(), x, y) !== this.inverted;
  }
}
