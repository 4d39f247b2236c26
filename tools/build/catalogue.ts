import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';
import type { Plugin } from 'vite';
import { findFiles, root } from '../draw/find.ts';

const CATALOGUE = join(root, 'build/catalogue.ts');
/** `<name in GameType>.screen.ts` and `<name>.bundle.ts` */
const LISTED = /\.(screen|bundle)\.ts$/;

/**
 * The code that lists all screens and bundles for src/app/bundles.ts, and tells the compiler which
 * script each screen has. `files` are paths from the root.
 */
export function catalogueOf(files: string[]): string {
  const seen = new Map<string, string>();
  for (const file of files) {
    // Some file systems don't tell capitals from small letters.
    const name = basename(file).toLowerCase();
    if (seen.has(name)) throw new Error(`Two files of one name: ${seen.get(name)} and ${file}`);
    seen.set(name, file);
  }
  const rows = (kind: string, row: (name: string, path: string) => string) =>
    files
      .filter((file) => file.endsWith(`.${kind}.ts`))
      .map((file) => row(basename(file, `.${kind}.ts`), `'../${file.replace(/\.ts$/, '')}'`))
      .join('\n');
  return `// Written by tools/build/catalogue.ts from the names of the files. Don't edit.
import { GameType } from '../src/core/base/game-type';
import type { ScreenSource } from '../src/core/screens/screen';
import type { BundleSource } from '../src/engine';

export const screenFiles: [GameType, ScreenSource][] = [
${rows('screen', (name, path) => `  [GameType.${name}, () => import(${path})],`)}
];

export const bundleFiles: [string, BundleSource][] = [
${rows('bundle', (name, path) => `  ['${name}', () => import(${path})],`)}
];

declare module '../src/core/screens/screen' {
  interface ScreenFiles {
${rows('screen', (name, path) => `    [GameType.${name}]: typeof import(${path});`)}
  }
}
`;
}

export function writeCatalogue(): void {
  const code = catalogueOf(findFiles(LISTED));
  if (existsSync(CATALOGUE) && readFileSync(CATALOGUE, 'utf8') === code) return;
  mkdirSync(dirname(CATALOGUE), { recursive: true });
  writeFileSync(CATALOGUE, code);
}

/** Keeps the catalogue true, also while the development server runs. */
export const catalogue: Plugin = {
  name: 'catalogue',
  config: writeCatalogue,
  watchChange(path, { event }) {
    if (event !== 'update' && LISTED.test(path)) writeCatalogue();
  },
};
