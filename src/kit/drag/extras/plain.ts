import { Common5 } from '../../../core/common5';
import { EventMgr, kpd_Event } from '../../../core/events';
import type { Node } from '../../../engine';
import { hide, show } from '../../visibility';
import { Drag } from '../drag';

/** Drags that send no report, and don't glide home after a hit. */
abstract class PlainDrag extends Drag {
  override isReport = false;
  protected override returnsAfterHit = false;
  protected override readonly pauses = false;

  override onLoad(): void {
    super.onLoad();
    this.node.scr = this;
  }

  protected override pickedUp(): void {
    Common5.playEffect('点击音效');
  }
}

/** Drag onto one target. The animation plays whenever `spineNode` is set. */
export class NodeMoveScript extends PlainDrag {
  /** Shown after a hit. Without it, the target outlasts an animation. */
  tiggerNode?: Node;
  tiggerNode2?: Node;
  /** Hidden after a hit. */
  hideTirNode?: Node;
  /** The target can only be hit while it is shown. */
  isNeedCheckNodeActiveTrue = false;

  protected override isOn(node: Node, target: Node | undefined): boolean {
    return !(this.isNeedCheckNodeActiveTrue && !target?.active) && super.isOn(node, target);
  }

  protected override hit(node: Node): void {
    hide(node);
    this.isSpineAnim = this.spineNode !== undefined;
    this.react(node);
  }

  protected override complete(node: Node): void {
    if (this.tiggerNode || !this.spineNode) hide(node.checkNode);
    show(this.tiggerNode, this.tiggerNode2);
    hide(this.hideTirNode);
    super.complete(node);
  }

  protected override announce(targetNode: Node): void {
    EventMgr.emitEvent_custom(kpd_Event.NormalTouchMoveCheck, { targetNode });
  }
}

/** So long after its start the scene has put the node where it belongs. */
const BIND_DELAY_SECONDS = 0.1;

/** Drag onto one of several shown targets, each with a callback in place of an event. */
export class NodeMoveMoreChecksScript extends PlainDrag {
  checkNodes: Node[] = [];
  /** One for each target. A drop on a target without one leaves the node lying there. */
  tiggerCallBack: ((dragged: Node) => void)[] = [];
  protected override readonly bindsItself = false;

  override start(): void {
    this.scheduleOnce(this.bind, BIND_DELAY_SECONDS);
  }

  override initTouchEvent(node: Node): void {
    super.initTouchEvent(node);
    node.checkNodes = this.checkNodes;
  }

  protected override findTarget(node: Node): Node | undefined {
    const under = this.checkNodes.filter((target) => target.active && this.isOn(node, target));
    return under.find((target) => this.#callbackOf(target)) ?? under[0];
  }

  protected override hit(node: Node, target: Node): void {
    const callback = this.#callbackOf(target);
    if (!callback) return;
    hide(target, node);
    this.nodeMoveToRecovery(node, 0);
    callback(node);
  }

  #callbackOf(target: Node) {
    return this.tiggerCallBack[this.checkNodes.indexOf(target)];
  }
}
