import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { type BrowserContext, type CDPSession, chromium, type Page } from 'playwright-core';
import type * as inspect from '../../src/core/inspect';
import type { StartOptions } from '../../src/start';
import type { Driver, Questions } from './driver';

/** Design units from top to bottom; the window always shows all of them. */
const HEIGHT = 1334;
/** A phone of the usual shape. */
const PHONE = { width: 390, height: 844 };

/** What the page offers to whoever looks at it (see src/run.ts). */
declare const game: { inspect(): Promise<typeof inspect> };

/** Where `npm run test:browser` serves the game, and the browser that it started. */
export interface Served {
  address: string;
  browser: string;
  /** A folder for a picture of every step. */
  shots?: string;
}

/** Plays in a real browser, with real touches and real time. */
export class Browser implements Driver {
  readonly errors: string[] = [];
  readonly #fingers = new Map<number, { id: number; x: number; y: number }>();
  #shots = 0;

  private constructor(
    private readonly context: BrowserContext,
    private readonly page: Page,
    private readonly touchscreen: CDPSession,
    private readonly folder: string | undefined,
  ) {}

  static async open(
    { address, browser, shots }: Served,
    title: string,
    stored: Record<string, string>,
    options: StartOptions,
  ): Promise<Browser> {
    const localStorage = Object.entries(stored).map(([name, value]) => ({ name, value }));
    const context = await (await chromium.connect(browser)).newContext({
      viewport: PHONE,
      deviceScaleFactor: 2,
      isMobile: true,
      hasTouch: true,
      storageState: { cookies: [], origins: [{ origin: new URL(address).origin, localStorage }] },
    });
    const page = await context.newPage();
    const folder = shots && join(shots, title);
    if (folder) mkdirSync(folder, { recursive: true });
    const game = new Browser(context, page, await context.newCDPSession(page), folder);
    page.on('pageerror', (error) => game.errors.push(`${error.stack}`));
    page.on('console', (message) => {
      if (message.type() === 'error') game.errors.push(message.text());
    });
    const asked = Object.entries(options).map(([name, value]) => [name, `${value}`]);
    await page.goto(`${address}?${new URLSearchParams(asked)}`);
    await game.#opened();
    return game;
  }

  async ask<Q extends keyof Questions>(question: Q, ...details: Parameters<Questions[Q]>) {
    const answer = await this.page.evaluate(
      async ({ question, details }) => {
        const answers = { ...(await game.inspect()) };
        const answer = answers[question] as (...details: unknown[]) => unknown;
        // The text of an error is for the person who reads the test, so it comes back as it is.
        try {
          return { value: answer(...details) };
        } catch (error) {
          return { problem: (error as Error).message };
        }
      },
      { question, details: details as unknown[] },
    );
    if (answer.problem !== undefined) throw new Error(answer.problem);
    return answer.value as ReturnType<Questions[Q]>;
  }

  async finger(event: 'start' | 'move' | 'end', id: number, x: number, y: number) {
    const unit = PHONE.height / HEIGHT;
    if (event === 'end') this.#fingers.delete(id);
    else {
      const point = { id, x: PHONE.width / 2 + x * unit, y: PHONE.height / 2 - y * unit };
      this.#fingers.set(id, point);
    }
    await this.touchscreen.send('Input.dispatchTouchEvent', {
      type: ({ start: 'touchStart', move: 'touchMove', end: 'touchEnd' } as const)[event],
      touchPoints: [...this.#fingers.values()],
    });
  }

  async play(seconds: number) {
    await this.page.evaluate(async (seconds) => {
      const { time } = await game.inspect();
      const end = time() + seconds;
      while (time() < end) await new Promise(requestAnimationFrame);
    }, seconds);
  }

  async restart() {
    await this.page.reload();
    await this.#opened();
  }

  async stepDone(what: string) {
    if (!this.folder) return;
    const name = `${String(++this.#shots).padStart(3, '0')} ${what.replaceAll('/', ' ')}.png`;
    await this.page.screenshot({ path: join(this.folder, name) });
  }

  async close() {
    await this.context.close();
  }

  async #opened() {
    await this.page.waitForFunction(() => 'game' in globalThis);
  }
}
