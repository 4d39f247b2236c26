import { EventMgr, kpd_Event } from '../../../core/events';
import type { Node } from '../../../engine';
import { holdBackground } from '../../motion/background';
import { show } from '../../visibility';
import { Swipe } from '../swipe';

/** Reveals one node, as a rule a clue point that is then tapped. */
abstract class RevealingSwipe extends Swipe {
  /** When the swipe counts, the touched node is hidden if true and shown if false. */
  isEmitTargetHide = false;
  ChaDianNode?: Node;
  tiggerNode?: Node;
  override isSpineNodeHide = true;
  override isReport = false;
  override isEmitEvent = false;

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
    holdBackground(false);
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
