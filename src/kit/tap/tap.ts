import { Common5 } from '../../core/common5';
import { EventMgr, kpd_Event } from '../../core/events';
import type { Node, Touch } from '../../engine';
import { Touchable } from '../touchable';

/** Turns touches of a node into a click sound and a count of taps. */
export abstract class Tap extends Touchable {
  /** Taps needed within the window. */
  emitTimes = 1;
  /** The taps of a series have to come within this time of the first. A longer press is no tap. */
  windowSeconds = 2;
  /** Taps since the window was opened. */
  curEmitTimes = 0;
  protected sound = '点击音效';

  override touchStartNode(_touch: Touch): void {
    Common5.playEffect(this.sound);
    // Where one tap is enough, each has a window of its own.
    const opensWindow = this.curEmitTimes === 0 || this.emitTimes <= 1;
    if (opensWindow) this.scheduleOnce(this.#closeWindow, this.windowSeconds);
    this.curEmitTimes++;
  }

  #closeWindow = (): void => {
    this.curEmitTimes = 0;
  };
}

/**
 * Raises `NormalTouchEndCheck` once the node was tapped often enough, and shows and hides other
 * nodes with it.
 */
export class ANodeClickScript extends Tap {
  /** Hides the touched node. */
  isEmitTargetHide = false;

  override touchEndNode(touch: Touch): void {
    const node = touch.current;
    if (this.curEmitTimes < this.emitTimes || !this.isAllowed) return;
    if (this.isEmitTargetHide) node.active = false;
    this.react(node);
  }

  protected override announce(targetNode: Node): void {
    EventMgr.emitEvent_custom(kpd_Event.NormalTouchEndCheck, { targetNode });
  }
}
