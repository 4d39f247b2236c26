import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import sharp from 'sharp';
import type { Plugin } from 'vite';

/** Bytes of a page that is small enough to come inside the code: a request would cost more. */
const SMALL = 16_384;

/**
 * Gives drawn atlases the addresses of their pages. A build for browsers packs the pages a fifth
 * smaller; other platforms read them as they were drawn. Pages are named by their content, so that
 * they can be kept for ever.
 */
export function atlasPages(type: 'webp' | 'png'): Plugin {
  let isBuild = false;
  return {
    name: 'atlas-pages',
    enforce: 'pre',
    configResolved({ command, mode }) {
      isBuild = command === 'build' && mode !== 'play';
    },
    transform: {
      filter: { id: /\/build\/art\/[^/]+\/atlas\.json$/ },
      async handler(code, id) {
        const atlas = JSON.parse(code) as { pages: string[]; frames: object };
        const addresses = atlas.pages.map(async (page) => {
          const file = join(id, '../..', page);
          if (!isBuild) return JSON.stringify(`/@fs/${file.replace(/^\//, '')}`);
          const source =
            type === 'webp'
              ? await sharp(file).webp({ lossless: true, effort: 6 }).toBuffer()
              : await readFile(file);
          if (type === 'webp' && source.length < SMALL) {
            return `'data:image/webp;base64,${source.toString('base64')}'`;
          }
          const asset = this.emitFile({ type: 'asset', name: `page.${type}`, source });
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
