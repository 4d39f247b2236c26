import { spawnSync } from 'node:child_process';
import { chromium } from 'playwright-core';
import { build, preview } from 'vite';
import { openBuiltGame } from '../browser';
import { drawnPictures } from '../build/drawn-pictures';
import {
  contents,
  drawCalls,
  frameCost,
  iconCost,
  play,
  settingsCost,
  sizeOf,
  tour,
  visit,
} from './measure';

// Measures what players feel. Times are ratios to a plain PixiJS page (bare.ts) in the same run, so
// that they mean the same on every machine.

const RUNS = 5;

const built = await openBuiltGame();
const bare = { root: 'tools/bench', configFile: false, logLevel: 'error' } as const;
await build({
  ...bare,
  base: './',
  plugins: [drawnPictures('png')],
  build: { outDir: '../../build/bench', emptyOutDir: true },
});
const server = await preview({
  ...bare,
  build: { outDir: '../../build/bench' },
  preview: { port: 0 },
});
const browser = await chromium.connect(built.browser.wsEndpoint());

console.log('Measuring the first scene ...');
const { page, responses } = await visit(browser, built.address);
const files = await Promise.all(responses.map(sizeOf));
const shown = await contents(page);
const calls = await drawCalls(page);
const settings = await settingsCost(page);
const icon = await iconCost(page);
const { mostBytes, growth } = await tour(page);
await page.context().close();

const bareAddress = `${server.resolvedUrls?.local[0]}?${new URLSearchParams(
  Object.entries(shown).map(([name, count]) => [name, `${count}`]),
)}`;
const opening: number[] = [];
const working: number[] = [];
for (let run = 1; run <= RUNS; run++) {
  console.log(`Comparing with plain PixiJS, ${run} of ${RUNS} ...`);
  const game = await visit(browser, built.address);
  await play(game.page);
  const work = await frameCost(game.page);
  await game.page.context().close();
  const plain = await visit(browser, bareAddress);
  opening.push(game.milliseconds / plain.milliseconds);
  working.push(work / (await frameCost(plain.page)));
  await plain.page.context().close();
}
await browser.close();
await server.close();
await built.close();

/** Seconds of the game per second, when its play-through runs without a browser. */
function headlessSpeed(): number {
  const { stdout } = spawnSync('npx vitest run lin-jia-da-yuan.play.ts --reporter=json', {
    env: { ...process.env, REPEATS: '9' },
    shell: true,
    encoding: 'utf8',
  });
  const { testResults } = JSON.parse(stdout);
  return testResults[0].assertionResults[0].meta.speed ?? 0;
}

const sum = (some: typeof files) => some.reduce((bytes, file) => bytes + file.bytes, 0) / 1024;
const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1] as number;

console.log(`
On the screen: ${shown.still + shown.moving} pictures, ${shown.texts} texts
`);
function row(what: string, value: number, goal: number, unit: string, digits = 0) {
  const isMet = unit === '× real time' ? value >= goal : value <= goal;
  const result = `${value.toFixed(digits)} ${unit}`;
  console.log(`${what.padEnd(44)}${result.padEnd(18)}goal ${goal}${isMet ? '' : '   MISSED'}`);
}
row('until it can be played, compressed', sum(files), 350, 'KB');
row('of it JavaScript', sum(files.filter(({ isCode }) => isCode)), 230, 'KB');
row('requests until then', files.length, 10, '');
row('opening the settings', settings / 1024, 40, 'KB');
row('showing an icon, at worst', icon / 1024, 40, 'KB');
row('first frame, against plain PixiJS', median(opening), 1.7, '×', 2);
row('work per frame, against plain PixiJS', median(working), 2, '×', 2);
row('draw calls per frame', calls, 6, '');
row('decoded pictures during a tour, at most', mostBytes / 2 ** 20, 150, 'MB');
row('textures after a tour of all screens', growth, 1.1, '×', 2);
row('play-through without a browser', headlessSpeed(), 500, '× real time');
