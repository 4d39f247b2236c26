import {
  Component,
  type Node,
  type Point,
  pauseTweens,
  resumeTweens,
  type Touch,
  type Tween,
  tween,
} from '../engine';
import './node-fields';

/** Seconds in which a node that was let go glides home. */
const RETURN_TIME = 0.1;

/**
 * What all drags share: the node's anchor follows the finger; let go, the drop is judged and the
 * node glides back to the place where it lay when the drag was bound. The members judge.
 */
export abstract class Drag extends Component {
  /** The layer that carries the node while it is dragged. */
  moveNode?: Node;
  /** Whether the node returns after it was let go. */
  isToRecovery = true;
  #dragged: Node | undefined;
  #return: Tween | undefined;

  openTouchEvent(node: Node): void {
    this.#dragged = node;
    node.scr = this;
    node.onTouch('start', this.touchStartNode, this);
    node.onTouch('move', this.touchMoveNode, this);
    node.onTouch('end', this.touchEndNode, this);
    // A touch that the system took away is judged like a drop.
    node.onTouch('cancel', this.touchEndNode, this);
  }

  closeTouchEvent(node: Node): void {
    node.offTouch('start', this.touchStartNode, this);
    node.offTouch('move', this.touchMoveNode, this);
    node.offTouch('end', this.touchEndNode, this);
    node.offTouch('cancel', this.touchEndNode, this);
  }

  touchStartNode(touch: Touch): void {
    const node = this.#draggedBy(touch);
    if (!node) return;
    this.#return?.stop();
    pauseTweens(node);
    this.pickedUp(node, touch);
  }

  touchMoveNode(touch: Touch): void {
    const node = this.#draggedBy(touch);
    if (node) this.follow(node, touch);
  }

  touchEndNode(touch: Touch): void {
    const node = this.#draggedBy(touch);
    if (!node) return;
    this.dropped(node);
    resumeTweens(node);
  }

  /** Lets the node glide to a place in a parent and puts it back into that parent. */
  nodeMoveToRecovery(
    node: Node,
    position: Point | undefined,
    parent: Node | null | undefined,
    whenDone?: () => void,
  ): void {
    if (!this.isToRecovery || !position || !parent || !node.parent || node.destroyed) return;
    const world = parent.toWorld(position.x, position.y);
    const { x, y } = node.parent.fromWorld(world.x, world.y);
    this.#return = tween(node)
      .to(RETURN_TIME, { x, y })
      .call(() => {
        if (!parent.destroyed) node.setParent(parent);
        node.set(position);
        whenDone?.();
      })
      .start();
  }

  /** Keeps where the node lies as the place to return to. */
  protected rememberPlace(node: Node): void {
    node.recoveposi = { x: node.x, y: node.y };
    node.recoveparent = node.parent;
  }

  /** The finger came down on the node. */
  protected pickedUp(_node: Node, _touch: Touch): void {}

  protected follow(node: Node, touch: Touch): void {
    if (this.moveNode) node.setParent(this.moveNode);
    const point = node.parent?.fromWorld(touch.x, touch.y);
    if (point) node.set(point);
  }

  protected abstract dropped(node: Node): void;

  /** A child with a drag of its own keeps its touches to itself. */
  #draggedBy(touch: Touch): Node | undefined {
    const { target } = touch;
    return target === this.#dragged || !target.scr ? this.#dragged : undefined;
  }
}
