import { Component } from '../component';
import type { Node } from '../node';
import type { Touch } from '../touch';
import { stopTweens, tween } from '../tween';

/** How far a finger goes before a touch on a child becomes a scroll, in design units. */
const GRIP = 12;

/**
 * Moves a content node behind the window that its own node is. A scroll that begins on a button
 * takes the touch from it.
 */
export class ScrollView extends Component {
  content!: Node;
  horizontal = false;
  vertical = true;
  /** Units per second that the content still moves after the finger left. */
  #speedX = 0;
  #speedY = 0;
  #held = false;

  override onLoad(): void {
    this.node.onTouch('start', this.#hold, this);
    this.node.onTouch('move', this.#drag, this);
    this.node.onTouch('end', this.#release, this);
    this.node.onTouch('cancel', this.#release, this);
  }

  /** How far the content can travel, in units. */
  get range(): { x: number; y: number } {
    const { node, content } = this;
    return {
      x: Math.max(content.width * content.scaleX - node.width, 0),
      y: Math.max(content.height * content.scaleY - node.height, 0),
    };
  }

  /** Scrolls to a share of the way: 0 is the left or top end, 1 the other. */
  scrollTo(share: { x?: number; y?: number }, seconds = 0): void {
    this.#speedX = 0;
    this.#speedY = 0;
    const start = this.#startPosition();
    const target: Record<string, number> = {};
    if (share.x !== undefined) target.x = start.x - this.range.x * share.x;
    if (share.y !== undefined) target.y = start.y + this.range.y * share.y;
    stopTweens(this.content);
    if (seconds > 0) tween(this.content).to(seconds, target, 'quadOut').start();
    else Object.assign(this.content, target);
  }

  override update(seconds: number): void {
    if (this.#held || (!this.#speedX && !this.#speedY)) return;
    this.#moveBy(this.#speedX * seconds, this.#speedY * seconds);
    const slow = 0.04 ** seconds;
    this.#speedX = Math.abs(this.#speedX) < 15 ? 0 : this.#speedX * slow;
    this.#speedY = Math.abs(this.#speedY) < 15 ? 0 : this.#speedY * slow;
  }

  /** Where the content lies when it is scrolled to its left top end. */
  #startPosition(): { x: number; y: number } {
    const window = this.node.localBox();
    const { content } = this;
    return {
      x: window.x + content.width * content.scaleX * content.anchorX,
      y: window.y + window.height - content.height * content.scaleY * (1 - content.anchorY),
    };
  }

  #hold = (): void => {
    this.#held = true;
    this.#speedX = 0;
    this.#speedY = 0;
    stopTweens(this.content);
  };

  #drag = (touch: Touch): void => {
    const { x, y } = this.range;
    const dx = this.horizontal && x > 0 ? touch.deltaX : 0;
    const dy = this.vertical && y > 0 ? touch.deltaY : 0;
    if (touch.target !== this.node) {
      const wayX = dx ? Math.abs(touch.x - touch.startX) : 0;
      const wayY = dy ? Math.abs(touch.y - touch.startY) : 0;
      if (Math.max(wayX, wayY) < GRIP) return;
      touch.capture(this.node);
    }
    this.#held = true;
    this.#moveBy(dx, dy);
    this.#speedX = this.#speedX * 0.4 + dx * 60 * 0.6;
    this.#speedY = this.#speedY * 0.4 + dy * 60 * 0.6;
  };

  #release = (): void => {
    this.#held = false;
  };

  #moveBy(dx: number, dy: number): void {
    const start = this.#startPosition();
    const { content, range } = this;
    if (dx) content.x = Math.min(Math.max(content.x + dx, start.x - range.x), start.x);
    if (dy) content.y = Math.max(Math.min(content.y + dy, start.y + range.y), start.y);
  }
}
