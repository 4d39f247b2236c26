import { clock } from './clock';
import type { Node } from './node';
import type { Touch } from './touch';

/** Taps that follow each other so soon and so near, in seconds and units, are a double tap. */
const SECONDS = 0.35;
const UNITS = 40;

interface Tap {
  touch: Touch;
  /** When the finger came down, and then when it left. */
  time: number;
  /** For how long the next one belongs to it. */
  seconds: number;
  /** What it reached, with how often each node had come into view by then. */
  reached: Map<Node, number>;
  /** The paths of these nodes, as they were then. */
  paths: Set<string>;
}

/**
 * Knows the taps of the last moment. The second tap of a double tap is meant for what the first one
 * reached, never for a control that has come under the finger since. Only its like may follow it there:
 * the next screw of a column, the next page, the next reward.
 */
export class DoubleTaps {
  #taps: Tap[] = [];

  /** `topAt` finds the node that would take a touch at a point. */
  constructor(private readonly topAt: (x: number, y: number) => Node | undefined) {}

  /** Whether a tap there would reach something that the one before couldn't. */
  isStray(x: number, y: number): boolean {
    this.#taps = this.#taps.filter(({ time, seconds }) => clock.time - time < seconds);
    return this.#taps.some(({ touch: { startX, startY }, reached, paths }) => {
      if (Math.hypot(x - startX, y - startY) > UNITS) return false;
      // At the former tap's place: what lies beside it may have been there all the time.
      const top = this.topAt(startX, startY);
      if (!top || reached.get(top) === top.timesShown) return false;
      return reached.has(top) || !paths.has(top.path());
    });
  }

  add(touch: Touch): Tap {
    const top = this.topAt(touch.startX, touch.startY);
    const seconds = top?.doubleTapSeconds ?? SECONDS;
    const tap: Tap = { touch, time: clock.time, seconds, reached: new Map(), paths: new Set() };
    this.#taps.push(tap);
    reach(tap, top);
    return tap;
  }

  lifted(touch: Touch): void {
    const isTap = Math.hypot(touch.x - touch.startX, touch.y - touch.startY) <= UNITS;
    this.#taps = this.#taps.filter((tap) => isTap || tap.touch !== touch);
    for (const tap of this.#taps) if (tap.touch === touch) tap.time = clock.time;
  }

  clear(): void {
    this.#taps = [];
  }
}

/** Notes a node and all that it lies in. An inactive button isn't reached. */
export function reach({ reached, paths }: Tap, node: Node | undefined): void {
  for (let up = node ?? null; up; up = up.parent) {
    if (up.components.some((it) => it.isInert?.())) continue;
    reached.set(up, up.timesShown);
    paths.add(up.path());
  }
}
