import { readdirSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { join, relative } from 'node:path';
import { normalizePath, type Plugin, type Rolldown } from 'vite';
import type { PageFormat } from '../draw/atlas.ts';
import { DRAFT_PATH, draftOf, draftPage } from '../draw/draft.ts';
import { drawSet, folderOf } from '../draw/draw-set.ts';
import { DrawingRunner, type DrawingSet } from '../draw/drawing-runner.ts';
import { PICTURE_FILE, root, setName } from '../draw/find.ts';
import { wordsOf } from '../draw/words.ts';
import { KeptDrafts } from './kept-drafts.ts';

/** A page below this size comes inside the code of the page's build: a request would cost more. */
const INLINE_BYTES = 24 * 1024;
const RUNTIME = normalizePath(join(root, 'src/engine/picture.ts'));
const IMPORT = `import { drawnSet } from ${JSON.stringify(RUNTIME)};`;
/** What a draft depends on beside its drawing code: these tools, and the packages. */
const MAKERS = [
  ...readdirSync(join(root, 'tools/draw')).map((name) => `tools/draw/${name}`),
  'tools/build/drawn-pictures.ts',
  'art/drawing.ts',
  'art/paint.ts',
  'package-lock.json',
].map((path) => join(root, path));

/** An atlas whose addresses are JavaScript expressions. */
type AtlasCode = ReturnType<typeof draftOf>;

/**
 * Puts the drawn atlas in the place of each `pictures.ts` that the game imports.
 *
 * Only a build draws all pages, in the format that is `shipped`. The development server and the
 * mode "play" use drafts, whose pages are drawn when they are looked at. Without a format, pictures
 * have only their sizes, which is all that unit tests need.
 */
export function drawnPictures(shipped?: PageFormat): Plugin {
  const runner = new DrawingRunner();
  let isServer = false;
  let isDraft = false;
  const drafts = new KeptDrafts(root, MAKERS);

  async function drawn(file: string, format: PageFormat, build: Rolldown.PluginContext) {
    const set = await runner.read(file);
    return moduleOf(file, set, await built(file, set, format, build));
  }

  async function kept(file: string, build: Rolldown.PluginContext) {
    const record = join(folderOf(file, 'draft'), shipped ? 'module.json' : 'sizes.json');
    const { code, sources } = await drafts.get(record, async () => {
      const set = await runner.read(file);
      const atlas = shipped ? drafted(file, set) : { pages: [], tiles: {} };
      return { code: moduleOf(file, set, atlas), sources: await runner.sourcesOf(file) };
    });
    if (isServer) for (const source of sources) build.addWatchFile(source);
    return code;
  }

  return {
    name: 'drawn-pictures',
    enforce: 'pre',
    configResolved({ command, mode }) {
      isServer = command === 'serve';
      isDraft = isServer || mode === 'play';
    },
    configureServer({ middlewares }) {
      middlewares.use(DRAFT_PATH, ({ url = '' }, response, fail) => {
        draftPage(new URL(url, 'http://draft').searchParams, runner).then((png) => {
          response.writeHead(200, {
            'Content-Type': 'image/png',
            'Cache-Control': 'max-age=86400',
          });
          response.end(png);
        }, fail);
      });
    },
    watchChange(path) {
      drafts.noteChange();
      return runner.noteChange(path);
    },
    buildEnd: () => runner.close(),
    load: {
      filter: { id: PICTURE_FILE },
      async handler(id) {
        const file = normalizePath(relative(root, id));
        const body =
          shipped && !isDraft ? await drawn(file, shipped, this) : await kept(file, this);
        return { code: IMPORT + body, moduleType: 'js', map: { mappings: '' } };
      },
    },
  };
}

function drafted(file: string, set: DrawingSet): AtlasCode {
  const { pages, tiles } = draftOf(file, set);
  return { tiles, pages: pages.map((it) => ({ ...it, address: JSON.stringify(it.address) })) };
}

/** A build names its pages by their content, so that they can be kept for ever. */
async function built(
  file: string,
  set: DrawingSet,
  format: PageFormat,
  build: Rolldown.PluginContext,
): Promise<AtlasCode> {
  const folder = folderOf(file, format);
  const { pages, tiles } = await drawSet(set, format, folder);
  const emitted = pages.map(async (page) => {
    const source = await readFile(join(folder, page.address));
    if (format === 'webp' && !set.options.onDemand && source.length < INLINE_BYTES) {
      return { ...page, address: `'data:image/webp;base64,${source.toString('base64')}'` };
    }
    const asset = build.emitFile({ type: 'asset', name: `page.${format}`, source });
    return { ...page, address: `import.meta.ROLLUP_FILE_URL_${asset}` };
  });
  return { tiles, pages: await Promise.all(emitted) };
}

function moduleOf(file: string, { drawings, options }: DrawingSet, atlas: AtlasCode): string {
  const pages = atlas.pages.map(
    ({ address, width, height }) => `{ address: ${address}, width: ${width}, height: ${height} }`,
  );
  const pictures = Object.entries(drawings).map(([name, drawing]) => {
    const { width, height, slice } = drawing;
    const words = wordsOf(drawing);
    return [name, { width, height, slice, words, tiles: atlas.tiles[name] }];
  });
  return `
    export default /* @__PURE__ */ drawnSet(
      ${JSON.stringify(setName(file))},
      { pages: [${pages.join()}]${options.onDemand ? ', onDemand: true' : ''} },
      ${JSON.stringify(Object.fromEntries(pictures))},
    );`;
}
