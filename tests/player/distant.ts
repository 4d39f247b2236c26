import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import {
  type BrowserContext,
  type BrowserContextOptions,
  chromium,
  type Page,
  type Worker,
} from 'playwright-core';
import type * as inspect from '../../src/dev/inspect';
import { type Driver, PHONE, type Questions, type TouchKind } from './driver';

/** Design units from top to bottom; the window always shows all of them. */
const HEIGHT = 1334;
const POINTS_PER_UNIT = PHONE.height / HEIGHT;

function onScreen(x: number, y: number): [x: number, y: number] {
  return [PHONE.width / 2 + x * POINTS_PER_UNIT, PHONE.height / 2 - y * POINTS_PER_UNIT];
}

/** Pixels per point: few, as most machines that test draw without a GPU, but sharp for pictures. */
export const density = (shots?: string): number => (shots ? 2 : 1);

/** A new device in the browser that listens there. Its waits have no limits but the test's. */
export async function openDevice(
  browser: string,
  options: BrowserContextOptions,
): Promise<BrowserContext> {
  const context = await (await chromium.connect(browser)).newContext(options);
  context.setDefaultTimeout(0);
  return context;
}

/** What the game offers to whoever looks at it (see src/dev/expose.ts). */
declare const game: { inspect(): Promise<typeof inspect> };

/** A game that runs in a real browser, in real time. */
export abstract class Distant implements Driver {
  readonly errors: string[] = [];
  #shots = 0;

  /** `shots` is a folder for a picture of every step. */
  constructor(
    protected readonly context: BrowserContext,
    protected readonly page: Page,
    private readonly shots: string | undefined,
  ) {
    if (shots) mkdirSync(shots, { recursive: true });
    page.on('pageerror', (error) => this.errors.push(`${error.stack}`));
    page.on('console', (message) => {
      if (message.type() === 'error') this.errors.push(message.text());
    });
  }

  /** Where the code of the game runs. */
  protected abstract readonly place: Pick<Worker, 'evaluate'>;
  /** Moves a finger; the point is in points of the screen, from its left top corner. */
  protected abstract touch(event: TouchKind, id: number, x: number, y: number): Promise<void>;
  /** Turns the wheel at such a point, by points; positive is downward. */
  protected abstract turnWheel(x: number, y: number, deltaY: number): Promise<void>;
  abstract restart(): Promise<void>;

  async ask<Q extends keyof Questions>(question: Q, ...details: Parameters<Questions[Q]>) {
    const answer = await this.place.evaluate(
      async ({ question, details }) => {
        const answers = { ...(await game.inspect()) };
        const answer = answers[question] as (...details: unknown[]) => unknown;
        // The message of an error is passed on unchanged, without the browser driver's prefix.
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

  async finger(event: TouchKind, id: number, x: number, y: number) {
    await this.touch(event, id, ...onScreen(x, y));
  }

  async tap(id: number, x: number, y: number) {
    await Promise.all([this.finger('start', id, x, y), this.finger('end', id, x, y)]);
  }

  async wheel(x: number, y: number, scrollY: number) {
    await this.turnWheel(...onScreen(x, y), -scrollY * POINTS_PER_UNIT);
  }

  async play(seconds: number) {
    await this.place.evaluate(async (seconds) => {
      const { time } = await game.inspect();
      const end = time() + seconds;
      while (time() < end) await new Promise(requestAnimationFrame);
    }, seconds);
  }

  async stepDone(what: string) {
    if (!this.shots) return;
    const name = `${String(++this.#shots).padStart(3, '0')} ${what.replaceAll('/', ' ')}.png`;
    await this.page.screenshot({ path: join(this.shots, name) });
  }

  /** Resolves when the game has started; rejects on an error that keeps it from starting. */
  protected async opened() {
    while (!(await this.place.evaluate(() => 'game' in globalThis))) {
      if (this.errors.length > 0) throw new Error(this.errors.join('\n'));
      await new Promise((done) => setTimeout(done, 20));
    }
  }

  async close() {
    await this.context.close();
  }
}
