import { gzipSync } from 'node:zlib';
import type { Browser, CDPSession, Page } from 'playwright-core';
import type * as tour from '../../src/dev/tour';
import type { stage } from '../../src/engine';
import type { Counters } from '../../src/render/renderer';
import { PHONE } from '../../tests/player/driver';

/** What the game's page offers (see src/dev/expose.ts). */
export interface Exposed {
  stage: typeof stage;
  counters(): Counters;
  tour(): Promise<typeof tour>;
}
declare const game: Exposed;

/** Categories of the browser's timeline: what its threads do, and the marks that a page leaves. */
const CATEGORIES = [
  'disabled-by-default-devtools.timeline',
  'devtools.timeline',
  'blink.user_timing',
];
/** All that the page's thread does, the browser's own work included, or only the game's frames. */
type Share = 'RunTask' | 'FireAnimationFrame';

/**
 * tsx wraps named functions in `__name`, which the page lacks. Filling pixels is the work of a
 * phone's GPU: a machine without one would spend all its time on that.
 */
const PREPARATION = `
  globalThis.__name = (named) => named;
  performance.setResourceTimingBufferSize(10000);
  const { getContext } = HTMLCanvasElement.prototype;
  HTMLCanvasElement.prototype.getContext = function (...details) {
    const context = getContext.apply(this, details);
    context?.enable?.(context.RASTERIZER_DISCARD);
    return context;
  };`;

/** A page on a phone that has never fetched anything. */
export class Tab {
  private constructor(
    readonly page: Page,
    private readonly browser: Browser,
    private readonly devtools: CDPSession,
    /** When there was something to play, in milliseconds since the page was asked for. */
    readonly openedAt: number,
  ) {}

  /** Opens an address with what the device has stored, and closes it after the work. */
  static async visit<T>(
    browser: Browser,
    address: string,
    stored: Record<string, string>,
    work: (tab: Tab) => Promise<T>,
  ): Promise<T> {
    const localStorage = Object.entries(stored).map(([name, value]) => ({ name, value }));
    const origins = [{ origin: new URL(address).origin, localStorage }];
    const context = await browser.newContext({
      viewport: PHONE,
      // Cheap phones have two pixels for a point.
      deviceScaleFactor: 2,
      storageState: { cookies: [], origins },
    });
    try {
      const page = await context.newPage();
      const errors: string[] = [];
      page.on('pageerror', (error) => errors.push(`${error.stack}`));
      page.on('console', (line) => line.type() === 'error' && errors.push(line.text()));
      page.setDefaultTimeout(120_000);
      await page.addInitScript(PREPARATION);
      await page.goto(address);
      const mark = await page.waitForFunction(
        () => performance.getEntriesByName('open')[0]?.startTime,
      );
      const devtools = await context.newCDPSession(page);
      const result = await work(
        new Tab(page, browser, devtools, (await mark.jsonValue()) as number),
      );
      // A screen that fails to open would weigh nothing.
      if (errors.length > 0) throw new Error(`The console shows errors:\n${errors.join('\n')}`);
      return result;
    } finally {
      await context.close();
    }
  }

  /** Sizes in KB of the files that were asked for between two times of the page. */
  async fetched(from: number, to = Number.POSITIVE_INFINITY): Promise<number[]> {
    const requests = await this.page.evaluate(() =>
      ['navigation', 'resource']
        .flatMap((type) => performance.getEntriesByType(type))
        .map(({ name, startTime }) => ({ name, startTime })),
    );
    const within = requests.filter(({ startTime }) => startTime >= from && startTime < to);
    return Promise.all(within.map(({ name }) => sizeOf(name)));
  }

  /** Lets the page's thread run so many times slower. */
  async slowDown(rate: number): Promise<void> {
    await this.devtools.send('Emulation.setCPUThrottlingRate', { rate });
  }

  /**
   * Milliseconds of processor time that the page's thread spends from each picture to the next, while
   * something is done in the page. Frames in which the game waits for its pictures show none.
   */
  async pauses(work: () => Promise<unknown>, share: Share = 'RunTask'): Promise<number[]> {
    await this.browser.startTracing(this.page, { categories: CATEGORIES });
    const stop = await this.page.evaluateHandle(() => {
      let next = 0;
      const mark = () => {
        // The game's own frame has run just before.
        if (!game.counters().isWaiting) performance.mark('picture');
        next = requestAnimationFrame(mark);
      };
      mark();
      return () => cancelAnimationFrame(next);
    });
    await work();
    await stop.evaluate((stop) => stop());
    return pausesIn(JSON.parse(`${await this.browser.stopTracing()}`).traceEvents, share);
  }

  /** What the game holds. Nodes are counted in the memory, so destroyed ones that are kept count. */
  async holdings() {
    const { devtools } = this;
    const { result } = await devtools.send('Runtime.evaluate', {
      expression: 'Object.getPrototypeOf(game.stage.root)',
    });
    // It collects the garbage first.
    const { objects } = await devtools.send('Runtime.queryObjects', {
      prototypeObjectId: result.objectId as string,
      objectGroup: 'nodes',
    });
    await devtools.send('Runtime.releaseObjectGroup', { objectGroup: 'nodes' });
    const nodes = Number(objects.description?.match(/\d+/));
    const others = await this.page.evaluate(async () => {
      const { textures, textureBytes } = game.counters();
      return { ...(await game.tour()).census(), textures, 'bytes of textures': textureBytes };
    });
    return { nodes, ...others };
  }
}

/** An event of the browser's timeline. Times are in microseconds; `tdur` is the processor's. */
interface TimelineEvent {
  name: string;
  pid: number;
  tid: number;
  ts: number;
  dur: number;
  tdur: number;
}

function pausesIn(timeline: TimelineEvent[], share: Share): number[] {
  const pictures = timeline.filter(({ name }) => name === 'picture');
  const { pid, tid } = pictures[0] as TimelineEvent;
  const tasks = timeline.filter((it) => it.name === share && it.pid === pid && it.tid === tid);
  const pauses: number[] = [];
  let pause = 0;
  for (const { ts, dur, tdur } of tasks.sort((one, other) => one.ts - other.ts)) {
    const holdsMark = pictures.some((picture) => picture.ts >= ts && picture.ts <= ts + dur);
    // The mark comes from a callback of its own, which is no work of the game.
    if (!holdsMark || share === 'RunTask') pause += tdur / 1000;
    if (!holdsMark) continue;
    pauses.push(pause);
    pause = 0;
  }
  return pauses;
}

const sizes = new Map<string, number>();

/** In KB. Texts count as a server sends them, compressed. */
async function sizeOf(address: string): Promise<number> {
  let size = sizes.get(address);
  if (size === undefined) {
    const response = await fetch(address);
    const body = Buffer.from(await response.arrayBuffer());
    const isText = /html|javascript|css|json/.test(response.headers.get('content-type') ?? '');
    size = (isText ? gzipSync(body, { level: 9 }) : body).length / 1024;
    sizes.set(address, size);
  }
  return size;
}
