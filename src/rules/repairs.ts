import { ENTERTYPE, ZaVuDurizo } from '../core/reports/za-vu-durizo';
import { GateStage, User } from '../core/save';
import { ChatManager } from './story/chat-manager';
import { getPersonJsonByIndexStr, unLockNewJuQing } from './story/story-index';
import { MainTaskIdEnum } from './story/task-ids';
import { startMainTask } from './story/tasks';

// Earlier versions of the game ended at these points of the story, and left a mark in the save.
// A save with such a mark is repaired, so that the story can go on.

/** Runs whenever the main scene opens. Where several apply, the latest in the story wins. */
export function repairOldSave(): void {
  User.setCanInterGameListArray([...new Set(User.getCanInterGameList())]);

  if (User.getUserHeTong().buyDaYuan) {
    User.setUserHeTong({ ...User.getUserHeTong(), buyDaYuan: false });
    resetTask(MainTaskIdEnum.ReturnToMansion);
  }
  if (User.getGuWanShiChangIndex() === GateStage.OldEnd) resetTask(MainTaskIdEnum.LearnIdentity);
  if (isRead('XG_CunZhang', 'XG_6') && !User.getIsFinishTask540()) {
    User.setIsFinishTask540(true);
    resetTask(MainTaskIdEnum.EarnGrainMoney);
  }
  if (User.getIsFinishTask546()) {
    resetStory('XG_13');
    User.setIsFinishTask546(false);
  }
  if (User.getIsFinishTask556()) {
    resetStory('XG_QL11');
    User.setIsFinishTask556(false);
  }
}

function isRead(chat: string, index: string): boolean {
  const entries = ChatManager.getChatRecordDataByJson(chat);
  return !!entries?.find(({ indexStr }) => indexStr === index)?.isFinish;
}

function resetTask(id: MainTaskIdEnum): void {
  startMainTask(id);
  ZaVuDurizo.EnterReport(ENTERTYPE.XUANGUAN, `老玩家重置任务${id}`);
}

function resetStory(index: string): void {
  const chat = getPersonJsonByIndexStr(index);
  // A conversation that the messenger holds as read could never end.
  if (chat) ChatManager.setChatRecordData(chat.jsonName, index, false);
  unLockNewJuQing(index);
}
