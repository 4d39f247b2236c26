import type { Component } from './component';
import { guard } from './guard';
import { standstill } from './standstill';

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
      else if (component.life === 'loaded' && !standstill.holds(component)) {
        component.life = 'started';
        guard(component.start, component);
      }
    }
    for (const component of this.#components) {
      if (component.awake && component.life === 'started' && !standstill.holds(component)) {
        guard(component.update, component, seconds);
      }
    }
  }

  clear(): void {
    this.#components.clear();
  }
}

export const frames = new Frames();
