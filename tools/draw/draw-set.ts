import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { mkdir, readdir, readFile, rename, rm, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import sharp from 'sharp';
import type { AtlasPage, Tile } from '../../src/engine/picture';
import { makeAtlas, type PageFormat } from './atlas.ts';
import type { DrawingSet } from './drawing-runner.ts';
import { root } from './find.ts';

/** A set as it lies on the disk. The addresses are names of files in its folder. */
export interface DrawnSet {
  /** Stands for all that the pixels depend on. */
  key: string;
  pages: AtlasPage[];
  tiles: Record<string, Tile[]>;
}

/** Changes whenever the same drawings could give other files. */
const KIT_VERSION = [
  'tools/draw/atlas.ts',
  'tools/draw/layout.ts',
  'tools/draw/pack.ts',
  'tools/draw/raster.ts',
  'art/paint.ts',
]
  .map((file) => readFileSync(join(root, file), 'utf8'))
  .concat(JSON.stringify(sharp.versions))
  .join();

/** Stands for drawings and the code that turns them into pixels. */
export const keyOf = (drawings: unknown): string =>
  createHash('sha256')
    .update(KIT_VERSION)
    .update(JSON.stringify(drawings))
    .digest('hex')
    .slice(0, 12);

/** Where the pages of a file of pictures are kept. */
export const folderOf = (file: string, format: PageFormat | 'draft'): string =>
  join(root, 'build/art', format, file.replace(/\.ts$/, '').replaceAll('/', '-'));

/** Draws a set into a folder, unless the same drawings lie there already. */
export async function drawSet(
  set: DrawingSet,
  format: PageFormat,
  folder: string,
): Promise<DrawnSet> {
  const key = keyOf(set);
  const record = join(folder, 'atlas.json');
  const former: DrawnSet | undefined = await readFile(record, 'utf8').then(JSON.parse, () => {});
  if (former?.key === key) return former;

  const atlas = await inTurn(() => makeAtlas(set.drawings, format, set.options));
  await mkdir(folder, { recursive: true });
  const writing = atlas.pages.map(async ({ file, ...size }, index) => {
    const address = `${key}-${index}.${format}`;
    await writeWhole(join(folder, address), file);
    return { address, ...size };
  });
  const drawn = { key, pages: await Promise.all(writing), tiles: atlas.tiles };
  // The record comes last, so that an interrupted run leaves none that names missing pages.
  await writeWhole(record, JSON.stringify(drawn));
  for (const name of await readdir(folder)) {
    const isOldPage = /\.(png|webp)$/.test(name) && !name.startsWith(key);
    if (isOldPage) await rm(join(folder, name), { force: true });
  }
  return drawn;
}

/**
 * A build asks for all sets at once. Drawn together, they would fill the memory, and hold up every
 * read of a file for minutes: both run on the same four threads of Node.js.
 */
const SETS_AT_ONCE = 4;
let working = 0;
const waiting: (() => void)[] = [];

async function inTurn<T>(work: () => Promise<T>): Promise<T> {
  if (working < SETS_AT_ONCE) working++;
  else await new Promise<void>((start) => waiting.push(start));
  try {
    return await work();
  } finally {
    const next = waiting.shift();
    if (next) next();
    else working--;
  }
}

/** Another process that reads at the same time never gets half a file. */
export async function writeWhole(file: string, content: string | Buffer): Promise<void> {
  const draft = `${file}.${process.pid}-${Math.random()}.tmp`;
  await writeFile(draft, content);
  await rename(draft, file);
}
