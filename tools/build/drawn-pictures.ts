import { readFile } from 'node:fs/promises';
import { join, relative } from 'node:path';
import { normalizePath, type Plugin, type Rolldown } from 'vite';
import type { PageFormat } from '../draw/atlas.ts';
import { drawSet, folderOf } from '../draw/draw-set.ts';
import { PICTURE_FILE, root, setName } from '../draw/find.ts';
import { Studio } from '../draw/studio.ts';

/** A page below this size comes inside the code: a request would cost more. */
const INLINE_BYTES = 16_384;
const RUNTIME = normalizePath(join(root, 'src/engine/picture.ts'));

/**
 * Puts the drawn atlas in the place of each `pictures.ts` that the game imports. A set is drawn only
 * when it is asked for, so the development server draws what is looked at and nothing else.
 *
 * `shipped` is the format of a build: browsers take WebP, which is a fifth smaller. Without one,
 * pictures have their sizes and no pixels, which is all that headless tests need.
 */
export function drawnPictures(shipped?: 'webp' | 'png'): Plugin {
  const studio = new Studio();
  let format: PageFormat | undefined;
  let isServer = false;
  return {
    name: 'drawn-pictures',
    enforce: 'pre',
    configResolved({ command, mode }) {
      isServer = command === 'serve';
      format = shipped && (isServer || mode === 'play' ? 'draft' : shipped);
    },
    watchChange: (path) => studio.noteChange(path),
    buildEnd: () => studio.close(),
    load: {
      filter: { id: PICTURE_FILE },
      async handler(id) {
        const file = normalizePath(relative(root, id));
        const set = await studio.read(file);
        if (isServer) for (const source of await studio.sourcesOf(file)) this.addWatchFile(source);

        const drawn = format && (await drawSet(set, format, folderOf(file, format)));
        const pages = (drawn?.pages ?? []).map(async ({ address, width, height }) => {
          const path = join(folderOf(file, format as PageFormat), address);
          const code = await addressCode(this, path, format, !set.options.onDemand);
          return `{ address: ${code}, width: ${width}, height: ${height} }`;
        });
        const pictures = Object.entries(set.drawings).map(([name, { width, height, slice }]) => [
          name,
          { width, height, slice, tiles: drawn?.tiles[name] },
        ]);
        const onDemand = set.options.onDemand ? ', onDemand: true' : '';
        const code = `
          import { drawnSet } from ${JSON.stringify(RUNTIME)};
          export default /* @__PURE__ */ drawnSet(
            ${JSON.stringify(setName(file))},
            { pages: [${(await Promise.all(pages)).join()}]${onDemand} },
            ${JSON.stringify(Object.fromEntries(pictures))},
          );`;
        return { code, moduleType: 'js', map: null };
      },
    },
  };
}

/** The expression that gives the address of a page. A build names pages by their content. */
async function addressCode(
  build: Rolldown.PluginContext,
  path: string,
  format: PageFormat | undefined,
  mayInline: boolean,
): Promise<string> {
  if (format === 'draft') return JSON.stringify(`/@fs/${normalizePath(path).replace(/^\//, '')}`);
  const source = await readFile(path);
  if (format === 'webp' && mayInline && source.length < INLINE_BYTES) {
    return `'data:image/webp;base64,${source.toString('base64')}'`;
  }
  const asset = build.emitFile({ type: 'asset', name: `page.${format}`, source });
  return `import.meta.ROLLUP_FILE_URL_${asset}`;
}
