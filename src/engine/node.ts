import type { Component, ComponentClass } from './component';
import { copyOf } from './copy';
import { frames } from './frames';
import {
  apply,
  applyInverse,
  type Box,
  contains,
  covers,
  type Matrix,
  mapBox,
  multiply,
  unite,
} from './geometry';
import { guard } from './guard';
import type { TouchHandler, TouchKind, TouchListener } from './touch';

/**
 * A place in the scene tree. Position, angle and scale are relative to the parent's anchor, y grows
 * upward, angles are degrees counter-clockwise. Siblings draw by `order`, then in child order.
 */
export class Node {
  x = 0;
  y = 0;
  angle = 0;
  scaleX = 1;
  scaleY = 1;
  /** 0 to 255, passed down to the children. */
  opacity = 255;
  /** Multiplies the colours of the node's own picture. */
  tint = 0xffffff;
  width = 0;
  height = 0;
  anchorX = 0.5;
  anchorY = 0.5;
  /** How far touches reach, as a multiple of the node's rectangle. */
  touchScale = 1;
  /** Lets further fingers join one that is on this node, for a pinch. They reach nothing inside it. */
  multiTouch = false;
  /** Touches that begin on it sooner, on the game's clock, are ignored. */
  deafUntil = 0;
  /** For how long a second tap after one on this node is a double tap, if longer than elsewhere. */
  doubleTapSeconds?: number;
  order = 0;
  /** Its content leaves no gap in its rectangle. While that fills the screen, siblings beneath need no drawing. */
  opaque = false;

  parent: Node | null = null;
  readonly children: Node[] = [];
  readonly components: Component[] = [];
  /** Replaced at every change, so that a loop over it isn't disturbed. */
  touchListeners: readonly TouchListener[] = [];
  destroyed = false;
  /** Whether the node is drawn: in the live tree, itself and all its ancestors active. */
  shown = false;
  /** How often it has come into view. */
  timesShown = 0;
  #active = true;

  constructor(public name = '') {}

  /** The node's own flag. It is `shown` only if its ancestors are active too. */
  get active(): boolean {
    return this.#active;
  }

  set active(value: boolean) {
    if (value === this.#active || this.destroyed) return;
    this.#active = value;
    this.parent?.childrenChanged();
    this.#refreshShown();
  }

  get scale(): number {
    return this.scaleX;
  }

  set scale(value: number) {
    this.scaleX = value;
    this.scaleY = value;
  }

  // Building

  /** Sets plain values, for building scenes in one expression. */
  set(values: Partial<NodeValues>): this {
    return Object.assign(this, values);
  }

  /** Adds a component and returns the node, for building scenes in one expression. */
  with<C extends Component>(type: ComponentClass<C>, values: Partial<C> = {}): this {
    this.add(type, values);
    return this;
  }

  /** Adds a component and returns it. */
  add<C extends Component>(type: ComponentClass<C>, values: Partial<C> = {}): C {
    const component = new type();
    component.node = this;
    if (this.destroyed) component.life = 'destroyed';
    Object.assign(component, values);
    this.components.push(component);
    this.refreshLife(component);
    return component;
  }

  /** The component of that class (or of one derived from it), or nothing. */
  get<C extends Component>(type: abstract new () => C): C | undefined {
    for (const component of this.components) if (component instanceof type) return component as C;
    return undefined;
  }

  // The tree

  /**
   * Puts a node into this one, on top of the others. It keeps its local position; if it stays
   * shown, nothing in it is disabled or cancelled.
   */
  addChild<N extends Node>(child: N, index = this.children.length): N {
    if (child.parent === this || child.destroyed) return child;
    if (this.isInside(child)) throw new Error(`"${child.path()}" can't lie inside itself`);
    child.#leaveParent();
    child.parent = this;
    this.children.splice(index, 0, child);
    this.childrenChanged();
    child.#refreshShown();
    if (this.destroyed) child.destroy();
    return child;
  }

  addChildren(...children: (Node | undefined)[]): this {
    for (const child of children) if (child) this.addChild(child);
    return this;
  }

  setParent(parent: Node): void {
    parent.addChild(this);
  }

  /** The node's place among its parent's children. Setting it reorders them; -1 is the last place. */
  get siblingIndex(): number {
    return this.parent?.children.indexOf(this) ?? 0;
  }

  set siblingIndex(index: number) {
    if (!this.parent) return;
    const { children } = this.parent;
    children.splice(this.siblingIndex, 1);
    children.splice(index < 0 ? children.length : index, 0, this);
    this.parent.childrenChanged();
  }

  /** Takes the node out of the tree; it can be added again. */
  removeFromParent(): void {
    this.#leaveParent();
    this.#refreshShown();
  }

  /** Destroys the node and its children, with their timers, tweens, scripts and event handlers. */
  destroy(): void {
    if (this.destroyed) return;
    // Set first, so that nothing that runs now can put the node back.
    this.destroyed = true;
    this.removeFromParent();
    const loaded: Component[] = [];
    this.#end(loaded);
    for (const component of loaded) {
      // Still awake if it was destroyed from an `onDisable`, while its ancestor was being hidden.
      if (component.awake) {
        component.awake = false;
        guard(component.onDisable, component);
      }
      guard(component.onDestroy, component);
    }
  }

  destroyChildren(): void {
    for (const child of [...this.children]) child.destroy();
  }

  /** The direct child of that exact name, or nothing. */
  find(name: string): Node | undefined {
    for (const child of this.children) if (child.name === name) return child;
    return undefined;
  }

  /**
   * The direct child of that exact name. A missing one is logged as an error and replaced by an
   * empty node, so that the story goes on.
   */
  child(name: string): Node {
    const child = this.find(name);
    if (child) return child;
    console.error(`No node "${name}" under "${this.path()}"`);
    return new Node(name);
  }

  /** Names from the top of the tree down to this node. */
  path(): string {
    return this.parent ? `${this.parent.path()}/${this.name}` : this.name;
  }

  isInside(ancestor: Node): boolean {
    for (let node: Node | null = this; node; node = node.parent) if (node === ancestor) return true;
    return false;
  }

  // Geometry

  localMatrix(): Matrix {
    return this.#carry({ a: 1, b: 0, c: 0, d: 1, tx: 0, ty: 0 });
  }

  worldMatrix(): Matrix {
    const matrix = this.localMatrix();
    for (let node = this.parent; node; node = node.parent) node.#carry(matrix);
    return matrix;
  }

  /** Turns a matrix that leads into this node's space into one that leads into its parent's. */
  #carry(matrix: Matrix): Matrix {
    const { x, y, angle, scaleX, scaleY } = this;
    const { a, b, c, d, tx, ty } = matrix;
    const turn = (angle * Math.PI) / 180;
    const cos = angle ? Math.cos(turn) : 1;
    const sin = angle ? Math.sin(turn) : 0;
    matrix.a = cos * scaleX * a - sin * scaleY * b;
    matrix.b = sin * scaleX * a + cos * scaleY * b;
    matrix.c = cos * scaleX * c - sin * scaleY * d;
    matrix.d = sin * scaleX * c + cos * scaleY * d;
    matrix.tx = cos * scaleX * tx - sin * scaleY * ty + x;
    matrix.ty = sin * scaleX * tx + cos * scaleY * ty + y;
    return matrix;
  }

  /** Converts a point from this node's space to world space. */
  toWorld(x = 0, y = 0): { x: number; y: number } {
    return apply(this.worldMatrix(), x, y);
  }

  fromWorld(x: number, y: number): { x: number; y: number } {
    return applyInverse(this.worldMatrix(), x, y);
  }

  /** The node's own rectangle in its own space. */
  localBox(): Box {
    return {
      x: -this.width * this.anchorX,
      y: -this.height * this.anchorY,
      width: this.width,
      height: this.height,
    };
  }

  /**
   * The upright box around the node in world space: its own rectangle or, without a size, the box
   * of its active children. Hidden and transparent nodes have theirs too.
   */
  worldBox(matrix = this.worldMatrix()): Box {
    if (this.width !== 0 && this.height !== 0) return mapBox(matrix, this.localBox());
    let box: Box | undefined;
    for (const child of this.children) {
      if (!child.active) continue;
      const childBox = child.worldBox(multiply(matrix, child.localMatrix()));
      if (childBox.width || childBox.height) box = unite(box, childBox);
    }
    return box ?? { x: matrix.tx, y: matrix.ty, width: 0, height: 0 };
  }

  // Touches

  /** Whether a finger at that point of the world is on the node, whatever its masks hide. */
  isAt(x: number, y: number): boolean {
    if (this.width && this.height) {
      const { touchScale: scale } = this;
      const box = this.localBox();
      const reach = {
        x: box.x * scale,
        y: box.y * scale,
        width: box.width * scale,
        height: box.height * scale,
      };
      return covers(this.worldMatrix(), reach, x, y);
    }
    const box = this.worldBox();
    return box.width > 0 && box.height > 0 && contains(box, x, y);
  }

  /** The same handler and target added again take the place of the first ones. */
  onTouch(kind: TouchKind, handler: TouchHandler, target?: Component): void {
    this.offTouch(kind, handler, target);
    this.touchListeners = [...this.touchListeners, { kind, handler, target }];
  }

  offTouch(kind: TouchKind, handler: TouchHandler, target?: Component): void {
    this.touchListeners = this.touchListeners.filter(
      (entry) => entry.kind !== kind || entry.handler !== handler || entry.target !== target,
    );
  }

  // Copies

  /**
   * A deep copy outside the tree. References between the copied nodes and components point at the
   * copies. Touch listeners, timers and private (#) fields stay behind: a copied component begins
   * its own life when it is first shown.
   */
  clone(): Node {
    return copyOf(this);
  }

  // Life

  /** Calls `onLoad`, `onEnable` or `onDisable` as the component's and the node's state require. */
  refreshLife(component: Component): void {
    if (component.destroyed) return;
    if (this.shown && component.life === 'new') {
      component.life = 'loaded';
      guard(component.onLoad, component);
    }
    const awake = this.shown && component.enabled;
    if (awake === component.awake || component.destroyed) return;
    component.awake = awake;
    if (awake) frames.add(component);
    guard(awake ? component.onEnable : component.onDisable, component);
  }

  /**
   * Updates `shown` from the own flag and the parent. The callbacks that this runs may change the
   * tree again, so each step reads the current state.
   */
  #refreshShown(): void {
    const shown = this.#active && this.parent?.shown === true;
    if (shown === this.shown) return;
    this.shown = shown;
    if (shown) this.timesShown++;
    for (const component of [...this.components]) this.refreshLife(component);
    for (const child of [...this.children]) child.#refreshShown();
  }

  childrenChanged(): void {
    for (const component of this.components) {
      (component as { onChildrenChanged?(): void }).onChildrenChanged?.();
    }
  }

  #leaveParent(): void {
    const { parent } = this;
    if (!parent) return;
    this.parent = null;
    parent.children.splice(parent.children.indexOf(this), 1);
    parent.childrenChanged();
  }

  /** Marks all nodes and components as destroyed, before any `onDestroy` runs. */
  #end(loaded: Component[]): void {
    this.destroyed = true;
    this.touchListeners = [];
    for (const component of this.components) {
      if (component.life !== 'new') loaded.push(component);
      component.life = 'destroyed';
    }
    for (const child of this.children) child.#end(loaded);
  }
}

export type NodeValues = Pick<
  Node,
  | 'name'
  | 'x'
  | 'y'
  | 'angle'
  | 'scale'
  | 'scaleX'
  | 'scaleY'
  | 'opacity'
  | 'tint'
  | 'width'
  | 'height'
  | 'anchorX'
  | 'anchorY'
  | 'order'
  | 'opaque'
  | 'multiTouch'
  | 'doubleTapSeconds'
  | 'active'
>;
