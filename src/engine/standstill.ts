import type { Target } from './event-bus';
import type { Node } from './node';

/** The parts of the tree in which time stands still. */
class Standstill {
  readonly #roots = new Set<Node>();

  add(root: Node): void {
    this.#roots.add(root);
  }

  delete(root: Node): void {
    this.#roots.delete(root);
  }

  clear(): void {
    this.#roots.clear();
  }

  /** Whether a node or component lies in one of them. */
  holds(target: Target | undefined): boolean {
    if (this.#roots.size === 0 || !target) return false;
    const { node = target as Node } = target as { node?: Node };
    for (let up: Node | null = node; up; up = up.parent) if (this.#roots.has(up)) return true;
    return false;
  }
}

export const standstill = new Standstill();
