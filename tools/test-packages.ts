/*
 * Opens one browser, builds a package for each of two platforms and then a worker script the tests
 * load in a package's place of a page, and passes the browser's endpoint with the built paths to
 * the test runner. The browser stays open for the tests; the callback given to runTests closes it.
 */
import { join } from 'node:path';
import { build } from 'vite';
import { ADDRESS, type Packages } from '../tests/player/packaged';
import { openBrowser } from './browser';
import { buildPackage, tellSizes } from './build/package/build';
import { ownSettings } from './own-settings';
import { runTests } from './run-tests';

// Builds the packages for mini-game platforms and plays them where there is no page.
const FOLDER = 'build/packages';
// Set before the first build, because Vite reads variables with the VITE_ prefix from the
// environment when it builds.
process.env.VITE_DATA_SERVER = ADDRESS;
const browser = await openBrowser();
const folders: Packages['folders'] = {};
for (const platform of ['douyin', 'wechat'] as const) {
  const built = await buildPackage(platform, join(FOLDER, platform), {
    ...ownSettings,
    forTests: true,
  });
  // A false result ends the process with code 1, so no later build or test starts.
  if (!tellSizes(built)) process.exit(1);
  folders[platform] = built.folder;
}
await build({
  configFile: false,
  logLevel: 'warn',
  build: {
    outDir: join(FOLDER, 'stand-in'),
    lib: { entry: 'tests/stand-ins/mini-game/worker.ts', formats: ['iife'], name: 'standIn' },
    rolldownOptions: { output: { entryFileNames: 'worker.js' } },
  },
});
const packages: Packages = {
  browser: browser.wsEndpoint(),
  folders,
  standIn: join(FOLDER, 'stand-in/worker.js'),
};
const files = ['/mansion.play.ts', 'tests/packages.ts'];
runTests('PACKAGES', packages, files, () => browser.close());
