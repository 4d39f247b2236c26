import { basename } from 'node:path';
import type { Browser } from 'playwright-core';
import type { Stop } from '../../src/dev/tour';
import { taskTable } from '../../src/rules/story/task-table';
import { launchOf } from '../../tests/player/beginning';
import { findFiles } from '../draw/find';
import { type Exposed, Tab } from './tab';

declare const game: Exposed;

/** Until a screen has sprung open and shows its icons. */
const OPEN_SECONDS = 1;
/** The game has fetched what it does in the background, and freed what it no longer shows. */
const REST_SECONDS = 7;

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
export const TASKS = taskTable.map(({ TaskId }) => TaskId);

/** Measures the built game at an address. */
export class Meter {
  constructor(
    private readonly browser: Browser,
    private readonly address: string,
  ) {}

  /** KB of each file until the first screen can be played: a new player's, or at a task. */
  start(task?: number): Promise<number[]> {
    const { stored } = launchOf(task ? { task } : {}, Date.now());
    return Tab.visit(this.browser, this.address, stored, (tab) => tab.fetched(0, tab.openedAt));
  }

  /** KB of each file that a screen costs a player who has seen only his room, and what it lies over. */
  opening(stop: Stop): Promise<number[]> {
    return this.#inRoom(async (tab) => {
      const others = LEVELS.filter((name) => name !== stop.name);
      const begin = await tab.page.evaluate(
        async ({ stop, others, seconds }) => {
          const { enter, fetchNothingAhead, wait } = await game.tour();
          if (stop.over) enter({ name: stop.over });
          await wait(2 * seconds);
          fetchNothingAhead(stop.isLevel ? others : []);
          const begin = performance.now();
          enter(stop);
          await wait(seconds);
          return begin;
        },
        { stop, others, seconds: OPEN_SECONDS },
      );
      return tab.fetched(begin);
    });
  }

  /** Opens and closes everything, in one game. */
  tour() {
    return this.#inRoom(async (tab) => {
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

  /** The work of a frame there, against that of the plain page with as many pictures. */
  async work(stop: Stop, plainAddress: string): Promise<number> {
    const [own, shown] = await this.#inRoom(async (tab) => {
      const { shown } = await look(tab, stop, true);
      return [await tab.frameCost(), shown] as const;
    });
    const asked = Object.entries(shown).map(([name, count]) => `${name}=${count}`);
    const address = `${plainAddress}?${asked.join('&')}`;
    return own / (await Tab.visit(this.browser, address, {}, (tab) => tab.frameCost()));
  }

  /** The player is at the last task, where he has most to show, but in the first and plainest room. */
  #inRoom<T>(work: (tab: Tab) => Promise<T>): Promise<T> {
    const { stored } = launchOf({ task: Math.max(...TASKS) }, Date.now());
    return Tab.visit(this.browser, `${this.address}?scene=MyRoom&seed=1`, stored, work);
  }
}

/** Opens a screen; returns what it shows, and the most draw calls and bytes of any frame. */
function look({ page }: Tab, stop: Stop, stays = false) {
  return page.evaluate(
    async ({ stop, stays, seconds }) => {
      const { contents, enter, noteScreens, wait } = await game.tour();
      const most = { drawCalls: 0, textureBytes: 0 };
      const leave = noteScreens();
      if (stop.over) enter({ name: stop.over });
      await wait(0);
      enter(stop);
      await wait(seconds, () => {
        const { drawCalls, textureBytes } = game.counters();
        most.drawCalls = Math.max(most.drawCalls, drawCalls);
        most.textureBytes = Math.max(most.textureBytes, textureBytes);
      });
      const shown = contents();
      if (!stays) leave();
      return { ...most, shown };
    },
    { stop, stays, seconds: OPEN_SECONDS },
  );
}
