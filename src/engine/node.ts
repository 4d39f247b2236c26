import type { Component, ComponentClass } from './component';
import { apply, applyInverse, type Box, type Matrix, mapBox, multiply, unite } from './geometry';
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
  order = 0;

  parent: Node | null = null;
  readonly children: Node[] = [];
  readonly components: Component[] = [];
  touchListeners: TouchListener[] = [];
  /** Counts the changes of the child list, for whoever mirrors it. */
  revision = 0;
  destroyed = false;
  /** Whether the node is drawn: in the live tree, itself and all its ancestors active. */
  shown = false;
  #active = true;

  constructor(public name = '') {}

  /** The node's own flag. Its ancestors decide with it whether the node is shown. */
  get active(): boolean {
    return this.#active;
  }

  set active(value: boolean) {
    if (value === this.#active || this.destroyed) return;
    this.#active = value;
    if (value && this.parent?.shown) this.wake();
    else if (!value && this.shown) this.sleep();
    this.parent?.childrenChanged();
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

  /** Adds a component and answers the node, for building scenes in one expression. */
  with<C extends Component>(type: ComponentClass<C>, values: Partial<C> = {}): this {
    this.add(type, values);
    return this;
  }

  /** Adds a component and answers it. */
  add<C extends Component>(type: ComponentClass<C>, values: Partial<C> = {}): C {
    const component = new type();
    component.node = this;
    Object.assign(component, values);
    this.components.push(component);
    if (this.shown) this.refreshLife(component);
    return component;
  }

  /** The component of that class (or of one derived from it), or nothing. */
  get<C extends Component>(type: abstract new () => C): C | undefined {
    for (const component of this.components) if (component instanceof type) return component as C;
    return undefined;
  }

  // The tree

  addChild<N extends Node>(child: N, index = this.children.length): N {
    if (child.parent === this || child.destroyed) return child;
    const wasShown = child.shown;
    child.parent?.forget(child);
    child.parent = this;
    this.children.splice(index, 0, child);
    // A node that stays shown only moves house: nothing is disabled or cancelled.
    if (!wasShown && this.shown && child.active) child.wake();
    else if (wasShown && !this.shown) child.sleep();
    this.childrenChanged();
    return child;
  }

  addChildren(...children: (Node | undefined)[]): this {
    for (const child of children) if (child) this.addChild(child);
    return this;
  }

  setParent(parent: Node): void {
    parent.addChild(this);
  }

  /** Takes the node out of the tree; it can be added again. */
  removeFromParent(): void {
    const parent = this.parent;
    if (!parent) return;
    if (this.shown) this.sleep();
    parent.forget(this);
    this.parent = null;
    parent.childrenChanged();
  }

  /** Ends the node with everything in it: timers, tweens, scripts, event registrations. */
  destroy(): void {
    if (this.destroyed) return;
    this.removeFromParent();
    this.#end();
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
   * The direct child of that exact name. A missing one is told in the console and stood in for, so
   * that a forgotten picture doesn't stop the story.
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
    const angle = (this.angle * Math.PI) / 180;
    const cos = angle ? Math.cos(angle) : 1;
    const sin = angle ? Math.sin(angle) : 0;
    const { scaleX, scaleY } = this;
    return {
      a: cos * scaleX,
      b: sin * scaleX,
      c: -sin * scaleY,
      d: cos * scaleY,
      tx: this.x,
      ty: this.y,
    };
  }

  worldMatrix(): Matrix {
    const local = this.localMatrix();
    return this.parent ? multiply(this.parent.worldMatrix(), local) : local;
  }

  /** Turns a point of this node's space into the space that all nodes share. */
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
   * of its children. Hidden and transparent nodes have theirs too.
   */
  worldBox(matrix = this.worldMatrix()): Box {
    if (this.width !== 0 && this.height !== 0) return mapBox(matrix, this.localBox());
    let box: Box | undefined;
    for (const child of this.children) {
      const childBox = child.worldBox(multiply(matrix, child.localMatrix()));
      if (childBox.width || childBox.height) box = unite(box, childBox);
    }
    return box ?? { x: matrix.tx, y: matrix.ty, width: 0, height: 0 };
  }

  // Touches

  onTouch(kind: TouchKind, handler: TouchHandler, target?: Component): void {
    this.touchListeners.push({ kind, handler, target });
  }

  offTouch(kind: TouchKind, handler: TouchHandler, target?: Component): void {
    this.touchListeners = this.touchListeners.filter(
      (entry) => entry.kind !== kind || entry.handler !== handler || entry.target !== target,
    );
  }

  // Copies

  /**
   * A deep copy outside the tree. References between the copied nodes and components point at the
   * copies; touch listeners are left to the copied components, which bind theirs when they load.
   */
  clone(): Node {
    const copies = new Map<unknown, unknown>();
    const copy = this.#cloneShell(copies);
    const redirect = (value: unknown): unknown =>
      copies.get(value) ?? (Array.isArray(value) ? value.map(redirect) : value);
    for (const [original, twin] of copies) {
      for (const [key, value] of Object.entries(original as object)) {
        const fields = twin as Record<string, unknown>;
        // A function that the copy made itself is bound to the copy: it stays.
        if (OWN_FIELDS.has(key) || typeof fields[key] === 'function') continue;
        fields[key] = redirect(value);
      }
    }
    return copy;
  }

  #cloneShell(copies: Map<unknown, unknown>): Node {
    const copy = new Node(this.name);
    copy.#active = this.#active;
    copies.set(this, copy);
    for (const component of this.components) {
      const twin = new (component.constructor as ComponentClass)();
      twin.node = copy;
      twin.enabled = component.enabled;
      copy.components.push(twin);
      copies.set(component, twin);
    }
    for (const child of this.children) {
      const childCopy = child.#cloneShell(copies);
      childCopy.parent = copy;
      copy.children.push(childCopy);
    }
    return copy;
  }

  // Life: called by the tree, not by the game

  wake(): void {
    this.shown = true;
    for (const component of [...this.components]) {
      if (this.shown) this.refreshLife(component);
    }
    for (const child of [...this.children]) {
      if (this.shown && child.active && !child.shown && child.parent === this) child.wake();
    }
  }

  sleep(): void {
    this.shown = false;
    for (const component of this.components) this.refreshLife(component);
    for (const child of [...this.children]) if (child.shown) child.sleep();
  }

  /** Brings a component's life up to what the node's state asks for. */
  refreshLife(component: Component): void {
    if (component.life === 'destroyed') return;
    if (this.shown && component.life === 'new') {
      component.life = 'loaded';
      component.onLoad?.();
    }
    const awake = this.shown && component.enabled;
    if (awake === component.awake || component.destroyed) return;
    component.awake = awake;
    if (awake) {
      component.onEnable?.();
      if (component.start || component.update) Node.onWake(component);
    } else {
      component.onDisable?.();
    }
  }

  /** Told of each component that wants frames; the stage sets it. */
  static onWake: (component: Component) => void = () => {};

  childrenChanged(): void {
    this.revision++;
    for (const component of this.components) {
      (component as { onChildrenChanged?(): void }).onChildrenChanged?.();
    }
  }

  forget(child: Node): void {
    const index = this.children.indexOf(child);
    if (index >= 0) this.children.splice(index, 1);
  }

  #end(): void {
    this.destroyed = true;
    this.touchListeners = [];
    for (const component of this.components) {
      const loaded = component.life !== 'new';
      component.life = 'destroyed';
      if (loaded) component.onDestroy?.();
    }
    for (const child of this.children) child.#end();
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
  | 'active'
>;

/** Fields that a copy gets from its own place in the tree and its own life. */
const OWN_FIELDS = new Set([
  'node',
  'life',
  'awake',
  'name',
  'parent',
  'children',
  'components',
  'touchListeners',
  'revision',
  'destroyed',
  'shown',
]);
