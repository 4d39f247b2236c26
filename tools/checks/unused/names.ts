/** A file without its comments. */
export interface Code {
  file: string;
  code: string;
}

/** Sets of pictures and sounds. */
export const SET = /[/.](pictures|sounds)\.ts$/;
export const NAME = /[\p{L}\p{N}_$]+/gu;
export const STRING = /'([^'\n]+)'/g;

const SET_START = /export default pictures\(|soundBank\(\{/;
/** An entry of a set: `ring: thing(…)`, `'soft/beam': …`, or `ring` alone. */
const ENTRY = /^ {2}(?:'([^']+)'|([\p{L}_$][\p{L}\p{N}_$]*))(?=:|,$)/gmu;
/** A name that is put together, such as `storey${number}`. */
const TEMPLATE = /`([^`\s]*\$\{[^`\s]*)`/g;

/** What the pattern's groups find in some code. */
export const namesIn = (code: string, pattern: RegExp): string[] =>
  [...code.matchAll(pattern)].map((match) => (match[1] ?? match[2]) as string);

export const entriesOf = (set: string): string[] => namesIn(set.split(SET_START)[1] ?? '', ENTRY);

/** The names that are put together in some code, but for those that can be any. */
export function patternsIn(code: string): RegExp[] {
  return namesIn(code, TEMPLATE).flatMap((template) => {
    const fixed = template
      .split(/\$\{[^}]*\}/)
      .map((part) => part.replace(/[\\^$.*+?()[\]{}|/]/g, '\\$&'));
    return fixed.join('') ? [new RegExp(`^${fixed.join('.+')}$`, 'u')] : [];
  });
}
