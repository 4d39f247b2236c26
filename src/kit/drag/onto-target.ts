import { Common5 } from '../../core/common5';
import { kpd_Event } from '../../core/events/event-enum';
import type { Node, Touch } from '../../engine';
import { holdBackground } from '../motion/background';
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
  protected override readonly event = kpd_Event.NormalTouchMoveCheck;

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
    if (this.isHideCheckNode && node.checkNode) node.checkNode.active = false;
    super.complete(node);
  }

  protected override letGo(): void {
    holdBackground(false);
  }
}

/** The same for the story scenes. */
export { ANodeCheckScript as ANodeCheckScript2 };
