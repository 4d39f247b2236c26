import { EventMgr, kpd_Event } from '../../core/events';
import type { Node, Touch } from '../../engine';
import { holdBackground } from '../motion/background';
import { Touchable } from '../touchable';

export enum SwipeDirection {
  UP = 0,
  DOWN = 1,
  LEFT = 2,
  RIGHT = 3,
}

/** How far the finger has come from its start in a direction, in design units. */
export function swipeDistance(touch: Touch, direction: SwipeDirection): number {
  switch (direction) {
    case SwipeDirection.UP:
      return touch.y - touch.startY;
    case SwipeDirection.DOWN:
      return touch.startY - touch.y;
    case SwipeDirection.LEFT:
      return touch.startX - touch.x;
    case SwipeDirection.RIGHT:
      return touch.x - touch.startX;
  }
}

/** Counts at every move that finds the finger far enough in one direction, while the node is shown. */
export abstract class Swipe extends Touchable {
  directIndex = SwipeDirection.UP;
  /** Distance in design units. */
  directvalue = 100;
  /** Keeps the scene's background still until the swipe counts or the finger lifts. */
  protected readonly holdsBackground: boolean = false;

  override touchStartNode(touch: Touch): void {
    touch.reserved = 'swipe';
    if (this.holdsBackground) holdBackground(true);
  }

  override touchMoveNode(touch: Touch): void {
    if (!touch.current.shown || !this.isAllowed) return;
    if (swipeDistance(touch, this.directIndex) < this.directvalue) return;
    touch.answered = true;
    this.swiped(touch.current);
  }

  override touchEndNode(): void {
    this.#letGo();
  }

  protected override interrupted(): void {
    this.#letGo();
  }

  #letGo(): void {
    if (this.holdsBackground) holdBackground(false);
  }

  protected abstract swiped(node: Node): void;
}

/** Hides the swiped node, shows and hides others, and can raise `DirectTouchMoveCheck`. */
export class ANodeDirectionMoveScript extends Swipe {
  override directvalue = 50;
  override isEmitEvent = false;
  override isReport = false;

  /** Without a distance to go, a touch is enough. */
  override touchStartNode(touch: Touch): void {
    super.touchStartNode(touch);
    this.touchMoveNode(touch);
  }

  protected override swiped(node: Node): void {
    node.active = false;
    this.isSpineAnim = this.spineNode !== undefined;
    this.react(node);
  }

  protected override announce(targetNode: Node): void {
    EventMgr.emitEvent_custom(kpd_Event.DirectTouchMoveCheck, { targetNode });
  }
}
