import { sounds } from '../engine/sound';

/** A clock that stands so long after a touch may need help. Slow headphones only need more time. */
const STANDSTILL_MS = 500;

/**
 * The audio context of a page. After a call, a locked phone or another app, that of an iPhone can say that
 * it runs while its clock stands still and nothing is heard.
 */
export class PageAudio {
  /** Only Apple's engine has the habit. All browsers on an iPhone run on it. */
  readonly #canStand = navigator.vendor.startsWith('Apple');
  #context: AudioContext | undefined;
  /** Where the clock stood when a touch last woke it. */
  #wokenAt: number | undefined;

  get context(): AudioContext {
    this.#context ??= new AudioContext();
    return this.#context;
  }

  /** Called when the page is shown again. A clock that stands needs more than `resume`. */
  wake(): void {
    if (!this.#canStand) return;
    const resume = () => sounds.unlock();
    this.#context?.suspend().then(resume, resume);
  }

  /**
   * Called when a finger lifts and when a mouse is pressed. On iPhones no finger counts as it comes down, nor
   * does a drag, and a context that was opened before a touch counted can't be woken later.
   */
  unlock(): void {
    if (!this.#context && !touchCounts()) return;
    sounds.unlock();
    const context = this.#context;
    if (!this.#canStand || !context) return;
    const time = context.currentTime;
    const wasWoken = this.#wokenAt === time;
    setTimeout(() => {
      const runs = context === this.#context && context.state === 'running';
      const stands = runs && context.currentTime === time;
      if (!stands || sounds.isPaused || !touchCounts()) return;
      if (wasWoken) {
        context.close().catch(() => {});
        this.#context = undefined;
        this.#wokenAt = undefined;
        sounds.unlock();
      } else if (this.#wokenAt !== time) {
        this.#wokenAt = time;
        this.wake();
      }
    }, STANDSTILL_MS);
  }
}

/** Older browsers don't tell. */
const touchCounts = () => navigator.userActivation?.isActive !== false;
