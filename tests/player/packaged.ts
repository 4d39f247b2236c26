import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { BrowserContext, JSHandle, Page, Worker } from 'playwright-core';
import type { VideoOutcome } from '../../src/core/platform/pretend-videos';
import type { Launch } from '../../src/hosts/platform-api';
import { type Platform, platforms } from '../../tools/build/package/platforms';
import type { FakeDevice } from '../stand-ins/mini-game/fake-device';
import type { Begin } from '../stand-ins/mini-game/worker';
import { Distant, density, openDevice } from './distant';
import { PHONE } from './driver';

/** Where the packages find their pictures, and the data server. */
export const ADDRESS = 'http://package.test';
const PAGE = '<style>* { margin: 0; width: 100%; height: 100% }</style><canvas></canvas>';
/** Pixels per point where nobody looks: several games draw at once, mostly without a GPU. */
const DRAFT_DENSITY = 0.25;
const NO_EVAL = { 'Content-Security-Policy': "script-src 'self'" };

/** What was built and started for all tests. */
export interface Packages {
  /** Where the browser listens. */
  browser: string;
  /** The folder of each package. */
  folders: Partial<Record<Platform, string>>;
  /** The file that stands in for the platforms. */
  standIn: string;
  /** A folder for a picture of every step. */
  shots?: string;
}

/** One player on one platform. */
export interface Visit {
  platform: Platform;
  title: string;
  /** What earlier games left in the store. */
  stored?: Record<string, string>;
  /** How rewarded videos end. */
  videos?: VideoOutcome | undefined;
  /** From where he opens the game. */
  launch?: Launch;
  /** Whether his phone has HarmonyOS, if the platform is Douyin. */
  isHarmony?: boolean;
  /** Address of a data server. Without one, it can't be reached. */
  dataServer?: string;
}

/** Plays a package for mini-game platforms in a worker, which has no page. */
export class Packaged extends Distant {
  protected place!: Worker;
  #device!: JSHandle<FakeDevice>;

  private constructor(
    context: BrowserContext,
    page: Page,
    private readonly begin: Omit<Begin, 'canvas' | 'stored'>,
    shots: string | undefined,
  ) {
    super(context, page, shots);
  }

  static async open(
    { browser, folders, standIn, shots }: Packages,
    { platform, title, stored = {}, videos = 'watched', launch, isHarmony, dataServer }: Visit,
  ): Promise<Packaged> {
    const folder = folders[platform] as string;
    const { api, keys } = platforms[platform];
    const described = JSON.parse(readFileSync(join(folder, 'game.json'), 'utf8'));
    const script = `${filesOf(folder)}\n${readFileSync(standIn, 'utf8')}`;
    const context = await openDevice(browser, {
      viewport: PHONE,
      deviceScaleFactor: density(shots),
    });
    await context.route(`${ADDRESS}/**`, async (route) => {
      const path = new URL(route.request().url()).pathname;
      if (path === '/') await route.fulfill({ contentType: 'text/html', body: PAGE });
      else if (path === '/stand-in.js') {
        await route.fulfill({ contentType: 'text/javascript', headers: NO_EVAL, body: script });
      } else if (!path.startsWith('/api/')) await route.fulfill({ path: join(folder, path) });
      else if (!dataServer) await route.abort();
      else await route.fulfill({ response: await route.fetch({ url: `${dataServer}${path}` }) });
    });
    const page = await context.newPage();
    await page.goto(ADDRESS);
    const subpackages = described[keys.subpackages];
    const begin = {
      ...PHONE,
      density: shots ? density(shots) : DRAFT_DENSITY,
      api: api as Begin['api'],
      subpackages,
      videos,
      launch,
      isHarmony,
    };
    const game = new Packaged(
      context,
      page,
      begin,
      shots && join(shots, `${title} on ${platform}`),
    );
    await game.#start(stored);
    return game;
  }

  /** Does something with the platform that the game sees. */
  device<Answer, Detail = undefined>(
    action: (device: FakeDevice, detail: Detail) => Answer,
    detail?: Detail,
  ): Promise<Answer> {
    return this.#device.evaluate(action as (device: FakeDevice, detail: unknown) => Answer, detail);
  }

  protected async touch(...touch: Parameters<FakeDevice['touch']>) {
    await this.device((device, touch) => device.touch(...touch), touch);
  }

  protected async turnWheel(x: number, y: number, deltaY: number) {
    await this.device((device, wheel) => device.turnWheel(wheel), { x, y, deltaY });
  }

  async restart() {
    const stored = await this.device((device) => {
      device.hide();
      return Object.fromEntries(device.store);
    });
    await this.#start(stored);
  }

  /** Ends the game that runs, if there is one, and starts a new one. */
  async #start(stored: Record<string, string>) {
    const worker = this.page.waitForEvent('worker');
    await this.page.evaluate(
      (begin) => {
        const old = document.querySelector('canvas') as HTMLCanvasElement;
        const screen = document.createElement('canvas');
        old.replaceWith(screen);
        const canvas = screen.transferControlToOffscreen();
        const page = globalThis as { worker?: globalThis.Worker };
        page.worker?.terminate();
        page.worker = new Worker('/stand-in.js');
        page.worker.postMessage({ ...begin, canvas }, [canvas]);
      },
      { ...this.begin, stored },
    );
    this.place = await worker;
    await this.opened();
    this.#device = await this.place.evaluateHandle('device');
  }
}

/** The code of a package as one script: platforms load each file as a function. */
function filesOf(folder: string): string {
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.js'))
    .map((file) => {
      const code = readFileSync(join(folder, file), 'utf8');
      const path = JSON.stringify(file.replaceAll('\\', '/'));
      return `${path}: function (require, module, exports) {${code}\n}`;
    });
  return `const files = {\n${files.join(',\n')}\n};`;
}
