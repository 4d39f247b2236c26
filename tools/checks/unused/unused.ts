import { dirname } from 'node:path';
import type { Sources } from '../sources';
import { type Code, entriesOf, NAME, namesIn, SET, STRING } from './names';
import { unusedPictures } from './unused-pictures';

const TEST = /\.(test|play|steps)\.ts$|^(tests|tools)\//;
/** What a caller may look up some day. */
const EXTRAS = /\/extras\//;
const COMMENT = /^[ \t]*(\/\/|\/?\*).*/gm;
const EXPORT =
  /^export (?:abstract |async )*(?:const|let|function\*?|class|type|interface|enum) ([\p{L}\p{N}_$]+)/gmu;
const SOUNDS = /[/.]sounds\.ts$/;
/** The features, but for what their families share. */
const OWN = /^src\/features\/(?!.*\/shared\/)/;

/** Exports, pictures and sounds that nothing uses. What is in doubt counts as used: words decide, not their meaning. */
export function unusedThings(sources: Sources): string[] {
  const all = Object.entries(sources).map(([file, text]) => ({
    file,
    code: text.replace(COMMENT, ''),
  }));
  const game = all.filter(({ file }) => !TEST.test(file));
  const own = game.filter(({ file }) => !EXTRAS.test(file));
  return [...unusedExports(own, all), ...unusedPictures(own, game), ...unusedSounds(own, game)];
}

function unusedExports(own: Code[], all: Code[]): string[] {
  const uses = new Map<string, number>();
  for (const name of all.flatMap(({ code }) => code.match(NAME) ?? [])) {
    uses.set(name, (uses.get(name) ?? 0) + 1);
  }
  return own.flatMap(({ file, code }) =>
    namesIn(code, EXPORT)
      .filter((name) => uses.get(name) === 1)
      .map((name) => `${file}: nothing uses ${name}`),
  );
}

/** Sounds are asked for by texts, in the feature that has them or in what all features share. */
function unusedSounds(own: Code[], game: Code[]): string[] {
  const scripts = game.filter(({ file }) => !SET.test(file));
  return own
    .filter(({ file }) => SOUNDS.test(file))
    .flatMap(({ file, code }) => {
      const folder = OWN.test(file) ? `${dirname(file)}/` : '';
      const near = scripts.filter((it) => it.file.startsWith(folder) || !OWN.test(it.file));
      const names = new Set(
        near
          .flatMap(({ code }) => namesIn(code, STRING))
          .flatMap((path) => [path, path.slice(path.lastIndexOf('/') + 1)]),
      );
      return entriesOf(code)
        .filter((name) => !names.has(name))
        .map((name) => `${file}: nothing uses ${name}`);
    });
}
