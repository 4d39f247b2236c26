/*
 * Checks how main tasks start, finish and hand over to the story, along with the steps within a
 * task and the record of chat scripts. The tests call the managers, and the User save that these
 * write to is shared by all tests and set up anew before each one.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { EventMgr, kpd_Event } from '../../core/events';
import { User } from '../../core/save';
import { PrefabManage } from '../../core/screens';
import { stage } from '../../engine';
import { BagManager, ChatManager, Good, JuQingManager, TaskManager } from '..';
import { MainTaskIdEnum } from './task-ids';

beforeEach(() => {
  stage.clear();
  User.initiUser_custom();
});
afterEach(() => vi.restoreAllMocks());

it('announces a task before it is stored', () => {
  TaskManager.startMainTask(MainTaskIdEnum.CleanRoom);
  const heard: unknown[] = [];
  EventMgr.onEvent_custom(
    kpd_Event.updateMainTask,
    ({ taskInfo }) => {
      heard.push(taskInfo.Id, TaskManager.currentTask()?.TaskId);
    },
    {},
  );
  TaskManager.startMainTask(MainTaskIdEnum.RepairWindow);
  // The listener reads the save during the event, so it still finds CleanRoom there.
  expect(heard).toEqual([MainTaskIdEnum.RepairWindow, MainTaskIdEnum.CleanRoom]);
});

it('finishes a task only once', () => {
  TaskManager.startMainTask(MainTaskIdEnum.CleanRoom);
  TaskManager.finishCurMainTask(MainTaskIdEnum.CleanRoom);
  // The story has moved on by now; a second finish that got through would set the index named in
  // the task's row again.
  JuQingManager.unLockNewJuQing('WX_2');
  TaskManager.finishCurMainTask(MainTaskIdEnum.CleanRoom);
  expect(User.getCurJuQingUnLockIndex()).toBe('WX_2');
});

it('ends a search by the drawn lines alone, and only while it is current', () => {
  const draw = (...goods: number[]) =>
    TaskManager.finishTaskByFind(goods.map((goodId) => ({ goodId })));
  for (const [task, good] of [
    [MainTaskIdEnum.FindPhoenixPendant, Good.PhoenixPendant],
    [MainTaskIdEnum.FindDragonPendant, Good.DragonPendant],
    [MainTaskIdEnum.FindDragonTally, Good.DragonTally],
    [MainTaskIdEnum.FindTigerTally, Good.TigerTally],
    [MainTaskIdEnum.FindBirdTally, Good.BirdTally],
    [MainTaskIdEnum.FindTortoiseTally, Good.TortoiseTally],
    [MainTaskIdEnum.FindQilinTally, Good.QilinTally],
    [MainTaskIdEnum.FindChuManual, Good.ChuManual],
    [MainTaskIdEnum.FindQinManual, Good.QinManual],
    [MainTaskIdEnum.FindRoyalSeal, Good.RoyalSeal],
  ] as const) {
    TaskManager.startMainTask(task);
    BagManager.addBagList({ goodId: good, goodNum: 1 });
    // The good is already in the bag, and the draw brings only the ids next to it; neither may end
    // the task.
    draw(1101, good - 1, good + 1);
    expect([task, TaskManager.isCurrentTask(task)]).toEqual([task, true]);
    // Holds in each round only because FindRoyalSeal, whose find sets the flag, comes last in the
    // list.
    expect(User.getIsFinishTask567()).toBe(false);
    draw(1101, good);
    expect([task, TaskManager.currentTask()]).toEqual([task, null]);
  }
  expect(User.getIsFinishTask567()).toBe(true);

  // The chicken is brought home.
  TaskManager.startMainTask(MainTaskIdEnum.HuntChicken);
  // The row of this task names the chicken as needGoodId and has no findGoodId, so the draw
  // matches nothing.
  draw(Good.Chicken);
  expect(TaskManager.isCurrentTask(MainTaskIdEnum.HuntChicken)).toBe(true);
});

it.each([
  [{ isLock: true, levelNum: 1, zhuangxiuTime: 0 }, false],
  [{ isLock: false, levelNum: 1, zhuangxiuTime: 5 }, false],
  [{ isLock: false, levelNum: 1, zhuangxiuTime: 0 }, true],
  [{ isLock: false, levelNum: 4, zhuangxiuTime: 0 }, true],
])('weighs the banquet hall %o for its task', (hall, isDone) => {
  // Only the last hall counts. The first is open and renovated throughout, so a check of the wrong
  // one would end the task in the first two rows too.
  User.setFengWeiHotelList([{ isLock: false, levelNum: 1, zhuangxiuTime: 0 }, hall] as never);
  TaskManager.startMainTask(MainTaskIdEnum.RenovateTavern);
  TaskManager.checkIsMainTask520Finish();
  expect(TaskManager.isCurrentTask(MainTaskIdEnum.RenovateTavern)).toBe(!isDone);
});

it('warns on the last day of a task, and lets it go on', () => {
  const tip = vi.spyOn(PrefabManage, 'showTextTips').mockReturnValue();
  TaskManager.startMainTask(MainTaskIdEnum.CleanRoom);
  // The end day is the start day plus 10000 and must match exactly, so one of these three days
  // warns for a start on day 0, 1 or 2.
  for (const day of [10000, 10001, 10002]) TaskManager.checkIsTaskFail(day);
  expect([tip.mock.calls.length, TaskManager.isCurrentTask(MainTaskIdEnum.CleanRoom)]).toEqual([
    1,
    true,
  ]);
});

it('goes on with the story when a step of a task reaches its target', () => {
  TaskManager.setCurUnLockSubTaskInfo({ Id: 1, curProgressNum: 0, targetProgressNum: 3 });
  TaskManager.addCurSubTaskProgress(2, 1, 'WX_1');
  // Progress for another step's id is ignored; counted here, 2 + 5 would pass the target of 3.
  TaskManager.addCurSubTaskProgress(5, 2, 'WX_1');
  expect(User.getCurJuQingUnLockIndex()).toBe('DH_1');
  TaskManager.addCurSubTaskProgress(1, 1, 'WX_1');
  expect([User.getCurJuQingUnLockIndex(), User.getCurUnLockSubTaskInfo().Id]).toEqual(['WX_1', 0]);
});

it('records a script once, in a chat of its own channel', () => {
  const news = vi.fn();
  EventMgr.onEvent_custom(kpd_Event.Event_HasNewMsg, news, {});
  JuQingManager.unLockNewJuQing('WX_1');
  ChatManager.setChatRecordData('WX_LinXie', 'WX_1', true);
  // WX_1 is in the record already, so this neither resets isFinish nor sends news again. The call
  // after it is refused because no DH chat lists WX_2.
  JuQingManager.unLockNewJuQing('WX_1');
  ChatManager.setSingleChatStatus('DH', 'DH_LinShan', 'WX_2', false);
  expect(ChatManager.getAllChatRecordData()).toEqual({
    WX_LinXie: [{ indexStr: 'WX_1', isFinish: true }],
  });
  expect(news).toHaveBeenCalledOnce();
});

it('reports a story index that no chat lists, and stores it all the same', () => {
  const error = vi.spyOn(console, 'error').mockReturnValue();
  JuQingManager.unLockNewJuQing('XG_10');
  expect([User.getCurJuQingUnLockIndex(), error.mock.calls.length]).toEqual(['XG_10', 1]);
});
