/*
 * Makes the level's sounds and files them by name: a spoken line under its own text, in one voice
 * for the first seven and another for the rest, and an effect under the name that the reactions
 * ask for.
 */
import {
  after,
  bell,
  effect,
  effects,
  lines,
  noise,
  repeat,
  soundBank,
  voice,
} from '../../../../sound';
import { LINES } from './lines';

const texts = LINES.map(({ str }) => str);

/** A village shawm: semitones and seconds. */
const TUNE = [
  [0, 0.3],
  [3, 0.15],
  [5, 0.15],
  [7, 0.45],
  [10, 0.15],
  [7, 0.15],
  [12, 0.6],
] as const;
const shawm = TUNE.flatMap(([step, seconds], n) => {
  // Twelve semitones double the pitch: step 12 gives 1174.
  const pitch = 587 * 2 ** (step / 12);
  // The lengths of the notes before it: the fourth starts at 0.3 + 0.15 + 0.15 = 0.6.
  const start = TUNE.slice(0, n).reduce((sum, [, length]) => sum + length, 0);
  return after(
    start,
    voice(pitch * 0.94, seconds, { to: pitch, slide: 0.05, vowels: 's', vibrato: 0.015 }),
  );
});

export const sounds = soundBank({
  ...lines('loud-girl', ...texts.slice(0, 7)),
  ...lines('woman', ...texts.slice(7)),
  空调: effect(0.3, bell(2100, 0.15), after(0.15, noise(420, 1.2, { to: 900, attack: 0.4 }))),
  闹钟音效: effect(0.13, repeat(30, 0.06, bell(2350, 0.16, { ratio: 1.5 }))),
  唢呐音效: effect(0.3, shawm),
  苍蝇: effect(0.2, voice(210, 1.2, { to: 260, vowels: 's', vibrato: 0.08 })),
  掀开: effects.swoosh,
  开关: effects.pick,
  撕日历: effects.tear,
  傻眼: effects.toll,
});
