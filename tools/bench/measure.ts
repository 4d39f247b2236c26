import { basename } from 'node:path';
import type { Browser } from 'playwright-core';
import type { Stop } from '../../src/dev/tour';
import type { Counters } from '../../src/render/renderer';
import { type TaskName, taskName } from '../../src/rules/story/task-ids';
import { taskTable } from '../../src/rules/story/task-table';
import { launchOf } from '../../tests/player/beginning';
import { findFiles } from '../draw/find';
import { type Exposed, Tab } from './tab';

declare const game: Exposed;

/** Until a screen has sprung open and shows its icons. */
const OPEN_SECONDS = 1;
/** The game has fetched what it does in the background, and freed what it no longer shows. */
const REST_SECONDS = 7;
/** How long the work of frames is measured, several times: what else the machine does only adds to it. */
const WORK_SECONDS = 5;
const WORK_TRIES = 3;
/** How many times slower than here the game runs on a cheap phone. */
const SLOW_PHONE = 6;

const SHELL = 'WZ_GameMain';
const nameOf = (file: string) => basename(file).replace(/\..*/, '');
const LEVELS = findFiles(/\.level\.ts$/).map(nameOf);
export const STOPS: Stop[] = [
  ...findFiles(/\.screen\.ts$/).map((file) => {
    const isPopupOfLevels = file.includes('/levels/shell/') && !nameOf(file).startsWith(SHELL);
    return { name: nameOf(file), over: isPopupOfLevels ? SHELL : undefined };
  }),
  ...LEVELS.map((name) => ({ name, isLevel: true, over: 'WZ_firstLevelSelectView' })),
];
export const TASKS = taskTable.map(({ TaskId }) => taskName(TaskId));

/** Measures the built game at an address. */
export class Meter {
  constructor(
    private readonly browser: Browser,
    private readonly address: string,
  ) {}

  /** KB of each file until the first screen can be played: a new player's, or at a task. */
  start(task?: TaskName): Promise<number[]> {
    const { stored } = launchOf(task ? { task } : {}, Date.now());
    return Tab.visit(this.browser, this.address, stored, (tab) => tab.fetched(0, tab.openedAt));
  }

  /** KB of each file that a screen costs a player who has seen only his room, and what it lies over. */
  opening(stop: Stop): Promise<number[]> {
    return this.#inRoom(async (tab) => {
      const begin = await tab.page.evaluate(
        async ({ stop, seconds }) => {
          const { enter, fetchNothingAhead, wait } = await game.tour();
          if (stop.over) enter({ name: stop.over });
          await wait(2 * seconds);
          fetchNothingAhead();
          const begin = performance.now();
          enter(stop);
          await wait(seconds);
          return begin;
        },
        { stop, seconds: OPEN_SECONDS },
      );
      return tab.fetched(begin);
    });
  }

  /** Opens and closes everything, in one game on a slow phone. */
  tour() {
    return this.#inRoom(async (tab) => {
      await tab.slowDown(SLOW_PHONE);
      const rested = async () => {
        await tab.page.evaluate(async (seconds) => (await game.tour()).wait(seconds), REST_SECONDS);
        return tab.holdings();
      };
      const before = await rested();
      const sights = [];
      for (const stop of STOPS) sights.push({ stop, ...(await look(tab, stop)) });
      return { sights, before, after: await rested() };
    });
  }

  /**
   * The milliseconds in which a slow phone does the work of a frame there, or of 95 % of them. A browser
   * slows a thread down by halting it now and then, which hits one frame and spares the next: so the
   * time is multiplied here.
   */
  work(stop: Stop): Promise<number> {
    return this.#inRoom(async (tab) => {
      await look(tab, stop, true);
      const most: number[] = [];
      for (let i = 0; i < WORK_TRIES; i++) {
        const frames = await tab.pauses(
          () =>
            tab.page.evaluate(async (seconds) => (await game.tour()).wait(seconds), WORK_SECONDS),
          'FireAnimationFrame',
        );
        frames.sort((one, other) => one - other);
        most.push(frames[Math.floor(frames.length * 0.95)] as number);
      }
      return Math.min(...most) * SLOW_PHONE;
    });
  }

  /** The player is at the last task, where he has most to show, but in the first and plainest room. */
  #inRoom<T>(work: (tab: Tab) => Promise<T>): Promise<T> {
    const { stored } = launchOf({ task: 'FindRoyalSeal' }, Date.now());
    return Tab.visit(this.browser, `${this.address}?scene=MyRoom&seed=1`, stored, work);
  }
}

/** Opens a screen; returns its longest freeze in milliseconds, and the most that any frame took. */
async function look(tab: Tab, stop: Stop, stays = false) {
  const { page } = tab;
  const leave = await page.evaluateHandle(async ({ over }) => {
    const { enter, noteScreens, wait } = await game.tour();
    const leave = noteScreens();
    if (over) enter({ name: over });
    await wait(0);
    return leave;
  }, stop);
  const most = { drawCalls: 0, quads: 0, textureBytes: 0 };
  const pauses = await tab.pauses(async () => {
    const frames = await page.evaluate(
      async ({ stop, seconds }) => {
        const { enter, wait } = await game.tour();
        const frames: Counters[] = [];
        enter(stop);
        await wait(seconds, () => frames.push(game.counters()));
        return frames;
      },
      { stop, seconds: OPEN_SECONDS },
    );
    for (const name of Object.keys(most) as (keyof typeof most)[])
      most[name] = Math.max(...frames.map((frame) => frame[name]));
  });
  if (!stays) await leave.evaluate((leave) => leave());
  return { ...most, freeze: Math.max(...pauses) };
}
