// What a player does within the second in which a chest opens: a browser under load is too slow for it.
import { afterEach, expect, it } from 'vitest';
import { Headless } from '../../../../tests/player/headless';
import { Player } from '../../../../tests/player/player';
import '../../../app/bundles';
import { GameType } from '../../../core/base/game-type';
import { User } from '../../../core/save/user';
import { openCanvas } from '../../../core/screens/canvas';
import { PrefabManage } from '../../../core/screens/prefab-manage';
import { stage } from '../../../engine';
import { takeAward } from '../shared/draw-game.steps';

afterEach(() => stage.clear());

it('bars the exit from the offer until the good of the chest is taken', async () => {
  const player = new Player(new Headless());
  openCanvas();
  User.initiUser_custom();
  PrefabManage.open(GameType.QinWangLing);
  await player.tap('node_2');
  await expect(player.tap('exitRoom')).rejects.toThrow('curtain');
  await player.tap('btnFree');
  expect([User.getQingQangLingFreeNum(), User.getQingWangLingBaoXiangStatus(6)[2]]).toEqual([
    3,
    true,
  ]);
  await expect(player.tap('exitRoom')).rejects.toThrow('opening');
  await takeAward(player);
  await player.wait(0.1);
  await player.tap('exitRoom');
  expect(await player.exists('QinWangLing')).toBe(false);
});
