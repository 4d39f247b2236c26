import type { Target } from './event-bus';
import type { Node } from './node';

/** The parts of the tree in which time stands still or runs faster. */
class Pace {
  readonly #still = new Set<Node>();
  readonly #hurried = new Map<Node, number>();

  pause(root: Node): void {
    this.#still.add(root);
  }

  resume(): void {
    this.#still.clear();
  }

  hurry(root: Node, speed: number): void {
    if (speed === 1) this.#hurried.delete(root);
    else this.#hurried.set(root, speed);
  }

  /** How fast time passes for a node or component: usually 1, and 0 where it stands still. */
  of(target: Target | undefined): number {
    if (this.#still.size + this.#hurried.size === 0 || !target) return 1;
    const { node = target as Node } = target as { node?: Node };
    let pace = 1;
    for (let up: Node | null = node; up; up = up.parent) {
      if (this.#still.has(up)) return 0;
      pace *= this.#hurried.get(up) ?? 1;
    }
    return pace;
  }

  clear(): void {
    this.#still.clear();
    this.#hurried.clear();
  }
}

export const pace = new Pace();
