import { Component, glide, type Node } from '../engine';

/** Lets its node spring to its size whenever it is shown. */
export class PopIn extends Component {
  /** The share of its size with which it begins. */
  from = 0.5;
  seconds = 0.3;
  #scale: number | undefined;

  override onEnable(): void {
    this.#scale ??= this.node.scale;
    this.node.scale = this.#scale * this.from;
    glide(this.node, this.seconds, { scale: this.#scale }, 'backOut');
  }
}

/** Hides a node; once it is shown, it pops in. */
export const forLater = <N extends Node>(node: N): N => node.set({ active: false }).with(PopIn);
