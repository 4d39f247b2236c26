import { readdirSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('../..', import.meta.url));

/** Files that draw a set of pictures: `pictures.ts` and `<name>.pictures.ts`. */
export const PICTURE_FILE = /[/.]pictures\.ts$/;

/** Paths from the root, with forward slashes, of the game's files whose names match. */
export function findFiles(name: RegExp): string[] {
  return ['art', 'src']
    .flatMap((folder) =>
      readdirSync(join(root, folder), { recursive: true, encoding: 'utf8' }).map(
        (file) => `${folder}/${file.replaceAll('\\', '/')}`,
      ),
    )
    .filter((file) => name.test(file))
    .sort();
}

/** "coat" for `coat.pictures.ts`; a plain `pictures.ts` is named after its folder. */
export function setName(file: string): string {
  return basename(file).replace(/\.?pictures\.ts$/, '') || basename(dirname(file));
}
