/*
 * Checks three rules of packaging on small inputs, without running a build: where screens, bundles
 * and levels go, which syntax counts as newer than ES2017, and which sizes are refused. The first
 * test also reads the game's real screen table and level order, so a change to those can fail it.
 */
import { expect, it } from 'vitest';
import { contentsOf, MAIN } from './contents';
import { newerSyntaxIn } from './es2017';
import { excessesOf } from './sizes';

it('ships what a player can reach: screens by their bundle, levels by their page', () => {
  const { homes, leftOut } = contentsOf(
    new Map([
      ['src/app/main-scene.ts', 'open(GameType.LinJiaDaYuan)'],
      ['src/LinJiaDaYuan.screen.ts', 'open(GameType.MyRoom)'],
      ['src/MyRoom.screen.ts', 'open(GameType.XinYuanDan)'],
      ['src/XinYuanDan.screen.ts', ''],
      ['src/GameGuide.screen.ts', 'open(GameType.GuideEnd)'],
      ['src/GuideEnd.screen.ts', 'open(GameType.GameGuide)'],
      ['src/guide.play.ts', 'open(GameType.GameGuide)'],
      ['src/GoodIcon.bundle.ts', ''],
      ['src/chuanyifu.level.ts', ''],
      ['src/map519.level.ts', ''],
      ['src/nannvsuoxiang.level.ts', ''],
      // It has a record, but no button in the list.
      ['src/laoshijiafang.level.ts', ''],
      ['src/example.level.ts', ''],
    ]),
  );
  // A page holds six levels, so `levels2` means a place from 6 to 11 in the order: floor(6 / 6) +
  // 1 = 2.
  expect(Object.fromEntries(homes)).toEqual({
    'src/LinJiaDaYuan.screen.ts': MAIN,
    'src/MyRoom.screen.ts': 'MainPrefab',
    'src/XinYuanDan.screen.ts': 'MainPrefab',
    'src/GoodIcon.bundle.ts': 'GoodIcon',
    'src/chuanyifu.level.ts': 'levels1',
    'src/map519.level.ts': 'levels1',
    'src/nannvsuoxiang.level.ts': 'levels2',
  });
  // GameGuide and GuideEnd name only each other, and a `.play.ts` file doesn't count as naming a
  // screen. The names keep the order of the map.
  expect(leftOut).toEqual(['GameGuide', 'GuideEnd', 'laoshijiafang', 'example']);
});

it('tells newer syntax from ES2017 that looks like it', () => {
  const newer = [
    'a?.b',
    'a ?? b',
    'a ||= b',
    'a = { ...b }',
    'const { a, ...b } = c',
    'class A { b = 1 }',
    'class A { #b() {} }',
    'try {} catch {}',
    'async function* a() {}',
    'a = /(?<!b)c/',
    'RegExp(`\\\\p{L}`, `u`)',
    'a = 1_000',
    'a = 1n',
  ];
  // The filter keeps the samples that went unnoticed, so a failure lists them.
  expect(newer.filter((code) => !newerSyntaxIn(`function f() { ${code} }`))).toEqual([]);
  // Here `?.5` is a conditional with a number, and spread counts as newer only in objects.
  expect(
    newerSyntaxIn('async function f() { g(a?.5:1, "??", [...b], (await c) ** 2) }'),
  ).toBeUndefined();
});

it('refuses packages that are too large or too many', () => {
  const excesses = (mainMB: number, count: number, eachMB: number) => {
    const parts = Array.from({ length: count }, (_, n) => [`${n}`, eachMB * 2 ** 20] as const);
    return excessesOf(new Map([[MAIN, mainMB * 2 ** 20], ...parts])).join();
  };
  // Within both limits: 2 + 90 × 0.19 = 19.1 MB, in exactly 90 subpackages.
  expect(excesses(2, 90, 0.19)).toBe('');
  // The message gives the limit, not the 91 that were found.
  expect(excesses(2, 91, 0.1)).toMatch(/90 subpackages/);
  expect(excesses(2, 90, 0.21)).toMatch(/20 MB/);
  expect(excesses(3.1, 1, 1)).toMatch(/main package/);
});
