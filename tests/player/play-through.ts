import { it } from 'vitest';
import type { StartOptions } from '../../src/app/start';
import type { Platform } from '../../tools/build/package/platforms';
import type { Served } from './browser';
import type { Driver } from './driver';
import { Headless } from './headless';
import type { Packages } from './packaged';
import { Player } from './player';

export interface Beginning extends StartOptions {
  /** Fields of the save record that the player brings along; without any he is new. */
  save?: Record<string, unknown>;
}

declare module 'vitest' {
  interface TaskMeta {
    /** Seconds of the game per second, of the fastest turn. */
    speed?: number;
  }
}

/** Set by `npm run test:browser`. */
const served: Served | undefined = process.env.SERVED && JSON.parse(process.env.SERVED);
/** Set by `npm run test:packages`. */
const packages: Packages | undefined = process.env.PACKAGES && JSON.parse(process.env.PACKAGES);
/** Seconds; browsers play in real time. */
const LIMIT = served || packages ? 300 : 20;
/** How often each is played again; the benchmark asks for it. */
const REPEATS = Number(process.env.REPEATS ?? 0);

type Open = (
  title: string,
  stored: Record<string, string>,
  options: StartOptions,
) => Promise<Driver>;

const openHeadless: Open = (_, stored, options) => Headless.open(stored, options);

const openBrowser: Open = async (...beginning) => {
  const { Browser } = await import('./browser');
  return Browser.open(served as Served, ...beginning);
};

/**
 * A test that plays the game from its start. The same script runs headless with `npm test`, in a
 * browser with `npm run test:browser` and on the platforms for mini games with
 * `npm run test:packages`. An error in the console makes it fail.
 */
export function playThrough(title: string, beginning: Beginning, script: Script): void {
  if (!packages) test(title, beginning, script, served ? openBrowser : openHeadless);
  for (const platform of Object.keys(packages?.folders ?? {}) as Platform[]) {
    test(`${title} on ${platform}`, beginning, script, async (_, stored, { videos }) => {
      const { Packaged } = await import('./packaged');
      return Packaged.open(packages as Packages, { platform, title, stored, videos });
    });
  }
}

type Script = (player: Player) => Promise<void>;

function test(title: string, { save, ...asked }: Beginning, script: Script, open: Open): void {
  const concurrent = packages !== undefined;
  it(title, { timeout: LIMIT * 1000, repeats: REPEATS, concurrent }, async ({ task }) => {
    const stored: Record<string, string> = save ? { data: recordOf(save) } : {};
    const game = await open(title, stored, { seed: 1, videos: 'watched', ...asked });
    let failure: unknown;
    try {
      await script(new Player(game));
    } catch (error) {
      failure = error;
    }
    if (game instanceof Headless) task.meta.speed = Math.max(game.speed, task.meta.speed ?? 0);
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
