import { readdirSync, readFileSync } from 'node:fs';
import { join, normalize } from 'node:path';
import { fileURLToPath } from 'node:url';

/**
 * On which floor each folder of src/ stands: a file imports from its own floor and from those
 * below. Folders that aren't named here hold features.
 */
const FLOORS: Record<string, number> = {
  engine: 0,
  sound: 1,
  people: 1,
  core: 2,
  rules: 2.5,
  ui: 3,
  kit: 4,
  features: 5,
  hosts: 6,
  render: 7,
  app: 8,
  dev: 8,
  main: 8,
  'mini-game': 8,
};
const FEATURES = 5;

/** Packages, and the only folder that imports each. */
const PACKAGES: Record<string, string> = { 'pixi.js': 'render' };

/** What is wrong with the imports of a file, a line for each. Paths begin with "src/". */
export function wrongImports(file: string, code: string): string[] {
  return code.split('\n').flatMap((line, index) => {
    const name = /(?:\bfrom|^import|\bimport\()\s*['"]([^'"]+)['"]/.exec(line)?.[1];
    const problem = name && problemOf(file, name);
    return problem ? `${file}:${index + 1}: ${problem}` : [];
  });
}

function problemOf(file: string, name: string): string | undefined {
  const from = folderOf(file);
  if (!name.startsWith('.')) {
    const owner = PACKAGES[name.split('/')[0] as string];
    return owner && owner !== from ? `only src/${owner} imports ${name}` : undefined;
  }
  const target = normalize(join(file, '..', name)).replaceAll('\\', '/');
  // Drawn atlases are data; whatever else lies outside of src/ is for building the game.
  if (target.startsWith('build/')) return undefined;
  if (!target.startsWith('src/')) return `${target} isn't part of the game`;
  const to = folderOf(target);
  return floorOf(to) > floorOf(from) ? `src/${from} can't import from src/${to}` : undefined;
}

function folderOf(file: string): string {
  return (file.split('/')[1] as string).replace(/\.ts$/, '');
}

function floorOf(folder: string): number {
  return FLOORS[folder] ?? FEATURES;
}

/** Tests and drawings never run in the game. */
const ASIDE = /\.(test|play|d)\.ts$|\/pictures\.ts$/;

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  const root = fileURLToPath(new URL('../..', import.meta.url));
  const files = readdirSync(join(root, 'src'), { recursive: true, encoding: 'utf8' })
    .map((file) => `src/${file.replaceAll('\\', '/')}`)
    .filter((file) => file.endsWith('.ts') && !ASIDE.test(file));
  const found = files.flatMap((file) => wrongImports(file, readFileSync(join(root, file), 'utf8')));
  for (const line of found) console.error(line);
  if (found.length > 0) process.exitCode = 1;
}
