import type { GameType } from '../../base/game-type';
import { EventMgr, kpd_Event } from '../../events';
import { askForSave } from '../plain-accessors';
import type { MainTaskInfo } from '../shapes';
import { gameData } from '../user-game-data';

/** Appends what the list doesn't hold yet. */
export function addOnce<T>(list: T[], value: T): void {
  if (!list.includes(value)) list.push(value);
}

export const storyAccessors = {
  setCurUnLockMainTaskInfo(task: Partial<MainTaskInfo>, save = true): void {
    gameData.curUnLockMainTaskInfo = task;
    const last = gameData.recodeMainTaskInfo;
    if (task.Id !== 0) gameData.recodeMainTaskInfo = task;
    // After a cloud restore between two tasks there is no last one to mark.
    else if (last.Id) last.IsFinish = task.IsFinish;
    if (save) askForSave();
  },

  initChatRecordData(): void {},

  /** Notes a step of a chat as reached, finished or not. */
  setChatRecordData(chat: string, indexStr: string, isFinish: boolean, save = true): void {
    gameData.chatRecordData[chat] ??= [];
    const steps = gameData.chatRecordData[chat];
    const known = steps.find((step) => step.indexStr === indexStr);
    if (known) known.isFinish = isFinish;
    else steps.push({ indexStr, isFinish });
    if (save) askForSave();
  },

  /** Whether the step of the chat was reached. */
  checkIsIncludeIndexStr(chat: string, indexStr: string): boolean {
    return !!gameData.chatRecordData[chat]?.some((step) => step.indexStr === indexStr);
  },

  setNianHuoExistIdTab(goodId: number, save = true): void {
    addOnce(gameData.nianHuoExistIdTab, goodId);
    if (save) askForSave();
  },

  /** Opens a place. */
  setCanInterGameList(gameType: GameType, save = true): void {
    addOnce(gameData.canInterGameList, gameType);
    if (save) askForSave();
  },

  /** Marks a building on the maps as new. */
  addUnLockGameNameTab(cityNodeName: string): void {
    addOnce(gameData.unLockGameNameTab, cityNodeName);
    askForSave();
    EventMgr.emitEvent_custom(kpd_Event.RefreshUnLockGame);
  },

  subUnLockGameNameTab(cityNodeName: string): void {
    const index = gameData.unLockGameNameTab.indexOf(cityNodeName);
    if (index >= 0) gameData.unLockGameNameTab.splice(index, 1);
    askForSave();
    EventMgr.emitEvent_custom(kpd_Event.RefreshUnLockGame);
  },
};
