/** What the dictionary doesn't know, such as names. */
let names: RegExp | undefined;

/** An expression that the text is about. */
const QUOTED = /[“「]([^”」]{2,4})[”」]/g;

/** The latest texts with their words: a text that types itself is laid out anew for each letter. */
const known = new Map<string, Set<number>>();
const KEPT_TEXTS = 200;

/** Names that lines don't break, in addition to the dictionary's words. */
export function keepWhole(words: readonly string[]): void {
  names = new RegExp(words.join('|'), 'g');
  known.clear();
}

/**
 * The places inside Chinese words, as offsets in the text. Chinese has no blanks between words, so a
 * line would otherwise end anywhere in them. Devices without a dictionary still know the names.
 */
export function insideWords(text: string): Set<number> {
  const found = known.get(text);
  if (found) return found;
  const inside = new Set<number>();
  const add = (word: string, start: number) => {
    for (let place = 1; place < word.length; place++) inside.add(start + place);
  };
  for (const { segment, index } of dictionary()?.segment(text) ?? []) add(segment, index);
  for (const { 1: quoted = '', index } of text.matchAll(QUOTED)) add(quoted, index + 1);
  for (const name of names ? text.matchAll(names) : []) add(name[0], name.index);
  if (known.size >= KEPT_TEXTS) known.clear();
  known.set(text, inside);
  return inside;
}

let segmenter: Intl.Segmenter | null | undefined;

function dictionary(): Intl.Segmenter | null {
  if (segmenter === undefined) {
    const isThere = typeof Intl !== 'undefined' && 'Segmenter' in Intl;
    segmenter = isThere ? new Intl.Segmenter('zh', { granularity: 'word' }) : null;
  }
  return segmenter;
}
