import { Component, type Node } from '../engine';

const SECONDS = 0.5;
const SWINGS = 3;
/** Units by which the edge of a thing moves at first, and the most degrees for a small thing. */
const REACH = 16;
const MOST_DEGREES = 11;

/**
 * Rocks its node once. It adds to the angle that the node has, so whatever else turns the node
 * meanwhile has its way.
 */
class Shake extends Component {
  #time = 0;
  /** The part of the node's angle that is the shake's, and the angle that it left behind. */
  #added = 0;
  #left = Number.NaN;

  begin(): void {
    this.#time = 0;
    this.enabled = true;
  }

  override update(seconds: number): void {
    this.#time += seconds;
    const share = this.#time / SECONDS;
    if (share >= 1) this.enabled = false;
    else this.#turn(this.#degrees() * (1 - share) * Math.sin(share * SWINGS * 2 * Math.PI));
  }

  override onDisable(): void {
    this.#turn(0);
    this.enabled = false;
  }

  #degrees(): number {
    const { width, height } = this.node.worldBox();
    const radius = Math.max(width, height, 1) / 2;
    return Math.min((REACH / radius) * (180 / Math.PI), MOST_DEGREES);
  }

  #turn(added: number): void {
    const { node } = this;
    // An angle that was set anew has nothing of the shake in it.
    const rest = node.angle === this.#left ? node.angle - this.#added : node.angle;
    this.#left = node.angle = rest + added;
    this.#added = added;
  }
}

export function shake(node: Node): void {
  (node.get(Shake) ?? node.add(Shake)).begin();
}
