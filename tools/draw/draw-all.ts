import { createHash } from 'node:crypto';
import { mkdir, readdir, readFile, rename, rm, stat, writeFile } from 'node:fs/promises';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';
import { cardsIn } from '../../art/card';
import type { Drawing } from '../../art/drawing';
import type { Atlas } from '../../src/engine/picture';
import { makeAtlas } from './atlas';
import { findPictures, root } from './find';

export interface BundleReport {
  bundle: string;
  /** Number of pictures. */
  pictures: number;
  /** Bytes of all pages. */
  bytes: number;
  /** False when the files on disk were up to date. */
  changed: boolean;
  /** Names of the pictures that are only cards yet. */
  cards: string[];
}

/**
 * Draws the pictures of all bundles to build/art/<bundle>/: atlas.json and its pages. Only bundles
 * whose drawings changed since the last time cost anything.
 */
export async function drawAll(): Promise<{ bundles: BundleReport[]; errors: string[] }> {
  const target = join(root, 'build/art');
  const { bundles, errors } = await findPictures();
  const kit = await kitVersion();
  const reports: BundleReport[] = [];
  const waiting = [...bundles].sort(([a], [b]) => a.localeCompare(b));
  const worker = async () => {
    for (let next = waiting.shift(); next; next = waiting.shift()) {
      const [bundle, pictures] = next;
      try {
        const changed = await drawBundle(bundle, pictures, join(target, bundle), kit);
        const cards = Object.values(pictures).flatMap(cardsIn);
        const bytes = await pageBytes(join(target, bundle));
        reports.push({ bundle, pictures: Object.keys(pictures).length, bytes, changed, cards });
      } catch (error) {
        errors.push(`${bundle}: ${error instanceof Error ? error.message : error}`);
      }
    }
  };
  await Promise.all(Array.from({ length: availableParallelism() }, worker));
  reports.sort((a, b) => a.bundle.localeCompare(b.bundle));

  const cards = reports.flatMap(({ bundle, cards }) => cards.map((name) => `${bundle}\t${name}\n`));
  await mkdir(target, { recursive: true });
  await writeWhole(join(target, 'cards.txt'), cards.join(''));
  if (errors.length === 0) await removeOthers(target, new Set(bundles.keys()));
  return { bundles: reports, errors };
}

/** Writes the bundle's files, unless they are up to date already. */
export async function drawBundle(
  bundle: string,
  pictures: Record<string, Drawing>,
  folder: string,
  kit: string,
): Promise<boolean> {
  const key = createHash('sha256').update(kit).update(JSON.stringify(pictures)).digest('hex');
  const keyFile = join(folder, 'key');
  if ((await readFile(keyFile, 'utf8').catch(() => '')) === key) return false;

  const { frames, pages } = await makeAtlas(pictures);
  const names = pages.map((_, i) => `page-${i}.png`);
  const atlas: Atlas = { pages: names.map((name) => `${bundle}/${name}`), frames };
  await mkdir(folder, { recursive: true });
  // Whoever is stopped from here on leaves no key, and the next run draws anew.
  await rm(keyFile, { force: true });
  await Promise.all(pages.map((png, i) => writeWhole(join(folder, names[i] as string), png)));
  await writeWhole(join(folder, 'atlas.json'), JSON.stringify(atlas));
  await removeOthers(folder, new Set([...names, 'atlas.json']));
  await writeWhole(keyFile, key);
  return true;
}

/** Changes whenever the same drawings could give other files. */
async function kitVersion(): Promise<string> {
  const files = [
    'tools/draw/atlas.ts',
    'tools/draw/pack.ts',
    'tools/draw/raster.ts',
    'art/paint.ts',
  ];
  const code = await Promise.all(files.map((file) => readFile(join(root, file), 'utf8')));
  return JSON.stringify(sharp.versions) + code.join('');
}

async function pageBytes(folder: string): Promise<number> {
  const pages = (await readdir(folder)).filter((name) => name.endsWith('.png'));
  const sizes = await Promise.all(pages.map(async (name) => (await stat(join(folder, name))).size));
  return sizes.reduce((sum, size) => sum + size, 0);
}

/** Writes so that nobody ever reads half a file. */
async function writeWhole(file: string, content: string | Buffer) {
  const draft = `${file}.${process.pid}.tmp`;
  await writeFile(draft, content);
  await rename(draft, file);
}

/** Drafts stay: they belong to somebody who draws at the same time. */
async function removeOthers(folder: string, keep: Set<string>) {
  const others = (await readdir(folder)).filter(
    (name) => !keep.has(name) && !/\.(tmp|txt)$/.test(name),
  );
  await Promise.all(others.map((name) => rm(join(folder, name), { recursive: true, force: true })));
}
