import { Component } from '../component';
import { clamp } from '../geometry';
import type { Node } from '../node';
import type { Touch } from '../touch';

/**
 * Picks a share from 0 to 1 along the width of its node. A finger anywhere on the node takes the
 * handle there, so make the node higher than its groove.
 */
export class Slider extends Component {
  /** A child of the node. */
  handle!: Node;
  /** A bar that is stretched from its anchor, its left end, to the handle. */
  fill?: Node;
  /** Units at both ends of the node that the handle's middle doesn't enter. */
  inset = 0;
  /** Called when a finger has set the progress. It may set another, to make the handle snap. */
  onSlide?: (progress: number) => void;
  private share = 0;

  override onLoad(): void {
    this.progress = this.share;
    this.node.onTouch('start', this.#slide, this);
    this.node.onTouch('move', this.#slide, this);
  }

  get progress(): number {
    return this.share;
  }

  set progress(value: number) {
    // Not a number where a caller divides by an empty stock.
    this.share = clamp(value || 0, 0, 1);
    if (this.life !== 'new') this.#show();
  }

  #show(): void {
    const { left, length } = this.#way();
    this.handle.x = left + length * this.share;
    if (this.fill) this.fill.width = this.handle.x - this.fill.x;
  }

  #slide = (touch: Touch): void => {
    touch.reserved = 'drag';
    const { left, length } = this.#way();
    this.progress = (this.node.fromWorld(touch.x, touch.y).x - left) / length;
    this.onSlide?.(this.share);
  };

  #way(): { left: number; length: number } {
    const { x, width } = this.node.localBox();
    return { left: x + this.inset, length: width - 2 * this.inset };
  }
}
