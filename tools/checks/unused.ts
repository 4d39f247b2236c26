import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';
import { report, type Sources, sourcesIn } from './sources';

/** What a caller may look up some day. */
const EXTRAS = /\/extras\//;
const TEST = /\.(test|play|steps)\.ts$|^(tests|tools)\//;
const PICTURES = /[/.]pictures\.ts$/;
const SOUNDS = /[/.]sounds\.ts$/;
/** The features, but for what their families share. */
const OTHERS = /^src\/features\/(?!.*\/shared\/)/;
const COMMENT = /^[ \t]*(\/\/|\/?\*).*/gm;
const WORD = /[\p{L}\p{N}_$]+/gu;

const EXPORT =
  /^export (?:abstract |async )*(?:const|let|function\*?|class|type|interface|enum) ([\p{L}\p{N}_$]+)/gmu;
/** An entry of a set of pictures or sounds: `ring: thing(…)`, `'soft/beam': …`, or `ring` alone. */
const ENTRY = /^ {2}(?:'([^']+)'|([\p{L}\p{N}_$]+))(?=:|,$)/gmu;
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

  const scripts = files.filter(({ file }) => !TEST.test(file) && !PICTURES.test(file));
  const said = new Set(scripts.flatMap(({ words }) => words));
  const all = scripts.map(({ code }) => code).join('\n');
  const templates = namesIn(all, TEMPLATE).flatMap(patternOf);
  const drawn = own
    .filter(({ file, code }) => PICTURES.test(file) && code.includes('export default pictures('))
    .flatMap(({ file, code }) =>
      namesIn(code.slice(code.indexOf('export default pictures(')), ENTRY).map((name) => ({
        file,
        name,
        isUsed:
          said.has(name) || all.includes(`'${name}'`) || templates.some((it) => it.test(name)),
      })),
    );

  const played = own
    .filter(({ file, code }) => SOUNDS.test(file) && code.includes('soundBank({'))
    .flatMap(({ file, code }) => {
      // The names are common words: what another feature calls so is something else.
      const near = scripts.filter(
        (it) => !OTHERS.test(it.file) || it.file.startsWith(`${dirname(file)}/`),
      );
      const said = near.map((it) => it.code).join('\n');
      return namesIn(code.slice(code.indexOf('soundBank({')), ENTRY).map((name) => ({
        file,
        name,
        isUsed: said.indexOf(name) !== said.lastIndexOf(name),
      }));
    });
  return [...exported, ...drawn, ...played]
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
