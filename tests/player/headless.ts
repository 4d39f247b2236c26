import { vi } from 'vitest';
import type { StartOptions } from '../../src/app/start';
import type { Platform } from '../../src/core/platform/platform';
import * as inspect from '../../src/dev/inspect';
import * as engine from '../../src/engine';
import { type Driver, PHONE, type Questions } from './driver';

const FRAME = 1 / 60;

/** Plays in this process, in virtual time: a second of the game takes a millisecond or two. */
export class Headless implements Driver {
  readonly errors: string[] = [];
  /** When the game began, later by the time that it waited for files: that is no play. */
  #begin = 0;
  #engine = engine;
  #answers: Questions = { ...inspect };
  #store = new engine.MemoryStore();
  #options: StartOptions = {};
  #platform: Platform | undefined;
  #hide = () => {};

  /** Opens the game with what the device has stored. Without that, the stage is left to the test. */
  static async open(
    stored: Record<string, string>,
    options: StartOptions,
    platform?: Platform,
  ): Promise<Headless> {
    const game = new Headless();
    game.#store = new engine.MemoryStore(stored);
    game.#options = options;
    game.#platform = platform;
    const spy = vi.spyOn(console, 'error');
    spy.mockImplementation((...values) => game.errors.push(values.map(String).join(' ')));
    game.close = async () => spy.mockRestore();
    await game.#start();
    return game;
  }

  async ask<Q extends keyof Questions>(question: Q, ...details: Parameters<Questions[Q]>) {
    const answer = this.#answers[question] as (...details: unknown[]) => ReturnType<Questions[Q]>;
    return answer(...details);
  }

  async finger(event: 'start' | 'move' | 'end', id: number, x: number, y: number) {
    this.#engine.stage.touches[event](id, x, y);
  }

  async play(seconds: number) {
    const { bundles, now, setNow, stage } = this.#engine;
    for (let left = Math.round(seconds / FRAME); left > 0; left--) {
      // The clock stands still while something is loaded, so every load takes one frame.
      if (bundles.pending > 0) {
        const begin = performance.now();
        await bundles.settled();
        this.#begin += performance.now() - begin;
      }
      setNow(now() + FRAME * 1000);
      stage.step(FRAME);
      await undefined;
    }
  }

  async restart() {
    this.#hide();
    await this.#start();
  }

  /** Fresh modules know nothing of an earlier game, like a device that was just switched on. */
  async #start() {
    vi.resetModules();
    this.#engine = await import('../../src/engine');
    this.#answers = { ...(await import('../../src/dev/inspect')) };
    this.#engine.stage.resize(PHONE.width, PHONE.height);
    const { startGame } = await import('../../src/app/start');
    const { connectPlatform } = await import('../../src/core/platform/platform');
    if (this.#platform) connectPlatform(this.#platform);
    const onHide = (callback: () => void) => {
      this.#hide = callback;
    };
    this.#begin = performance.now();
    startGame({ store: this.#store, onHide }, this.#options);
  }

  /** Seconds of the game per second. */
  get speed(): number {
    return (this.#engine.clock.time * 1000) / (performance.now() - this.#begin);
  }

  async stepDone() {}

  async close() {}
}
