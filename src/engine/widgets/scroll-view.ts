import { Component } from '../component';
import type { Point } from '../geometry';
import type { Node } from '../node';
import { stage } from '../stage';
import type { Touch } from '../touch';
import { stopTweens, type TweenValues, tween } from '../tween';
import { Track } from './track';

/** How far a finger goes before its touch becomes a scroll, in design units. */
const GRIP_UNITS = 12;

/**
 * Moves a content node behind the window that its own node is. The content begins at its left or
 * top end and stays there when it fits into the window. A scroll that begins on a button or a tap
 * takes the touch from it; a drag or a swipe keeps its touch.
 */
export class ScrollView extends Component {
  content!: Node;
  horizontal = false;
  vertical = true;
  /** False keeps the content to the finger: it neither glides on nor can be pulled beyond its ends. */
  springy = true;
  /** False keeps fingers and the wheel from scrolling; code still can. */
  interactable = true;
  readonly #x = new Track();
  readonly #y = new Track();
  /** The finger that scrolls. */
  #finger: Touch | undefined;

  override onLoad(): void {
    this.node.onTouch('start', this.#hold, this);
    this.node.onTouch('move', this.#drag, this);
    this.node.onTouch('end', this.#release, this);
    this.node.onTouch('cancel', this.#release, this);
    stage.followSize(this);
  }

  /** The same part of the content stays in view: a chat that shows its latest line goes on doing so. */
  onResize(): void {
    if (this.life !== 'started') return;
    const { shareX, shareY } = this;
    // After the layouts, which follow the new size before the next frame.
    const keep = () => {
      this.#measure();
      Object.assign(this, { shareX, shareY });
    };
    stage.settle(() => stage.settle(keep));
  }

  override onDisable(): void {
    this.#finger = undefined;
  }

  /** How far the content can travel, in units. */
  get range(): Point {
    this.#measure();
    return { x: this.#x.length, y: this.#y.length };
  }

  /** Units between the window and the left end of the content. */
  get scrollX(): number {
    return this.#x.offset;
  }

  set scrollX(value: number) {
    this.#x.offset = value;
    this.place();
  }

  /** Units between the window and the top end of the content. */
  get scrollY(): number {
    return this.#y.offset;
  }

  set scrollY(value: number) {
    this.#y.offset = value;
    this.place();
  }

  /** `scrollX` as a share of the way, from 0 to 1. */
  get shareX(): number {
    return this.#x.share;
  }

  set shareX(value: number) {
    this.#x.share = value;
    this.place();
  }

  /** `scrollY` as a share of the way, from 0 to 1. */
  get shareY(): number {
    return this.#y.share;
  }

  set shareY(value: number) {
    this.#y.share = value;
    this.place();
  }

  /** Scrolls to a share of the way: 0 is the left or top end, 1 the other. */
  scrollTo(share: Partial<Point>, seconds = 0): void {
    this.#halt();
    this.#measure();
    const target: TweenValues<ScrollView> = {};
    if (share.x !== undefined) target.shareX = share.x;
    if (share.y !== undefined) target.shareY = share.y;
    if (seconds > 0) tween<ScrollView>(this).to(seconds, target, 'quadOut').start();
    else Object.assign(this, target);
  }

  override update(seconds: number): void {
    this.#measure();
    const held = this.#finger !== undefined;
    for (const track of [this.#x, this.#y]) {
      if (this.springy) track.play(seconds, held);
      else track.shift(0);
    }
    this.place();
  }

  override onWheel(scrollY: number): void {
    if (!this.interactable || this.#finger) return;
    this.#halt();
    (this.vertical ? this.#y : this.#x).shift(-scrollY);
    this.place();
  }

  /** A finger came down on the view. */
  protected held(): void {
    stopTweens(this);
  }

  /** The finger that scrolled has lifted; the content has this speed, in units per second. */
  protected released(_touch: Touch, _speed: Point): void {}

  /** Moves the content to where the offsets say. */
  protected place(): void {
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

  #halt(): void {
    stopTweens(this);
    this.#x.speed = 0;
    this.#y.speed = 0;
  }

  #hold = (touch: Touch): void => {
    if (this.#finger || !this.interactable) return;
    // A finger that stops a gliding list is not meant for the button under it.
    if ((this.#x.speed || this.#y.speed) && !touch.reserved) touch.capture(this.node);
    this.#x.speed = 0;
    this.#y.speed = 0;
    this.held();
  };

  #drag = (touch: Touch): void => {
    if (!this.interactable) return;
    if (this.#finger !== touch) {
      if (this.#finger || touch.reserved || !this.#grips(touch)) return;
      this.#finger = touch;
      this.#halt();
      touch.capture(this.node);
    }
    // A scroll view around this one must not move as well.
    touch.stop();
    const from = this.node.fromWorld(touch.x - touch.deltaX, touch.y - touch.deltaY);
    const to = this.node.fromWorld(touch.x, touch.y);
    const way = this.springy ? 'pull' : 'shift';
    this.#x[way](from.x - to.x);
    this.#y[way](to.y - from.y);
    this.place();
  };

  #release = (touch: Touch): void => {
    if (this.#finger !== touch) return;
    this.#finger = undefined;
    this.released(touch, { x: this.#x.speed, y: this.#y.speed });
  };

  /** Whether the finger has gone far enough, and mainly in a direction that scrolls. */
  #grips(touch: Touch): boolean {
    const x = Math.abs(touch.x - touch.startX);
    const y = Math.abs(touch.y - touch.startY);
    return Math.max(x, y) >= GRIP_UNITS && (x > y ? this.#x : this.#y).length > 0;
  }

  #measure(): void {
    const { node, content, horizontal, vertical } = this;
    this.#x.length = horizontal ? Math.max(content.width * content.scaleX - node.width, 0) : 0;
    this.#y.length = vertical ? Math.max(content.height * content.scaleY - node.height, 0) : 0;
  }
}
