import { clock } from './clock';
import { EventBus } from './event-bus';
import { frames } from './frames';
import { guard } from './guard';
import { Node } from './node';
import { standstill } from './standstill';
import { TouchSystem } from './touch-system';

/** The design height in units; the width follows the shape of the window. */
export const HEIGHT = 1334;
/** The width for which wide panels are drawn. */
export const WIDTH = 750;
/** A window wider than a tablet's shape leaves bars beside the stage. */
const MAX_WIDTH = 1000;
/**
 * A window longer than 20:9 leaves bars above and below the stage: what is read or touched would stick
 * out at its sides.
 */
const MIN_WIDTH = 600;

/** The length in units of a pixel or point, for a window that is measured in them. */
export const unitsIn = (windowWidth: number, windowHeight: number): number =>
  Math.max(HEIGHT / windowHeight, MIN_WIDTH / windowWidth);

/**
 * Holds the live tree and turns it frame by frame. The world's origin is the middle of the screen.
 */
class Stage {
  readonly root = new Node('stage');
  readonly events = new EventBus();
  readonly touches = new TouchSystem(this.root);
  /** Design units that the window shows from side to side. */
  visibleWidth = WIDTH;
  readonly visibleHeight = HEIGHT;
  /** Units at the upper edge that the platform covers with its own buttons. */
  coveredTop = 0;
  /** Work for the very end of a frame, when no action is half done. */
  readonly frameEnds = new Set<() => void>();
  readonly #resized = new Set<Resizable>();
  readonly #settling = new Set<() => void>();
  #later: (() => void)[] = [];

  constructor() {
    this.root.shown = true;
  }

  /**
   * Plays one frame; the host draws the stage after it. No frames run while the game is hidden.
   */
  step(seconds: number): void {
    if (this.#later.length > 0) {
      const later = this.#later;
      this.#later = [];
      for (const call of later) guard(call);
    }
    this.touches.flush();
    clock.step(seconds);
    frames.step(seconds);
    for (const call of this.#settling) {
      this.#settling.delete(call);
      guard(call);
    }
    for (const call of this.frameEnds) guard(call);
  }

  /**
   * Time stands still for these nodes and all in them, until they are given to `resume`: their timers,
   * tweens, scripts and updates wait.
   */
  pause(...roots: (Node | undefined)[]): void {
    for (const root of roots) if (root) standstill.add(root);
  }

  resume(...roots: (Node | undefined)[]): void {
    for (const root of roots) if (root) standstill.delete(root);
  }

  /** Runs a call at the start of the next frame: for answers that arrive between frames. */
  nextFrame(call: () => void): void {
    this.#later.push(call);
  }

  /** Runs a call once before the stage is drawn, when things have their sizes: for arranging them. */
  settle(call: () => void): void {
    this.#settling.add(call);
  }

  /** `coveredTop` is the height of what the platform lays over the upper edge. */
  resize(windowWidth: number, windowHeight: number, coveredTop = 0): void {
    const unit = unitsIn(windowWidth, windowHeight);
    const width = Math.min(windowWidth * unit, MAX_WIDTH);
    const bar = (windowHeight * unit - HEIGHT) / 2;
    const top = Math.max(coveredTop * unit - bar, 0);
    // A minimised window can have a size of 0.
    if (!(width > 0) || (width === this.visibleWidth && top === this.coveredTop)) return;
    this.visibleWidth = width;
    this.coveredTop = top;
    for (const component of this.#resized) if (!component.destroyed) component.onResize();
  }

  /** Calls the component's `onResize` now and whenever the window changes its shape. */
  followSize(component: Resizable): void {
    this.#resized.add(component);
    component.onResize();
  }

  /** Drops references to destroyed components: one is enough to keep a whole screen in memory. */
  sweep(): void {
    this.events.sweep();
    for (const component of this.#resized) if (component.destroyed) this.#resized.delete(component);
  }

  /** Empties the stage, for tests. */
  clear(): void {
    this.root.destroyChildren();
    this.events.clear();
    this.touches.clear();
    this.frameEnds.clear();
    this.#settling.clear();
    this.#later = [];
    this.visibleWidth = WIDTH;
    this.coveredTop = 0;
    standstill.clear();
    frames.clear();
    clock.clear();
  }
}

export interface Resizable {
  readonly destroyed: boolean;
  onResize(): void;
}

export const stage = new Stage();
