import { kpd_Event } from '../../core/events/event-enum';
import { EventMgr } from '../../core/events/event-mgr';
import { after, type Node, type Touch } from '../../engine';
import { playFigure } from '../figure';
import { playPlacedSound } from '../sound';
import { Tap } from './tap';

/** A plain trigger: every release fires, and the event doesn't wait for the animation. */
export class NodeTouchEndScript extends Tap {
  /** Shown at once; while it is set, no animation plays. */
  tiggerNode?: Node;
  hideTirNode?: Node;
  /** Shown when the animation has ended. */
  spineTiggerNode?: Node;
  /** While this node is hidden releases are ignored. */
  needActiveNode?: Node;
  isEmitTargetHide = false;

  protected override get isAllowed(): boolean {
    return this.needActiveNode?.active ?? true;
  }

  override touchEndNode({ current: node }: Touch): void {
    if (!this.isAllowed) return;
    playPlacedSound(this.effectUrl);
    if (this.tiggerNode) this.tiggerNode.active = true;
    else if (this.spineNode) after(playFigure(this.spineNode, this.spineAnim), this.#played, this);
    if (this.isEmitTargetHide) node.active = false;
    if (this.hideTirNode) this.hideTirNode.active = false;
    EventMgr.emitEvent_custom(kpd_Event.NormalTouchEndCheck, { targetNode: node });
  }

  #played = (): void => {
    if (this.isSpineNodeHide && this.spineNode) this.spineNode.active = false;
    if (this.spineTiggerNode) this.spineTiggerNode.active = true;
  };
}
