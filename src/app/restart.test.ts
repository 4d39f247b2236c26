/*
 * Checks when a screen that fails to load makes the game restart, and which places it hands over.
 * Before each test three screens are opened and a fourth, BeiBao, is set up to fail, so opening it
 * sets off the restart handler with a mocked reload.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Headless } from '../../tests/player/headless';
import { GameMgr, User } from '../core/save';
import { GameType, openCanvas, PrefabManage, provideScreen, screen } from '../core/screens';
import { bundles, MemoryStore, Node, stage } from '../engine';
import { restartWhereNeeded } from './restart';

const game = new Headless();
const reload = { screens: [], isNeeded: vi.fn(), start: vi.fn(), settle() {} };
const store = new MemoryStore();

beforeEach(async () => {
  openCanvas();
  GameMgr.getInstance_custom().loadGameData(store, 'data');
  reload.isNeeded.mockResolvedValue(true);
  // The reset also drops calls counted in an earlier test, on which the exact call counts below
  // depend.
  reload.start.mockReset().mockReturnValue(true);
  restartWhereNeeded(reload);
  vi.spyOn(console, 'error').mockReturnValue();
  vi.spyOn(console, 'warn').mockReturnValue();
  bundles.provide('MainPrefab', async () => ({}));
  for (const type of [GameType.CityPrefab, GameType.JiShiBen, GameType.XiaoMaibu]) {
    provideScreen(type, async () => ({ default: screen({ build: () => new Node() }) }));
    PrefabManage.open(type);
    await game.play(0.1);
  }
  provideScreen(GameType.BeiBao, () => Promise.reject(new Error('gone')));
});

afterEach(() => {
  stage.clear();
  bundles.whenMissed = () => {};
  vi.restoreAllMocks();
});

it('saves, and starts anew in the places that are open', async () => {
  User.setMoney(777);
  // The check sits inside the mocked start, so it sees the store at that very moment and proves
  // that saving came first.
  reload.start.mockImplementation(() => expect(store.read('data')).toContain('777'));
  PrefabManage.open(GameType.BeiBao);
  await game.play(3);
  // JiShiBen was opened as well but isn't handed over, as it doesn't count among the open places.
  expect(reload.start).toHaveBeenCalledExactlyOnceWith(['CityPrefab', 'XiaoMaibu']);
});

it.each([
  ['the game can not be saved', () => vi.spyOn(store, 'write').mockThrow(new Error('full'))],
  ['that would not help', () => reload.isNeeded.mockResolvedValue(false)],
])('goes on without the screen when %s', async (_, prepare) => {
  prepare();
  User.setMoney(888);
  PrefabManage.open(GameType.BeiBao);
  await game.play(3);
  expect(reload.start).not.toHaveBeenCalled();
});
