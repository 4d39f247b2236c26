import { clock } from './clock';
import { DoubleTaps, reach } from './double-taps';
import { guard } from './guard';
import { nodesAt } from './hit-test';
import type { Node } from './node';
import { listens, Touch } from './touch';

/**
 * Takes fingers and the mouse wheel from the host to the nodes. One finger plays at a time: a second
 * one is ignored, unless both lie on a node with `multiTouch`.
 */
export class TouchSystem {
  readonly #fingers: Touch[] = [];
  readonly #doubleTaps = new DoubleTaps((x, y) => this.under(x, y)[0]);
  /** The latest touch that a node took, for tests that check what a finger reaches. */
  latest: Touch | undefined;
  /**
   * Told of each finger that lifts, after the nodes, with the node that took it; and of one that no
   * node takes, at its start.
   */
  readonly witnesses = new Set<(touch: Touch, taker: Node | undefined) => void>();

  constructor(private readonly root: Node) {}

  /** `time` is the host's, in milliseconds: a slow frame may bring several events at once. */
  start(id: number, x: number, y: number, time = clock.time * 1000): void {
    // In case the host lost the end of this finger's last touch.
    this.cancel(id);
    const [first] = this.#fingers;
    const under = this.under(x, y);
    const offered = first ? sharedNode(first, under[0]) : under;
    const touch = new Touch(id, x, y, time, this.#fingers);
    const isStray = !first && this.isStray(x, y);
    const tap = this.#doubleTaps.add(touch);
    this.latest = undefined;
    if (isStray) return;
    this.#fingers.push(touch);
    if (touch.begin(offered)) {
      this.latest = touch;
      // It may have been passed on to what lies beneath.
      reach(tap, touch.target);
      return;
    }
    this.#forget(touch);
    if (!first) this.#report(touch, undefined);
  }

  /** Whether a finger there would be ignored for now: it was meant for what lay there before. */
  isStray(x: number, y: number): boolean {
    const isDeaf = ({ deafUntil }: Node) => clock.time < deafUntil;
    return this.#doubleTaps.isStray(x, y) || !!findUpward(this.under(x, y)[0], isDeaf);
  }

  /** Stores the position; listeners get one move a frame. */
  move(id: number, x: number, y: number): void {
    const touch = this.#find(id);
    if (!touch) return;
    touch.nextX = x;
    touch.nextY = y;
  }

  end(id: number, x: number, y: number, time = clock.time * 1000): void {
    this.move(id, x, y);
    const touch = this.#find(id);
    if (touch) touch.time = time;
    this.#lift(id, true);
  }

  /** The system took the touch away. */
  cancel(id: number): void {
    this.#lift(id, false);
  }

  /** For when the game is hidden or covered: the host won't report the ends of these touches. */
  cancelAll(): void {
    for (const { id } of [...this.#fingers]) this.cancel(id);
  }

  /** Sends the moves since the last frame. */
  flush(): void {
    for (const touch of this.#fingers) touch.move();
  }

  /** Forgets all fingers without telling their nodes, for tests. */
  clear(): void {
    this.#fingers.length = 0;
    this.#doubleTaps.clear();
    this.latest = undefined;
    this.witnesses.clear();
  }

  /** The shown nodes that listen at a point, topmost first. */
  under(x: number, y: number): Node[] {
    return nodesAt(this.root, x, y, listens);
  }

  /**
   * Turns the mouse wheel at a point, by `scrollY` units, positive upward. It goes to the first
   * component with `onWheel` on the topmost node there or around it.
   */
  wheel(x: number, y: number, scrollY: number): void {
    const [top] = nodesAt(this.root, x, y, (node) => listens(node) || Boolean(wheelOf(node)));
    const node = findUpward(top, (node) => Boolean(wheelOf(node)));
    const component = node && wheelOf(node);
    if (component) guard(() => component.onWheel?.(scrollY));
  }

  #lift(id: number, lifted: boolean): void {
    this.flush();
    const touch = this.#find(id);
    if (!touch) return;
    this.#forget(touch);
    this.#doubleTaps.lifted(touch);
    touch.end(lifted);
    if (lifted) this.#report(touch, touch.target);
  }

  #report(touch: Touch, taker: Node | undefined): void {
    for (const witness of this.witnesses) guard(() => witness(touch, taker));
  }

  #find(id: number): Touch | undefined {
    return this.#fingers.find((touch) => touch.id === id);
  }

  #forget(touch: Touch): void {
    const index = this.#fingers.indexOf(touch);
    if (index >= 0) this.#fingers.splice(index, 1);
  }
}

/** A further finger is offered only to a node with `multiTouch` that the first one is on too. */
function sharedNode(first: Touch, touched: Node | undefined): Node[] {
  const shared = findUpward(touched, (node) => node.multiTouch);
  return shared && first.target.isInside(shared) ? [shared] : [];
}

function wheelOf(node: Node) {
  return node.components.find(({ onWheel, enabled }) => onWheel && enabled);
}

/** The node or the nearest ancestor that passes the test. A blocker ends the search. */
function findUpward(from: Node | undefined, test: (node: Node) => boolean): Node | undefined {
  for (let node = from ?? null; node; node = node.parent) {
    if (test(node)) return node;
    if (node.components.some(({ blocksInput, enabled }) => blocksInput && enabled)) break;
  }
  return undefined;
}
