import type { Page, Route } from 'playwright-core';
import { describe, expect, it } from 'vitest';
import { goToMap } from '../src/features/places/shared/map/map.steps';
import { launchOf } from './player/beginning';
import { Browser, type Served } from './player/browser';
import { openDevice } from './player/distant';
import { Player } from './player/player';

// What a network and a new release do to the files of the page.
const served: Served = JSON.parse(process.env.SERVED as string);

/** Most machines that test draw without a GPU. */
const SMALL = { width: 195, height: 422 };
/** So much sooner the page gives up waiting for a file that hangs. A download that goes on keeps its minute. */
const HASTE = 4;

declare global {
  /** Lets the page's waits go on. */
  function hurry(): void;
}

type Fault = (route: Route) => Promise<void>;
const hangs: Fault = (route) =>
  route
    .request()
    .frame()
    .evaluate(() => hurry());
const isGone: Fault = (route) => route.fulfill({ status: 404 });
const isCutShort: Fault = async (route) => {
  const response = await route.fetch();
  const body = await response.body();
  await route.fulfill({ response, body: body.subarray(0, body.length / 2) });
};
const isEmpty: Fault = (route) => route.fulfill({ contentType: 'text/javascript', body: '' });
/** Browsers that are too old for the game don't know these styles either. */
const losesStyles: Fault = async (route) => {
  const response = await route.fetch();
  const body = (await response.text()).replace(/inset:[^;}]*|[\w-]+:[^:;}]*cq[hw]/g, '');
  await route.fulfill({ response, body });
};
/** On iPhones a tap on a mere picture raises none. */
const withoutClicks = () =>
  addEventListener('click', (event) => event.stopImmediatePropagation(), true);
/** So answer networks that want a login, and servers for files that a new release has taken away. */
const isWebPage: Fault = (route) =>
  route.fulfill({ contentType: 'text/html', body: '<!doctype html><title>Welcome</title>' });

/** Has the page wait for whatever comes, however busy the machine is, until it is told to hurry. */
const holdWaits = (page: Page) =>
  page.addInitScript((haste) => {
    const { setTimeout } = globalThis;
    const isHurried = new Promise<void>((hurry) => Object.assign(globalThis, { hurry }));
    const wait = async (call: () => void, ms = 0) => {
      await isHurried;
      setTimeout(call, ms < 60_000 ? ms / haste : ms);
    };
    Object.assign(globalThis, { setTimeout: wait });
  }, HASTE);

/** Opens the game as a new player, after the page has been prepared. */
async function visit(prepare: (page: Page) => Promise<unknown>): Promise<Page> {
  const context = await openDevice(served.browser, { viewport: SMALL });
  const page = await context.newPage();
  await holdWaits(page);
  await prepare(page);
  await page.goto(served.address);
  return page;
}

const opened = (page: Page) =>
  page.waitForFunction(() => performance.getEntriesByName('open').length > 0);

describe.concurrent('the page', () => {
  it.each([
    ['the main script', 'hangs', /index-.*\.js/, hangs],
    ['a part of it', 'hangs', /game-.*\.js/, hangs],
    ['a part of it', 'is cut short', /game-.*\.js/, isCutShort],
    ['a part of it', 'is empty', /game-.*\.js/, isEmpty],
    ['the first scene', 'hangs', /LinJiaDaYuan.*\.js/, hangs],
    ['the first scene', 'is cut short', /LinJiaDaYuan.*\.js/, isCutShort],
    ['the first scene', 'is empty', /LinJiaDaYuan.*\.js/, isEmpty],
    ['the first scene', 'is a web page', /LinJiaDaYuan.*\.js/, isWebPage],
    ['a picture', 'hangs', /\.webp/, hangs],
    ['a picture', 'is cut short', /\.webp/, isCutShort],
    ['a picture', 'is a web page', /\.webp/, isWebPage],
  ])('opens the game although %s %s', async (_what, _how, files, fault) => {
    const page = await visit((page) => page.route(files, fault, { times: 1 }));
    await opened(page);
    await page.context().close();
  });

  // Tests that run at once need an `expect` of their own to poll.
  it.for([
    ['the game', /game-.*\.js/],
    ['the first scene', /LinJiaDaYuan.*\.js/],
  ] as const)(
    'names what throws in the code of %s, and asks for it once',
    async ([, files], { expect }) => {
      const errors: string[] = [];
      const page = await visit(async (page) => {
        page.on('console', (line) => line.type() === 'error' && errors.push(line.text()));
        page.on('pageerror', ({ stack = '' }) => errors.push(stack));
        await page.route(files, async (route) => {
          const response = await route.fetch();
          await route.fulfill({ response, body: `null.faulty;${await response.text()}` });
        });
      });
      await expect.poll(() => errors.join()).toMatch(files);
      await page.evaluate(() => hurry());
      await page.waitForTimeout(4000);
      expect(errors).toEqual([expect.stringContaining('faulty')]);
      await page.context().close();
    },
  );

  it('reloads a few times at most, and then leaves it to the player', async () => {
    const files = /game-.*\.js/;
    let loads = 0;
    const page = await visit(async (page) => {
      page.on('load', () => loads++);
      await page.route(served.address, losesStyles);
      await page.addInitScript(withoutClicks);
      await page.route(files, isCutShort);
    });
    await page.getByText('正在重试').waitFor();
    await page.getByText('请点一下屏幕再试').waitFor();
    expect(loads).toBe(4);
    const advice = await page.getByText('请更新浏览器').boundingBox();
    expect(advice?.x).toBeGreaterThan(0);
    expect(advice?.y).toBeLessThan(SMALL.height - 20);
    await page.unroute(files);
    await page.mouse.click(100, 100);
    await opened(page);
    await page.context().close();
  });

  it('opens beside what an extension has put before it', async () => {
    const page = await visit((page) =>
      page.route(served.address, async (route) => {
        const response = await route.fetch();
        const body = (await response.text()).replace('<body>', '$&<svg></svg><canvas></canvas>');
        await route.fulfill({ response, body });
      }),
    );
    await opened(page);
    const game = page.getByRole('img', { name: '从头再来' });
    expect(await game.boundingBox()).toEqual({ x: 0, y: 0, ...SMALL });
    expect(await page.locator('svg').count()).toBe(1);
    await page.context().close();
  });

  it('says what is missing on a device without WebGL', async () => {
    const page = await visit((page) =>
      page.addInitScript(() => {
        HTMLCanvasElement.prototype.getContext = () => null;
      }),
    );
    await page.getByRole('status').getByText('没有 WebGL').waitFor();
    await page.context().close();
  });

  it.each([
    ['the code of a shop hangs', hangs],
    ['a new release has replaced it', isGone],
  ])('brings the player back to the town when %s', async (_, fault) => {
    const { stored, options } = launchOf(
      { task: 'RenovateTavern', save: { money: 4321 } },
      Date.now(),
    );
    let page!: Page;
    const game = await Browser.open(served, 'files', stored, options, async (its) => {
      page = its;
      await holdWaits(page);
    });
    const player = new Player(game);
    await goToMap(player, 'CityPrefab');

    const shop = /XiaoMaibu.*\.js/;
    // Only the first download hangs; what a release has replaced is gone until the page is new.
    await page.route(shop, fault, fault === hangs ? { times: 1 } : {});
    const isPage = ({ pathname }: URL) => pathname === new URL(served.address).pathname;
    await page.route(isPage, async (route) => {
      if (fault !== isGone || route.request().isNavigationRequest()) return route.fallback();
      const response = await route.fetch();
      const body = (await response.text()).replace('index-', 'index-new');
      await route.fulfill({ response, body });
    });
    const reloaded = page.waitForEvent('load');
    await player.tap('xiaomaibu');
    await reloaded;
    await page.unroute(shop);
    await opened(page);
    await player.until(() => player.exists('CityPrefab'));
    await player.see('4321');
    await player.tap('xiaomaibu');
    await player.until(() => player.exists('XiaoMaibu'));
    await game.close();
  });
});
