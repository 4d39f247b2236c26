import type { Component } from './component';
import { applyInverse, contains, type Point } from './geometry';
import type { Node } from './node';
import { Mask } from './widgets/mask';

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
  readonly startX: number;
  readonly startY: number;
  /** The node that the gesture belongs to. */
  target!: Node;
  /** The node whose listener is running. */
  current!: Node;
  /** Every finger that is down, this one included. */
  readonly fingers: Touch[];
  #stopped = false;
  #passed = false;
  /** Ancestors of the target that got the start. */
  receivers: Node[] = [];

  constructor(
    readonly id: number,
    x: number,
    y: number,
    fingers: Touch[],
  ) {
    this.x = x;
    this.y = y;
    this.startX = x;
    this.startY = y;
    this.fingers = fingers;
  }

  /** Keeps the event from the ancestors. */
  stop(): void {
    this.#stopped = true;
  }

  /** At the start only: gives the whole gesture to whatever lies beneath the listener. */
  pass(): void {
    this.#passed = true;
  }

  /**
   * Takes the gesture over from the node it began on, which gets a cancel (a list that starts to
   * scroll under a button).
   */
  capture(by: Node): void {
    if (this.target === by) return;
    const former = this.target;
    const between = this.receivers.filter((node) => node !== by);
    this.target = by;
    this.receivers = [];
    for (const node of [former, ...between]) this.tell(node, 'cancel');
  }

  /** Runs the node's listeners; answers whether the event may go on to the ancestors. */
  send(node: Node, kind: TouchKind): 'on' | 'stopped' | 'passed' {
    this.#stopped = false;
    this.#passed = false;
    this.tell(node, kind);
    if (this.#passed && kind === 'start') return 'passed';
    return this.#stopped ? 'stopped' : 'on';
  }

  private tell(node: Node, kind: TouchKind): void {
    this.current = node;
    for (const entry of [...node.touchListeners]) {
      if (entry.kind !== kind || entry.target?.destroyed) continue;
      try {
        entry.handler.call(entry.target, this);
      } catch (error) {
        // One faulty listener must not leave the finger stuck.
        console.error(error);
      }
    }
  }
}

/** Finds what lies under the fingers and tells it. */
export class TouchSystem {
  readonly #fingers = new Map<number, Touch>();
  readonly #moves = new Map<number, Point>();
  /** The latest touch that a node took, for tests that check what a finger reaches. */
  latest: Touch | undefined;

  constructor(private readonly root: Node) {}

  start(id: number, x: number, y: number): void {
    this.flush();
    if (this.#fingers.has(id)) this.end(id, x, y);
    const touch = new Touch(id, x, y, [...this.#fingers.values()]);
    for (const other of this.#fingers.values()) other.fingers.push(touch);
    touch.fingers.push(touch);
    this.#fingers.set(id, touch);
    this.latest = undefined;
    for (const node of this.under(x, y)) {
      touch.target = node;
      let answer = touch.send(node, 'start');
      if (answer === 'passed') continue;
      for (let up = node.parent; up && answer === 'on'; up = up.parent) {
        if (!listens(up)) continue;
        touch.receivers.push(up);
        answer = touch.send(up, 'start');
      }
      this.latest = touch;
      return;
    }
    this.#forget(touch);
  }

  /** Remembers where the finger went; it is told once a frame. */
  move(id: number, x: number, y: number): void {
    if (this.#fingers.has(id)) this.#moves.set(id, { x, y });
  }

  end(id: number, x: number, y: number): void {
    this.move(id, x, y);
    this.#lift(id, true);
  }

  /** The system took the touch away. */
  cancel(id: number): void {
    this.#lift(id, false);
  }

  /** Tells the moves since the last frame. */
  flush(): void {
    for (const [id, point] of [...this.#moves]) {
      this.#moves.delete(id);
      const touch = this.#fingers.get(id);
      if (!touch || (touch.x === point.x && touch.y === point.y)) continue;
      touch.deltaX = point.x - touch.x;
      touch.deltaY = point.y - touch.y;
      touch.x = point.x;
      touch.y = point.y;
      // The target's ancestors of this moment, not those of the start: an item that was moved to
      // another layer leaves its old surroundings in peace.
      let answer = touch.target.shown ? touch.send(touch.target, 'move') : 'on';
      for (let up = touch.target.parent; up && answer === 'on'; up = up.parent) {
        if (up.shown && listens(up)) answer = touch.send(up, 'move');
      }
    }
  }

  clear(): void {
    this.#fingers.clear();
    this.#moves.clear();
  }

  /** The shown nodes that listen at a point, topmost first. */
  *under(x: number, y: number): Generator<Node> {
    yield* search(this.root, x, y);
  }

  #lift(id: number, lifted: boolean): void {
    this.flush();
    const touch = this.#fingers.get(id);
    if (!touch) return;
    this.#forget(touch);
    const { target, receivers } = touch;
    const kind = lifted && hit(target, touch.x, touch.y) ? 'end' : 'cancel';
    if (target.shown && touch.send(target, kind) === 'stopped') return;
    for (const node of receivers) {
      if (!node.destroyed && touch.send(node, kind) === 'stopped') return;
    }
  }

  #forget(touch: Touch): void {
    this.#fingers.delete(touch.id);
    this.#moves.delete(touch.id);
    for (const other of this.#fingers.values()) {
      const index = other.fingers.indexOf(touch);
      if (index >= 0) other.fingers.splice(index, 1);
    }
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

function* search(node: Node, x: number, y: number): Generator<Node> {
  if (!node.shown) return;
  const mask = node.get(Mask);
  if (mask?.enabled && !mask.lets(x, y)) return;
  const children = drawOrder(node);
  for (let i = children.length - 1; i >= 0; i--) yield* search(children[i] as Node, x, y);
  if (listens(node) && node.shown && hit(node, x, y)) yield node;
}

function hit(node: Node, x: number, y: number): boolean {
  if (!node.width || !node.height) return contains(node.worldBox(), x, y);
  const point = applyInverse(node.worldMatrix(), x, y);
  return contains(node.localBox(), point.x, point.y);
}
