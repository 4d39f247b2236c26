import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { playFiles } from '../tests/player/play-files';
import { root } from './bundle';
import type { Outcome } from './shot/all-screens';
import { PER_SHEET } from './shot/contact-sheet';
import { inStudio, type Tab, writePictures } from './shot/studio';

// Draws every screen and level as a phone shows it, on contact sheets; fails on any error.

/** Each takes a core and about a gigabyte. */
const TABS = Math.min(availableParallelism(), 4);

const problems = new Set<string>();
await writePictures(
  join(root, 'build/sheets/screens'),
  await inStudio(playFiles(), drawSheets, TABS),
);
for (const problem of problems) console.error(problem);
if (problems.size > 0) process.exitCode = 1;

async function drawSheets(tabs: [Tab, ...Tab[]]): Promise<string[]> {
  const { plays, starts } = await tabs[0].evaluate((page) => page.survey());
  const sightings = await share(tabs, plays, (tab, play) =>
    tab.evaluate((page, play) => page.sightingsIn(play), play),
  );
  return share(tabs, Math.ceil(starts.length / PER_SHEET), (tab, sheet) => {
    const order = { starts: starts.slice(sheet * PER_SHEET, (sheet + 1) * PER_SHEET), sightings };
    return tab.evaluate((page, order) => page.shootScreens(order.starts, order.sightings), order);
  });
}

/** Gives each of so many jobs to the next free tab. Returns the results in the order of the jobs. */
async function share<T>(
  tabs: Tab[],
  jobs: number,
  work: (tab: Tab, job: number) => Promise<Outcome<T>>,
): Promise<T[]> {
  const outcomes = new Array<Outcome<T>>(jobs);
  const queue = outcomes.keys();
  await Promise.all(
    tabs.map(async (tab) => {
      for (const job of queue) outcomes[job] = await work(tab, job);
    }),
  );
  for (const problem of outcomes.flatMap((outcome) => outcome.problems)) problems.add(problem);
  return outcomes.flatMap(({ results }) => results);
}
