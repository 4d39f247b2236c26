import type { Component } from './component';
import { guard } from './guard';

/** Gives the components that are awake their frames. */
class Frames {
  /** Those that fell asleep are dropped when their turn comes. */
  readonly #components = new Set<Component>();

  add(component: Component): void {
    if (component.start || component.update) this.#components.add(component);
  }

  /** Starts whatever woke since the last frame, and what that wakes; then updates all. */
  step(seconds: number): void {
    for (const component of this.#components) {
      if (!component.awake) this.#components.delete(component);
      else if (component.life === 'loaded') {
        component.life = 'started';
        guard(component.start, component);
      }
    }
    for (const component of this.#components) {
      if (component.awake && component.life === 'started') {
        guard(component.update, component, seconds);
      }
    }
  }

  clear(): void {
    this.#components.clear();
  }
}

export const frames = new Frames();
