import { vi } from 'vitest';
import type { StartOptions } from '../../src/app/start';
import type { Platform } from '../../src/core/platform/platform';
import * as inspect from '../../src/dev/inspect';
import * as engine from '../../src/engine';
import { type Game, Virtual } from './virtual';

/**
 * For unit tests: `new Player(new Headless())` touches the stage that the test has built from the
 * modules it imports.
 */
export class Headless extends Virtual {
  // Importing the whole game would change what the test has set up; the player needs only these.
  override game = { engine, inspect } as Game;
  override isJudged = false;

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
