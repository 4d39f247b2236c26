/*
 * Gathers the functions of the story, which live in several modules, under one object for callers
 * outside. Nearly all entries are plain references.
 */
import { User } from '../core/save';
import { finishCurJuQing, taskStartedBy } from './chain/chain';
import { openJuQingOrChat } from './story/channels';
import { ChatManager } from './story/chat-manager';
import {
  getJuQingJsonByIndexStr,
  getPersonJsonByIndexStr,
  scriptOf,
  unLockNewJuQing,
} from './story/story-index';

/** The current story index: which conversation is due, if any. */
export const JuQingManager = {
  getCurJuQingUnLockIndex: User.getCurJuQingUnLockIndex,
  setCurJuQingUnLockIndex: User.setCurJuQingUnLockIndex,
  unLockNewJuQing,
  finishCurJuQing,
  openJuQingOrChat,

  scriptOf,
  taskStartedBy,
  getJuQingJsonByIndexStr,
  getPersonJsonByIndexStr,
  // Turns a missing conversation into null, where `ChatManager` may give undefined.
  getPersonJsonByJsonName: (jsonName: string) => ChatManager.getConfigByJsonName(jsonName) ?? null,
};
