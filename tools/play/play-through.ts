import { it } from 'vitest';
import type { StartOptions } from '../../src/start';
import { Headless } from './headless';
import { Player } from './player';

export interface Beginning extends StartOptions {
  /** Fields of the save record that the player brings along; without any he is new. */
  save?: Record<string, unknown>;
}

/**
 * A test that plays the game from its start. The same script runs headless with `npm test` and in a
 * browser with `npm run test:browser`. An error in the console makes it fail.
 */
export function playThrough(
  title: string,
  beginning: Beginning,
  script: (player: Player) => Promise<void>,
): void {
  it(title, async () => {
    const { save, ...options } = { seed: 1, videos: 'watched' as const, ...beginning };
    const stored: Record<string, string> = save ? { data: recordOf(save) } : {};
    const errors: string[] = [];
    const { error } = console;
    console.error = (...values) => errors.push(values.map(String).join(' '));
    try {
      await script(new Player(await Headless.open(stored, options)));
    } catch (failure) {
      // The errors before a failure often tell its cause.
      for (const text of errors) error(text);
      throw failure;
    } finally {
      console.error = error;
    }
    if (errors.length > 0) throw new Error(`The console shows errors:\n${errors.join('\n')}`);
  });
}

/** As if the player had left the game just now, so that no new day begins. */
function recordOf(save: Record<string, unknown>): string {
  const today = new Date();
  const left = { lastOnlineTime: today.getDay(), lastOnlineTimestamp: today.getTime() };
  return JSON.stringify({ ...left, ...save });
}
