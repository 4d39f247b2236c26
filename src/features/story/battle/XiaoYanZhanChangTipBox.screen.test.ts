import { afterEach, expect, it, vi } from 'vitest';
import { Headless } from '../../../../tests/player/headless';
import { Player } from '../../../../tests/player/player';
import '../../../app/bundles';
import { GameType } from '../../../core/base/game-type';
import { User } from '../../../core/save/user';
import { openCanvas } from '../../../core/screens/canvas';
import { PrefabManage } from '../../../core/screens/prefab-manage';
import { bundles, stage } from '../../../engine';

afterEach(() => {
  stage.clear();
  vi.restoreAllMocks();
});

it('gives the yuanbao back when the battlefield does not load', async () => {
  const player = new Player(new Headless());
  vi.spyOn(console, 'error').mockImplementation(() => {});
  openCanvas();
  bundles.remove('XiaoYanZhanChang');
  bundles.provide('XiaoYanZhanChang', () => Promise.reject(new Error('offline')));
  User.setYuanBao(200_000);
  PrefabManage.open(GameType.XiaoYanZhanChangTipBox, {}, (briefing) => briefing.initView(0));
  await player.see('攻城将消耗20万元宝');
  await player.tap('进入战斗');
  await player.see('加载失败');
  expect(User.getYuanBao()).toBe(200_000);
});
