import { EventMgr, kpd_Event } from '../../core/events';
import { type ChatRecordEntry, User } from '../../core/save';
import { CHAT_FILES } from './texts/chats';
import { CHAT_PERSONS } from './texts/persons';
import type { ChatMsg, ChatPerson } from './texts/types';

/** Lookups in the chats, and the record of the scripts that the player has reached in each. */
export const ChatManager = {
  getConfigByJsonName: (jsonName: string): ChatPerson | undefined =>
    CHAT_PERSONS.find((person) => person.jsonName === jsonName),

  /** All lines of a chat; nothing for those who only speak in the group. */
  getPersonConfig: (jsonName: string): readonly ChatMsg[] | undefined => CHAT_FILES[jsonName],

  getChatMsgByIndex: (lines: readonly ChatMsg[], id: number | string): ChatMsg | null =>
    lines.find((line) => line.id === Number(id)) ?? null,

  /** Whether the story index is played in that channel. */
  isChatTypeIncludeEventIndex: (channel: string, index: string): boolean =>
    CHAT_PERSONS.some(
      ({ type, eventIndexStr }) => type === channel && eventIndexStr?.includes(index),
    ),

  /** Makes a script available in a chat, unless the chat has it already. */
  setSingleChatStatus(channel: string, jsonName: string, index: string, isFinish: boolean): void {
    if (!ChatManager.isChatTypeIncludeEventIndex(channel, index)) return;
    if (User.checkIsIncludeIndexStr(jsonName, index)) return;
    User.setChatRecordData(jsonName, index, isFinish);
    EventMgr.emitEvent_custom(kpd_Event.Event_HasNewMsg, true);
  },

  setChatRecordData: User.setChatRecordData,
  getAllChatRecordData: User.getAllChatRecordData,

  /** In the order in which the scripts became available; nothing for a chat without any. */
  getChatRecordDataByJson: (jsonName: string): ChatRecordEntry[] | undefined =>
    User.getAllChatRecordData()[jsonName],
};
