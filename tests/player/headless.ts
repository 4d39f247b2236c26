import { vi } from 'vitest';
import type { StartOptions } from '../../src/app/start';
import type { Platform } from '../../src/core/platform/platform';
import * as inspect from '../../src/dev/inspect';
import * as engine from '../../src/engine';
import { Virtual } from './virtual';

/**
 * For unit tests: `new Player(new Headless())` touches the stage that the test has built from the
 * modules it imports.
 */
export class Headless extends Virtual {
  override game = { engine, inspect };

  /** Starts the whole game on a platform, with what the device has stored. */
  static open(stored: Record<string, string>, options: StartOptions, platform?: Platform) {
    const game = new Headless();
    game.platform = platform;
    const spy = vi.spyOn(console, 'error');
    spy.mockImplementation((...values) => game.errors.push(values.map(String).join(' ')));
    game.close = async () => spy.mockRestore();
    return game.start({ stored, options }, Date.now());
  }

  protected load() {
    vi.resetModules();
    return import('./game');
  }
}
