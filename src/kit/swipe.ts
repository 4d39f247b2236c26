import { kpd_Event } from '../core/event-enum';
import { EventMgr } from '../core/event-mgr';
import { Component, type Node, type Touch } from '../engine';
import './node-fields';
import { playOnce } from './animation';
import { reportTouch } from './report';
import { hideAll, showAll } from './show';
import { playPlacedSound } from './sound';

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

/** Fires when a finger has gone far enough in one direction. */
abstract class SwipeArea extends Component {
  directIndex = SwipeDirection.UP;
  /** Distance in design units. */
  directvalue = 100;
  /** The node whose touches count; by default the component's own. */
  emitTarget?: Node;
  spineNode?: Node;
  spineAnim = '';
  /** "Bundle/path" of a sound played when the swipe fires. */
  effectUrl = '';

  override onLoad(): void {
    this.emitTarget ??= this.node;
    this.emitTarget.onTouch('start', this.began, this);
    this.emitTarget.onTouch('move', this.#moved, this);
    this.emitTarget.onTouch('end', this.lifted, this);
    this.emitTarget.onTouch('cancel', this.lifted, this);
  }

  cancelTouchEvent(): void {
    this.emitTarget?.offTouch('start', this.began, this);
    this.emitTarget?.offTouch('move', this.#moved, this);
    this.emitTarget?.offTouch('end', this.lifted, this);
    this.emitTarget?.offTouch('cancel', this.lifted, this);
  }

  #moved = (touch: Touch): void => {
    if (swipeDistance(touch, this.directIndex) >= this.directvalue) this.fire(touch.target);
  };

  protected began(_touch: Touch): void {}
  protected lifted(_touch: Touch): void {}
  protected abstract fire(node: Node): void;
}

/** Hides the swiped node, shows and hides others, and can raise `DirectTouchMoveCheck`. */
export class ANodeDirectionMoveScript extends SwipeArea {
  override directvalue = 50;
  tiggerNodeArray: Node[] = [];
  hideTirNodeArray: Node[] = [];
  /** Shown while the animation plays; it keeps the player from tapping on. */
  maskNode?: Node;
  isSpineNodeHide = false;
  attrNodeArray: Node[] = [];
  isEmitEvent = false;
  isReport = false;

  protected override began(touch: Touch): void {
    if (this.directvalue <= 0) this.fire(touch.target);
  }

  protected override fire(node: Node): void {
    playPlacedSound(this.effectUrl);
    node.active = false;
    if (!this.spineNode) {
      this.#complete(node);
      return;
    }
    if (this.maskNode) this.maskNode.active = true;
    playOnce(this.spineNode, this.spineAnim, () => {
      if (this.isSpineNodeHide && this.spineNode) this.spineNode.active = false;
      this.#complete(node);
    });
  }

  #complete(node: Node): void {
    showAll(this.tiggerNodeArray);
    hideAll(this.hideTirNodeArray);
    if (this.maskNode) this.maskNode.active = false;
    if (this.isReport) reportTouch(node.name);
    if (!this.isEmitEvent) return;
    node.attrNodeArray = this.attrNodeArray;
    EventMgr.emitEvent_custom(kpd_Event.DirectTouchMoveCheck, { targetNode: node });
  }
}

/** The same for the story scenes. */
export { ANodeDirectionMoveScript as ANodeDirectionMoveScript2 };

/** Reveals one node, as a rule a clue point that is then tapped. */
abstract class RevealingSwipe extends SwipeArea {
  /** When the swipe fires, the touched node is hidden if true and shown if false. */
  isEmitTargetHide = false;
  ChaDianNode?: Node;
  tiggerNode?: Node;
  isSpineAnim = false;

  /** Shows the clue, after the animation if there is one. */
  protected reveal(): void {
    if (this.emitTarget) this.emitTarget.active = !this.isEmitTargetHide;
    playPlacedSound(this.effectUrl);
    if (!this.isSpineAnim) {
      this.#showClue();
      return;
    }
    playOnce(this.spineNode, this.spineAnim, () => {
      if (this.spineNode) this.spineNode.active = false;
      this.#showClue();
    });
  }

  #showClue(): void {
    if (this.ChaDianNode) this.ChaDianNode.active = true;
  }
}

/** Keeps the scene's background still while the finger is down. */
export class NodeDirMoveScript extends RevealingSwipe {
  override onLoad(): void {
    super.onLoad();
    this.node.scr = this;
  }

  protected override began(): void {
    EventMgr.emitEvent_custom(kpd_Event.openBGMove, { open: false });
  }

  protected override lifted(): void {
    EventMgr.emitEvent_custom(kpd_Event.openBGMove, { open: true });
  }

  protected override fire(): void {
    if (!this.isSpineAnim && this.tiggerNode) this.tiggerNode.active = true;
    this.reveal();
    this.lifted();
  }
}

/** Waits for a node that it depends on, and raises `NormalTouchMoveDirCheck` the first time. */
export class ChaDianTouchMove extends RevealingSwipe {
  tiggerNode2?: Node;
  /** While this node is hidden the swipe does nothing. */
  needActiveNode?: Node;
  isRegist = true;

  protected override fire(node: Node): void {
    if (this.needActiveNode?.active === false) return;
    for (const shown of [this.tiggerNode, this.tiggerNode2]) if (shown) shown.active = true;
    this.reveal();
    if (!this.isRegist) return;
    this.isRegist = false;
    EventMgr.emitEvent_custom(kpd_Event.NormalTouchMoveDirCheck, { targetNode: node });
  }
}
