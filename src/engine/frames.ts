import type { Component } from './component';
import { guard } from './guard';
import { pace } from './pace';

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
      else if (component.life === 'loaded' && pace.of(component) > 0) {
        component.life = 'started';
        guard(component.start, component);
      }
    }
    for (const component of this.#components) {
      const speed = pace.of(component);
      if (component.awake && component.life === 'started' && speed > 0) {
        guard(component.update, component, seconds * speed);
      }
    }
  }

  clear(): void {
    this.#components.clear();
  }
}

export const frames = new Frames();
