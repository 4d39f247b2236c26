/*
 * Plays the story through the rule managers, without any screen, and checks that the chain, the
 * task table, the chats, the places and the dealer agree. `play` is the motor: at each step it
 * ends the conversation that is due or, if there is none, meets the goal of the running task. All
 * progress lies in the shared `User` record, so each test begins by resetting it. A test either
 * looks at the state before every step or stops at a chosen index and examines what one ending
 * does.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { EventMgr, kpd_Event } from '../../core/events';
import { GateStage, HomeStage, User, WifeStage } from '../../core/save';
import { GameType } from '../../core/screens';
import { stage } from '../../engine';
import {
  CHAT_PERSONS,
  ChatManager,
  DEALER_AREAS,
  InterfaceManager,
  JuQingManager,
  TaskManager,
  UserManager,
} from '..';
import { TASK_OF_PLACE } from '../places';
import { MainTaskIdEnum } from '../story/task-ids';
import { lastTaskOrdinal, storyPlace } from './chain';
import { CHAIN } from './chain-table';

beforeEach(() => {
  stage.clear();
  User.initiUser_custom();
});

const index = JuQingManager.getCurJuQingUnLockIndex;
const task = () => TaskManager.currentTask()?.TaskId;

function endConversation(): void {
  // The last line of the script names the index that follows; if it names none, `next` is
  // undefined.
  JuQingManager.finishCurJuQing(index(), JuQingManager.scriptOf(index()).pop()?.unLockJuQingIndex);
}

/** Does what the screens do when the player has met the goal of the current task. */
function meetGoal(): void {
  // Kept from before the goal is met, because the calls below change the current task and the
  // later comparisons mean the old one.
  const id = task();
  // This task is not finished here but followed directly by the next one, whereas BuyBirthTools is
  // finished first and then followed.
  if (id === MainTaskIdEnum.BuyDisguise) TaskManager.startMainTask(MainTaskIdEnum.DisguiseHero);
  else if (id === MainTaskIdEnum.RaiseIQ) UserManager.addUserIQ(90);
  else TaskManager.finishCurMainTask(id);
  if (id === MainTaskIdEnum.BuyBirthTools) TaskManager.startMainTask(MainTaskIdEnum.DeliverBaby);
  if (id === MainTaskIdEnum.FindRoyalSeal) User.setIsFinishTask567(true);
}

/** Plays until that conversation is due, or to the end. `look` is called before each step. */
function play(until?: string, look = () => {}): void {
  // A conversation goes before a task if both are current, as at DH_5, where the talk finishes the
  // task. The limit of 200 steps keeps a story that is stuck from looping forever.
  for (let step = 0; step < 200 && (index() || task()) && index() !== until; step++) {
    look();
    if (index()) endConversation();
    else meetGoal();
  }
}

it('leads once through all conversations and all tasks, in order', () => {
  const indexes: string[] = [];
  const tasks: number[] = [];
  EventMgr.onEvent_custom(
    kpd_Event.updateMainTask,
    ({ taskInfo }) => {
      if (taskInfo.Id) tasks.push(taskInfo.Id);
    },
    {},
  );
  // One step ends one conversation, so each index is noted once. During a task the index is empty
  // and is skipped.
  play(undefined, () => index() && indexes.push(index()));

  expect(indexes, 'what becomes due, against the rows of CHAIN').toEqual(Object.keys(CHAIN));
  // Compared as sets: no chat may hold a conversation that the story misses, and the story may
  // need none that no chat has.
  expect(new Set(indexes)).toEqual(
    new Set(CHAT_PERSONS.flatMap((chat) => chat.eventIndexStr ?? [])),
  );
  expect(tasks).toEqual(TaskManager.taskTable.map(({ TaskId }) => TaskId));
  // The first conversation is due from the start: its bubble records it.
  expect(Object.values(ChatManager.getAllChatRecordData()).flat()).toHaveLength(indexes.length - 1);
  // What the last row with each effect leaves behind: tree 16 comes from XG_29, and SonSwapped
  // from WX_27 has replaced BabyGone from WX_7.
  expect(JSON.parse(User.getSaveData_custom())).toMatchObject({
    curJuQingUnLockIndex: '',
    curUnLockMainTaskInfo: { Id: 0, IsFinish: true },
    treeUnlockIndex: 16,
    sanXianGuiDongRateIndex: 6,
    guWanShiChangIndex: GateStage.Identity,
    daoyeIndex: 1,
    roomGoodStatus: HomeStage.SonSwapped,
    newRoomStatus: WifeStage.Ill,
    jinBiYuanBaoShowStatus: 1,
  });
});

it('opens each place when its locked tip has counted down, and sends the dealer through all areas', () => {
  const areas = new Set<string>();
  play(undefined, () => {
    for (const place of Object.keys(TASK_OF_PLACE).map(Number)) {
      const isDue = UserManager.getDisTaskNumByGameType(place) <= 0;
      expect(InterfaceManager.getHaveKaiye(place), GameType[place]).toBe(isDue);
    }
    for (const { gameType } of InterfaceManager.getDaoyeList()) areas.add(gameType);
  });
  // A set keeps the order of insertion, so the areas must also turn up first in the order of
  // `DEALER_AREAS`.
  expect([...areas]).toEqual(DEALER_AREAS);
});

it('can tell at every point which task began last, as a cloud copy needs it', () => {
  play(undefined, () =>
    expect(lastTaskOrdinal(storyPlace()), index()).toBe(User.getCurTaskIndex()),
  );
  expect(lastTaskOrdinal(storyPlace())).toBe(TaskManager.taskTable.length);
});

it('starts the first task when the first conversation ends, and finishes none before', () => {
  User.setDay(3);
  // The task has not begun, so finishing it must change neither the task record nor the index.
  TaskManager.finishCurMainTask(MainTaskIdEnum.CleanRoom);
  expect([TaskManager.getCurUnLockMainTaskInfo(), index()]).toEqual([{}, 'DH_1']);

  endConversation();
  expect(TaskManager.getCurUnLockMainTaskInfo()).toEqual({
    Id: MainTaskIdEnum.CleanRoom,
    StartDay: 3,
    EndDay: 10003,
    IsFinish: false,
  });
  expect([index(), User.getCanInterGameList(), User.getUnLockGameNameTab()]).toEqual([
    '',
    [10],
    ['lajitong'],
  ]);
});

it.each([
  ['DH_5', MainTaskIdEnum.MeetDealer, 'WX_6', 1],
  ['DH_12', MainTaskIdEnum.MeetNewDealer, 'WX_23', 2],
])('lets %s finish task %d', (dialogue, id, next, refreshes) => {
  play(dialogue);
  expect(task()).toBe(id);
  const refreshed = vi.fn();
  EventMgr.onEvent_custom(kpd_Event.RefreshJuQingDuiHua, refreshed, {});
  endConversation();
  // `finishCurJuQing` sends one refresh itself; the end of DH_12 is expected to bring a second.
  expect([index(), task(), refreshed.mock.calls.length]).toEqual([next, undefined, refreshes]);
});

it('does not hold up a player who has the IQ before the task asks for it', () => {
  play('XG_QL13');
  UserManager.addUserIQ(90);
  // The task that asks for the IQ is met as it starts, so the one after it must be under way at
  // once.
  endConversation();
  expect(task()).toBe(MainTaskIdEnum.FindQinManual);
  expect(User.getCurTaskIndex()).toBe(TaskManager.currentTask()?.subtitle);
});

it('ends only the conversation that is current', () => {
  endConversation();
  meetGoal();
  // DH_1 has ended already. Without the comparison with the current index its row would run again
  // and start the first task anew.
  JuQingManager.finishCurJuQing('DH_1');
  expect([index(), task()]).toEqual(['WX_1', undefined]);
});
