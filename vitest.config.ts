import { defineConfig } from 'vitest/config';
import { findBrowser, NO_BROWSER } from './tools/find-browser.ts';

const tests = '{art,src,tests,tools}/**/*.{test,play}.ts';

/** All tests run without a browser; who has none learns what is still to be tried. */
const hint = {
  onTestRunEnd() {
    if (!findBrowser()) console.log(`"npm run test:browser" can't run here: ${NO_BROWSER}\n`);
  },
};

export default defineConfig({
  // The packages are only there in `npm run test:packages`.
  test: {
    include: process.env.PACKAGES ? [tests, 'tests/packages.ts'] : [tests],
    setupFiles: 'tests/navigator.ts',
    reporters: ['default', hint],
  },
});
