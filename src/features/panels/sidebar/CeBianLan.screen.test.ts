import { afterEach, beforeEach, expect, it } from 'vitest';
import { Headless } from '../../../../tests/player/headless';
import { Player } from '../../../../tests/player/player';
import '../../../app/bundles';
import { Common5 } from '../../../core/common5';
import { EventMgr, kpd_Event } from '../../../core/events';
import { User } from '../../../core/save';
import { GameType, openCanvas, PrefabManage } from '../../../core/screens';
import { bundles, stage } from '../../../engine';

const player = new Player(new Headless());
const CHOICES = ['进入侧边栏', '领取奖励', '今日已领'];

beforeEach(async () => {
  openCanvas();
  bundles.load('CommonRes', () => {});
  await player.loaded();
  User.initiUser_custom();
});
afterEach(() => {
  stage.clear();
  Common5.isCeBianLanEnter = false;
});

async function open() {
  PrefabManage.loadPrefabByType(GameType.CeBianLan);
  await player.wait(0.3);
  return shown();
}

const shown = async () => (await player.texts()).filter((text) => CHOICES.includes(text));

it('pays once a day for coming through the side bar', async () => {
  expect(await open()).toEqual(['进入侧边栏']);
  Common5.isCeBianLanEnter = true;
  EventMgr.emitEvent_custom(kpd_Event.CheckIsEnterFromCeBianLan);
  expect(await shown()).toEqual(['领取奖励']);
  await player.tap('领取奖励', 1);
  await player.see('成功获得30000金币！');
  expect(User.getMoney()).toBe(30000);

  Common5.isCeBianLanEnter = true;
  expect(await open()).toEqual(['今日已领']);
});
