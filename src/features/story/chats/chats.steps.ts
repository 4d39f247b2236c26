import type { Player } from '../../../../tests/player';
import type { ChatMsg } from '../../../rules/story/texts/types';
import { readDialogue } from '../dialogue/dialogue.steps';
import { conversation, pendingIndex } from '../script.steps';

/** The names of the buttons that open the two messengers on the screen that is shown. */
export interface Phones {
  WX: string;
  XG: string;
}

/** Reads the conversation that is due to its end, in whichever channel, and returns to the place. */
export async function readPending(
  player: Player,
  phones: Phones = { WX: '手机', XG: '信鸽' },
): Promise<void> {
  const index = await pendingIndex(player);
  const { chat, lines } = conversation(index);
  if (chat.type === 'DH') return readDialogue(player);
  await player.tap(phones[chat.type]);
  await openChat(player, chat.jsonName);
  await exchange(player, lines);
  await player.see('轻点屏幕返回');
  await player.moment(`${index} end`);
  await player.tap('selectBottomNode');
  await player.tap('ChatList/exitNode');
}

/** From the messenger's list. */
export async function openChat(player: Player, jsonName: string): Promise<void> {
  await player.loaded();
  await player.tap(`ChatList/${jsonName}`);
  await player.loaded();
}

/** Waits for the partner's lines, sends the player's, and pays his transfers. */
export async function exchange(player: Player, lines: readonly ChatMsg[]): Promise<void> {
  for (const { speaker, contentDesc, contentType, id } of lines) {
    // A script's first line is there without being sent.
    const isAnswer = speaker === 'me' && id !== lines[0]?.id;
    await player.see(contentDesc);
    if (isAnswer) await player.tap('answerItem');
    if (isAnswer && contentType === 'zhuanZhang') await player.tap('okBtn');
  }
}
