import { kpd_Event } from '../../core/events/event-enum';
import { EventMgr } from '../../core/events/event-mgr';
import type { Node, Touch } from '../../engine';
import { holdBackground } from '../motion/background';
import { Touchable } from '../touchable';
import { show } from '../visibility';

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

/** Counts once in each touch, as soon as the finger has gone far enough in one direction. */
export abstract class Swipe extends Touchable {
  directIndex = SwipeDirection.UP;
  /** Distance in design units. */
  directvalue = 100;
  /** Keeps the scene's background still until the swipe counts or the finger lifts. */
  protected holdsBackground = false;
  /** The touch that has counted. */
  #counted: Touch | undefined;
  #isHolding = false;

  override touchStartNode(touch: Touch): void {
    touch.reserved = true;
    this.#isHolding = this.holdsBackground;
    if (this.#isHolding) holdBackground(true);
    this.touchMoveNode(touch);
  }

  override touchMoveNode(touch: Touch): void {
    if (touch === this.#counted || !this.isAllowed) return;
    if (swipeDistance(touch, this.directIndex) < this.directvalue) return;
    this.#counted = touch;
    this.swiped(touch.current);
    this.#letGo();
  }

  override touchEndNode(touch: Touch): void {
    touch.counted = touch === this.#counted;
    this.#letGo();
  }

  protected override interrupted(): void {
    this.#letGo();
  }

  #letGo(): void {
    if (this.#isHolding) holdBackground(false);
    this.#isHolding = false;
  }

  protected abstract swiped(node: Node): void;
}

/** Hides the swiped node, shows and hides others, and can raise `DirectTouchMoveCheck`. */
export class ANodeDirectionMoveScript extends Swipe {
  override directvalue = 50;
  override isEmitEvent = false;
  override isReport = false;

  protected override swiped(node: Node): void {
    node.active = false;
    this.isSpineAnim = this.spineNode !== undefined;
    this.react(node);
  }

  protected override announce(targetNode: Node): void {
    EventMgr.emitEvent_custom(kpd_Event.DirectTouchMoveCheck, { targetNode });
  }
}

/** The name that the story scenes use. */
export { ANodeDirectionMoveScript as ANodeDirectionMoveScript2 };

/** Reveals one node, as a rule a clue point that is then tapped. */
abstract class RevealingSwipe extends Swipe {
  /** When the swipe counts, the touched node is hidden if true and shown if false. */
  isEmitTargetHide = false;
  ChaDianNode?: Node;
  tiggerNode?: Node;
  override isSpineNodeHide = true;
  override isReport = false;

  protected override swiped(node: Node): void {
    node.active = !this.isEmitTargetHide;
    this.react(node);
  }

  protected override complete(node: Node): void {
    super.complete(node);
    show(this.ChaDianNode);
  }
}

/** Keeps the background still while the finger is down. */
export class NodeDirMoveScript extends RevealingSwipe {
  protected override readonly holdsBackground = true;

  override onLoad(): void {
    super.onLoad();
    this.node.scr = this;
  }

  protected override swiped(node: Node): void {
    if (!this.isSpineAnim) show(this.tiggerNode);
    super.swiped(node);
  }
}

/** Waits for a node that it depends on, and raises `NormalTouchMoveDirCheck` the first time. */
export class ChaDianTouchMove extends RevealingSwipe {
  tiggerNode2?: Node;
  /** While this node is hidden the swipe does nothing. */
  needActiveNode?: Node;
  isRegist = true;

  protected override get gate(): Node | undefined {
    return this.needActiveNode;
  }

  protected override swiped(node: Node): void {
    show(this.tiggerNode, this.tiggerNode2);
    super.swiped(node);
    if (!this.isRegist) return;
    this.isRegist = false;
    EventMgr.emitEvent_custom(kpd_Event.NormalTouchMoveDirCheck, { targetNode: node });
  }
}
