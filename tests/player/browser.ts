import { join } from 'node:path';
import type { BrowserContext, CDPSession, Page } from 'playwright-core';
import type { StartOptions } from '../../src/app/start';
import { Distant, density, openDevice } from './distant';
import { PHONE, type TouchKind } from './driver';

/** Where `npm run test:browser` serves the game, and the browser that it started. */
export interface Served {
  address: string;
  browser: string;
  /** A folder for a picture of every step. */
  shots?: string;
}

/** Plays on a page, with real touches. */
export class Browser extends Distant {
  readonly #fingers = new Map<number, { id: number; x: number; y: number }>();

  private constructor(
    context: BrowserContext,
    protected readonly place: Page,
    private readonly touchscreen: CDPSession,
    shots: string | undefined,
  ) {
    super(context, place, shots);
  }

  static async open(
    { address, browser, shots }: Served,
    title: string,
    stored: Record<string, string>,
    options: StartOptions,
    prepare?: (page: Page) => Promise<void>,
  ): Promise<Browser> {
    const localStorage = Object.entries(stored).map(([name, value]) => ({ name, value }));
    const context = await openDevice(browser, {
      viewport: PHONE,
      deviceScaleFactor: density(shots),
      isMobile: true,
      hasTouch: true,
      storageState: { cookies: [], origins: [{ origin: new URL(address).origin, localStorage }] },
    });
    const page = await context.newPage();
    await prepare?.(page);
    const touchscreen = await context.newCDPSession(page);
    const game = new Browser(context, page, touchscreen, shots && join(shots, title));
    const asked = Object.entries(options).map(([name, value]) => [name, `${value}`]);
    await page.goto(`${address}?gm&${new URLSearchParams(asked)}`);
    await game.opened();
    return game;
  }

  protected async touch(event: TouchKind, id: number, x: number, y: number) {
    if (event === 'end') this.#fingers.delete(id);
    else this.#fingers.set(id, { id, x, y });
    await this.touchscreen.send('Input.dispatchTouchEvent', {
      type: ({ start: 'touchStart', move: 'touchMove', end: 'touchEnd' } as const)[event],
      touchPoints: [...this.#fingers.values()],
    });
  }

  protected async turnWheel(x: number, y: number, deltaY: number) {
    const wheel = { type: 'mouseWheel', x, y, deltaX: 0, deltaY } as const;
    await this.touchscreen.send('Input.dispatchMouseEvent', wheel);
  }

  async restart() {
    await this.place.reload();
    await this.opened();
  }
}
