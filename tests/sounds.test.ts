import { readFileSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';
import { beforeAll, expect, test, vi } from 'vitest';
import { GameType } from '../src/core/screens';
import { screenTable } from '../src/core/screens/screen-table';
import type { SoundBank, SoundTrack } from '../src/engine/sound';
import { mix } from '../src/sound/mix';
import { perform } from '../src/sound/perform';
import * as recipes from '../src/sound/recipe';
import { findFiles, root } from '../tools/draw/find';

// A play-through fails on a missing sound only if it comes by. These tests read all of the code.

/** Samples clip at 1; the rest is room for the music that plays beneath an effect. */
const MOST_PEAK = 0.8;
const LEAST_PEAK = 0.1;

const ENTRY = /\.(screen|level)\.ts$/;
/** Rules for maps that have no level, and so no sounds yet. */
const WITHOUT_LEVEL = 'src/features/levels/maps/shared/extras/';
const FILES = findFiles(/^src\/.*\.ts$/).filter((file) => !/\.(test|play|steps)\.ts$/.test(file));

/** The ways in which code names a sound; the first group holds the names, in quotes. */
const ASKS: [pattern: RegExp, track: SoundTrack, isCommon?: true][] = [
  [/\bplayEffect\(([^()]*)\)/g, 'effects', true],
  [/\bplayMusic\(([^()]*)\)/g, 'music', true],
  [/\bplayEffectCustom\([^,]+,([^()]*)\)/g, 'effects'],
  [/\bplayMusicCustom\([^,]+,([^()]*)\)/g, 'music'],
  [/(?:\.sound|\.voice|\bplaySound)\((?:[^()?]*\?)?([^()]*)\)/g, 'effects'],
  [/\b(?:sound|[a-z]+Sound|effectUrl)(?::| =) ('.*?')/g, 'effects'],
  [/\bmusic(?::| =) ('.*?')/g, 'music'],
];

/** Every recipe that the game's modules make while they load. */
let made: recipes.Recipe[];
let commonSounds: SoundBank;
/** The exports of each file of a feature. */
const modules = new Map<string, { default?: { sounds?: SoundBank } }>();

beforeAll(async () => {
  const makers = (['effect', 'music', 'speech'] as const).map((name) => vi.spyOn(recipes, name));
  ({ commonSounds } = await import('../src/sound/common'));
  const files = FILES.filter((path) => /^src\/(features|props)\//.test(path));
  for (const file of files) modules.set(file, await import(join(root, file)));
  made = makers.flatMap(({ mock }) => mock.results.map(({ value }) => value));
});

/** The screens or levels in the file's folder, or in the nearest one above it. */
function entriesOf(file: string): string[] {
  if (file === 'src' || ENTRY.test(file)) return [file];
  const entries = FILES.filter((entry) => ENTRY.test(entry) && dirname(entry) === dirname(file));
  return entries.length > 0 ? entries : entriesOf(dirname(file));
}

const banksOf = (file: string): SoundBank[] =>
  entriesOf(file).map((entry) => modules.get(entry)?.default?.sounds ?? commonSounds);

/** A level is a bundle, and a screen lies in the one that the table names. */
function bundleOf(entry: string): string | undefined {
  const name = basename(entry).split('.')[0] as string;
  const type = GameType[name as keyof typeof GameType];
  return screenTable.find(({ gameType }) => gameType === type)?.bundleName ?? name;
}

const quoted = (code: string) => [...code.matchAll(/'([^']*)'/g)].map(([, text = '']) => text);

test('every sound that code names has a recipe where it is looked for', () => {
  const missing: string[] = [];
  let count = 0;
  for (const file of FILES.filter((path) => !path.startsWith(WITHOUT_LEVEL))) {
    const code = readFileSync(join(root, file), 'utf8');
    const check = (path: string, tracks: SoundTrack[], banks = banksOf(file)) => {
      if (!path || path.endsWith('/')) return;
      count++;
      const isFound = tracks.some((track) => banks.some((bank) => bank(path, track)));
      if (!isFound) missing.push(`${file}: ${path}`);
    };
    for (const [pattern, track, isCommon] of ASKS) {
      const paths = [...code.matchAll(pattern)].flatMap(([, names = '']) => quoted(names));
      for (const path of paths) check(path, [track], isCommon && [commonSounds]);
    }
    // A method with a parameter `sound` is given the name as the last text of its call.
    for (const [, method] of code.matchAll(/(#?\w+)\([^()]*\bsound: string/g)) {
      for (const [, call = ''] of code.matchAll(new RegExp(`this\\.${method}\\((.*)`, 'g'))) {
        check(quoted(call).at(-1) ?? '', ['effects']);
      }
    }
    // Whatever else looks like the path of a sound.
    for (const [, path = ''] of code.matchAll(/'((?:\w+\/)?sound\d?\/[^']*)'/g)) {
      check(path, ['effects', 'music'], [...banksOf(file), commonSounds]);
    }
  }
  expect(missing).toEqual([]);
  expect(count, 'the patterns still fit the code').toBeGreaterThan(400);
});

/** The ways in which code names the bundle where its sounds and pictures lie. */
const BUNDLE = /\b(?:\w+Custom\(|FromBundle\w*\(|showQiPao\(|bundle: |BUNDLE = )'(\w+)'/g;

test('code names the bundle that its screen or level lies in', () => {
  const wrong: string[] = [];
  let count = 0;
  for (const file of FILES) {
    const entries = entriesOf(file);
    if (entries[0] === 'src') continue;
    const homes = ['CommonRes', ...entries.map(bundleOf)];
    for (const [, bundle = ''] of readFileSync(join(root, file), 'utf8').matchAll(BUNDLE)) {
      count++;
      if (!homes.includes(bundle))
        wrong.push(`${file}: ${bundle}, but its home is ${homes.at(-1)}`);
    }
  }
  expect(wrong).toEqual([]);
  expect(count, 'the pattern still fits the code').toBeGreaterThan(20);
});

/** The voices of the lines anywhere in a table. */
function voicesIn(value: unknown, seen = new Set<unknown>()): string[] {
  if (!value || typeof value !== 'object' || seen.has(value)) return [];
  seen.add(value);
  const { effectUrl } = value as { effectUrl?: unknown };
  if (typeof effectUrl === 'string') return effectUrl ? [effectUrl] : [];
  return Object.values(value).flatMap((part) => voicesIn(part, seen));
}

test('every line in the tables of a screen or level has its voice', () => {
  const lines = [...modules].flatMap(([file, exports]) =>
    voicesIn(exports).map((path) => ({ file, path })),
  );
  const isVoiced = ({ file, path }: (typeof lines)[number]) =>
    banksOf(file).some((bank) => bank(path, 'effects'));
  expect(lines.filter((line) => !isVoiced(line))).toEqual([]);
  expect(lines.length).toBeGreaterThan(500);
});

test.each(['effect', 'music', 'speech'])(
  'every recipe of %s can be heard and does not clip',
  (kind) => {
    const distinct = new Map(
      made.filter((it) => it.kind === kind).map((it) => [JSON.stringify(it), it]),
    );
    const flawed = [...distinct].flatMap(([text, recipe]) => {
      const peak = mix(perform(recipe).notes).reduce((most, it) => Math.max(most, Math.abs(it)), 0);
      return peak > LEAST_PEAK && peak < MOST_PEAK
        ? []
        : [`peak ${peak.toFixed(2)}: ${text.slice(0, 200)}`];
    });
    expect(flawed).toEqual([]);
    expect(distinct.size).toBeGreaterThan(20);
  },
);
