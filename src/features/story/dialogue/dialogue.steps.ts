/*
 * Steps that bring a play test through an open dialogue, by a tap for each line or by the skip
 * button.
 */
import type { Player } from '../../../../tests/player';
import { conversation, pendingIndex } from '../script.steps';

/** Reads the dialogue that opens by itself, line by line. */
export async function readDialogue(player: Player): Promise<void> {
  const index = await pendingIndex(player);
  for (const line of conversation(index).lines) {
    // Waits for the whole line, since the box ignores taps until it is typed.
    await player.see(line.contentDesc);
    await player.moment(`${index} ${line.isFinish ? 'end' : 'line'}`);
    await player.tap('对话框');
  }
}

export async function skipDialogue(player: Player): Promise<void> {
  await player.see('跳过剧情');
  await player.tap('跳过剧情');
}
