// What a player does within the second of a rummage: a browser under load is too slow for it.
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Headless } from '../../../../tests/player/headless';
import { Player } from '../../../../tests/player/player';
import '../../../app/bundles';
import { AppPlatform } from '../../../core/platform/app-platform';
import { User } from '../../../core/save';
import { GameType, openCanvas, PrefabManage } from '../../../core/screens';
import { stage } from '../../../engine';
import { takeAward } from '../shared/draw-game.steps';

const player = new Player(new Headless());

beforeEach(async () => {
  openCanvas();
  User.initiUser_custom();
  PrefabManage.open(GameType.FanLaji);
  await player.tap('翻一翻');
});

afterEach(() => {
  stage.clear();
  vi.restoreAllMocks();
});

it('takes no second rummage and offers no video while one is under way', async () => {
  const video = vi.spyOn(AppPlatform, 'playVideo_custom');
  await player.tap('翻一翻');
  await player.tap('翻个够');
  await takeAward(player);
  await player.wait(2);
  expect(video).not.toHaveBeenCalled();
  expect(await player.sees('恭喜获得')).toBe(false);
});

it('gives nothing to a player who leaves before the reward', async () => {
  await player.tap('exitRoom');
  await player.wait(2);
  expect(await player.sees('恭喜获得')).toBe(false);
});
