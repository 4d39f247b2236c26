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
  /** Of length 1. */
  directionVector: Point = { x: 0, y: 0 };

  override onEnable(): void {
    const { startPoint, endPoint } = this;
    const [wayX, wayY] = [endPoint.x - startPoint.x, endPoint.y - startPoint.y];
    const length = Math.hypot(wayX, wayY) || 1;
    this.directionVector = { x: wayX / length, y: wayY / length };
    this.circulateNode ??= this.node;
    this.node.setSpeed = (value) => this.setSpeed(value);
    this.circulateNode.set({ x: startPoint.x, y: startPoint.y });
  }

  override update(seconds: number): void {
    const { circulateNode: node, startPoint, endPoint, directionVector, speed } = this;
    if (!this.isCirculate || !node) return;
    node.x += directionVector.x * speed * seconds;
    node.y += directionVector.y * speed * seconds;
    const axis = startPoint.y === endPoint.y ? 'x' : 'y';
    const isOver =
      directionVector[axis] < 0 ? node[axis] < endPoint[axis] : node[axis] >= endPoint[axis];
    if (isOver) node.set({ x: startPoint.x, y: startPoint.y });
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
