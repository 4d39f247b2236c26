import { expect, test } from 'vitest';
import { effects } from './effects';
import { mix } from './mix';
import { MOODS, type Mood } from './moods';
import { perform } from './perform';
import { music, type Recipe, speech } from './recipe';
import { type Speaker, VOICES } from './speech';

const LINE = '你给我滚出林家！';

const recipes: [string, Recipe, loudest: number][] = [
  ...Object.entries(effects).map(([name, recipe]): [string, Recipe, number] => [name, recipe, 0.8]),
  ...Object.keys(VOICES).map((name): [string, Recipe, number] => [
    name,
    speech(LINE, name as Speaker),
    0.8,
  ]),
  ...Object.keys(MOODS).map((name): [string, Recipe, number] => [
    name,
    music(name as Mood, 1),
    0.4,
  ]),
];

test.each(recipes)('%s can be heard and is never too loud', (_, recipe, loudest) => {
  const { notes } = perform(recipe);
  // Outputs hand them over in this order.
  expect(notes.map((note) => note.at)).toEqual(notes.map((note) => note.at).sort((a, b) => a - b));
  const samples = mix(notes);
  const peak = samples.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0);
  expect(samples.every(Number.isFinite)).toBe(true);
  expect(peak).toBeGreaterThan(0.1);
  expect(peak).toBeLessThan(loudest);
  // A jump at either end would click.
  expect(Math.abs(samples[0] ?? 1)).toBeLessThan(0.01);
  expect(Math.abs(samples.at(-1) ?? 1)).toBeLessThan(0.01);
});

test('music is the same each time it is played, and its tune varies from round to round', () => {
  const tune = music('calm');
  expect(perform(tune, 2)).toEqual(perform(tune, 2));
  expect(perform(tune, 2)).not.toEqual(perform(tune, 2 + 4));
  expect(perform(tune)).not.toEqual(perform(music('calm', 1)));
});

test.each(Object.keys(MOODS) as Mood[])('%s fills all its bars, phrase after phrase', (mood) => {
  for (let phrase = 0; phrase < 32; phrase++) {
    const { notes, seconds } = perform(music(mood), phrase);
    const bars = notes.map((note) => Math.floor((note.at / seconds) * 4 + 0.02));
    expect(new Set(bars)).toEqual(new Set([0, 1, 2, 3]));
    const pitches = notes.flatMap(({ tone }) => (tone.source === 'noise' ? [] : tone.pitch));
    // In Hz: within the range of the instruments and of a phone.
    expect(Math.min(...pitches)).toBeGreaterThan(60);
    expect(Math.max(...pitches)).toBeLessThan(2400);
  }
});

test('a line has a syllable for each character, and its sign is heard', () => {
  const syllables = (text: string) =>
    perform(speech(text, 'man')).notes.filter((note) => note.tone.source === 'voice');
  expect(syllables('你给我滚出林家！')).toHaveLength(7);
  expect(syllables('……')).toHaveLength(0);
  const [said, asked, shouted] = ['他走了。', '他走了？', '他走了！'].map(syllables);
  const end = (notes = syllables('')) =>
    (notes.at(-1)?.tone.to ?? 0) / (notes.at(-1)?.tone.pitch ?? 1);
  expect(end(asked)).toBeGreaterThan(end(said));
  expect(shouted?.[0]?.volume).toBeGreaterThan(said?.[0]?.volume ?? 1);
});
