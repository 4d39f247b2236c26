import { Common5 } from '../core/common5';
import { kpd_Event } from '../core/event-enum';
import { EventMgr } from '../core/event-mgr';
import { Component, type Node } from '../engine';

/** A telling detail of the scene: tapped once, it uncovers its cell of the clue strip. */
export class TouchEndScript extends Component {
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

  override onLoad(): void {
    if (this.touchNodeIndex === -1 && this.parentNode) {
      this.touchNodeIndex = this.parentNode.children.indexOf(this.node);
    }
  }

  override start(): void {
    this.touchNode ??= this.node;
    this.touchNode.onTouch('start', () => Common5.playEffect('点击茬点音效'), this);
    this.touchNode.onTouch('end', this.#found, this);
    this.touchNode.onTouch('cancel', this.#found, this);
  }

  /** Marks the spot, for points that leave a mark. */
  protected mark(_spot: Node): void {}

  #found = (): void => {
    const spot = this.touchNode as Node;
    spot.active = false;
    this.mark(spot);
    EventMgr.emitEvent_custom(kpd_Event.touchChaDianCheck, { touchIndex: this.touchNodeIndex });
    if (this.tiggerNode) this.tiggerNode.active = true;
    if (this.hideTirNode) this.hideTirNode.active = false;
  };
}

/** A clue point that leaves a tick for a moment. */
export class TouchBEndScript extends TouchEndScript {
  /** Where the tick is created before it moves beside the spot. */
  cadianParent?: Node;

  protected override mark(spot: Node): void {
    const create = (tick: Node): void => {
      if (!spot.parent) {
        tick.destroy();
        return;
      }
      tick.setParent(spot.parent);
      tick.set({ x: spot.x, y: spot.y });
      this.scheduleOnce(() => tick.destroy(), 2);
    };
    const path = 'gameComPrefab/GouYuan';
    Common5.getPrefabFromBundlePrefabLayer('WordGame', path, this.cadianParent, create);
  }
}
