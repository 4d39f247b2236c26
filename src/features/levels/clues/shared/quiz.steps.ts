import type { Player } from '../../../../../tests/player';

/** Taps these replies, each once it is offered. */
export async function reply(player: Player, ...replies: string[]) {
  for (const words of replies) {
    await player.until(() => player.isSeen(words), 10, `the reply ${words}`);
    await player.tap(words);
  }
}
