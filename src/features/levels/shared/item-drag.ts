import { Common5 } from '../../../core/common5';
import { kpd_Event } from '../../../core/events/event-enum';
import { EventMgr } from '../../../core/events/event-mgr';
import type { Node, NodeValues, Touch } from '../../../engine';
import { takesDrops } from '../../../kit/binders/ccc-game';
import { Drag } from '../../../kit/drag/drag';
import { SceneSet } from '../../../props/set';

/** Above all that stands in a set. */
const CARRIED_ORDER = 1;

/**
 * Drag onto the first shown area that the item touches. The item is carried in front of its set, also
 * out of a cupboard. While `allowEmitNode` is hidden it doesn't move, unless it `movesAlways`.
 */
export class ItemDrag extends Drag {
  protected override readonly bindsItself = false;
  override returnSeconds = 0.1;
  /** The item's anchor has to lie in the area; else it is enough that their boxes overlap. */
  isExact = false;
  /** The hit uses up the area too, and the reaction is the area's. */
  isSpent = false;
  /** While `allowEmitNode` is hidden it can be moved all the same, and every drop is a miss. */
  movesAlways = false;
  /** For a thing that looks different in the hand. */
  onLift: ((item: Node) => void) | undefined;
  onReturn: ((item: Node) => void) | undefined;
  /** How the item lay, while it is carried. */
  #atRest: Partial<NodeValues> | undefined;

  protected override pickedUp(item: Node): void {
    if (!this.#canMove) return;
    Common5.playEffect('click');
    this.onLift?.(item);
  }

  protected override follow(item: Node, touch: Touch): void {
    if (!this.#canMove) return;
    if (!this.#atRest) this.#carry(item);
    super.follow(item, touch);
  }

  protected override isOn(item: Node, area: Node): boolean {
    if (!area.active || !takesDrops(area)) return false;
    return this.isExact ? Common5.checkContainsNode(area, item) : super.isOn(item, area);
  }

  protected override hit(item: Node, area: Node): void {
    item.checkNode = area;
    item.active = false;
    if (this.isSpent) area.active = false;
    this.complete(this.isSpent ? area : item);
  }

  protected override announce(targetNode: Node): void {
    EventMgr.emitEvent_custom(kpd_Event.NormalTouchMoveCheck, { targetNode });
  }

  protected override returned(item: Node): void {
    item.set(this.#atRest ?? {});
    this.#atRest = undefined;
    this.onReturn?.(item);
  }

  get #canMove(): boolean {
    return this.movesAlways || this.isAllowed;
  }

  #carry(item: Node): void {
    const { order, scaleX, scaleY } = item;
    this.#atRest = { order, scaleX, scaleY };
    item.order = CARRIED_ORDER;
    if (this.moveNode) return;
    let [across, up] = [scaleX, scaleY];
    for (let holder = item.parent; holder; holder = holder.parent) {
      if (holder instanceof SceneSet) {
        item.set({ scaleX: across, scaleY: up }).setParent(holder);
        return;
      }
      across *= holder.scaleX;
      up *= holder.scaleY;
    }
  }
}
