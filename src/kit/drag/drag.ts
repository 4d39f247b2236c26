import { Common5 } from '../../core/common5';
import { type Node, pauseTweens, resumeTweens, type Touch, type Tween, tween } from '../../engine';
import { Touchable } from '../touchable';

/**
 * The steps that all drags share: the node's anchor follows the finger; let go, the drop is judged
 * and the node glides home to where it lay when the drag was bound. It does so after a hit as well:
 * a scene that rejects the drop only has to show the node again. The members override single steps.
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
  /** How long the way home takes; 0 puts the node back at once. */
  protected returnSeconds = 0.1;
  protected returnsAfterHit = true;
  /** Whether the node's own movements stand still while it is held. */
  protected readonly pauses: boolean = true;
  #return: Tween | undefined;
  /** The node's place among its siblings at home. */
  #homeIndex: number | undefined;

  override bind(): void {
    this.initTouchEvent(this.emitTarget ?? this.node, this.checkNode);
  }

  /** Makes a node draggable. Where it lies now is where it returns to. */
  initTouchEvent(node: Node, target?: Node): void {
    this.emitTarget ??= node;
    node.checkNode = target;
    node.checkNodeArray = this.checkNodeArray;
    node.recoveposi = { x: node.x, y: node.y };
    node.recoveparent = node.parent;
    node.scr = this;
    this.openTouchEvent(node);
  }

  override touchStartNode(touch: Touch): void {
    const node = touch.current;
    touch.reserved = 'drag';
    this.#return?.stop();
    if (this.pauses) pauseTweens(node);
    node.saveWorldPos = node.toWorld();
    if (node.parent === node.recoveparent) this.#homeIndex = node.siblingIndex;
    this.pickedUp(node, touch);
  }

  override touchMoveNode(touch: Touch): void {
    this.follow(touch.current, touch);
  }

  override touchEndNode(touch: Touch): void {
    const node = touch.current;
    const { saveWorldPos: picked } = node;
    // A thing leaps to the finger that touches its edge. A tap must not drop it there.
    if (touch.isStill && picked) node.set(node.parent?.fromWorld(picked.x, picked.y) ?? {});
    const target = this.targetUnder(node);
    touch.answered = !!target;
    if (target) this.hit(node, target);
    else this.missed(node);
    this.putDown(node, !target || this.returnsAfterHit);
  }

  /** Ends as a miss, so that nothing stays half taken. */
  protected override interrupted(node: Node): void {
    this.missed(node);
    this.putDown(node);
  }

  /** Lets the node glide to where it lay when the drag was bound, and back into that parent. */
  nodeMoveToRecovery(node: Node, seconds = this.returnSeconds): void {
    const { recoveposi: home, recoveparent: parent } = node;
    if (!this.isToRecovery || !home || !parent || !node.parent || node.destroyed) return;
    const arrive = () => {
      // The position first: a parent with a layout may then override it.
      node.set(home);
      if (!parent.destroyed) parent.addChild(node, this.#homeIndex);
      this.returned(node);
    };
    const world = parent.toWorld(home.x, home.y);
    const goal = node.parent.fromWorld(world.x, world.y);
    if (seconds === 0) arrive();
    else this.#return = tween(node).to(seconds, goal).call(arrive).start();
  }

  /** The target that the node would hit if it were let go where it is. */
  targetUnder(node: Node): Node | undefined {
    return this.isAllowed ? this.findTarget(node) : undefined;
  }

  protected putDown(node: Node, goesHome = true): void {
    if (goesHome) this.nodeMoveToRecovery(node);
    if (this.pauses) resumeTweens(node);
    this.letGo(node);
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
  /** The gesture is over: after a hit, a miss or an interruption. */
  protected letGo(_node: Node): void {}
  /** The node is home. */
  protected returned(_node: Node): void {}
}
