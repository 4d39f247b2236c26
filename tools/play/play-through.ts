import { it } from 'vitest';
import type { StartOptions } from '../../src/start';
import { Browser, type Served } from './browser';
import { Headless } from './headless';
import { Player } from './player';

export interface Beginning extends StartOptions {
  /** Fields of the save record that the player brings along; without any he is new. */
  save?: Record<string, unknown>;
}

declare module 'vitest' {
  interface TaskMeta {
    /** Seconds of the game per second, for the benchmark. */
    speed?: number;
  }
}

/** Set by `npm run test:browser`. */
const served: Served | undefined = process.env.SERVED && JSON.parse(process.env.SERVED);
/** Seconds; a browser plays in real time. */
const LIMIT = served ? 300 : 20;

/**
 * A test that plays the game from its start. The same script runs headless with `npm test` and in a
 * browser with `npm run test:browser`. An error in the console makes it fail.
 */
export function playThrough(
  title: string,
  { save, ...asked }: Beginning,
  script: (player: Player) => Promise<void>,
): void {
  it(title, { timeout: LIMIT * 1000 }, async ({ task }) => {
    const stored: Record<string, string> = save ? { data: recordOf(save) } : {};
    const options: StartOptions = { seed: 1, videos: 'watched', ...asked };
    const game = served
      ? await Browser.open(served, title, stored, options)
      : await Headless.open(stored, options);
    const player = new Player(game);
    await player.loaded();
    const begin = performance.now();
    let failure: unknown;
    try {
      await script(player);
    } catch (error) {
      failure = error;
    }
    task.meta.speed = ((await game.ask('time')) * 1000) / (performance.now() - begin);
    await game.close();
    const errors = game.errors.length > 0 && `The console shows errors:\n${game.errors.join('\n')}`;
    // Errors before a failure often tell its cause.
    if (failure && errors) console.error(errors);
    if (failure) throw failure;
    if (errors) throw new Error(errors);
  });
}

/** As if the player had left the game just now, so that no new day begins. */
function recordOf(save: Record<string, unknown>): string {
  const today = new Date();
  const left = { lastOnlineTime: today.getDay(), lastOnlineTimestamp: today.getTime() };
  return JSON.stringify({ ...left, ...save });
}
