import * as inspect from '../../src/core/inspect';
import { bundles, stage } from '../../src/engine';
import type { Driver, Questions } from './driver';

const FRAME = 1 / 60;
const answers: Questions = { ...inspect };

/** Plays in this process, in virtual time: a second of the game takes a millisecond or two. */
export class Headless implements Driver {
  async ask<Q extends keyof Questions>(question: Q, ...details: Parameters<Questions[Q]>) {
    const answer = answers[question] as (...details: unknown[]) => ReturnType<Questions[Q]>;
    return answer(...details);
  }

  async finger(event: 'start' | 'move' | 'end', id: number, x: number, y: number) {
    stage.touches[event](id, x, y);
  }

  async play(seconds: number) {
    for (let left = Math.round(seconds / FRAME); left > 0; left--) {
      // The clock stands still while something is loaded, so every load takes one frame.
      if (bundles.pending > 0) await bundles.settled();
      stage.step(FRAME);
      await undefined;
    }
  }

  async save(): Promise<Record<string, unknown>> {
    throw new Error('There is no save record without the game');
  }

  async restart() {
    throw new Error('There is no game to open again');
  }

  async stepDone() {}
}
