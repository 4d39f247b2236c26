import { readFileSync } from 'node:fs';
import { inject, it } from 'vitest';
import type { Platform } from '../../tools/build/package/platforms';
import { type Beginning, launchOf, type Script } from './beginning';
import type { Served } from './browser';
import { Bundled, CompiledGame } from './bundled';
import type { Driver } from './driver';
import type { Packages } from './packaged';
import { Player } from './player';
import { FIRST_DATE } from './virtual';

/** Set by `npm run test:browser`. */
const served: Served | undefined = process.env.SERVED && JSON.parse(process.env.SERVED);
/** Set by `npm run test:packages`. */
const packages: Packages | undefined = process.env.PACKAGES && JSON.parse(process.env.PACKAGES);
/** Only stops what hangs: the waits of a play-through have their own limits, in the game's time. */
const LIMIT_SECONDS = served || packages ? 3600 : 900;

/**
 * A test that plays the game from its start. The same script runs headless with `npm test`, in a
 * browser with `npm run test:browser` and on the platforms for mini games with
 * `npm run test:packages`. An error in the console makes it fail, and so does a flaw of the staging.
 */
export function playThrough(title: string, beginning: Beginning, script: Script): void {
  if (served) {
    test(title, script, async () => {
      const { Browser } = await import('./browser');
      const { stored, options } = launchOf(beginning, Date.now());
      return Browser.open(served, title, stored, options);
    });
  } else if (packages) {
    for (const platform of Object.keys(packages.folders) as Platform[]) {
      test(`${title} on ${platform}`, script, async () => {
        const { Packaged } = await import('./packaged');
        const { stored, options } = launchOf(beginning, Date.now());
        return Packaged.open(packages, { platform, title, stored, videos: options.videos });
      });
    }
  } else {
    test(title, script, () => new Bundled(compiledGame()).start(launchOf(beginning, FIRST_DATE)));
  }
}

let compiled: { file: string; game: CompiledGame } | undefined;

function compiledGame(): CompiledGame {
  const file = inject('bundledGame');
  if (compiled?.file !== file) {
    compiled = { file, game: new CompiledGame(JSON.parse(readFileSync(file, 'utf8'))) };
  }
  return compiled.game;
}

function test(title: string, script: Script, open: () => Promise<Driver>): void {
  const options = { timeout: LIMIT_SECONDS * 1000, concurrent: !!packages };
  it(title, options, async () => {
    const game = await open();
    let failure: Error | undefined;
    try {
      await script(new Player(game));
    } catch (error) {
      failure = error as Error;
    }
    await game.close();
    const errors = game.errors.length > 0 && `The console shows errors:\n${game.errors.join('\n')}`;
    if (failure) throw placed(failure, errors);
    if (errors) throw new Error(errors);
  });
}

/** What leads from a line of the play-through to the failure, and is never its cause. */
const ON_THE_WAY = /bundled-game:|\/tests\/player\/|\/shared\/[^/]*\.steps\.ts/;

/**
 * Has the failure point to the line of the play-through, which is then shown with its message. Errors
 * before it often tell its cause, so they come first.
 */
function placed(failure: Error, errors: string | false): Error {
  const lines = failure.stack?.split('\n').filter((line) => line.startsWith('    at ')) ?? [];
  // Vitest would take their "at" lines for those of the failure.
  if (errors) failure.message = `${errors.replace(/^ +at /gm, '    in ')}\n\n${failure.message}`;
  const own = lines.filter((line) => !ON_THE_WAY.test(line));
  if (own.some((line) => line.includes('.ts:')))
    failure.stack = [failure.message, ...own].join('\n');
  return failure;
}
