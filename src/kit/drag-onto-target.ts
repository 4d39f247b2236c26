import { Common5 } from '../core/common5';
import { kpd_Event } from '../core/event-enum';
import { EventMgr } from '../core/event-mgr';
import type { Node, Touch } from '../engine';
import { playOnce } from './animation';
import { Drag } from './drag';
import { reportTouch } from './report';
import { hideAll, showAll } from './show';
import { playPlacedSound } from './sound';

/**
 * Lets the player drop a node onto a target. A hit hides both, shows and hides other nodes, and
 * raises `NormalTouchMoveCheck`. The node glides home in any case, so that whoever rejects the drop
 * only has to show it again. The other drags of the kit vary the steps of this one.
 */
export class ANodeCheckScript extends Drag {
  /** The node that is dragged; by default the component's own. */
  emitTarget?: Node;
  checkNode?: Node;
  /** Shown after a hit. */
  tiggerNodeArray: Node[] = [];
  /** Hidden after a hit. */
  hideTirNodeArray: Node[] = [];
  /** While this node is hidden every drop is a miss. */
  allowEmitNode?: Node;
  /** Plays `spineAnim` on `spineNode` before the hit is completed. */
  isSpineAnim = false;
  spineAnim = '';
  spineNode?: Node;
  isSpineNodeHide = false;
  /** Shown while the animation plays; it keeps the player from tapping on. */
  maskNode?: Node;
  /** "Bundle/path" of a sound played at the hit. */
  effectUrl = '';
  /** Handed to the listener with the dropped node. */
  attrNodeArray: Node[] = [];
  protected hidesNode = true;
  protected hidesTarget = true;

  override onLoad(): void {
    this.emitTarget ??= this.node;
    this.initTouchEvent(this.emitTarget, this.checkNode);
  }

  initTouchEvent(node: Node, target?: Node): void {
    node.checkNode = target;
    this.rememberPlace(node);
    this.openTouchEvent(node);
  }

  /** Ends all further dragging; the node stays where it is. */
  cancelTouchEvent(): void {
    if (this.emitTarget) this.closeTouchEvent(this.emitTarget);
  }

  protected override pickedUp(_node: Node, _touch: Touch): void {
    Common5.playEffect('点击音效');
    EventMgr.emitEvent_custom(kpd_Event.openBGMove, { open: false });
  }

  protected override dropped(node: Node): void {
    const target = this.findTarget(node);
    if (target) this.hit(node, target);
    this.nodeMoveToRecovery(node, node.recoveposi, node.recoveparent, () => this.returned(node));
    EventMgr.emitEvent_custom(kpd_Event.openBGMove, { open: true });
  }

  // The steps that the members of the family vary

  protected findTarget(node: Node): Node | undefined {
    const { checkNode } = node;
    return this.gateIsOpen() && Common5.checkIntersectsBox(node, checkNode) ? checkNode : undefined;
  }

  protected gateIsOpen(): boolean {
    return this.allowEmitNode?.active ?? true;
  }

  protected hit(node: Node, target: Node): void {
    if (this.hidesNode) node.active = false;
    playPlacedSound(this.effectUrl);
    if (!this.isSpineAnim) {
      this.#complete(node, target);
      return;
    }
    if (this.maskNode) this.maskNode.active = true;
    playOnce(this.spineNode, this.spineAnim, () => this.#complete(node, target));
  }

  /** Runs when a hit is complete, before its event. */
  protected completed(_node: Node): void {}

  /** The node is back in its place. */
  protected returned(_node: Node): void {}

  #complete(node: Node, target: Node): void {
    node.checkNode = target;
    if (this.hidesTarget) target.active = false;
    showAll(this.tiggerNodeArray);
    hideAll(this.hideTirNodeArray);
    if (this.maskNode) this.maskNode.active = false;
    if (this.isSpineNodeHide && this.spineNode) this.spineNode.active = false;
    node.attrNodeArray = this.attrNodeArray;
    this.completed(node);
    reportTouch(node.name);
    EventMgr.emitEvent_custom(kpd_Event.NormalTouchMoveCheck, { targetNode: node });
  }
}

/** The same for the story scenes. */
export { ANodeCheckScript as ANodeCheckScript2 };
