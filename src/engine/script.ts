import { clock, type Task } from './clock';
import type { Target } from './event-bus';
import { guard } from './guard';

/** Something a script can wait for: it gets a callback to call when it is over. */
export type Waitable = (done: () => void) => void;

/**
 * A sequence written as a generator. `yield 2.5` waits seconds, `yield` waits for the next frame, and
 * `yield this.play(...)` waits for whatever reports its own end.
 */
export type Script = Generator<number | undefined | Waitable, void, void>;

/** The end of something, which any number of scripts can wait for, before or after it is reached. */
export class Ending {
  #waiting: (() => void)[] | undefined = [];

  readonly wait: Waitable = (done) => {
    if (this.#waiting) this.#waiting.push(done);
    else done();
  };

  reach(): void {
    const waiting = this.#waiting ?? [];
    this.#waiting = undefined;
    for (const done of waiting) guard(done);
  }
}

/** Waits until all of them are over: `yield all(he.play('bow'), she.play('nod'))`. */
export function all(...waitables: Waitable[]): Waitable {
  return (done) => {
    let left = waitables.length;
    if (left === 0) done();
    for (const waitable of waitables) waitable(() => --left === 0 && done());
  };
}

export class ScriptRun implements Task {
  /** Seconds left to wait. An overrun (below 0) shortens the next wait, so that waits don't drift. */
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
    // With a tolerance: frame times don't add up exactly.
    while (this.#left <= 1e-9 && this.#goOn());
    return !this.#ended;
  }

  stop(): void {
    this.#ended = true;
  }

  /** Runs to the next `yield`; returns whether that one waits for a time. */
  #goOn(): boolean {
    if (this.#ended || this.owner?.destroyed) return false;
    const { done, value } = this.script.next();
    if (done) {
      this.#ended = true;
    } else if (typeof value === 'function') {
      this.#left = 0;
      this.#waiting = value;
      // Resumes in the next step, so that an end reported at once doesn't re-enter the generator.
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
