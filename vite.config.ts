import { dirname, join } from 'node:path';
import { defineConfig, type Plugin } from 'vite';

/** Bytes of a page that is small enough to come inside the code: a request would cost more. */
const SMALL = 16_384;

/**
 * Gives drawn atlases the addresses of their pages. A build also packs the pages a fifth smaller and
 * names them by their content, so that browsers can keep them for ever.
 */
function atlasPages(): Plugin {
  let isBuild = false;
  return {
    name: 'atlas-pages',
    enforce: 'pre',
    configResolved({ command }) {
      isBuild = command === 'build';
    },
    transform: {
      filter: { id: /\/build\/art\/[^/]+\/atlas\.json$/ },
      async handler(code, id) {
        const atlas = JSON.parse(code) as { pages: string[]; frames: object };
        const addresses = atlas.pages.map(async (page) => {
          const file = join(dirname(id), '..', page);
          if (!isBuild) return JSON.stringify(`/@fs/${file.replace(/^\//, '')}`);
          const { default: sharp } = await import('sharp');
          const source = await sharp(file).webp({ lossless: true, effort: 6 }).toBuffer();
          if (source.length < SMALL) return `'data:image/webp;base64,${source.toString('base64')}'`;
          const asset = this.emitFile({ type: 'asset', name: 'page.webp', source });
          return `import.meta.ROLLUP_FILE_URL_${asset}`;
        });
        const pages = (await Promise.all(addresses)).join();
        return {
          code: `export default { pages: [${pages}], frames: ${JSON.stringify(atlas.frames)} };`,
          moduleType: 'js',
          map: null,
        };
      },
    },
  };
}

/** Leaves out what PixiJS would load by itself: the game names all the parts that it uses. */
const leaveOut: Plugin = {
  name: 'leave-out',
  transform: {
    filter: { id: /pixi\.js\/lib\/environment-\w+\/\w+Ext\.mjs$/ },
    handler: (code) => code.replace(/await import\([^)]*\);/, ''),
  },
};

/** What all screens share is one file; each bundle adds its own. */
const SHARED =
  /node_modules|src\/(engine|sound|people|core|ui|kit|render|hosts|bundles\/(index|common-res))\b/;

export default defineConfig({
  base: './',
  plugins: [atlasPages(), leaveOut],
  build: {
    target: 'es2022',
    rolldownOptions: {
      output: { codeSplitting: { groups: [{ name: 'game', test: SHARED }] } },
    },
  },
});
