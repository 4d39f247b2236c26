import { Component, clamp, Node, type Picture, type Point } from '../engine';
import { Actor } from '../people/actor';
import { picture } from '../ui/build';

/** How large things are at two lines of the floor: its y in the drawing, and the scale there. */
export interface Perspective {
  far: readonly [y: number, scale: number];
  near: readonly [y: number, scale: number];
}

/** Keeps all of a set below order 0, so that bubbles and dragged things lie over it. */
const BASE_ORDER = -100_000;

/**
 * A backdrop and what stands before it, placed in the coordinates of the backdrop's drawing: from
 * its top left corner, y downward. What stands lower is nearer, and is drawn in front.
 */
export class SceneSet extends Node {
  backdrop!: Node;
  perspective: Perspective | undefined;

  /** Gives the set its backdrop, and the size of that. */
  build(backdrop: Picture, perspective?: Perspective): this {
    this.backdrop = this.addChild(picture('backdrop', backdrop, { order: 2 * BASE_ORDER }));
    this.perspective = perspective;
    return this.set({ width: backdrop.width, height: backdrop.height });
  }

  /** A point of the drawing as a position of the set's children. */
  at(x: number, y: number): Point {
    return { x: x - this.backdrop.width / 2, y: this.backdrop.height / 2 - y };
  }

  /** Stands a node on the floor. Its depth and its size follow it when it moves. */
  stand<N extends Node>(node: N, x: number, y: number): N {
    this.addChild(node.set(this.at(x, y)));
    (node.get(OnFloor) ?? node.add(OnFloor)).update();
    if (node instanceof Actor) {
      node.sizeAt = (height) => this.scaleAt(this.backdrop.height / 2 - height);
    }
    return node;
  }

  /** Puts a node on a wall, on the floor or on a piece of furniture, in its own size. */
  put<N extends Node>(node: N, x: number, y: number, inFrontOf?: Node): N {
    const order = inFrontOf ? inFrontOf.order + 1 : BASE_ORDER + y;
    return this.addChild(node.set({ ...this.at(x, y), order }));
  }

  /** An invisible rectangle to touch or to drop things on; (x, y) is its top left corner. */
  area(name: string, x: number, y: number, width: number, height: number): Node {
    return this.addChild(
      new Node(name).set({ ...this.at(x + width / 2, y + height / 2), width, height }),
    );
  }

  /** The scale of what stands at that y of the drawing. Beyond the two lines it stays as there. */
  scaleAt(y: number): number {
    if (!this.perspective) return 1;
    const { far, near } = this.perspective;
    const share = clamp((y - far[0]) / (near[0] - far[0]), 0, 1);
    return far[1] + (near[1] - far[1]) * share;
  }
}

/** With a perspective, nearer things are also larger. */
export function sceneSet(name: string, backdrop: Picture, perspective?: Perspective): SceneSet {
  return new SceneSet(name).build(backdrop, perspective);
}

/** Gives a child of a set the order and the size of where it stands. */
export class OnFloor extends Component {
  private lastY = Number.NaN;
  private lastScale = 1;

  override update(): void {
    const { node } = this;
    const set = node.parent;
    if (node.y === this.lastY || !(set instanceof SceneSet)) return;
    const y = set.backdrop.height / 2 - node.y;
    node.order = BASE_ORDER + y;
    this.#resize(set.scaleAt(y));
    this.lastY = node.y;
  }

  /** For a node that goes onto furniture, which has the size of its place already. */
  leave(): void {
    this.#resize(1);
    this.lastY = Number.NaN;
  }

  #resize(scale: number): void {
    const { node } = this;
    // Relative, so that the node keeps its own scale and the side that it faces.
    node.scaleX *= scale / this.lastScale;
    node.scaleY *= scale / this.lastScale;
    this.lastScale = scale;
  }
}
