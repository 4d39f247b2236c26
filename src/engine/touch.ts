import type { Component } from './component';
import { contains, covers, type Point } from './geometry';
import { guard } from './guard';
import { Mask } from './mask';
import type { Node } from './node';

export type TouchKind = 'start' | 'move' | 'end' | 'cancel';
export type TouchHandler = (touch: Touch) => void;

export interface TouchListener {
  kind: TouchKind;
  handler: TouchHandler;
  target: Component | undefined;
}

/** One finger on the screen, from its start to its end. Points are in world space. */
export class Touch implements Point {
  x: number;
  y: number;
  /** Movement since the last event. */
  deltaX = 0;
  deltaY = 0;
  /** Where the finger is by now; the listeners hear of it once a frame. */
  nextX: number;
  nextY: number;
  /** The node that the gesture belongs to. */
  target!: Node;
  /** The node whose listener is running. */
  current!: Node;
  /** Ancestors of the target that got the start, so they get the end too. */
  #receivers: Node[] = [];
  /** The node that kept the start from its ancestors: it keeps the moves as well. */
  #keeper: Node | undefined;
  #stopped = false;
  #passed = false;

  constructor(
    readonly id: number,
    readonly startX: number,
    readonly startY: number,
    /** Every finger that is down, in the order in which they came. */
    readonly fingers: readonly Touch[],
  ) {
    this.x = this.nextX = startX;
    this.y = this.nextY = startY;
  }

  /** Keeps the event from the ancestors. At the start, that goes for the whole gesture. */
  stop(): void {
    this.#stopped = true;
  }

  /** At the start only: gives the whole gesture to whatever lies beneath the listener. */
  pass(): void {
    this.#passed = true;
  }

  /**
   * Takes the gesture over from the node it began on (a list that starts to scroll under a button).
   * That node gets a cancel, and so does what lies between the two.
   */
  capture(by: Node): void {
    const { target } = this;
    if (target === by) return;
    this.target = by;
    const between = this.#receivers.filter((node) => node !== by && node.isInside(by));
    this.#receivers = this.#receivers.filter((node) => !node.isInside(by));
    const stopped = this.#stopped;
    this.#conclude('cancel', target, between);
    this.#stopped = stopped;
  }

  /** Offers the gesture to nodes, topmost first; answers whether one took it. */
  begin(nodes: Node[]): boolean {
    for (const node of nodes) {
      // Whoever passed the touch on may have hidden what lies beneath.
      if (!node.shown) continue;
      this.target = node;
      this.#stopped = false;
      this.#tell(node, 'start');
      if (this.#passed) continue;
      let latest = node;
      for (let up = node.parent; up && !this.#stopped; up = up.parent) {
        if (!up.shown || !listens(up)) continue;
        this.#tell(up, 'start');
        if (!this.#passed && up !== this.target) this.#receivers.push(up);
        latest = up;
      }
      if (this.#stopped) this.#keeper = latest;
      return true;
    }
    return false;
  }

  /** Tells where the finger went since the last time. */
  move(): void {
    if (this.x === this.nextX && this.y === this.nextY) return;
    this.deltaX = this.nextX - this.x;
    this.deltaY = this.nextY - this.y;
    this.x = this.nextX;
    this.y = this.nextY;
    this.#stopped = false;
    // The target's ancestors of this moment, not those of the start: an item that was moved to
    // another layer leaves its old surroundings in peace.
    for (let node: Node | null = this.target; node && !this.#stopped; node = node.parent) {
      if (node.shown) this.#tell(node, 'move');
      if (node === this.#keeper) return;
    }
  }

  /** The finger left the glass, or the system took the touch away. */
  end(lifted: boolean): void {
    this.deltaX = 0;
    this.deltaY = 0;
    const ended = lifted && reaches(this.target, this.x, this.y);
    this.#conclude(ended ? 'end' : 'cancel', this.target, this.#receivers);
  }

  /** A hidden target isn't told, but every ancestor that got the start is. */
  #conclude(kind: 'end' | 'cancel', target: Node, receivers: Node[]): void {
    if (target.shown) this.#tell(target, kind);
    for (const node of receivers) this.#tell(node, kind);
  }

  #tell(node: Node, kind: TouchKind): void {
    this.#passed = false;
    const over = kind === 'end' || kind === 'cancel';
    for (const entry of node.touchListeners) {
      const { handler, target } = entry;
      // One listener may take off the others or end their node.
      if (entry.kind !== kind || !node.touchListeners.includes(entry)) continue;
      // A component that was switched off gets no new touches, but the end of those it has.
      if (target?.destroyed || (target?.enabled === false && !over)) continue;
      this.current = node;
      guard(handler, target, this);
    }
  }
}

/** Finds what lies under the fingers and tells it. */
export class TouchSystem {
  readonly #fingers: Touch[] = [];
  /** The latest touch that a node took, for tests that check what a finger reaches. */
  latest: Touch | undefined;

  constructor(private readonly root: Node) {}

  start(id: number, x: number, y: number): void {
    // Should the end of that finger's last touch have got lost, it comes now.
    this.cancel(id);
    const touch = new Touch(id, x, y, this.#fingers);
    this.#fingers.push(touch);
    this.latest = touch.begin(this.under(x, y)) ? touch : undefined;
    if (!this.latest) this.#forget(touch);
  }

  /** Remembers where the finger went; it is told once a frame. */
  move(id: number, x: number, y: number): void {
    const touch = this.#find(id);
    if (!touch) return;
    touch.nextX = x;
    touch.nextY = y;
  }

  end(id: number, x: number, y: number): void {
    this.move(id, x, y);
    this.#lift(id, true);
  }

  /** The system took the touch away. */
  cancel(id: number): void {
    this.#lift(id, false);
  }

  /** The game was hidden or covered: whatever happens to its fingers now, it won't hear of it. */
  cancelAll(): void {
    for (const { id } of [...this.#fingers]) this.cancel(id);
  }

  /** Tells the moves since the last frame. */
  flush(): void {
    for (const touch of this.#fingers) touch.move();
  }

  /** Forgets all fingers without a word, for tests. */
  clear(): void {
    this.#fingers.length = 0;
    this.latest = undefined;
  }

  /** The shown nodes that listen at a point, topmost first. */
  under(x: number, y: number): Node[] {
    const found: Node[] = [];
    collect(this.root, x, y, found);
    return found;
  }

  #lift(id: number, lifted: boolean): void {
    this.flush();
    const touch = this.#find(id);
    if (!touch) return;
    this.#forget(touch);
    touch.end(lifted);
  }

  #find(id: number): Touch | undefined {
    return this.#fingers.find((touch) => touch.id === id);
  }

  #forget(touch: Touch): void {
    const index = this.#fingers.indexOf(touch);
    if (index >= 0) this.#fingers.splice(index, 1);
  }
}

function listens(node: Node): boolean {
  return node.touchListeners.length > 0;
}

/** Children in the order in which they are drawn. */
export function drawOrder(node: Node): readonly Node[] {
  const { children } = node;
  for (let i = 1; i < children.length; i++) {
    if ((children[i] as Node).order < (children[i - 1] as Node).order) {
      return [...children].sort((first, second) => first.order - second.order);
    }
  }
  return children;
}

function collect(node: Node, x: number, y: number, found: Node[]): void {
  if (!node.shown) return;
  const children = shows(node, x, y) ? drawOrder(node) : [];
  for (let i = children.length - 1; i >= 0; i--) collect(children[i] as Node, x, y, found);
  if (listens(node) && hit(node, x, y)) found.push(node);
}

/** Whether a finger at that point is on the node, with regard to all its masks. */
function reaches(node: Node, x: number, y: number): boolean {
  for (let up = node.parent; up; up = up.parent) if (!shows(up, x, y)) return false;
  return hit(node, x, y);
}

/** Whether the node's mask, if it has one, shows its children at that point. */
function shows(node: Node, x: number, y: number): boolean {
  const mask = node.get(Mask);
  return !mask?.enabled || mask.lets(x, y);
}

function hit(node: Node, x: number, y: number): boolean {
  if (node.width && node.height) {
    const { touchScale: scale } = node;
    const box = node.localBox();
    const reach = {
      x: box.x * scale,
      y: box.y * scale,
      width: box.width * scale,
      height: box.height * scale,
    };
    return covers(node.worldMatrix(), reach, x, y);
  }
  const box = node.worldBox();
  return box.width > 0 && box.height > 0 && contains(box, x, y);
}
