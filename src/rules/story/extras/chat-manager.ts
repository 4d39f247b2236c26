import { GameType } from '../../../core/screens';
import { openConversation } from '../channels';
import { ChatManager as manager } from '../chat-manager';
import { CHAT_PERSONS } from '../texts/persons';

/** The chats, with the members that the game doesn't need. */
export const ChatManager = Object.assign(manager, {
  getNameByJson: (jsonName: string): string | undefined =>
    manager.getConfigByJsonName(jsonName)?.chatPersonName,

  getJsonByName: (name: string): string | undefined =>
    CHAT_PERSONS.find(({ chatPersonName }) => chatPersonName === name)?.jsonName,

  isHaveNewMessage: () => false,
  getChatPerson(): void {},

  /** Makes a script available in a chat, and plays it at once. */
  eventOpenChatContent(channel: string, jsonName: string, index: string): void {
    manager.setSingleChatStatus(channel, jsonName, index, false);
    openConversation(GameType.ChatDialog, jsonName, index);
  },

  /** Makes the scripts available that are due by that day: "DAY_12" from day 12 on. */
  refreshChatConfigByTimeLine(day: number): void {
    for (const { type, jsonName, dayIndexStr = [] } of CHAT_PERSONS) {
      const due = dayIndexStr.filter((index) => day >= Number(index.slice('DAY_'.length)));
      for (const index of due) manager.setSingleChatStatus(type, jsonName, index, false);
    }
  },
});
