import type { Component } from './component';
import type { Point } from './geometry';
import { guard } from './guard';
import { reaches } from './hit-test';
import type { Node } from './node';

export type TouchKind = 'start' | 'move' | 'end' | 'cancel';
export type TouchHandler = (touch: Touch) => void;

export interface TouchListener {
  kind: TouchKind;
  handler: TouchHandler;
  target: Component | undefined;
}

/** Units that a finger may slip in a tap. */
const TAP_REACH = 24;

/** One finger on the screen, from its start to its end. Points are in world space. */
export class Touch implements Point {
  x: number;
  y: number;
  /** Movement since the last event. */
  deltaX = 0;
  deltaY = 0;
  /** The latest position from the host; listeners are told once a frame. */
  nextX: number;
  nextY: number;
  /** The node that the gesture belongs to. */
  target!: Node;
  /** The node whose listener is running. */
  current!: Node;
  /** Set by a drag or a swipe at the start: scroll views around it leave the gesture alone. */
  reserved: false | 'drag' | 'swipe' = false;
  /** Set when something has come of it: a drag that hit, or a tap on a map. Nobody else takes it for a tap. */
  answered = false;
  /** The target's ancestors that were told of the start: they must also be told of the end. */
  #receivers: Node[] = [];
  /** The node that called `stop` at the start. No event of this gesture goes further up. */
  #keeper: Node | undefined;
  #stopped = false;
  #passed = false;

  constructor(
    readonly id: number,
    readonly startX: number,
    readonly startY: number,
    /** When the finger came down, and then when it left, in milliseconds by the host's clock. */
    public time: number,
    /** Every finger that is down, in the order in which they came. */
    readonly fingers: readonly Touch[],
  ) {
    this.x = this.nextX = startX;
    this.y = this.nextY = startY;
  }

  /**
   * Whether the running listener's own node was touched, and not one inside it. Buttons, taps, swipes
   * and drags react only then; maps, backgrounds and scroll views take every touch.
   */
  get isDirect(): boolean {
    return this.current === this.target;
  }

  /** Whether the finger is still where it came down, but for what it slips in a tap. */
  get isStill(): boolean {
    return Math.hypot(this.x - this.startX, this.y - this.startY) <= TAP_REACH;
  }

  /** Stops the event from reaching the ancestors; called at the start, for the whole gesture. */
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
    this.reserved = false;
    const between = this.#receivers.filter((node) => node !== by && node.isInside(by));
    this.#receivers = this.#receivers.filter((node) => !node.isInside(by));
    const stopped = this.#stopped;
    this.#conclude('cancel', target, between);
    this.#stopped = stopped;
  }

  /** Offers the gesture to nodes, topmost first; returns whether one took it. */
  begin(nodes: Node[]): boolean {
    for (const node of nodes) {
      // A listener that passed the touch on may have hidden this node.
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

  /** Sends the listeners the finger's movement since the last call. */
  move(): void {
    if (this.x === this.nextX && this.y === this.nextY) return;
    this.deltaX = this.nextX - this.x;
    this.deltaY = this.nextY - this.y;
    this.x = this.nextX;
    this.y = this.nextY;
    this.#stopped = false;
    // The target's present ancestors, not those of the start: an item that was lifted onto another
    // layer no longer pans the map that it came from. A destroyed target has only its former ones.
    const first = this.target.destroyed ? this.#receivers.find(({ shown }) => shown) : this.target;
    for (let node = first ?? null; node && !this.#stopped; node = node.parent) {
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
      // An earlier listener may have removed this one or destroyed the node.
      if (entry.kind !== kind || !node.touchListeners.includes(entry)) continue;
      // A component that was switched off gets no new touches, but the end of those it has.
      if (target?.destroyed || (target?.enabled === false && !over)) continue;
      this.current = node;
      guard(handler, target, this);
    }
  }
}

/** Whether the node takes new touches. The listeners of a disabled component don't count. */
export function listens(node: Node): boolean {
  return node.touchListeners.some(({ target }) => target?.enabled !== false);
}
