import { clock } from './clock';
import type { Component } from './component';
import { EventBus } from './event-bus';
import { Node } from './node';
import { TouchSystem } from './touch';

/** The design height in units; the width follows the shape of the window. */
export const HEIGHT = 1334;
/** The width for which wide panels are drawn. */
export const WIDTH = 750;
/** A window wider than a tablet's shape leaves bars beside the stage. */
const MAX_WIDTH = 1000;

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
  /** Work for the very end of a frame, when no action is half done. */
  readonly frameEnds = new Set<() => void>();
  #resized = new Set<Resizable>();
  #frames: Component[] = [];
  #later: (() => void)[] = [];

  constructor() {
    this.root.shown = true;
    Node.onWake = (component) => {
      if (!this.#frames.includes(component)) this.#frames.push(component);
    };
  }

  /** Plays one frame. */
  step(seconds: number): void {
    const later = this.#later;
    this.#later = [];
    for (const call of later) guard(call);
    this.touches.flush();
    this.#updateComponents(seconds);
    clock.step(seconds);
    for (const call of this.frameEnds) guard(call);
  }

  /** Runs a call at the start of the next frame: for answers that arrive between frames. */
  nextFrame(call: () => void): void {
    this.#later.push(call);
  }

  resize(windowWidth: number, windowHeight: number): void {
    const width = Math.min((HEIGHT * windowWidth) / windowHeight, MAX_WIDTH);
    if (width === this.visibleWidth) return;
    this.visibleWidth = width;
    for (const component of this.#resized) {
      if (component.destroyed) this.#resized.delete(component);
      else component.onResize();
    }
  }

  /** Tells the component now and whenever the window changes its shape. */
  followSize(component: Resizable): void {
    this.#resized.add(component);
    component.onResize();
  }

  /** Empties the stage, for tests. */
  clear(): void {
    this.root.destroyChildren();
    this.events.clear();
    this.touches.clear();
    this.frameEnds.clear();
    this.#frames = [];
    this.#later = [];
    this.visibleWidth = WIDTH;
    clock.clear();
  }

  #updateComponents(seconds: number): void {
    let gone = false;
    // Components that wake during the frame have their first one next time.
    const count = this.#frames.length;
    for (let i = 0; i < count; i++) {
      const component = this.#frames[i] as Component;
      if (!component.awake || component.destroyed) {
        gone = true;
        continue;
      }
      if (component.life === 'loaded') {
        component.life = 'started';
        guard(() => component.start?.());
      }
      if (component.update && component.awake && !component.destroyed) {
        guard(() => component.update?.(seconds));
      } else {
        gone = true;
      }
    }
    if (gone) this.#frames = this.#frames.filter(wantsFrames);
  }
}

export interface Resizable {
  readonly destroyed: boolean;
  onResize(): void;
}

function wantsFrames(component: Component): boolean {
  if (!component.awake || component.destroyed) return false;
  return component.life === 'loaded' || component.update !== undefined;
}

/** A fault in one component must not take the frame with it. */
function guard(call: () => void): void {
  try {
    call();
  } catch (error) {
    console.error(error);
  }
}

export const stage = new Stage();
