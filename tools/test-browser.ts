import { spawn } from 'node:child_process';
import { resolve } from 'node:path';
import { parseArgs } from 'node:util';
import { chromium } from 'playwright-core';
import { build, preview } from 'vite';
import { findBrowser, NO_BROWSER } from './find-browser';
import type { Served } from './play/browser';

// Builds the game and plays the play-throughs in a browser: all, or those whose files are named.
// "--shots folder" keeps a picture of every step.
const { values, positionals } = parseArgs({
  options: { shots: { type: 'string' } },
  allowPositionals: true,
});

const executablePath = findBrowser();
if (!executablePath) {
  console.error(NO_BROWSER);
  process.exit(1);
}

await build({ logLevel: 'warn' });
const server = await preview({ preview: { port: 0 } });
const browser = await chromium.launchServer({ executablePath });
const served: Served = {
  address: server.resolvedUrls?.local[0] as string,
  browser: browser.wsEndpoint(),
  ...(values.shots && { shots: resolve(values.shots) }),
};
const files = positionals.length > 0 ? positionals : ['.play.ts'];
const tests = spawn('npx', ['vitest', 'run', ...files], {
  stdio: 'inherit',
  env: { ...process.env, SERVED: JSON.stringify(served) },
  shell: process.platform === 'win32',
});
tests.on('exit', async (code) => {
  await browser.close();
  await server.close();
  process.exit(code ?? 1);
});
