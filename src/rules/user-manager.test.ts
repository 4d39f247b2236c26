import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { GameType } from '../core/base/game-type';
import { kpd_Event } from '../core/events/event-enum';
import { EventMgr } from '../core/events/event-mgr';
import { services } from '../core/save/services';
import { User } from '../core/save/user';
import { stage } from '../engine';
import { sounds } from '../engine/sound';
import { UserManager } from './user-manager';

const tasks = {
  finishCurMainTask: vi.fn(),
  checkIsFinish563: vi.fn(),
  checkIsTaskFail: vi.fn(),
  getTaskIndex: vi.fn(),
};

beforeEach(() => {
  stage.clear();
  User.initiUser_custom();
  services.TaskManager = tasks;
});
afterEach(() => {
  delete services.TaskManager;
  vi.resetAllMocks();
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
  EventMgr.onEvent_custom(kpd_Event.updateMoney, bar);
  const play = vi.spyOn(sounds, 'playEffect');
  UserManager[operation](amount);
  expect(UserManager.getCurMoney()).toBe(money);
  expect(bar.mock.calls).toEqual([[change]]);
  expect(play).toHaveBeenCalledTimes(isHeard ? 1 : 0);
  play.mockRestore();
});

it.each([
  [535, 15000, 5000, [535]],
  [534, 15000, 5000, []],
  [535, 15000, 4999, []],
  [540, 199999, 1, [540]],
])('task %d with %d yuanbao and %d more', (Id, before, amount, finished) => {
  User.setCurUnLockMainTaskInfo({ Id });
  User.setYuanBao(before);
  UserManager.addYuanBao(amount);
  expect(tasks.finishCurMainTask.mock.calls.flat()).toEqual(finished);
  expect(User.getIsFinishTask540()).toBe(finished.includes(540));
});

it('tells the task that waits for it about a new IQ', () => {
  UserManager.addUserIQ(90);
  expect(tasks.checkIsFinish563).toHaveBeenCalledWith(140);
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
