import { askForSave, type ChatRecordEntry } from '../core/save';
import { finishCurJuQing } from './chain/chain';
import { ChatManager } from './story/chat-manager';
import { CHAT_PERSONS } from './story/texts/persons';
import type { ChatChannel, ChatMsg, ChatPerson } from './story/texts/types';
import { wallet } from './wallet';

/** What the messenger's list shows of a chat. */
export interface ChatSummary {
  person: ChatPerson;
  /** The first line that is unread, or else the last that was read. */
  preview: ChatMsg | undefined;
  isUnread: boolean;
}

const PURSES = {
  yuanBao: { held: wallet.getCurYuanBao, take: wallet.subYuanBao },
  money: { held: wallet.getCurMoney, take: wallet.subMoney },
};

const entriesOf = (chat: string): ChatRecordEntry[] =>
  ChatManager.getChatRecordDataByJson(chat) ?? [];

const entryOf = (chat: string, index: string | undefined): ChatRecordEntry | undefined =>
  entriesOf(chat).find(({ indexStr }) => indexStr === index);

const linesOf = (chat: string, entry: { indexStr: string } | undefined): ChatMsg[] =>
  ChatManager.getPersonConfig(chat)?.filter(({ indexStr }) => indexStr === entry?.indexStr) ?? [];

const pendingIn = (chat: string): ChatRecordEntry | undefined =>
  entriesOf(chat).find((entry) => !entry.isFinish && linesOf(chat, entry).length > 0);

const lastIn = (chat: string): ChatRecordEntry | undefined => entriesOf(chat).slice(-1)[0];

/** What the messengers and the diary read and write. A chat is called by its `jsonName`. */
export const Messenger = {
  /** The chats of a channel in which anything has been written. */
  chatsOf: (channel: ChatChannel): ChatSummary[] =>
    CHAT_PERSONS.filter(
      ({ type, jsonName }) =>
        type === channel && ChatManager.getPersonConfig(jsonName) && lastIn(jsonName),
    ).map((person) => {
      const chat = person.jsonName;
      const [unread] = linesOf(chat, pendingIn(chat));
      return { person, preview: unread ?? linesOf(chat, lastIn(chat)).pop(), isUnread: !!unread };
    }),

  /** The first line of the script with that index, unless it has been read; or else of the oldest unread. */
  firstUnread(chat: string, indexStr?: string): ChatMsg | undefined {
    if (!indexStr) return linesOf(chat, pendingIn(chat))[0];
    if (entryOf(chat, indexStr)?.isFinish) return undefined;
    return linesOf(chat, { indexStr })[0] ?? ChatManager.getPersonConfig(chat)?.[0];
  },

  /** The lines of all scripts that have been read to their end. */
  history: (chat: string): ChatMsg[] =>
    entriesOf(chat).flatMap((entry) => (entry.isFinish ? linesOf(chat, entry) : [])),

  /** Pays a transfer, if the player can afford it. */
  pay(chat: string, transfer: ChatMsg, purse: keyof typeof PURSES): boolean {
    const amount = Number(transfer.contentDesc);
    if (amount > PURSES[purse].held()) return false;
    PURSES[purse].take(amount);
    // A script that is left before its end begins anew, and must not charge again.
    const entry = entryOf(chat, transfer.indexStr);
    if (entry) entry.paidUpTo = transfer.id;
    askForSave();
    return true;
  },

  isPaid: (chat: string, transfer: ChatMsg): boolean =>
    transfer.id <= (entryOf(chat, transfer.indexStr)?.paidUpTo ?? -1),

  /** Marks the script of a finishing line as read, tells so, and hands the story on. */
  finish(chat: string, { indexStr, unLockJuQingIndex }: ChatMsg, whenRead?: () => void): void {
    ChatManager.setChatRecordData(chat, indexStr, true);
    whenRead?.();
    finishCurJuQing(indexStr, unLockJuQingIndex);
  },
};
