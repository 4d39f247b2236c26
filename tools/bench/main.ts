/*
 * Runs the chosen measurements one after another on the built game in a browser and reports a row
 * for each result. The functions in measurements collect figures, pairs of a name and a value,
 * most of them through one shared Meter, and hand them on with a goal: sizes and counts go to
 * strictRow, times to row. The meter is created further down, so they can be called only once the
 * browser is connected.
 */
import { spawnSync } from 'node:child_process';
import { chromium } from 'playwright-core';
import { openBuiltGame } from '../browser';
import { buildPackage } from '../build/package/build';
import { MAIN } from '../build/package/contents';
import { type Platform, platforms } from '../build/package/platforms';
import { totalOf } from '../build/package/sizes';
import { stop } from '../command-line';
import { ownSettings } from '../own-settings';
import { Meter, STOPS, TASKS } from './measure';
import { type Figure, median, row, strictRow } from './report';

// Measures size and speed against their goals, and names the worst of each row. It takes some
// minutes; `npm run bench -- start tour` runs only those of the measurements below.

const MB = 2 ** 20;
const BUSIEST_SCREENS = 5;
/** The level with the most people. */
const CROWD = 'map519';
/** Pages that are weighed at the same time. */
const TABS = 4;

const measurements: Record<string, () => Promise<void>> = {
  async start() {
    const files = await meter.start();
    strictRow('until the first scene can be played', [['', sum(files)]], 350, 'KB');
    strictRow('  requests', [['', files.length]], 10);
    const returns = await each(TASKS, async (task) => [
      `at task ${task}`,
      sum(await meter.start(task)),
    ]);
    strictRow('a returning player, until his room', returns, 600, 'KB');
  },

  async opening() {
    const costs = await each(STOPS, async (stop) => [stop.name, sum(await meter.opening(stop))]);
    strictRow(`opening one of ${costs.length} screens and levels`, costs, 400, 'KB');
    strictRow('  the median', median(costs), 120, 'KB');
  },

  async tour() {
    const { sights, before, after } = await meter.tour();
    const calls = sights.map(({ stop, drawCalls }): Figure => [stop.name, drawCalls]);
    strictRow('draw calls per frame', calls, 4);
    const memory = sights.map(({ stop, textureBytes }): Figure => [stop.name, textureBytes / MB]);
    strictRow('decoded pictures during the tour', memory, 140, 'MB');
    for (const kind of Object.keys(before) as (keyof typeof before)[]) {
      // Growth is a ratio, so one goal fits every kind of count: 200 that became 220 gives 1.1,
      // just the goal.
      const growth: Figure = [`${before[kind]} → ${after[kind]}`, after[kind] / before[kind]];
      strictRow(`${kind} after the tour`, [growth], 1.1, '×');
    }

    const freezes = sights.map(({ stop, freeze }): Figure => [stop.name, freeze]);
    row('the longest freeze as one opens, slow phone', freezes, 400, 'ms');
    row('  the median', median(freezes), 150, 'ms');
    // The sort reorders sights itself, so the loop below runs from the busiest screen down. The
    // rows above have taken their figures by then.
    const busiest = sights.sort((one, other) => other.quads - one.quads).slice(0, BUSIEST_SCREENS);
    const work: Figure[] = [];
    for (const sight of sights) {
      const { stop, quads } = sight;
      // The crowded level is measured even when it is not among the five, and only once when it
      // is. These pages are awaited one at a time, so they don't slow each other's frames.
      if (busiest.includes(sight) || stop.name === CROWD)
        work.push([`${stop.name}, ${quads} rectangles`, await meter.work(stop)]);
    }
    row('work of a frame there, 95 % of them', work, 8, 'ms');
  },

  async packages() {
    const mains: Figure[] = [];
    const totals: Figure[] = [];
    for (const platform of Object.keys(platforms) as Platform[]) {
      const { sizes } = await buildPackage(platform, `build/bench/${platform}`, ownSettings);
      mains.push([platform, Number(sizes.get(MAIN)) / MB]);
      totals.push([platform, totalOf(sizes) / MB]);
    }
    strictRow('the main package', mains, 2, 'MB');
    strictRow('all packages', totals, 19, 'MB');
  },

  async tests() {
    for (const [script, goal] of Object.entries({ test: 120, 'test:story': 300 })) {
      const begin = performance.now();
      const { status } = spawnSync(`npm run ${script}`, { shell: true, stdio: 'ignore' });
      // A run that breaks off early would otherwise count as a fast one.
      if (status !== 0) throw new Error(`"npm run ${script}" fails`);
      row(`npm run ${script}`, [['', (performance.now() - begin) / 1000]], goal, 's');
    }
  },
};

const asked = process.argv.slice(2);
/**
 * Names are checked before the browser is opened, so a typing mistake costs no waiting.
 */
const unknown = asked.find((name) => !(name in measurements));
if (unknown) stop(`There is no "${unknown}", only ${Object.keys(measurements).join(', ')}`);

const built = await openBuiltGame();
const browser = await chromium.connect(built.browser.wsEndpoint());
const meter = new Meter(browser, built.address);
try {
  for (const name of asked.length > 0 ? asked : Object.keys(measurements))
    await measurements[name]?.();
} finally {
  // Reached also when a measurement throws, so that the browser doesn't stay open.
  await browser.close();
  await built.close();
}

function sum(values: number[]): number {
  return values.reduce((total, value) => total + value, 0);
}

/**
 * Four workers share one iterator, so each item goes to just one of them, and a tab that is done
 * early takes the next. The figures come in the order in which they finish, not in that of items,
 * so each has to carry its own name.
 */
async function each<T>(items: T[], measure: (item: T) => Promise<Figure>): Promise<Figure[]> {
  const figures: Figure[] = [];
  // All tabs take from one queue.
  const queue = items.values();
  const work = async () => {
    for (const item of queue) figures.push(await measure(item));
  };
  await Promise.all(Array.from({ length: TABS }, work));
  return figures;
}
