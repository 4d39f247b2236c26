import { mkdir, readdir, readFile, rm } from 'node:fs/promises';
import { join } from 'node:path';
import type { Drawing } from '../../art/drawing';
import { paintPage } from './atlas.ts';
import { type DrawnSet, folderOf, keyOf, writeWhole } from './draw-set.ts';
import type { DrawingRunner, DrawingSet } from './drawing-runner.ts';
import { PICTURE_FILE } from './find.ts';
import { layOut, type PageLayout, type Piece, tileBoxes, tilesOf } from './layout.ts';
import { cropped, pixelSize, rasterise } from './raster.ts';

/*
 * Drafts are the atlases of development. Their layout follows from the sizes alone, so a page is
 * drawn only when a browser asks for it. They keep their clear borders and all their colours.
 */

/** The path of the addresses of all draft pages. */
export const DRAFT_PATH = '/@draft';

/** Lays a set out without drawing it. `file` is its path from the root. */
export function draftOf(file: string, set: DrawingSet): Omit<DrawnSet, 'key'> {
  const { pieces, pages } = layoutOf(set);
  return {
    tiles: tilesOf(pieces, pages),
    pages: pages.map(({ w, h, key }, page) => {
      const query = new URLSearchParams({ file, page: `${page}`, key });
      return { address: `${DRAFT_PATH}?${query}`, width: w, height: h };
    }),
  };
}

/** The PNG file behind the address of a draft page; drawn now, unless it was before. */
export async function draftPage(query: URLSearchParams, runner: DrawingRunner): Promise<Buffer> {
  const { file = '', page = '', key = '' } = Object.fromEntries(query);
  const isSet = /^(art|src)\//.test(file) && PICTURE_FILE.test(file) && !file.includes('..');
  if (!isSet || !/^\d+-\w+$/.test(`${page}-${key}`)) throw new Error(`No draft ${query}`);
  const folder = folderOf(file, 'draft');
  const name = `${page}-${key}.png`;
  const former = await readFile(join(folder, name)).catch(() => undefined);
  if (former) return former;

  const set = await runner.read(file);
  const layout = layoutOf(set).pages[Number(page)];
  if (layout?.key !== key) throw new Error(`${file} has changed since`);
  const content = layout.content.map(async ({ piece, box }) => {
    const whole = await rasterise(piece.path, set.drawings[piece.path] as Drawing);
    return { piece: cropped(whole, { ...piece, x: piece.left, y: piece.top }), box };
  });
  const painted = paintPage({ ...layout, content: await Promise.all(content) });
  const png = await painted.png({ compressionLevel: 1 }).toBuffer();

  await mkdir(folder, { recursive: true });
  for (const old of await readdir(folder)) {
    const isOld = old.startsWith(`${page}-`) && old.endsWith('.png');
    if (isOld) await rm(join(folder, old), { force: true });
  }
  await writeWhole(join(folder, name), png);
  return png;
}

interface Layout {
  pieces: Piece[];
  /** The key stands for all that is on the page. */
  pages: (PageLayout<Piece> & { key: string })[];
}

const layouts = new WeakMap<DrawingSet, Layout>();

function layoutOf(set: DrawingSet): Layout {
  const known = layouts.get(set);
  if (known) return known;
  const pieces = Object.entries(set.drawings).flatMap(([path, drawing]): Piece[] => {
    const { scale, ...size } = pixelSize(drawing);
    return tileBoxes(size).map(({ x, y, w, h }) => ({ path, scale, left: x, top: y, w, h }));
  });
  const pages = layOut(pieces, set.options.onDemand).map((page) => ({
    ...page,
    key: keyOf([page, page.content.map(({ piece }) => set.drawings[piece.path])]),
  }));
  layouts.set(set, { pieces, pages });
  return { pieces, pages };
}
