import type { Player } from '../../../tests/player';
import { GuideStage } from '../../core/save';
import { CHAT_FILES } from '../../rules/story/texts/chats';
import { CHAT_PERSONS } from '../../rules/story/texts/persons';
import type { ChatMsg, ChatPerson } from '../../rules/story/texts/types';

/** The index of the conversation that is due; empty if none is. */
export async function pendingIndex(player: Player): Promise<string> {
  return (await player.save()).curJuQingUnLockIndex as string;
}

/** Where a conversation is played, and its lines. */
export function conversation(index: string): { chat: ChatPerson; lines: ChatMsg[] } {
  const chat = CHAT_PERSONS.find(({ eventIndexStr }) => eventIndexStr?.includes(index));
  if (!chat) throw new Error(`There is no conversation "${index}"`);
  const lines = CHAT_FILES[chat.jsonName]?.filter(({ indexStr }) => indexStr === index) ?? [];
  return { chat, lines };
}

/** The fields of a save at home, in which that conversation is due. */
export function saveAt(index: string): Record<string, unknown> {
  const { jsonName } = conversation(index).chat;
  const chatRecordData = { [jsonName]: [{ indexStr: index, isFinish: false }] };
  return { firstStepIndex: GuideStage.Cleaning, curJuQingUnLockIndex: index, chatRecordData };
}
