import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';
import { report, type Sources, sourcesIn } from './sources';

/** What a caller may look up some day. */
const EXTRAS = /\/extras\//;
const TEST = /\.(test|play|steps)\.ts$|^(tests|tools)\//;
/** Sets of pictures and sounds. */
const SET = /[/.](pictures|sounds)\.ts$/;
/** The features, but for what their families share. */
const OWN = /^src\/features\/(?!.*\/shared\/)/;
const COMMENT = /^[ \t]*(\/\/|\/?\*).*/gm;
const WORD = /[\p{L}\p{N}_$]+/gu;

const EXPORT =
  /^export (?:abstract |async )*(?:const|let|function\*?|class|type|interface|enum) ([\p{L}\p{N}_$]+)/gmu;
/** An entry of a set of pictures or sounds: `ring: thing(…)`, `'soft/beam': …`, or `ring` alone. */
const ENTRY = /^ {2}(?:'([^']+)'|([\p{L}\p{N}_$]+))(?=:|,$)/gmu;
const SET_START = /export default pictures\(|soundBank\(\{/;
const QUOTED = /'([^'\n]+)'/g;
/** A name that is put together, such as `storey${number}`. */
const TEMPLATE = /`([^`\s]*\$\{[^`\s]*)`/g;

/** Exports, pictures and sounds that nothing uses. What is in doubt counts as used: words decide, not their meaning. */
export function unusedThings(sources: Sources): string[] {
  const files = Object.entries(sources).map(([file, text]) => {
    const code = text.replace(COMMENT, '');
    return { file, code, words: code.match(WORD) ?? [] };
  });
  const uses = new Map<string, number>();
  for (const word of files.flatMap(({ words }) => words)) uses.set(word, (uses.get(word) ?? 0) + 1);

  const own = files.filter(({ file }) => !TEST.test(file) && !EXTRAS.test(file));
  const exported = own.flatMap(({ file, code }) =>
    namesIn(code, EXPORT).map((name) => ({ file, name, isUsed: (uses.get(name) ?? 0) > 1 })),
  );

  const scripts = files.filter(({ file }) => !TEST.test(file) && !SET.test(file));
  const templates = scripts.flatMap(({ code }) => namesIn(code, TEMPLATE)).flatMap(patternOf);
  const namesOf = (some: typeof files) => {
    const texts = some.flatMap(({ code }) => namesIn(code, QUOTED));
    const ends = texts.map((path) => path.slice(path.lastIndexOf('/') + 1));
    return new Set([...some.flatMap(({ words }) => words), ...texts, ...ends]);
  };
  const everywhere = namesOf(scripts);
  const inSharedCode = namesOf(scripts.filter(({ file }) => !OWN.test(file)));
  const entries = own
    .filter(({ file }) => SET.test(file))
    .flatMap(({ file, code }) => {
      // Many names are common words: what another feature calls so is something else.
      const folder = `${dirname(file)}/`;
      const near = OWN.test(file)
        ? [inSharedCode, namesOf(scripts.filter((it) => it.file.startsWith(folder)))]
        : [everywhere];
      return namesIn(code.split(SET_START)[1] ?? '', ENTRY).map((name) => ({
        file,
        name,
        isUsed: near.some((names) => names.has(name)) || templates.some((it) => it.test(name)),
      }));
    });
  return [...exported, ...entries]
    .filter(({ isUsed }) => !isUsed)
    .map(({ file, name }) => `${file}: nothing uses ${name}`);
}

const namesIn = (code: string, pattern: RegExp): string[] =>
  [...code.matchAll(pattern)].map((match) => (match[1] ?? match[2]) as string);

/** The names that a template can give, unless it can give any. */
function patternOf(template: string): RegExp[] {
  const fixed = template
    .split(/\$\{[^}]*\}/)
    .map((part) => part.replace(/[\\^$.*+?()[\]{}|/]/g, '\\$&'));
  return fixed.join('') ? [new RegExp(`^${fixed.join('.+')}$`, 'u')] : [];
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  report(unusedThings(sourcesIn('src', 'art', 'tests', 'tools')));
}
