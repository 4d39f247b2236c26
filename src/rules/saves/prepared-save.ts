import { FIELDS, type UserGameData } from '../../core/save';
import { screenTable } from '../../core/screens/screen-table';
import { type Actions, CHAIN } from '../chain/chain-table';
import { orderOf } from '../goods/order';
import { MainTaskIdEnum, type TaskName } from '../story/task-ids';
import { type TaskConfig, taskRecord, taskTable } from '../story/task-table';
import { CHAT_PERSONS } from '../story/texts/persons';
import { type Save, TRACES } from './traces';

// Saves at the start of each main task, for developers and tests. They are worked out from the
// tables alone, and leave the running game's record as it is.

/** The fields in which the end of a conversation notes a number. */
const FIELD_OF = {
  tree: 'treeUnlockIndex',
  shellRate: 'sanXianGuiDongRateIndex',
  antiqueBranch: 'guWanShiChangIndex',
  dealerStage: 'daoyeIndex',
  roomLook: 'roomGoodStatus',
  newRoom: 'newRoomStatus',
  currencyBar: 'jinBiYuanBaoShowStatus',
} as const satisfies Record<
  Exclude<keyof Actions, 'start' | 'finish' | 'unlock' | 'dealer'>,
  keyof UserGameData
>;

/** The whole record of a player who has just been given that task. Each task has taken him a day. */
export function preparedSave(task: TaskName | MainTaskIdEnum): UserGameData {
  const taskId = typeof task === 'string' ? MainTaskIdEnum[task] : task;
  const last = taskTable.find(({ TaskId }) => TaskId === taskId);
  if (!last) throw new Error(`There is no main task ${task}`);
  const save = newRecord();
  const unread = Object.keys(CHAIN);
  for (const task of taskTable.slice(0, last.subtitle)) {
    // Some tasks follow each other without a conversation.
    const opening = unread.findIndex((index) => CHAIN[index]?.start === task.TaskId);
    for (const index of unread.splice(0, opening + 1)) read(save, index);
    start(save, task);
    if (task !== last) finish(save, task);
  }
  const [next = ''] = unread;
  if (CHAIN[next]?.finish === taskId) {
    save.curJuQingUnLockIndex = next;
    note(save, next, false);
  }
  return save;
}

function newRecord(): UserGameData {
  const fields = Object.entries(FIELDS).map(([name, field]) => [name, field.initial()]);
  const played: Save = { firstInNew: false, curJuQingUnLockIndex: '' };
  return { ...Object.fromEntries(fields), ...played };
}

function read(save: UserGameData, index: string): void {
  const actions = CHAIN[index] ?? {};
  note(save, index, true);
  for (const kind of Object.keys(FIELD_OF) as (keyof typeof FIELD_OF)[]) {
    Object.assign(save, { [FIELD_OF[kind]]: actions[kind] ?? save[FIELD_OF[kind]] });
  }
  if (actions.dealer) save.daoyeGoodList = orderOf(actions.dealer);
  for (const place of actions.unlock ?? []) {
    save.canInterGameList.push(place);
    const building = screenTable.find(({ gameType }) => gameType === place)?.cityNodeName;
    if (building) save.unLockGameNameTab.push(building);
  }
}

function note({ chatRecordData }: UserGameData, indexStr: string, isFinish: boolean): void {
  const chat = CHAT_PERSONS.find(({ eventIndexStr }) => eventIndexStr?.includes(indexStr));
  if (!chat) return;
  chatRecordData[chat.jsonName] = [
    ...(chatRecordData[chat.jsonName] ?? []),
    // Face-to-face dialogues are never marked as read.
    { indexStr, isFinish: isFinish && chat.type !== 'DH' },
  ];
}

function start(save: UserGameData, { TaskId, subtitle }: TaskConfig): void {
  save.day = subtitle;
  save.curTaskIndex = subtitle;
  save.curUnLockMainTaskInfo = taskRecord(TaskId, save.day);
  save.recodeMainTaskInfo = taskRecord(TaskId, save.day);
  assign(save, TRACES[TaskId]?.needs);
}

function finish(save: UserGameData, { TaskId, needGoodId, taskCaiGouDan = [] }: TaskConfig): void {
  const asked = needGoodId ? [] : taskCaiGouDan;
  const { leaves, signs, gains = asked, uses = [] } = TRACES[TaskId] ?? {};
  // No place is marked as new any more, unless the task's row in `TRACES` says so.
  assign(save, { unLockGameNameTab: [], ...leaves });
  if (signs) save.userHeTong[signs] = true;
  // A good that is asked for is handed in, unless it stays in the bag.
  if (needGoodId && !gains.includes(needGoodId)) save.nianHuoExistIdTab.push(needGoodId);
  save.bagGoodsList = [
    ...save.bagGoodsList.filter(({ goodId }) => !uses.includes(goodId)),
    ...gains.map((goodId) => ({ goodId, goodNum: 1 })),
  ];
}

/** Copies, so that no game changes the table. */
function assign(save: UserGameData, fields: Save = {}): void {
  Object.assign(save, JSON.parse(JSON.stringify(fields)));
}
