import { SourceMap } from 'node:module';
import { resolve } from 'node:path';
import { setFlagsFromString } from 'node:v8';
import { compileFunction, runInNewContext } from 'node:vm';
import type { Bundle } from '../../tools/bundle';
import { type Game, Virtual } from './virtual';

/** Only a forced collection frees ended games, which add up to gigabytes in a long run. */
const STARTS_PER_COLLECTION = 100;
setFlagsFromString('--expose-gc');
const collectGarbage: () => void = runInNewContext('gc');

/** The game as one script, compiled once and run anew for every start. */
export class CompiledGame {
  readonly #run: (console: Console) => Game;
  #starts = 0;
  #map: SourceMap | undefined;

  constructor(private readonly bundle: Bundle) {
    const code = `${bundle.code}\nreturn bundled;`;
    this.#run = compileFunction(code, ['console'], { filename: 'bundled-game' }) as never;
  }

  /** Errors in the game's console go to `errors`; its other lines are dropped. */
  run(errors: string[]): Game {
    if (++this.#starts % STARTS_PER_COLLECTION === 0) collectGarbage();
    const error = (...values: unknown[]) => errors.push(values.map(this.describe).join(' '));
    return this.#run({ ...console, error, log() {}, info() {}, warn() {} });
  }

  /** An error comes with its stack, which names the source files. */
  describe = (value: unknown): string => {
    if (!(value instanceof Error)) return String(value);
    this.#map ??= new SourceMap(JSON.parse(this.bundle.map));
    return `${value.stack}`.replace(/bundled-game:(\d+):(\d+)/g, (place, line, column) => {
      const entry = this.#map?.findEntry(line - 1, column - 1);
      if (!entry || !('originalSource' in entry)) return place;
      const file = resolve(this.bundle.folder, entry.originalSource);
      return `${file}:${entry.originalLine + 1}:${entry.originalColumn + 1}`;
    });
  };
}

/** Plays the bundled game in this process. Each game has its own modules and its own console. */
export class Bundled extends Virtual {
  constructor(private readonly compiled: CompiledGame) {
    super();
  }

  protected async load() {
    return this.compiled.run(this.errors);
  }
}
