import { defineConfig } from 'vitest/config';
import { catalogue } from '../../tools/build/catalogue.ts';
import { drawnPictures } from '../../tools/build/drawn-pictures.ts';
import { ownSettings } from '../../tools/own-settings.ts';

export default defineConfig({
  ...ownSettings,
  plugins: [catalogue, drawnPictures()],
  test: {
    include: ['tests/story/story.ts'],
    // Only stops what hangs: every wait has its own limit, in the game's time.
    testTimeout: 1_800_000,
    disableConsoleIntercept: true,
  },
});
