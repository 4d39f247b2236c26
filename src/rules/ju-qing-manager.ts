import { User } from '../core/save/user';
import { finishCurJuQing } from './chain/chain';
import { ChatManager } from './story/chat-manager';
import { getPersonJsonByIndexStr, unLockNewJuQing } from './story/story-index';

/** The current story index: which conversation is due, if any. */
export const JuQingManager = {
  getCurJuQingUnLockIndex: User.getCurJuQingUnLockIndex,
  setCurJuQingUnLockIndex: User.setCurJuQingUnLockIndex,
  unLockNewJuQing,
  finishCurJuQing,

  getPersonJsonByIndexStr,
  getPersonJsonByJsonName: (jsonName: string) => ChatManager.getConfigByJsonName(jsonName) ?? null,
};
