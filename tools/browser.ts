import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type BrowserServer, chromium } from 'playwright-core';
import { build, preview } from 'vite';
import { findBrowser, NO_ADDRESS_BAR, NO_BROWSER } from './find-browser';
import { ownSettings } from './own-settings';

/** The strictest policy that a server may send with the page. */
const POLICY = "default-src 'self' 'unsafe-inline'; img-src 'self' data:";

/** The built game on a server of its own, and a browser to look at it. */
export interface BuiltGame {
  address: string;
  browser: BrowserServer;
  close(): Promise<void>;
}

/** Starts a browser. Without one it says how to get one, and ends. */
export function openBrowser(): Promise<BrowserServer> {
  const executablePath = findBrowser();
  if (executablePath) return chromium.launchServer({ executablePath, args: [NO_ADDRESS_BAR] });
  console.error(NO_BROWSER);
  process.exit(1);
}

/** Builds the game, serves it and starts a browser. */
export async function openBuiltGame(): Promise<BuiltGame> {
  const browser = await openBrowser();
  // A folder of its own: other commands may build at the same time.
  const outDir = await mkdtemp(join(tmpdir(), 'page-'));
  await build({ ...ownSettings, logLevel: 'warn', build: { outDir, emptyOutDir: true } });
  const server = await preview({
    build: { outDir },
    preview: { port: 0, headers: { 'Content-Security-Policy': POLICY } },
  });
  return {
    address: server.resolvedUrls?.local[0] as string,
    browser,
    async close() {
      await browser.close();
      await server.close();
      await rm(outDir, { recursive: true });
    },
  };
}
