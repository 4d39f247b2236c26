import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';
import type { Plugin } from 'vite';
import { findFiles, root } from '../draw/find.ts';

/** `<name in GameType>.screen.ts` and `<name>.bundle.ts` */
const LISTED = /\.(screen|bundle)\.ts$/;
/** `<name>.level.ts`, and beside it its picture for the list */
const OF_LEVELS = /\.level\.ts$|\/cover\.pictures\.ts$/;
/** Where each screen has its number. */
const GAME_TYPE = 'src/core/base/game-type.ts';

const HEAD = "// Written by tools/build/catalogue.ts from the names of the files. Don't edit.";

/**
 * The code that lists all screens and bundles for src/app/bundles.ts, and tells the compiler which
 * script each screen has. `files` are paths from the root.
 */
export function catalogueOf(files: string[]): string {
  refuseTwins(files);
  const rows = (kind: string, row: (name: string, path: string) => string) =>
    files
      .filter((file) => file.endsWith(`.${kind}.ts`))
      .map((file) => row(basename(file, `.${kind}.ts`), importPath(file)))
      .join('\n');
  return `${HEAD}
import { GameType, type ScreenSource } from '../src/core/screens';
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

/** The code that lists the levels for their shell. The first visit does without it. */
export function levelsOf(files: string[]): string {
  const levels = files.filter(isLevel);
  refuseTwins(levels);
  const rows = levels.map((file) => `  ['${nameOf(file)}', () => import(${importPath(file)})],`);
  return `${HEAD}
import type { LevelSource } from '../src/features/levels/shell/definition';

export const levelFiles: [string, LevelSource][] = [
${rows.join('\n')}
];
`;
}

/** The code that gives the list of levels their pictures, and nothing else of them. */
export function coversOf(files: string[]): string {
  const coverOf = (level: string) => `${dirname(level)}/cover.pictures.ts`;
  const levels = files.filter((file) => isLevel(file) && files.includes(coverOf(file)));
  return `${HEAD}
import type { Picture } from '../src/engine';
${levels.map((file, n) => `import art${n} from ${importPath(coverOf(file))};`).join('\n')}

export const covers: Record<string, Picture> = {
${levels.map((file, n) => `  '${nameOf(file)}': art${n}.cover,`).join('\n')}
};
`;
}

const isLevel = (file: string) => file.endsWith('.level.ts');
const nameOf = (level: string) => basename(level, '.level.ts');
const importPath = (file: string) => `'../${file.replace(/\.ts$/, '')}'`;

function refuseTwins(files: string[]): void {
  const seen = new Map<string, string>();
  for (const file of files) {
    // Some file systems don't tell capitals from small letters.
    const name = basename(file).toLowerCase();
    if (seen.has(name)) throw new Error(`Two files of one name: ${seen.get(name)} and ${file}`);
    seen.set(name, file);
  }
}

/** One screen without a number would break them all. */
function refuseUnnumbered(files: string[]): void {
  const numbers = readFileSync(join(root, GAME_TYPE), 'utf8');
  for (const file of files.filter((file) => file.endsWith('.screen.ts'))) {
    const name = basename(file, '.screen.ts');
    const isListed = RegExp(`^\\s*${name}\\b`, 'm').test(numbers);
    if (!isListed) throw new Error(`${file}: ${GAME_TYPE} has no ${name}`);
  }
}

export function writeCatalogue(): void {
  const levels = findFiles(OF_LEVELS);
  const listed = findFiles(LISTED);
  refuseUnnumbered(listed);
  write('catalogue.ts', catalogueOf(listed));
  write('levels.ts', levelsOf(levels));
  write('covers.ts', coversOf(levels));
}

function write(name: string, code: string): void {
  const file = join(root, 'build', name);
  if (existsSync(file) && readFileSync(file, 'utf8') === code) return;
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, code);
}

/** Keeps the catalogue true, also while the development server runs. */
export const catalogue: Plugin = {
  name: 'catalogue',
  config: writeCatalogue,
  watchChange(path, { event }) {
    const isListed = event !== 'update' && (LISTED.test(path) || OF_LEVELS.test(path));
    if (!isListed && !path.endsWith(GAME_TYPE)) return;
    try {
      writeCatalogue();
    } catch (error) {
      // Thrown, it would keep the server from taking the changed file.
      this.warn((error as Error).message);
    }
  },
};
