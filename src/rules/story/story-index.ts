import { LogUtils } from '../../core/base/log-utils';
import { EventMgr, kpd_Event } from '../../core/events';
import { User } from '../../core/save';
import { ChatManager } from './chat-manager';
import { CHAT_PERSONS } from './texts/persons';
import type { ChatMsg, ChatPerson } from './texts/types';

/** The chat in which a story index is played. */
export function getPersonJsonByIndexStr(index: string): ChatPerson | null {
  return CHAT_PERSONS.find(({ eventIndexStr }) => eventIndexStr?.includes(index)) ?? null;
}

/** All lines of that chat, those of its other scripts too. */
export function getJuQingJsonByIndexStr(index: string): readonly ChatMsg[] | null {
  return ChatManager.getPersonConfig(getPersonJsonByIndexStr(index)?.jsonName ?? '') ?? null;
}

/** The lines of one conversation. The last is its finishing line. */
export function scriptOf(index: string): ChatMsg[] {
  return getJuQingJsonByIndexStr(index)?.filter(({ indexStr }) => indexStr === index) ?? [];
}

/** Makes a conversation due, or none. Unless quiet, the screens redraw their hints. */
export function unLockNewJuQing(index = '', isQuiet = false): void {
  const person = getPersonJsonByIndexStr(index);
  if (person) ChatManager.setSingleChatStatus(person.type, person.jsonName, index, false);
  else if (index) LogUtils.error_custom(`No chat lists the story index "${index}"`);
  User.setCurJuQingUnLockIndex(index);
  if (!isQuiet) EventMgr.emitEvent_custom(kpd_Event.RefreshJuQingDuiHua);
}
