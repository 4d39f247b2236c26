import { Common5 } from '../../core/common5';
import { EventMgr, kpd_Event } from '../../core/events';
import type { Node, Touch } from '../../engine';
import { holdBackground } from '../motion/background';
import { hide } from '../visibility';
import { Drag } from './drag';

/**
 * Lets the player drop a node onto a target. A hit hides both, shows and hides other nodes, and
 * raises `NormalTouchMoveCheck`.
 */
export class ANodeCheckScript extends Drag {
  /** Hides the dragged node at a hit. */
  isHideTargetNode = true;
  /** Hides the target when the hit is complete. */
  isHideCheckNode = true;

  protected override pickedUp(_node: Node, _touch: Touch): void {
    Common5.playEffect('点击音效');
    holdBackground(true);
  }

  protected override hit(node: Node, target: Node): void {
    node.checkNode = target;
    if (this.isHideTargetNode) node.active = false;
    this.react(node);
  }

  protected override complete(node: Node): void {
    if (this.isHideCheckNode) hide(node.checkNode);
    super.complete(node);
  }

  protected override announce(targetNode: Node): void {
    EventMgr.emitEvent_custom(kpd_Event.NormalTouchMoveCheck, { targetNode });
  }

  protected override letGo(): void {
    holdBackground(false);
  }
}
