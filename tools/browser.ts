import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';
import { type BrowserServer, chromium } from 'playwright-core';
import { build, preview } from 'vite';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];
const ELSEWHERE = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
];

const NO_BROWSER = `No browser was found. Install Chromium (on Debian: apt install chromium fonts-noto-cjk)
or name one of its kind: CHROMIUM=/path/to/chrome`;

/** The browser that the environment names, or one that is installed in the usual places. */
function findBrowser(): string | undefined {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const folders = (process.env.PATH ?? '').split(delimiter);
  const onPath = folders.flatMap((folder) => NAMES.map((name) => join(folder, name)));
  return [...onPath, ...ELSEWHERE].find(canRun);
}

function canRun(file: string): boolean {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

/** The built game on a server of its own, and a browser to look at it. */
export interface BuiltGame {
  address: string;
  browser: BrowserServer;
  close(): Promise<void>;
}

/** Builds the game, serves it and starts a browser. Without one it says how to get one, and ends. */
export async function openBuiltGame(): Promise<BuiltGame> {
  const executablePath = findBrowser();
  if (!executablePath) {
    console.error(NO_BROWSER);
    process.exit(1);
  }
  await build({ logLevel: 'warn' });
  const server = await preview({ preview: { port: 0 } });
  const browser = await chromium.launchServer({ executablePath });
  return {
    address: server.resolvedUrls?.local[0] as string,
    browser,
    async close() {
      await browser.close();
      await server.close();
    },
  };
}
