import { Component, type Node, type Point } from '../../../engine';
import '../../node-fields';

/** Moves a node along a straight line again and again. */
export class CirculateAnimation extends Component {
  /** By default the component's own node. */
  circulateNode?: Node;
  startPoint!: Point;
  endPoint!: Point;
  /** Units per second. */
  speed = 10;
  isCirculate = true;

  override onEnable(): void {
    this.circulateNode ??= this.node;
    this.node.setSpeed = (value) => this.setSpeed(value);
    this.circulateNode.set({ x: this.startPoint.x, y: this.startPoint.y });
  }

  override update(seconds: number): void {
    const { circulateNode: node, startPoint, endPoint } = this;
    if (!this.isCirculate || !node) return;
    const wayX = endPoint.x - startPoint.x;
    const wayY = endPoint.y - startPoint.y;
    const length = Math.hypot(wayX, wayY);
    if (length === 0) return;
    node.x += (wayX / length) * this.speed * seconds;
    node.y += (wayY / length) * this.speed * seconds;
    const gone = (node.x - startPoint.x) * wayX + (node.y - startPoint.y) * wayY;
    if (gone >= length * length) node.set({ x: startPoint.x, y: startPoint.y });
  }

  /** A speed of 0 ends the motion for good. */
  setSpeed(value: number): void {
    this.speed = value;
    if (value === 0) this.isCirculate = false;
  }
}

/** Shows or hides another node with the own one. */
export class FollowHidden extends Component {
  node_Follow!: Node;
  /** The follower takes the opposite state. */
  isReverseFollow = false;
  /** Copies the state also when the own node disappears. */
  useDisable = false;

  override onEnable(): void {
    this.#copy();
  }

  override onDisable(): void {
    if (this.useDisable) this.#copy();
  }

  #copy(): void {
    this.node_Follow.active = this.node.active !== this.isReverseFollow;
  }
}
