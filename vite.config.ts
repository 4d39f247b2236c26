import { defineConfig, type Plugin } from 'vite';
import { catalogue } from './tools/build/catalogue.ts';
import { drawnPictures } from './tools/build/drawn-pictures.ts';
import { BEGINNING, firstVisit } from './tools/build/first-visit.ts';
import { icon } from './tools/build/icon.ts';
import { licences } from './tools/build/licences.ts';

/**
 * Leaves out what PixiJS brings or loads by itself: the game names all the parts that it uses. The
 * renderer needs the scene graph and the colour parser only in `render` and `clear`, which the game
 * never calls (see `Gpu`). Nor does it use uniform buffers or particles.
 */
export const leaveOut: Plugin = {
  name: 'leave-out',
  transform: {
    filter: {
      id: /pixi\.js\/lib\/(index|environment-\w+\/\w+Ext|unsafe-eval\/init|.*\/AbstractRenderer)\.mjs$/,
    },
    handler(code, file) {
      const rest = code.replace(
        /import '.*\/init\.mjs';|import \{ (Container|Color) \}.*;|await import\(.*\);|Object\.assign\(\w*(Ubo|Particle)[^;]*;/g,
        '',
      );
      if (rest === code) this.error(`${file} has changed: nothing was found to leave out`);
      return rest;
    },
  },
};

/**
 * The bundler compiles TypeScript itself, since it sees all files at once: it writes the number in the
 * place of an enum's member, and leaves out the enums that nothing else needs.
 */
export const numbersForEnums: Plugin = {
  name: 'numbers-for-enums',
  apply: 'build',
  config: () => ({ oxc: false }),
};

export default defineConfig({
  base: './',
  plugins: [catalogue, drawnPictures('webp'), leaveOut, numbersForEnums, licences, icon],
  server: { watch: { ignored: ['**/build/art/**'] }, warmup: { clientFiles: BEGINNING } },
  build: {
    outDir: 'dist/web',
    target: 'es2022',
    // The page also tells browsers that are too old for the game to update.
    cssTarget: 'es2017',
    // A file that needs no others gets a link too: page-code.ts learns from these what an import needs.
    modulePreload: { resolveDependencies: (file, others) => (others.length > 0 ? others : [file]) },
    rolldownOptions: {
      // Drawing is most of a build's work, and that is no news.
      checks: { pluginTimings: false },
      // A feature's index.ts only passes on what its files export: who imports one thing from it doesn't
      // load the rest.
      treeshake: {
        moduleSideEffects: [{ test: /\/src\/features\/.*\/index\.ts$/, sideEffects: false }],
      },
      output: { codeSplitting: firstVisit },
    },
  },
});
