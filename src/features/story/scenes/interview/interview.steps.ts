import type { Player } from '../../../../../tests/player';

/** Picks the first answer bubble or the second, turn by turn. */
export async function answer(player: Player, ...bubbles: (1 | 2)[]): Promise<void> {
  for (const bubble of bubbles) {
    await player.until(() => player.isSeen(`dialog${bubble}`), 8);
    await player.wait(0.4);
    await player.tap(`dialog${bubble}`);
  }
}

/** Task HireAssistant, from the first home, up to the popup that tells of the theft. */
export async function hireAssistant(player: Player): Promise<void> {
  await player.tap('startBtnTask522');
  await answer(player, 1, 1, 1, 1, 1, 1, 1);
  await player.see('林家奸细', 10);
}
