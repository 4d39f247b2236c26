/*
 * Plays one chest of the tomb on a headless screen, once with the reward popup loading and once
 * without it. Both tests begin with the screen open and the third chest already tapped, so the box
 * popup is waiting for its button.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Headless } from '../../../../tests/player/headless';
import { Player } from '../../../../tests/player/player';
import '../../../app/bundles';
import { User } from '../../../core/save';
import { GameType, openCanvas, PrefabManage } from '../../../core/screens';
import { bundles, stage } from '../../../engine';
import { takeAward } from '../shared/draw-game.steps';

const player = new Player(new Headless());

// The user record has to be ready before the screen opens, since the vault takes the chests' open
// flags from it while it is built.
beforeEach(async () => {
  openCanvas();
  User.initiUser_custom();
  PrefabManage.open(GameType.QinWangLing);
  await player.tap('node_2');
});

afterEach(() => {
  stage.clear();
  vi.restoreAllMocks();
});

// One of four goes is spent, hence 3.
it('opens the chest and the reward at once, and leaves the way out afterwards', async () => {
  await player.tap('btnFree');
  await player.see('恭喜获得', 0.2);
  expect([User.getQingQangLingFreeNum(), await player.isSeen('node_2/kai')]).toEqual([3, true]);
  await takeAward(player);
  await player.tap('exitRoom');
  expect(await player.exists('QinWangLing')).toBe(false);
});

it('puts the good into the bag when the reward popup does not load', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  // Stubbed only now, after the tomb and its box popup are up, so that the failure hits the
  // reward.
  vi.spyOn(bundles, 'load').mockImplementation((_, answer) => answer(new Error('offline')));
  await player.tap('btnFree');
  await player.see('加载失败');
  await player.wait(0.1);
  // The good is in the bag and nothing remains owed.
  expect([User.getBagGoodsList().length, User.getDues()]).toEqual([1, {}]);
  await player.tap('exitRoom');
});
