import { defineConfig } from 'vitest/config';
import { catalogue } from './tools/build/catalogue.ts';
import { drawnPictures } from './tools/build/drawn-pictures.ts';
import { findBrowser, NO_BROWSER } from './tools/find-browser.ts';
import { ownSettings } from './tools/own-settings.ts';

/** All tests run without a browser; who has none learns what is still to be tried. */
const hint = {
  onTestRunEnd() {
    if (!findBrowser()) console.log(`"npm run test:browser" can't run here: ${NO_BROWSER}\n`);
  },
};

/** Only stops what hangs, so that no test fails because the machine is busy. */
const LIMIT_MILLISECONDS = 600_000;
/** Set by `npm run test:packages` and `npm run test:browser`. */
const { PACKAGES, SERVED } = process.env;

export default defineConfig({
  ...ownSettings,
  plugins: [catalogue, drawnPictures()],
  test: {
    isolate: false,
    // Each further worker loads and warms up everything again.
    maxWorkers: 4,
    testTimeout: LIMIT_MILLISECONDS,
    hookTimeout: LIMIT_MILLISECONDS,
    expect: { poll: { timeout: LIMIT_MILLISECONDS, interval: 5 } },
    reporters: ['default', hint],
    // Play-throughs don't import the game that they play, so watch mode can't tell what changed.
    forceRerunTriggers: ['**/src/**'],
    projects: [
      {
        extends: true,
        test: {
          name: 'unit',
          include: ['{art,src,tests,tools}/**/*.test.ts'],
          setupFiles: ['tests/navigator.ts', 'tests/fresh-modules.ts'],
        },
      },
      {
        extends: true,
        test: {
          name: 'play',
          include: [
            '{src,tests}/**/*.play.ts',
            ...(PACKAGES ? ['tests/packages.ts'] : []),
            ...(SERVED ? ['tests/page-files.ts'] : []),
          ],
          globalSetup: PACKAGES || SERVED ? [] : ['tests/player/bundle-once.ts'],
        },
      },
    ],
  },
});
