/*
 * Checks the saves worked out from the tables against the rules at work. One test plays through
 * the task table in order on the shared `gameData` and compares it with a `preparedSave` at each
 * task. Another holds some saves against fixed values, and the last sends one through the cloud
 * text and back. Two of them change the shared record, so it is set up anew before each test.
 */
import { beforeEach, expect, it } from 'vitest';
import { gameData, User } from '../../core/save';
import { stage } from '../../engine';
import { ChatManager, JuQingManager, Messenger, TaskManager, UserManager } from '..';
import { BIRTH_TOOLS } from '../good';
import { MainTaskIdEnum, type TaskName } from '../story/task-ids';
import { preparedCloudText, preparedSave } from '.';

beforeEach(() => {
  stage.clear();
  User.initiUser_custom();
});

const TASKS = TaskManager.taskTable.map(({ TaskId }) => TaskId);

/** Reads whatever is due, as the screens do, until a task has begun. */
function readOn(): void {
  // The body runs before the check because a task that a conversation ends is still current here;
  // reading that conversation finishes it.
  do {
    const index = User.getCurJuQingUnLockIndex();
    const chat = JuQingManager.getPersonJsonByIndexStr(index);
    const lastLine = JuQingManager.scriptOf(index).pop();
    if (!chat || !lastLine) return;
    ChatManager.setSingleChatStatus(chat.type, chat.jsonName, index, false);
    if (chat.type === 'DH') JuQingManager.finishCurJuQing(index, lastLine.unLockJuQingIndex);
    else Messenger.finish(chat.jsonName, lastLine);
  } while (!TaskManager.currentTask());
}

it('has at each task what the rules have made of the story by then', () => {
  for (const id of TASKS) {
    readOn();
    // These two are started by the screen that ends the task before them.
    if (id === MainTaskIdEnum.DeliverBaby || id === MainTaskIdEnum.DisguiseHero)
      TaskManager.startMainTask(id);
    // Gold, bag and contracts are not compared: they come from `TRACES`, and this play-through
    // does no trading.
    const save = preparedSave(id);
    expect(save.curUnLockMainTaskInfo.Id).toBe(TaskManager.currentTask()?.TaskId);
    for (const field of [
      'curJuQingUnLockIndex',
      'curTaskIndex',
      'chatRecordData',
      'canInterGameList',
      'daoyeGoodList',
      'daoyeIndex',
      'treeUnlockIndex',
      'sanXianGuiDongRateIndex',
      'jinBiYuanBaoShowStatus',
    ] as const) {
      expect(save[field], `${field} at ${id}`).toEqual(gameData[field]);
    }
    // With a conversation still due the task stays open, and the next `readOn` ends it by reading.
    if (id === MainTaskIdEnum.RaiseIQ) UserManager.addUserIQ(90);
    else if (!User.getCurJuQingUnLockIndex()) TaskManager.finishCurMainTask(id);
  }
});

it.each<[TaskName, object]>([
  ['CleanRoom', { firstStepIndex: 1, roomGoodStatus: 0, unLockGameNameTab: ['lajitong'] }],
  ['SellBelongings', { firstStepIndex: 3, roomGoodStatus: 2, unLockGameNameTab: ['ditan'] }],
  ['BuyBirthTools', { firstStepIndex: 4, roomGoodStatus: 3, money: 35_000, bagGoodsList: [] }],
  ['DeliverBaby', { roomGoodStatus: 4, bagGoodsList: BIRTH_TOOLS.map((goodId) => ({ goodId })) }],
  // Conversations and tasks take turns in changing these fields.
  ['FindTrueMap', { roomGoodStatus: 8, guWanShiChangIndex: 0 }],
  ['LearnIdentity', { guWanShiChangIndex: 3 }],
  ['HealWife', { newRoomStatus: 1, guWanShiChangIndex: 5 }],
  [
    'TakeRoyalPalace',
    { roomGoodStatus: 9, newRoomStatus: 2, xiaoYanZhanChangStatus: 5, yuanBao: 25_000_000 },
  ],
])('holds for %s what the tasks before it left', (id, fields) => {
  // Unnamed fields are ignored, even `goodNum` inside the bag's entries, but a list must match in
  // length.
  expect(preparedSave(id)).toMatchObject(fields);
});

it('writes the cloud text of a task without touching the player', () => {
  // Makes the player differ from a fresh record, so that a reset in place of a restore would show.
  UserManager.addMoney(7);
  const before = User.getSaveData_custom();
  const text = preparedCloudText('FindBirdTally');
  expect(User.getSaveData_custom()).toBe(before);

  UserManager.readDataByUrl(text);
  const { userHeTong, chatRecordData, curUnLockMainTaskInfo, curTaskIndex } =
    preparedSave('FindBirdTally');
  expect(gameData).toMatchObject({
    userHeTong,
    chatRecordData,
    curUnLockMainTaskInfo,
    curTaskIndex,
  });
});
