/*
 * Runs the lists of steps in the wiring against real rules and checks the resulting save data.
 * Setup loads the rules before a test begins; `open` then installs a save and adds the main scene,
 * which runs the opening steps, and `tick` plays seconds synchronously. The save data, the stage
 * and the event bus are shared state, so a test must call `open` before it hires, sets or ticks
 * anything.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { layer } from '../core/base/layers';
import { wires } from '../core/base/wires';
import { EventMgr, kpd_Event } from '../core/events';
import { GateStage, GuideStage, gameData, User } from '../core/save';
import { GameType, openCanvas, PrefabManage } from '../core/screens';
import { bundles, Node, stage } from '../engine';
import * as rules from '../rules';
import { Good } from '../rules/good';
import { preparedSave } from '../rules/saves';
import { MainTaskIdEnum, type TaskName } from '../rules/story/task-ids';
import { MainScene } from './main-scene';
import './wiring';

// What the rules do with the time, in their order, without any screen.

const { BagManager, Recruits, ZhaoMuGameType } = rules;
let scene: MainScene;

beforeEach(async () => {
  stage.clear();
  // `whenRulesCome` looks for the rules in this bundle's tables. Having them loaded beforehand
  // lets steps run at once instead of queueing until the end of a frame.
  bundles.provide('resources', async () => ({ tables: rules }));
  bundles.load('resources', () => {});
  await bundles.settled();
  stage.step(0);
});

/**
 * The save has to be in place before the scene is added, because the opening steps read and repair
 * it.
 */
function open(save?: object): void {
  User.initiUser_custom(save);
  scene = openCanvas().add(MainScene);
}

/**
 * One tick is a second for the countdowns but five minutes on the game's clock, so 288 ticks make
 * a day of 1440 minutes.
 */
function tick(seconds: number): void {
  for (let n = 0; n < seconds; n++) wires.secondPassed(scene);
}

it('fills the piles of the businesses that are bought, for a whole day', () => {
  open(preparedSave('LeaseSewer'));
  Recruits.hire(ZhaoMuGameType.XiaShuiDao, 0);
  tick(288);
  // `toEqual` also proves that the recruit hired above earns nothing for 下水道, which has no entry
  // yet.
  expect(User.getAllGameShouYi()).toEqual({ 美食街: 0, 快递: 288 * 800, 顾氏水产: 288 * 160 });

  open(preparedSave('FindDragonTally'));
  Recruits.hire('ChaChang', 0);
  tick(288);
  expect(User.getAllGameShouYi()).toMatchObject({
    美食街: 288 * (74_152 + 16_684 + 18_538 + 20_391 + 22_245),
    下水道: 288 * 1600,
    茶场: 288 * 2 * 2,
  });
  expect(rules.FengWeiManager.oneHotelAddPartMoney(8)).toBe(288 * 2207);
});

it('takes the income before the countdowns, and after the renovations', () => {
  open(preparedSave('RenovateTavern'));
  rules.FengWeiManager.open(0);
  tick(60);
  expect(rules.FengWeiManager.allKeptMoney()).toBe(134);

  Recruits.hire(ZhaoMuGameType.KuaiDi, 0);
  // The 60 ticks above have already filled this pile, so it is emptied to count from the hiring
  // on.
  User.setShouYiMoneyCount('快递', 0);
  tick(3602);
  // The recruit doubles the 800 for 3601 ticks, and the last tick pays it once. Counting down
  // before earning would cost one doubled tick.
  expect(User.getShouYiMoneyCount('快递')).toBe((3601 * 2 + 1) * 800);
});

it('smelts while there is time, and pays a full load for the last ton', () => {
  open({ autoHeChangLeftTime: 3, bagGoodsList: [{ goodId: Good.GoldOre, goodNum: 5 }] });
  for (const page of [0, 1, 2]) Recruits.hire('YeLianChang', page);
  const ran = vi.fn();
  EventMgr.onEvent_custom(kpd_Event.autoAddYuanBao, ran, {});
  tick(5);
  // Five ticks outlast the three seconds of smelting time: the event comes three times, and the
  // time stops at 0 instead of going negative.
  expect(gameData).toMatchObject({ yuanBao: 40, autoHeChangYuanbao: 40, autoHeChangLeftTime: 0 });
  expect([BagManager.getBagList(), ran.mock.calls.length]).toEqual([[], 3]);
});

it('moves the prices for the new day, before a display adds its own', () => {
  open({ ...preparedSave('BuyOutLinGroup'), day: 3, timeHour: 23, timeMin: 55 });
  User.setTomorrowStockData({ changeDay: 4, changeStock: [{ id: 0, rate: '12.3' }] });
  EventMgr.onEvent_custom(kpd_Event.addDay, () => User.setDay(User.getDay() + 1), {});
  tick(1);
  // The tick passes midnight into day 4, for which the change was set: 1000 raised by 12.3 % is
  // 1123. Had the event come first, its listener would have made it day 5 before the prices were
  // refreshed.
  expect(rules.Shares.price('林氏集团')).toBe(1123);
  expect(gameData).toMatchObject({ day: 5, curSaveStockDay: 4, curSaveFangChanDay: 4 });
});

// The columns are whether the player is back, the seconds left after five ticks, and the number of
// popups. Starting from 2, the count stays at 0 or starts over from a day's 86,400 seconds.
it.each([
  [false, 0, 1],
  [true, 86_398, 0],
])("ends the comeback's time (is back: %s)", (isChongFanHaoMen, seconds, popups) => {
  open({ ChongFanHaoMenTimes: 2, isChongFanHaoMen });
  // The stub records the request without building a screen.
  const shown = vi.spyOn(PrefabManage, 'open').mockReturnValue();
  layer('prefabLayer')?.addChild(new Node('home'));
  tick(5);
  expect(User.getChongFanHaoMenTimes()).toBe(seconds);
  expect(shown.mock.calls.map(([type]) => type)).toEqual(Array(popups).fill(GameType.CFHMFailNode));
  shown.mockRestore();
});

const villageHead = (indexStr: string, isFinish: boolean) => ({
  chatRecordData: { XG_CunZhang: [{ indexStr, isFinish }] },
});
/**
 * The start is the day that the repair test opens with, and the end lies 10,000 days later.
 */
const task = (name: TaskName) => ({
  curUnLockMainTaskInfo: { Id: MainTaskIdEnum[name], StartDay: 9, EndDay: 10_009 },
});

// Each row pairs fields of an old save with what they must be after opening; fields that a row
// leaves out are not checked.
it.each([
  [{ canInterGameList: [10, 7, 10] }, { canInterGameList: [10, 7] }],
  [
    { userHeTong: { buyDaYuan: true } },
    { ...task('ReturnToMansion'), userHeTong: { buyDaYuan: false } },
  ],
  [
    { guWanShiChangIndex: GateStage.OldEnd },
    { ...task('LearnIdentity'), guWanShiChangIndex: GateStage.OldEnd },
  ],
  [villageHead('XG_6', true), { ...task('EarnGrainMoney'), isFinishTask540: true }],
  [villageHead('XG_6', false), { curTaskIndex: 0, isFinishTask540: false }],
  [
    {
      isFinishTask546: true,
      chatRecordData: { XG_ChuLi: [{ indexStr: 'XG_13', isFinish: true }] },
    },
    {
      isFinishTask546: false,
      curJuQingUnLockIndex: 'XG_13',
      chatRecordData: { XG_ChuLi: [{ isFinish: false }] },
    },
  ],
  [{ isFinishTask556: true }, { isFinishTask556: false, curJuQingUnLockIndex: 'XG_QL11' }],
])('repairs the old save %j', (old, repaired) => {
  open({ firstStepIndex: GuideStage.Done, day: 9, ...old });
  expect(gameData).toMatchObject(repaired);
});

// Opening runs the repair on a prepared save for each task in the table, and the current task must
// come out unchanged.
it('finds nothing to repair in a save of this version', () => {
  for (const { TaskId } of rules.TaskManager.taskTable) {
    open(preparedSave(TaskId));
    expect(User.getCurUnLockMainTaskInfo().Id).toBe(TaskId);
  }
});
