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
  #left = 0;
  #waiting = false;
  #ended = false;

  constructor(
    private readonly script: Script,
    readonly owner?: Target,
  ) {
    this.#goOn();
    if (!this.#ended) clock.add(this);
  }

  step(seconds: number): boolean {
    if (this.#ended || this.#waiting) return !this.#ended;
    this.#left -= seconds;
    if (this.#left <= 1e-9) this.#goOn();
    return !this.#ended;
  }

  stop(): void {
    this.#ended = true;
  }

  #goOn(): void {
    if (this.#ended || this.owner?.destroyed) return;
    const { done, value } = this.script.next();
    if (done) {
      this.#ended = true;
    } else if (typeof value === 'function') {
      this.#waiting = true;
      let told = false;
      value(() => {
        if (told) return;
        told = true;
        this.#waiting = false;
        // Goes on in the next step, so that an end reported inside the call is no surprise.
        this.#left = 0;
      });
    } else {
      this.#left = value ?? 0;
    }
  }
}
