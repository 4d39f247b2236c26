import { gzipSync } from 'node:zlib';
import type { Browser, Page, Response } from 'playwright-core';
import type * as inspect from '../../src/dev/inspect';
import type { bundles, Component, Node, Rig, stage } from '../../src/engine';
import type { Counters } from '../../src/render/renderer';
import { PHONE } from '../../tests/player/driver';

/** What the game's page offers (see src/dev/expose.ts). */
declare const game: {
  stage: typeof stage;
  bundles: typeof bundles;
  counters(): Counters;
  inspect(): Promise<typeof inspect>;
};

/** Frames over which the work of one is averaged. */
const FRAMES = 100;

/** Opens a page as on the first visit, and waits until there is something to play. */
export async function visit(browser: Browser, address: string) {
  const context = await browser.newContext({ viewport: PHONE });
  const page = await context.newPage();
  const responses: Response[] = [];
  page.on('response', (response) => responses.push(response));
  // tsx wraps named functions in this helper, which the page lacks.
  await page.addInitScript('globalThis.__name = (named) => named');
  await page.goto(address);
  // Both pages leave a mark in the frame that first shows what is to be seen.
  const open = () => performance.getEntriesByName('open')[0]?.startTime;
  const milliseconds = (await (await page.waitForFunction(open)).jsonValue()) as number;
  return { page, milliseconds, responses: [...responses] };
}

/** What came over the network; texts count as a server sends them, compressed. */
export async function sizeOf(response: Response) {
  const type = response.headers()['content-type'] ?? '';
  const isText = /html|javascript|css|json/.test(type);
  const bytes = isText
    ? gzipSync(await response.body(), { level: 9 }).length
    : (await response.request().sizes()).responseBodySize;
  return { isCode: type.includes('javascript'), bytes };
}

/** How many pictures and texts the game shows. The parts of people move in every frame. */
export function contents(page: Page) {
  return page.evaluate(() => {
    const counts = { still: 0, moving: 0, texts: 0 };
    const count = (node: Node) => {
      if (!node.shown) return;
      for (const component of node.components as (Component & { rig?: Rig })[]) {
        if ('picture' in component) counts.still++;
        if ('text' in component) counts.texts++;
        component.rig?.pose(undefined, 0, '', () => counts.moving++);
      }
      node.children.forEach(count);
    };
    count(game.stage.root);
    return counts;
  });
}

/** Holds a head of the first scene and waves it about while the next frames are measured. */
export async function play(page: Page): Promise<void> {
  await page.evaluate(async () => {
    const { x, y } = (await game.inspect()).aim('layer1/content/icon[0]');
    const { touches } = game.stage;
    touches.start(1, x, y);
    const wave = (time: number) => {
      touches.move(1, x + Math.sin(time / 200) * 100, y + Math.cos(time / 200) * 100);
      requestAnimationFrame(wave);
    };
    wave(0);
  });
}

/** Milliseconds of processor time that the page's thread spends on a frame. */
export async function frameCost(page: Page): Promise<number> {
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Performance.enable', { timeDomain: 'threadTicks' });
  const busy = async () => {
    const { metrics } = await devtools.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'TaskDuration')?.value ?? 0;
  };
  const before = await busy();
  await page.evaluate(async (frames) => {
    for (let i = 0; i < frames; i++) await new Promise(requestAnimationFrame);
  }, FRAMES);
  return (((await busy()) - before) * 1000) / FRAMES;
}

export function drawCalls(page: Page): Promise<number> {
  return page.evaluate(() => game.counters().drawCalls);
}

/** Bytes that the settings cost a player who is in his room. */
export async function settingsCost(page: Page): Promise<number> {
  const open = (name: string) =>
    page.evaluate(async (name) => {
      const screen = await (await game.inspect()).open(name);
      await game.bundles.settled();
      screen.destroy();
    }, name);
  await open('MyRoom');
  const responses: Response[] = [];
  const note = (response: Response) => responses.push(response);
  page.on('response', note);
  await open('Setting');
  page.off('response', note);
  return (await Promise.all(responses.map(sizeOf))).reduce((sum, { bytes }) => sum + bytes, 0);
}

/** Bytes of the largest file that showing one icon of a good may fetch. */
export function iconCost(page: Page): Promise<number> {
  return page.evaluate(async () => {
    await new Promise((loaded) => game.bundles.load('GoodIcon', loaded));
    const icons = Object.values(game.bundles.get('GoodIcon')?.pictures ?? {});
    const pages = new Set(icons.flatMap(({ atlas }) => atlas.pages));
    if (pages.size === 0) throw new Error('There are no icons to weigh');
    const files = [...pages].map(async ({ address }) => (await fetch(address)).blob());
    return Math.max(...(await Promise.all(files)).map(({ size }) => size));
  });
}

/** Opens and closes every screen; answers the most bytes of textures, and their growth in the end. */
export function tour(page: Page): Promise<{ mostBytes: number; growth: number }> {
  return page.evaluate(async () => {
    const { open, screens, time } = await game.inspect();
    let mostBytes = 0;
    const wait = async (seconds: number) => {
      const end = time() + seconds;
      while (time() < end) {
        await new Promise(requestAnimationFrame);
        mostBytes = Math.max(mostBytes, game.counters().textureBytes);
      }
    };
    await wait(6);
    const before = game.counters().textureBytes;
    for (const name of await screens()) {
      const screen = await open(name);
      await wait(0.3);
      screen.destroy();
    }
    await wait(6);
    return { mostBytes, growth: game.counters().textureBytes / before };
  });
}
