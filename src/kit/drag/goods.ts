import { Common5 } from '../../core/common5';
import { EventMgr, kpd_Event } from '../../core/events';
import { type Node, type Touch, tween } from '../../engine';
import { Touchable } from '../touchable';

const RETURN_SECONDS = 0.15;
/** A lifted good looks out from under the finger. */
const LIFTED_SCALE = 1.25;

/**
 * A good in a tray. A copy of it follows the finger; dropped on `checkNode`, it raises
 * `goodTouchMoveCheck` with the good's own node.
 */
export class GoodMoveTouchScript extends Touchable {
  checkNode?: Node;
  /** Hides the good once it is placed. */
  isHideNode = false;
  override isReport = false;
  #copy: Node | undefined;

  override touchStartNode(touch: Touch): void {
    touch.reserved = 'drag';
    Common5.playEffect('点击音效');
    const copy = this.node.clone().set({ name: 'copy', scale: this.node.scale * LIFTED_SCALE });
    (copy.get(GoodMoveTouchScript) as GoodMoveTouchScript).enabled = false;
    this.#copy = this.node.parent?.addChild(copy);
    // Over the other cells of the tray.
    this.node.parent?.set({ order: 1 });
  }

  override touchMoveNode({ x, y }: Touch): void {
    this.#copy?.set(this.#copy.parent?.fromWorld(x, y) ?? {});
  }

  override touchEndNode(): void {
    if (!this.isAllowed || !Common5.checkIntersectsBox(this.#copy, this.checkNode)) {
      this.interrupted();
      return;
    }
    this.#letGo()?.destroy();
    if (this.isHideNode) this.node.active = false;
    this.react(this.node);
  }

  protected override interrupted(): void {
    const copy = this.#letGo();
    if (!copy) return;
    const { x, y, scale } = this.node;
    tween(copy)
      .to(RETURN_SECONDS, { x, y, scale }, 'quadOut')
      .call(() => copy.destroy())
      .start();
  }

  protected override announce(node: Node): void {
    EventMgr.emitEvent_custom(kpd_Event.goodTouchMoveCheck, node);
  }

  #letGo(): Node | undefined {
    const copy = this.#copy;
    this.#copy = undefined;
    this.node.parent?.set({ order: 0 });
    return copy;
  }
}
