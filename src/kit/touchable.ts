import type { kpd_Event } from '../core/events/event-enum';
import { EventMgr } from '../core/events/event-mgr';
import { after, Component, type Node, type Touch } from '../engine';
import { playFigure } from './figure';
import { reportTouch } from './report';
import { playPlacedSound } from './sound';
import './node-fields';

/**
 * A thing in a scene that reacts to touches. Drags, taps and swipes decide when a touch counts; what
 * happens then is the same for all of them, and the scene sets it here.
 */
export abstract class Touchable extends Component {
  /** The node whose touches are heard; by default the component's own. */
  emitTarget?: Node;
  /** While this node is hidden, no touch counts. */
  allowEmitNode?: Node | null;
  /** "Bundle/path" of a sound. */
  effectUrl = '';
  /** Plays `spineAnim` on `spineNode` first; all that follows waits for its end. */
  isSpineAnim = false;
  spineAnim = '';
  spineNode?: Node;
  isSpineNodeHide = false;
  /** Shown while the animation plays; it keeps the player from touching more. */
  maskNode?: Node;
  /** Shown in the end. */
  tiggerNodeArray: Node[] = [];
  /** Hidden in the end. */
  hideTirNodeArray: Node[] = [];
  /** Handed to the listeners of the event, on the touched node. */
  attrNodeArray: Node[] = [];
  /** Tells the operation reporter. */
  isReport = true;
  isEmitEvent = true;
  /** Raised last of all, with the touched node. */
  protected readonly event?:
    | kpd_Event.NormalTouchEndCheck
    | kpd_Event.NormalTouchMoveCheck
    | kpd_Event.DirectTouchMoveCheck;
  /** False for those that are bound from code; copies of their nodes aren't bound. */
  protected readonly bindsItself: boolean = true;

  override onLoad(): void {
    if (this.bindsItself) this.bind();
  }

  /** Begins to listen. */
  bind(): void {
    this.emitTarget ??= this.node;
    this.openTouchEvent(this.emitTarget);
  }

  openTouchEvent(node: Node): void {
    node.onTouch('start', this.touchStartNode, this);
    node.onTouch('move', this.touchMoveNode, this);
    node.onTouch('end', this.touchEndNode, this);
    node.onTouch('cancel', this.touchCancelNode, this);
  }

  closeTouchEvent(node = this.emitTarget): void {
    node?.offTouch('start', this.touchStartNode, this);
    node?.offTouch('move', this.touchMoveNode, this);
    node?.offTouch('end', this.touchEndNode, this);
    node?.offTouch('cancel', this.touchCancelNode, this);
  }

  /** Ends the reactions for good; the node stays as it is. */
  cancelTouchEvent(): void {
    this.closeTouchEvent();
  }

  touchStartNode(_touch: Touch): void {}
  touchMoveNode(_touch: Touch): void {}
  touchEndNode(_touch: Touch): void {}

  /** A finger that slips off, or that the system takes away, counts like one that is lifted. */
  touchCancelNode(touch: Touch): void {
    this.touchEndNode(touch);
  }

  protected get isAllowed(): boolean {
    return this.allowEmitNode?.active ?? true;
  }

  /** A touch of the node counts. */
  protected react(node: Node): void {
    playPlacedSound(this.effectUrl);
    if (!this.isSpineAnim) {
      this.complete(node);
      return;
    }
    if (this.maskNode) this.maskNode.active = true;
    // Not the figure's own callback: whatever else it plays meanwhile, this touch is completed once.
    const seconds = playFigure(this.spineNode, this.spineAnim);
    after(seconds, () => this.complete(node), this);
  }

  protected complete(node: Node): void {
    for (const shown of this.tiggerNodeArray) shown.active = true;
    for (const hidden of this.hideTirNodeArray) hidden.active = false;
    if (this.maskNode) this.maskNode.active = false;
    if (this.isSpineNodeHide && this.spineNode) this.spineNode.active = false;
    node.attrNodeArray = this.attrNodeArray;
    if (this.isReport) reportTouch(node.name);
    if (!this.isEmitEvent || this.event === undefined) return;
    EventMgr.emitEvent_custom(this.event, { targetNode: node });
  }
}
