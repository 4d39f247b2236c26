import { dirname, join } from 'node:path';
import { type Code, entriesOf, NAME, namesIn, patternsIn, SET, STRING } from './names';

const IMPORT = /^import (?:type )?([^;]*?) from '([^']+)'/gmu;
const FEATURE = /^src\/features\//;
/** Their tables name pictures; the rest of their words are about other things. */
const RULES = 'src/rules/';
/** The key of a table's row. */
const KEY = /([\p{L}_$][\p{L}\p{N}_$]*)(?=: [\d'[{])/gmu;
const PICTURES = /[/.]pictures(\.ts)?$/;

/** What the game takes from a set of pictures. */
interface Uses {
  /** By its name: `art.ring`. */
  names: Set<string>;
  /** The folders of files that look a name up in the set, or hand all of it on. */
  lookups: string[];
}

/**
 * The pictures that nothing shows. One of a set in which names are looked up counts as used when its
 * name stands in the code there, or in the tables of the rules.
 */
export function unusedPictures(own: Code[], game: Code[]): string[] {
  const uses = usesOfSets(game);
  const scripts = game
    .filter(({ file }) => !SET.test(file))
    .map(({ file, code }) => {
      const names = file.startsWith(RULES) ? namesIn(code, KEY) : (code.match(NAME) ?? []);
      const words = new Set([...names, ...namesIn(code, STRING)]);
      return { file, words, patterns: patternsIn(code) };
    });

  return own
    .filter(({ file }) => PICTURES.test(file))
    .flatMap(({ file, code }) => {
      const { names, lookups } = uses.get(file) ?? { names: new Set(), lookups: [] };
      // Any feature can look names up in what they share.
      const near = FEATURE.test(file) ? [dirname(file), ...lookups, RULES] : [''];
      const nearby = scripts.filter((it) => near.some((folder) => it.file.startsWith(folder)));
      const isLookedUp = (name: string) =>
        lookups.length > 0 &&
        nearby.some(
          ({ words, patterns }) => words.has(name) || patterns.some((it) => it.test(name)),
        );
      return entriesOf(code)
        .filter((name) => !names.has(name) && !isLookedUp(name))
        .map((name) => `${file}: nothing uses ${name}`);
    });
}

/** By the file of each set. */
function usesOfSets(game: Code[]): Map<string, Uses> {
  const sets = new Map<string, Uses>();
  for (const { file, code } of game) {
    const folder = dirname(file);
    const body = code.replace(IMPORT, '');
    for (const [, imported = '', from = ''] of code.matchAll(IMPORT)) {
      const path = join(folder, from);
      if (!PICTURES.test(path)) continue;
      for (const variable of imported.match(NAME) ?? []) {
        // `import { ui } from '…/pictures'` takes a set out of a folder of sets.
        const set = imported.startsWith('{') ? `${path}/${variable}.pictures.ts` : `${path}.ts`;
        const uses = sets.get(set) ?? { names: new Set(), lookups: [] };
        sets.set(set, uses);
        for (const name of takenFrom(variable, body)) {
          if (name) uses.names.add(name);
          else uses.lookups.push(folder);
        }
      }
    }
  }
  return sets;
}

/** The names that are taken from a variable: `art.ring`, `art['soft/beam']`, or none where it is used whole. */
function takenFrom(variable: string, code: string): (string | undefined)[] {
  const word = '[\\p{L}\\p{N}_$]';
  const use = `(?<!${word}|['/]|[^.]\\.)${variable}(?!${word})(?:\\.(${word}+)|\\['([^']+)'\\])?`;
  return [...code.matchAll(new RegExp(use, 'gu'))].map(([, name, quoted]) => name ?? quoted);
}
