import { Component } from '../component';
import type { Node } from '../node';
import type { Touch } from '../touch';
import { stopTweens, tween } from '../tween';

/** How far a finger goes before its touch becomes a scroll, in design units. */
const GRIP = 12;

/**
 * Moves a content node behind the window that its own node is. The content begins at its left or
 * top end and stays there when it fits into the window. A scroll that begins on a button takes the
 * touch from it.
 */
export class ScrollView extends Component {
  content!: Node;
  horizontal = false;
  vertical = true;
  readonly #x = new Track();
  readonly #y = new Track();
  /** The finger that scrolls. */
  #finger: Touch | undefined;

  override onLoad(): void {
    this.node.onTouch('start', this.#hold, this);
    this.node.onTouch('move', this.#drag, this);
    this.node.onTouch('end', this.#release, this);
    this.node.onTouch('cancel', this.#release, this);
  }

  override onDisable(): void {
    this.#finger = undefined;
  }

  /** How far the content can travel, in units. */
  get range(): { x: number; y: number } {
    this.#measure();
    return { x: this.#x.length, y: this.#y.length };
  }

  /** Units between the window and the left end of the content. */
  get scrollX(): number {
    return this.#x.offset;
  }

  set scrollX(value: number) {
    this.#x.offset = value;
    this.#place();
  }

  /** Units between the window and the top end of the content. */
  get scrollY(): number {
    return this.#y.offset;
  }

  set scrollY(value: number) {
    this.#y.offset = value;
    this.#place();
  }

  /** Scrolls to a share of the way: 0 is the left or top end, 1 the other. */
  scrollTo(share: { x?: number; y?: number }, seconds = 0): void {
    this.#halt();
    const { range } = this;
    const target: Record<string, number> = {};
    if (share.x !== undefined) target.scrollX = range.x * share.x;
    if (share.y !== undefined) target.scrollY = range.y * share.y;
    if (seconds > 0) tween(this).to(seconds, target, 'quadOut').start();
    else Object.assign(this, target);
  }

  override update(seconds: number): void {
    this.#measure();
    const held = this.#finger !== undefined;
    this.#x.play(seconds, held);
    this.#y.play(seconds, held);
    this.#place();
  }

  #halt(): void {
    stopTweens(this);
    this.#x.speed = 0;
    this.#y.speed = 0;
  }

  #hold = (touch: Touch): void => {
    if (this.#finger) return;
    // A finger that stops a running list means no button in it.
    if (this.#x.speed || this.#y.speed) touch.capture(this.node);
    this.#halt();
  };

  #drag = (touch: Touch): void => {
    if (this.#finger !== touch) {
      if (this.#finger || !this.#grips(touch)) return;
      this.#finger = touch;
      touch.capture(this.node);
    }
    // What this list lies in stays where it is.
    touch.stop();
    const from = this.node.fromWorld(touch.x - touch.deltaX, touch.y - touch.deltaY);
    const to = this.node.fromWorld(touch.x, touch.y);
    this.#x.pull(from.x - to.x);
    this.#y.pull(to.y - from.y);
    this.#place();
  };

  #release = (touch: Touch): void => {
    if (this.#finger === touch) this.#finger = undefined;
  };

  /** Whether the finger has gone far enough, and mainly in a direction that scrolls. */
  #grips(touch: Touch): boolean {
    const x = Math.abs(touch.x - touch.startX);
    const y = Math.abs(touch.y - touch.startY);
    return Math.max(x, y) >= GRIP && (x > y ? this.#x : this.#y).length > 0;
  }

  #measure(): void {
    const { node, content, horizontal, vertical } = this;
    this.#x.length = horizontal ? Math.max(content.width * content.scaleX - node.width, 0) : 0;
    this.#y.length = vertical ? Math.max(content.height * content.scaleY - node.height, 0) : 0;
  }

  #place(): void {
    const { node, content } = this;
    if (this.horizontal) {
      const left = -node.width * node.anchorX - this.#x.offset;
      content.x = left + content.width * content.scaleX * content.anchorX;
    }
    if (this.vertical) {
      const top = node.height * (1 - node.anchorY) + this.#y.offset;
      content.y = top - content.height * content.scaleY * (1 - content.anchorY);
    }
  }
}

/** Scrolling in one direction. Lengths are in units, the speed in units per second. */
class Track {
  /** Distance from the start. A finger can pull it beyond both ends; let go, it springs back. */
  offset = 0;
  /** The greatest offset at rest. */
  length = 0;
  speed = 0;
  #former = 0;

  pull(distance: number): void {
    if (this.length === 0) return;
    const beyond = this.offset < 0 || this.offset > this.length;
    this.offset += beyond ? distance * 0.4 : distance;
  }

  play(seconds: number, held: boolean): void {
    if (held) {
      if (seconds > 0) this.speed = (this.speed + (this.offset - this.#former) / seconds) / 2;
    } else {
      this.offset += this.speed * seconds;
      this.speed = Math.abs(this.speed) < 15 ? 0 : this.speed * 0.04 ** seconds;
      const end = Math.min(Math.max(this.offset, 0), this.length);
      const beyond = this.offset - end;
      if (beyond) {
        this.speed = 0;
        this.offset = Math.abs(beyond) < 0.5 ? end : end + beyond * 0.0001 ** seconds;
      }
    }
    this.#former = this.offset;
  }
}
