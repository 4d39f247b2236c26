import { expect } from 'vitest';
import { GuideStage, HomeStage, type UserGameData } from '../../src/core/save';
import { preparedSave } from '../../src/rules/saves/prepared-save';
import type { TaskName } from '../../src/rules/story/task-ids';
import type { Player } from '../player';

/** What only the story changes: not the time, not chance, and not how a player earns his living. */
const STORY_FIELDS = [
  'curTaskIndex',
  'curJuQingUnLockIndex',
  'firstStepIndex',
  'treeUnlockIndex',
  'roomGoodStatus',
  'newRoomStatus',
  'daoyeIndex',
  'guWanShiChangIndex',
  'sanXianGuiDongRateIndex',
  'jinBiYuanBaoShowStatus',
  'xiaoYanZhanChangStatus',
  'isChongFanHaoMen',
  'isFinishTask540',
  'nianHuoExistIdTab',
  'userHeTong',
] as const satisfies (keyof UserGameData)[];

/** What the place on the screen changes as soon as it sees the task. */
const AT_FIRST_SIGHT: Partial<Record<TaskName, Partial<UserGameData>>> = {
  BuyBirthTools: { roomGoodStatus: HomeStage.InLabour },
  AttackWall: { firstStepIndex: GuideStage.Done },
};

function storyOf(save: UserGameData) {
  const chats = Object.values(save.chatRecordData).flat();
  return {
    ...Object.fromEntries(STORY_FIELDS.map((field) => [field, save[field]])),
    chats: chats.map(({ indexStr, isFinish }) => `${indexStr} ${isFinish}`),
  };
}

const goodsOf = ({ bagGoodsList }: UserGameData) => bagGoodsList.map(({ goodId }) => goodId);

/** At the start of a task, the player has all that its prepared save says. He may own more. */
export async function expectPrepared(player: Player, task: TaskName): Promise<void> {
  const played = (await player.save()) as UserGameData;
  const prepared = { ...preparedSave(task), ...AT_FIRST_SIGHT[task] };
  expect(storyOf(played)).toEqual(storyOf(prepared));
  expect(played.canInterGameList).toEqual(expect.arrayContaining(prepared.canInterGameList));
  expect(goodsOf(played)).toEqual(expect.arrayContaining(goodsOf(prepared)));
}
