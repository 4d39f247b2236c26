import { spawn } from 'node:child_process';
import { resolve } from 'node:path';
import { parseArgs } from 'node:util';
import { openBuiltGame } from './browser';
import type { Served } from './play/browser';

// Builds the game and plays the play-throughs in a browser: all, or those whose files are named.
// "--shots folder" keeps a picture of every step.
const { values, positionals } = parseArgs({
  options: { shots: { type: 'string' } },
  allowPositionals: true,
});
const { address, browser, close } = await openBuiltGame();
const served: Served = {
  address,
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
  await close();
  process.exit(code ?? 1);
});
