import type { Component } from './component';
import { guard } from './guard';

/** Calls `start` and `update` of the components that are shown and enabled. */
class Frames {
  /** Those that were hidden or disabled are dropped at the next step. */
  readonly #components = new Set<Component>();

  add(component: Component): void {
    if (component.start || component.update) this.#components.add(component);
  }

  /** Starts the new components, and those that their starts add; then updates all. */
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
