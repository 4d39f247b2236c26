import { CHAT_PERSONS } from './persons';
import { SCREENPLAY } from './screenplay';
import type { Line } from './screenplay/cast';
import type { ChatMsg, ChatPerson } from './types';

function speakerOf(line: Line, chat: ChatPerson): string {
  if (line.who === 'me') return 'me';
  return chat.qunLiaoType === 'group' ? `${chat.type}_${line.who}` : 'other';
}

/** The scripts that a chat lists, one after the other, as numbered and linked lines. */
function fileOf(chat: ChatPerson): ChatMsg[] {
  const faceToFace = chat.type === 'DH';
  const file: ChatMsg[] = [];
  for (const { index, lines, next } of SCREENPLAY) {
    if (!chat.eventIndexStr?.includes(index)) continue;
    lines.forEach((line, position) => {
      const id = file.length;
      const isFinish = position === lines.length - 1;
      const message: ChatMsg = {
        indexStr: index,
        id,
        speaker: speakerOf(line, chat),
        contentDesc: line.text,
        isFinish,
      };
      if (!faceToFace) message.contentType = line.kind;
      if (!isFinish) message.next = faceToFace ? id + 1 : [id + 1];
      else if (next) message.unLockJuQingIndex = next;
      if (line.mood) message.mood = line.mood;
      file.push(message);
    });
  }
  return file;
}

/** The lines of each chat by its `jsonName`. Who only speaks in the group has no entry. */
export const CHAT_FILES: Readonly<Record<string, readonly ChatMsg[]>> = Object.fromEntries(
  CHAT_PERSONS.filter((chat) => chat.eventIndexStr).map((chat) => [chat.jsonName, fileOf(chat)]),
);
