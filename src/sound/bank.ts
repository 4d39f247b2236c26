import type { SoundBank } from '../engine/sound';
import { aliases } from './aliases';
import { type Recipe, speech } from './recipe';
import type { Speaker } from './speech';

/**
 * The sounds of a bundle by the last part of their path: 'sound/背景音' is 背景音. The common effects
 * are known by their names in every bundle. A spoken line's path ends in its text.
 *
 *     soundBank({ 第二幕背景: music('sad'), ...lines('old-woman', '你给我滚出林家！', '哼！') })
 */
export function soundBank(rows: Record<string, Recipe>): SoundBank {
  const own = new Map(Object.entries(rows));
  return (path, track) => {
    const name = path.slice(path.lastIndexOf('/') + 1);
    if (own.has(name) || track !== 'effects') return own.get(name);
    return aliases.get(path) ?? aliases.get(name);
  };
}

/** Rows for the lines of one speaker. */
export function lines(speaker: Speaker, ...texts: string[]): Record<string, Recipe> {
  return Object.fromEntries(texts.map((text) => [text, speech(text, speaker)]));
}

/** Rows for lines in speech bubbles: the speakers stand in the order of the bubbles. */
export function dialogue(
  speakers: readonly Speaker[],
  script: readonly { str: string; qiPaoPos?: number }[],
): Record<string, Recipe> {
  return Object.assign(
    {},
    ...script.map(({ str, qiPaoPos = 0 }) => lines(speakers[qiPaoPos] ?? 'narrator', str)),
  );
}
