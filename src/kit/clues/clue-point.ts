import { Common5 } from '../../core/common5';
import { kpd_Event } from '../../core/events/event-enum';
import { EventMgr } from '../../core/events/event-mgr';
import { after, type Node, type Touch } from '../../engine';
import { Tap } from '../tap/tap';

/** A telling detail of the scene: tapped once, it uncovers its cell of the clue strip. */
export class TouchEndScript extends Tap {
  /** The node whose touches count; by default the component's own. */
  touchNode?: Node;
  /** The list of the layer's clue points; the place in it is the clue's index. */
  parentNode?: Node;
  /** Shown after the tap. */
  tiggerNode?: Node;
  /** Hidden after the tap. */
  hideTirNode?: Node;
  /** The clue's index; -1 takes it from `parentNode`. */
  touchNodeIndex = -1;
  protected override sound = '点击茬点音效';

  override onLoad(): void {
    if (this.touchNodeIndex === -1 && this.parentNode) {
      this.touchNodeIndex = this.parentNode.children.indexOf(this.node);
    }
    this.emitTarget = this.touchNode;
    super.onLoad();
  }

  override touchEndNode({ current: spot }: Touch): void {
    spot.active = false;
    this.mark(spot);
    EventMgr.emitEvent_custom(kpd_Event.touchChaDianCheck, { touchIndex: this.touchNodeIndex });
    if (this.tiggerNode) this.tiggerNode.active = true;
    if (this.hideTirNode) this.hideTirNode.active = false;
  }

  /** For points that leave a mark. */
  protected mark(_spot: Node): void {}
}

/** A clue point that leaves a tick for a moment. */
export class TouchBEndScript extends TouchEndScript {
  /** Where the tick is created before it moves beside the spot. */
  cadianParent?: Node;

  protected override mark(spot: Node): void {
    const path = 'gameComPrefab/GouYuan';
    Common5.getPrefabFromBundlePrefabLayer('WordGame', path, this.cadianParent, (tick) => {
      if (!spot.parent) {
        tick.destroy();
        return;
      }
      tick.setParent(spot.parent);
      tick.set({ x: spot.x, y: spot.y });
      after(2, () => tick.destroy(), tick);
    });
  }
}
