import type { StartOptions } from '../../src/app/start';
import type { Platform } from '../../src/core/platform/platform';
import type { LocalStore } from '../../src/engine';
import { type Launch, launchOf, type PlayThrough } from './beginning';
import { type Driver, LONG_PHONE, type Questions, type TouchKind } from './driver';
import { Player } from './player';

export type Game = typeof import('./game');

const FRAME_SECONDS = 1 / 60;
/** The date on which every game in virtual time begins, so that no test depends on the calendar. */
export const FIRST_DATE = new Date(2025, 5, 11, 12).getTime();

/** Called with the number of each step that is done. If it returns true, the script ends there. */
type AfterStep = (step: number) => unknown;
/** Thrown through a script to end it early. */
const ENOUGH = Symbol('enough');

/** Plays in virtual time: a second of the game takes about a millisecond. */
export abstract class Virtual implements Driver {
  readonly errors: string[] = [];
  /** The running game; a restart replaces it. */
  game!: Game;
  /** The names of the steps so far. */
  readonly steps = ['the beginning'];
  /** Whether flaws of the staging are errors: see src/dev/staging.ts. */
  isJudged = true;
  /** Size of the window in points. */
  window = LONG_PHONE;
  platform: Platform | undefined;
  options: StartOptions = {};
  #afterStep: AfterStep | undefined;
  #store!: LocalStore;
  #whenHidden: (() => void)[] = [];

  /** A new copy of the game's modules, which shares no state with an earlier one. */
  protected abstract load(): Promise<Game>;

  /** Opens the game with what the device has stored. `date` is in milliseconds. */
  async start({ stored, options }: Launch, date = FIRST_DATE): Promise<this> {
    const game = await this.load();
    this.#store = new game.engine.MemoryStore(stored);
    this.options = options;
    this.#run(game, date);
    return this;
  }

  /** Starts the game and plays a script, to its end or as far as `afterStep` lets it. */
  async follow({ beginning, script }: PlayThrough, afterStep?: AfterStep): Promise<void> {
    await this.start(launchOf(beginning, FIRST_DATE));
    this.#afterStep = afterStep;
    try {
      if ((await afterStep?.(0)) !== true) await script(new Player(this));
    } catch (error) {
      if (error !== ENOUGH) throw error;
    } finally {
      this.#afterStep = undefined;
    }
  }

  /** `awaySeconds` pass on the calendar while the game is closed. */
  async restart(awaySeconds = 0) {
    for (const callback of this.#whenHidden) callback();
    const date = this.game.engine.now() + awaySeconds * 1000;
    this.#run(await this.load(), date);
  }

  #run(game: Game, date: number): void {
    this.game = game;
    this.#whenHidden = [];
    game.engine.setNow(date);
    game.engine.stage.resize(this.window.width, this.window.height);
    if (this.platform) game.connectPlatform(this.platform);
    const onHide = (callback: () => void) => this.#whenHidden.push(callback);
    game.startGame({ store: this.#store, onHide }, this.options);
    if (this.isJudged) game.watchStaging();
  }

  async ask<Q extends keyof Questions>(question: Q, ...details: Parameters<Questions[Q]>) {
    const answer = this.game.inspect[question] as (...details: unknown[]) => unknown;
    return answer(...details) as ReturnType<Questions[Q]>;
  }

  judgeTouch() {
    const aimed = this.game.inspect.aimedNode();
    if (this.isJudged && aimed) this.game.judgeTouch(aimed);
  }

  async finger(event: TouchKind, id: number, x: number, y: number) {
    this.game.engine.stage.touches[event](id, x, y);
  }

  async wheel(x: number, y: number, scrollY: number) {
    this.game.engine.stage.touches.wheel(x, y, scrollY);
  }

  async play(seconds: number, frameSeconds = FRAME_SECONDS) {
    const { bundles, now, setNow, stage } = this.game.engine;
    for (let left = Math.round(seconds / frameSeconds); left > 0; left--) {
      // The clock stands still while something is loaded, so every load takes one frame.
      if (bundles.pending > 0) await bundles.settled();
      setNow(now() + frameSeconds * 1000);
      stage.step(frameSeconds);
      // Promises of the game go on between frames, as they do on a device.
      await undefined;
    }
  }

  async stepDone(what: string) {
    this.steps.push(what);
    if ((await this.#afterStep?.(this.steps.length - 1)) === true) throw ENOUGH;
  }

  async close() {
    if (this.isJudged) this.game.judgeMoment();
  }
}
