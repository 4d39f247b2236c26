import { sounds } from '../engine/sound';

/** A clock that stands so long after a touch won't go on by itself. */
const STANDSTILL_MS = 500;

/**
 * The audio context of a page. After a call, a locked phone or another app, that of an iPhone can say that
 * it runs while its clock stands still and nothing is heard.
 */
export class PageAudio {
  #context: AudioContext | undefined;

  get context(): AudioContext {
    this.#context ??= new AudioContext();
    return this.#context;
  }

  /** Called when the page is shown again. A clock that stands needs more than `resume`. */
  wake(): void {
    const resume = () => sounds.unlock();
    this.#context?.suspend().then(resume, resume);
  }

  /**
   * Called when a finger lifts. A context that was opened before a touch counted can't be woken later, and
   * on iPhones none counts as it begins, nor does a drag.
   */
  unlock(): void {
    if (!this.#context && !touchCounts()) return;
    sounds.unlock();
    const context = this.#context;
    const time = context?.currentTime;
    setTimeout(() => {
      const stands = context && context === this.#context && context.currentTime === time;
      if (!stands || sounds.isPaused || !touchCounts()) return;
      // One that has never run was opened during the call.
      if (!time) return this.wake();
      context.close().catch(() => {});
      this.#context = undefined;
      sounds.unlock();
    }, STANDSTILL_MS);
  }
}

/** Older browsers don't tell. */
const touchCounts = () => navigator.userActivation?.isActive !== false;
