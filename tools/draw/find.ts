import { readdir } from 'node:fs/promises';
import { basename, join } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';
import type { Drawing, PictureSet } from '../../art/drawing';

export const root = fileURLToPath(new URL('../..', import.meta.url));

export interface Found {
  /** The pictures of each bundle, from however many files. */
  bundles: Map<string, Record<string, Drawing>>;
  /** What is wrong with single files; the others are still of use. */
  errors: string[];
}

/** Reads every `pictures.ts` under art/ and src/. Its default export is a PictureSet or several. */
export async function findPictures(): Promise<Found> {
  const found: Found = { bundles: new Map(), errors: [] };
  for (const file of await pictureFiles()) {
    try {
      const { default: sets } = await import(pathToFileURL(join(root, file)).href);
      for (const set of [sets].flat() as PictureSet[]) add(found, set, file);
    } catch (error) {
      found.errors.push(`${file}: ${error instanceof Error ? error.message : error}`);
    }
  }
  return found;
}

function add({ bundles, errors }: Found, { bundle, pictures }: PictureSet, file: string) {
  const all = bundles.get(bundle) ?? {};
  bundles.set(bundle, all);
  for (const [path, drawing] of Object.entries(pictures)) {
    if (all[path]) errors.push(`${file}: ${bundle}/${path} is drawn in another file, too`);
    else all[path] = drawing;
  }
}

async function pictureFiles(): Promise<string[]> {
  const files = ['art', 'src'].map(async (folder) => {
    const names = await readdir(join(root, folder), { recursive: true });
    return names.map((name) => join(folder, name));
  });
  return (await Promise.all(files))
    .flat()
    .filter((file) => basename(file) === 'pictures.ts')
    .sort();
}
