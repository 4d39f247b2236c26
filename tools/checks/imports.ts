import { posix } from 'node:path';
import { fileURLToPath } from 'node:url';
import { report, type Sources, sourcesIn } from './sources';

/** The folders of src/, from top to bottom: each imports from its own floor and those below. */
const FLOORS = [
  ['main', 'mini-game'],
  ['app'],
  ['features'],
  ['ui', 'kit', 'props'],
  ['rules'],
  ['core'],
  ['people', 'sound'],
  ['render'],
  ['hosts'],
  ['engine'],
];

/** Packages, and the only folder that imports each. */
const PACKAGES: Record<string, string> = { 'pixi.js': 'render' };

/** Folders that hold what a family of features has in common. */
const SHARED = ['shared', 'shell'];

const TEST = /\.(test|play|steps)$|^tests\//;
const DRAWING = /[/.]pictures$|^art\//;
const PICTURE_SET = /[/.]pictures$/;

/** Static imports, re-exports and `import()`, on one line or several. */
const IMPORT =
  /^(?:import|export)\s+(type\s)?[^;'"()=]*?\bfrom\s*['"](.+?)['"]|(?:^import|\bimport\()\s*['"](.+?)['"]/gm;

interface Import {
  /** The importing module. Modules are paths from the project's root, without ".ts". */
  from: string;
  /** The imported module, or the name of a package. */
  to: string;
  isPackage: boolean;
  isTypeOnly: boolean;
  /** "file:line" */
  where: string;
}

/** Everything that is wrong with the imports of the game's code, one line for each. */
export function wrongImports(sources: Sources): string[] {
  const problems: string[] = [];
  const allowed: Import[] = [];
  for (const found of Object.keys(sources).flatMap((file) => importsOf(file, sources))) {
    const problem = problemOf(found);
    if (problem) problems.push(`${found.where}: ${problem}`);
    else if (found.to.startsWith('src/')) allowed.push(found);
  }
  // Files that only name each other's types never wait for each other.
  const runs = allowed.filter(
    ({ from, to, isTypeOnly }) => !isTypeOnly && branches(from, to).every(isFile),
  );
  return [...problems, ...circles(allowed, isFolder), ...circles(runs, isFile)];
}

function importsOf(file: string, sources: Sources): Import[] {
  const from = file.replace(/\.ts$/, '');
  // Tests and drawings never run in the game.
  if (TEST.test(from) || DRAWING.test(from) || from.endsWith('.d')) return [];
  const code = (sources[file] as string).replace(/^[ \t]*(\/\/|\/?\*).*/gm, '');
  return [...code.matchAll(IMPORT)].map((match) => {
    const name = (match[2] ?? match[3]) as string;
    const isPackage = !name.startsWith('.');
    const path = isPackage ? name : posix.join(file, '..', name).replace(/\.ts$/, '');
    const to = `${path}/index.ts` in sources ? `${path}/index` : path;
    const line = code.slice(0, match.index).split('\n').length;
    return { from, to, isPackage, isTypeOnly: Boolean(match[1]), where: `${file}:${line}` };
  });
}

function problemOf({ from, to, isPackage, isTypeOnly }: Import): string | undefined {
  const own = topFolder(from);
  if (isPackage) {
    const owner = PACKAGES[to.split('/')[0] as string];
    return owner && owner !== own ? `only src/${owner} imports ${to}` : undefined;
  }
  if (TEST.test(to)) return `${to} belongs to the tests`;
  // What the build generates is data.
  if (to.startsWith('build/') || (DRAWING.test(to) && isTypeOnly)) return undefined;
  // The build puts the drawn pictures in the place of their drawings.
  if (to.startsWith('art/') && PICTURE_SET.test(to)) return undefined;
  if (!to.startsWith('src/')) return `${to} isn't part of the game`;
  const other = topFolder(to);
  if (own === 'dev') return undefined;
  if (floorOf(own) < 0) return `src/${own} has no floor in tools/checks/imports.ts`;
  if (other === 'dev') return floorOf(own) > 0 ? 'only the entries import src/dev' : undefined;
  if (floorOf(other) < floorOf(own)) return `src/${own} can't import from src/${other}`;
  return own === 'features' && other === own ? siblingProblem(from, to) : undefined;
}

/** A feature may use its family's loose files and shared folder, and a sibling's index.ts. */
function siblingProblem(from: string, to: string): string | undefined {
  const [own, other] = branches(from, to);
  const isOpen =
    !own.endsWith('/') ||
    !other.endsWith('/') ||
    SHARED.includes(posix.basename(other)) ||
    to === `${other}index`;
  if (isOpen) return undefined;
  return `${to} is private to ${other}: move it to the family's shared/, or export it from ${other}index.ts`;
}

const isFolder = (entry: string): boolean => entry.endsWith('/');
const isFile = (entry: string): boolean => !isFolder(entry);

/**
 * Finds circles among the entries of each folder. In one of files, one of them runs before what it
 * imports is there: a screen then never opens.
 */
function circles(imports: Import[], isAsked: (entry: string) => boolean): string[] {
  const graph = new Map<string, Map<string, string>>();
  for (const { from, to, where } of imports) {
    const [own, other] = branches(from, to);
    graph.set(own, (graph.get(own) ?? new Map()).set(other, where));
  }
  const found: string[] = [];
  const reported = new Set<string>();
  for (const start of graph.keys()) {
    if (!isAsked(start) || reported.has(start)) continue;
    const circle = shortestCircle(graph, start);
    if (!circle) continue;
    for (const entry of circle) reported.add(entry);
    const places = circle.map((entry, step) => graph.get(entry)?.get(circle[step + 1] ?? start));
    found.push(`circle: ${[...circle, start].join(' → ')} (${places.join(', ')})`);
  }
  return found;
}

function shortestCircle(graph: Map<string, Map<string, string>>, start: string) {
  const paths = new Map([[start, [start]]]);
  // A map's iterator also visits what is added meanwhile, so this searches breadth first.
  for (const [entry, path] of paths) {
    for (const next of graph.get(entry)?.keys() ?? []) {
      if (next === start) return path;
      if (!paths.has(next)) paths.set(next, [...path, next]);
    }
  }
  return undefined;
}

/** The two entries of their nearest common folder that hold two modules. Folders end in "/". */
function branches(one: string, other: string): [string, string] {
  const [a, b] = [one.split(/(?<=\/)/), other.split(/(?<=\/)/)];
  const length = a.findIndex((step, depth) => step !== b[depth]) + 1;
  return [a.slice(0, length).join(''), b.slice(0, length).join('')];
}

function topFolder(module: string): string {
  return module.split('/')[1] as string;
}

function floorOf(folder: string): number {
  return FLOORS.findIndex((floor) => floor.includes(folder));
}

if (process.argv[1] === fileURLToPath(import.meta.url)) report(wrongImports(sourcesIn('src')));
