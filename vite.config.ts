import { dirname } from 'node:path';
import type { Plugin } from 'vite';
import { defineConfig } from 'vitest/config';

/** Turns the page names of a drawn atlas into the addresses under which the game finds them. */
const atlasPages: Plugin = {
  name: 'atlas-pages',
  enforce: 'pre',
  transform: {
    filter: { id: /\/build\/art\/[^/]+\/atlas\.json$/ },
    handler(code, id) {
      const atlas = JSON.parse(code) as { pages: string[]; frames: unknown };
      const pages = atlas.pages.map((page) => `${dirname(dirname(id))}/${page}?url`);
      return {
        code: [
          ...pages.map((page, index) => `import page${index} from ${JSON.stringify(page)};`),
          `export default {`,
          `  pages: [${pages.map((_, index) => `page${index}`)}],`,
          `  frames: JSON.parse(${JSON.stringify(JSON.stringify(atlas.frames))}),`,
          `};`,
        ].join('\n'),
        moduleType: 'js',
        map: null,
      };
    },
  },
};

export default defineConfig({
  base: './',
  plugins: [atlasPages],
  build: { target: 'es2022', assetsInlineLimit: 0 },
  test: { include: ['{art,src,tests,tools}/**/*.{test,play}.ts'] },
});
