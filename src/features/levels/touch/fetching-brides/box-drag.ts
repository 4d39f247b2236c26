import { Common5 } from '../../../../core/common5';
import type { Node, NodeValues, Touch } from '../../../../engine';
import { Touchable } from '../../../../kit/touchable';

/** In front of all that stands in the set. */
export const CARRIED_ORDER = 1;

/** Where the nodes lay that are being dragged. By node, as several drags can move the same one. */
const homes = new WeakMap<Node, Partial<NodeValues>>();

/**
 * A drag that hits the first area that its box meets, and is put back at once. Unlike the
 * kit's drags it can move another node than the touched one, and be held off without a blocker.
 */
export class BoxDrag extends Touchable {
  areas: readonly Node[] = [];
  /** The node that follows the finger. */
  actor: () => Node | undefined = () => this.node;
  isHeldOff = () => false;
  /** Called once the node is back in its place. */
  onHit: ((area: Node) => void) | undefined;

  override touchStartNode(touch: Touch): void {
    Common5.playEffect('点击音效');
    this.touchMoveNode(touch);
  }

  override touchMoveNode({ x, y }: Touch): void {
    const node = this.actor();
    if (!node?.parent || this.isHeldOff()) return;
    if (!homes.has(node)) homes.set(node, { x: node.x, y: node.y, order: node.order });
    const finger = node.parent.fromWorld(x, y);
    // Those who stand have their anchor at the feet, but are held by the middle.
    const toMiddle = (0.5 - node.anchorY) * node.height * node.scaleY;
    node.set({ x: finger.x, y: finger.y - toMiddle, order: CARRIED_ORDER });
  }

  override touchEndNode(): void {
    const node = this.actor();
    const home = node && homes.get(node);
    if (!node || !home || this.isHeldOff()) return;
    const area = this.areas.find((it) => it.active && Common5.checkIntersectsBox(node, it));
    homes.delete(node);
    node.set(home);
    if (area) this.onHit?.(area);
  }
}
