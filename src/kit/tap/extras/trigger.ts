import { EventMgr, kpd_Event } from '../../../core/events';
import type { Node, Touch } from '../../../engine';
import { playPlacedSound } from '../../sound';
import { hide, show } from '../../visibility';
import { Tap } from '../tap';

/** A plain trigger: it counts no taps, and its event doesn't wait for the animation. */
export class NodeTouchEndScript extends Tap {
  /** Shown at once; while it is set, no animation plays. */
  tiggerNode?: Node;
  hideTirNode?: Node;
  /** Shown when the animation has ended. */
  spineTiggerNode?: Node;
  /** While this node is hidden releases are ignored. */
  needActiveNode?: Node;
  isEmitTargetHide = false;

  protected override get gate(): Node | undefined {
    return this.needActiveNode;
  }

  override touchEndNode({ current: node }: Touch): void {
    if (!this.isAllowed) return;
    playPlacedSound(this.effectUrl);
    if (this.tiggerNode) show(this.tiggerNode);
    else if (this.spineNode) this.animate(() => show(this.spineTiggerNode));
    if (this.isEmitTargetHide) hide(node);
    hide(this.hideTirNode);
    EventMgr.emitEvent_custom(kpd_Event.NormalTouchEndCheck, { targetNode: node });
  }
}
