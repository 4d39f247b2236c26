import { mkdir } from 'node:fs/promises';
import { join } from 'node:path';
import { chromium } from 'playwright-core';
import sharp from 'sharp';
import type * as inspect from '../src/dev/inspect';
import { PHONE } from '../tests/player/driver';
import { openBuiltGame } from './browser';

// Makes contact sheets of all screens that are built, as a phone shows them: build/sheets/.
declare const game: { inspect(): Promise<typeof inspect> };

const FOLDER = 'build/sheets';
/** Seconds of the game's clock until the first movements are over. */
const SETTLED = 1.5;
/** Screens that are photographed at the same time. */
const TOGETHER = 6;
const COLUMNS = 6;
const CAPTION = 40;
const GAP = 16;

const built = await openBuiltGame();
const browser = await chromium.connect(built.browser.wsEndpoint());
const context = await browser.newContext({ viewport: PHONE, isMobile: true, hasTouch: true });

async function open(address: string) {
  const page = await context.newPage();
  await page.goto(address);
  await page.waitForFunction(() => 'game' in globalThis);
  return page;
}

async function photograph(screen: string): Promise<Buffer> {
  const page = await open(`${built.address}?scene=${screen}&seed=1`);
  await page.evaluate(async (seconds) => {
    const { isLoading, time } = await game.inspect();
    while (isLoading() || time() < seconds) await new Promise(requestAnimationFrame);
  }, SETTLED);
  const picture = await page.screenshot();
  await page.close();
  return picture;
}

async function writeSheet(file: string, cells: { name: string; picture: Buffer }[]) {
  const places = cells.map((cell, index) => ({
    ...cell,
    left: GAP + (index % COLUMNS) * (PHONE.width + GAP),
    top: GAP + Math.floor(index / COLUMNS) * (PHONE.height + CAPTION + GAP),
  }));
  const width = GAP + Math.min(cells.length, COLUMNS) * (PHONE.width + GAP);
  const height = GAP + Math.ceil(cells.length / COLUMNS) * (PHONE.height + CAPTION + GAP);
  const captions = places.map(
    ({ name, left, top }) =>
      `<text x="${left + PHONE.width / 2}" y="${top + PHONE.height + 28}">${name}</text>`,
  );
  const texts = `<svg width="${width}" height="${height}" font-family="sans-serif" font-size="22"
    text-anchor="middle">${captions.join('')}</svg>`;
  await sharp({ create: { width, height, channels: 3, background: '#f2e9d8' } })
    .composite([
      ...places.map(({ picture: input, left, top }) => ({ input, left, top })),
      { input: Buffer.from(texts), left: 0, top: 0 },
    ])
    .png()
    .toFile(file);
  console.log(file);
}

const first = await open(built.address);
const names = await first.evaluate(async () => (await game.inspect()).screens());
await first.close();
const cells = [];
while (names.length > 0) {
  const some = names.splice(0, TOGETHER);
  const pictures = await Promise.all(some.map(photograph));
  cells.push(...some.map((name, index) => ({ name, picture: pictures[index] as Buffer })));
}
await mkdir(FOLDER, { recursive: true });
await writeSheet(join(FOLDER, 'screens.png'), cells);
await built.close();
