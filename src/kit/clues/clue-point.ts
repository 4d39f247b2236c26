import { EventMgr, kpd_Event } from '../../core/events';
import { ui } from '../../core/pictures';
import { after, type Node, type Touch } from '../../engine';
import { picture } from '../../ui/build';
import { PopIn } from '../../ui/pop-in';
import { Tap } from '../tap/tap';
import { hide, show } from '../visibility';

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
    show(this.tiggerNode);
    hide(this.hideTirNode);
  }

  /** For points that leave a mark. */
  protected mark(_spot: Node): void {}
}

const TICK_SECONDS = 2;

/** A clue point that leaves a tick for a moment. */
export class TouchBEndScript extends TouchEndScript {
  protected override mark(spot: Node): void {
    const tick = picture('GouYuan', ui.tick, { x: spot.x, y: spot.y, order: spot.order });
    spot.parent?.addChild(tick);
    tick.add(PopIn);
    after(TICK_SECONDS, () => tick.destroy(), tick);
  }
}
