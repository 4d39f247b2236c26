import { Common5 } from '../../core/common5';
import {
  type Node,
  type Point,
  pauseTweens,
  resumeTweens,
  type Touch,
  type Tween,
  tween,
} from '../../engine';
import { Touchable } from '../touchable';

/**
 * The steps that all drags share: the node's anchor follows the finger; let go, the drop is judged
 * and the node glides home to where it lay when the drag was bound. It does so after a hit as well:
 * whoever rejects the drop only has to show the node again. The members vary the steps.
 */
export abstract class Drag extends Touchable {
  /** The one target. */
  checkNode?: Node | undefined;
  /** Or several; the first one that is hit counts. */
  checkNodeArray?: readonly Node[] | undefined;
  /** The layer that carries the node while it is dragged. */
  moveNode?: Node | null;
  /** Whether the node returns after it was let go. */
  isToRecovery = true;
  /** Seconds that the way home takes. */
  protected returnTime = 0.1;
  #return: Tween | undefined;

  override bind(): void {
    this.emitTarget ??= this.node;
    this.initTouchEvent(this.emitTarget, this.checkNode);
  }

  /** Makes a node draggable. Where it lies now is where it returns to. */
  initTouchEvent(node: Node, target?: Node): void {
    node.checkNode = target;
    node.checkNodeArray = this.checkNodeArray;
    node.recoveposi = { x: node.x, y: node.y };
    node.recoveparent = node.parent;
    node.scr = this;
    this.openTouchEvent(node);
  }

  override touchStartNode(touch: Touch): void {
    if (isForPart(touch)) return;
    const node = touch.current;
    this.#return?.stop();
    pauseTweens(node);
    node.saveWorldPos = node.toWorld();
    this.pickedUp(node, touch);
  }

  override touchMoveNode(touch: Touch): void {
    if (!isForPart(touch)) this.follow(touch.current, touch);
  }

  override touchEndNode(touch: Touch): void {
    if (isForPart(touch)) return;
    const node = touch.current;
    const target = this.isAllowed ? this.findTarget(node) : undefined;
    if (target) this.hit(node, target);
    else this.missed(node);
    this.nodeMoveToRecovery(node, node.recoveposi, node.recoveparent, () => this.returned(node));
    resumeTweens(node);
    this.letGo(node);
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
      .to(this.returnTime, { x, y })
      .call(() => {
        if (!parent.destroyed) node.setParent(parent);
        node.set(position);
        whenDone?.();
      })
      .start();
  }

  // The steps, in their order

  protected pickedUp(_node: Node, _touch: Touch): void {}

  protected follow(node: Node, touch: Touch): void {
    if (this.moveNode) node.setParent(this.moveNode);
    const point = node.parent?.fromWorld(touch.x, touch.y);
    if (point) node.set(point);
  }

  protected findTarget(node: Node): Node | undefined {
    const targets = node.checkNodeArray ?? [node.checkNode];
    return targets.find((target) => this.isOn(node, target));
  }

  /** Hidden targets count as well. */
  protected isOn(node: Node, target: Node | undefined): boolean {
    return Common5.checkIntersectsBox(node, target);
  }

  protected abstract hit(node: Node, target: Node): void;
  protected missed(_node: Node): void {}
  protected letGo(_node: Node): void {}
  /** The node is home. */
  protected returned(_node: Node): void {}
}

/** Whether the touch belongs to a part of the node that reacts to touches by itself. */
function isForPart({ target, current }: Touch): boolean {
  return target !== current && target.scr !== undefined;
}
