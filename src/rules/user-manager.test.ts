import { beforeEach, expect, it, vi } from 'vitest';
import { EventMgr, kpd_Event } from '../core/events';
import { User } from '../core/save';
import { GameType } from '../core/screens';
import { stage } from '../engine';
import { sounds } from '../engine/sound';
import { MainTaskIdEnum } from './story/task-ids';
import { UserManager } from './user-manager';

beforeEach(() => {
  stage.clear();
  User.initiUser_custom();
});

it.each([
  ['addMoney', 100, 300, 100, true],
  ['addMoney', -500, -300, -500, false],
  ['addMoney', 0, 200, 0, false],
  ['addMoney', Number.NaN, 200, Number.NaN, false],
  ['addMoney2', 100, 300, 0, false],
  ['addMoneyPercent', 0.005, 201, 1, true],
  ['subMoney', 500, 0, -500, false],
  ['subMoneyChanye', 50, 150, 0, false],
] as const)('%s of %d to 200 gold', (operation, amount, money, change, isHeard) => {
  User.setMoney(200);
  const bar = vi.fn();
  EventMgr.onEvent_custom(kpd_Event.updateMoney, bar, {});
  const play = vi.spyOn(sounds, 'playEffect');
  UserManager[operation](amount);
  expect(UserManager.getCurMoney()).toBe(money);
  expect(bar.mock.calls).toEqual([[change]]);
  expect(play).toHaveBeenCalledTimes(isHeard ? 1 : 0);
  play.mockRestore();
});

it('raises no debt by a payment', () => {
  User.setMoney(-300);
  UserManager.subMoney(500);
  expect(UserManager.getCurMoney()).toBe(-300);
});

it.each([
  [MainTaskIdEnum.SmeltYuanbao, 15000, 5000, 'WX_30'],
  [MainTaskIdEnum.FindTrueMap, 15000, 5000, 'DH_1'],
  [MainTaskIdEnum.SmeltYuanbao, 15000, 4999, 'DH_1'],
  [MainTaskIdEnum.SmeltYuanbao, 15000, Number.NaN, 'DH_1'],
  [MainTaskIdEnum.EarnGrainMoney, 199999, 1, 'XG_QL2'],
])('task %d with %d yuanbao and %d more', (Id, before, amount, storyIndex) => {
  User.setCurUnLockMainTaskInfo({ Id });
  User.setYuanBao(before);
  UserManager.addYuanBao(amount);
  expect(User.getCurJuQingUnLockIndex()).toBe(storyIndex);
  expect(User.getIsFinishTask540()).toBe(Id === MainTaskIdEnum.EarnGrainMoney);
});

it('finishes the task that waits for an IQ of 140', () => {
  User.setCurUnLockMainTaskInfo({ Id: MainTaskIdEnum.RaiseIQ });
  UserManager.addUserIQ(89);
  expect(User.getCurUnLockMainTaskInfo().Id).toBe(MainTaskIdEnum.RaiseIQ);
  UserManager.addUserIQ(1);
  expect(User.getCurUnLockMainTaskInfo().Id).toBe(MainTaskIdEnum.FindQinManual);
});

it.each([
  [undefined, 54, 1, 0, 1],
  [0, 54, 1, 0, 1],
  [52, 54, 2, 55, 4],
  [52, 50, 1, 53, 2],
  [52, 55, 4, 58, 5],
  [52, 87, 9, 88, 10],
  [52, 88, 10, 0, 10],
  [52, 100, 10, 0, 10],
  [90, 100, 10, 0, 10],
  [52, 101, 10, 0, 10],
  [90, 101, 6, 105, 7],
])('multiplies the income: base %s, IQ %d', (base, iq, times, nextIQ, nextTimes) => {
  User.setUserIQ(iq);
  if (base !== undefined) User.setJieSuoBaseIQ('JiuGuan', base);
  expect(UserManager.getShouYiTimes('JiuGuan')).toEqual({ times, nextIQ, nextTimes });
});

it('opens a place once and marks its building', () => {
  UserManager.setCanInterGameList(GameType.DiTanMaiHuo);
  UserManager.setCanInterGameList(GameType.DiTanMaiHuo);
  UserManager.setCanInterGameList(GameType.BingHu, false);
  expect(UserManager.getCanInterGameList()).toEqual([GameType.DiTanMaiHuo, GameType.BingHu]);
  expect(User.getUnLockGameNameTab()).toEqual(['ditan']);
});

it('counts the tasks until a place opens', () => {
  User.setCurTaskIndex(25);
  expect(UserManager.getDisTaskNumByGameType(GameType.YeLianChang)).toBe(4);
  expect(UserManager.getDisTaskNumByGameType(GameType.GetAward)).toBe(-25);
});
