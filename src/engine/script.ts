import { clock, type Task } from './clock';
import type { Target } from './event-bus';

/** Something a script can wait for: it is given a way to say that it is over. */
export type Waitable = (done: () => void) => void;

/**
 * A reaction told in order. `yield 2.5` waits seconds, `yield` waits for the next frame, and
 * `yield this.play(...)` waits for whatever reports its own end.
 */
export type Script = Generator<number | undefined | Waitable, void, void>;

export class ScriptRun implements Task {
  /** Seconds to wait; below 0 the wait was over so long ago, and the next one is shorter for it. */
  #left = 0;
  /** What the script waits for, if not for a time. */
  #waiting: Waitable | undefined;
  #ended = false;

  constructor(
    private readonly script: Script,
    readonly owner?: Target,
  ) {
    this.#goOn();
    if (!this.#ended) clock.add(this);
  }

  step(seconds: number): boolean {
    if (this.#waiting) return !this.#ended;
    this.#left -= seconds;
    // Sums of small steps miss a round number by a hair.
    while (this.#left <= 1e-9 && this.#goOn());
    return !this.#ended;
  }

  stop(): void {
    this.#ended = true;
  }

  /** Runs to the next `yield`; answers whether that one waits for a time. */
  #goOn(): boolean {
    if (this.#ended || this.owner?.destroyed) return false;
    const { done, value } = this.script.next();
    if (done) {
      this.#ended = true;
    } else if (typeof value === 'function') {
      this.#left = 0;
      this.#waiting = value;
      // Goes on in the next step, so that an end reported inside the call is no surprise.
      value(() => {
        if (this.#waiting === value) this.#waiting = undefined;
      });
    } else if (value !== undefined && value > 0) {
      this.#left += value;
      return true;
    } else {
      this.#left = 0;
    }
    return false;
  }
}
