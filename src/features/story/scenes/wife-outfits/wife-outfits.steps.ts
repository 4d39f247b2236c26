/*
 * Answers the quiz by tapping its buttons; dressWife gives the three right answers and confirms
 * the win.
 */
import type { Player } from '../../../../../tests/player';

export async function choose(player: Player, ...buttons: ('btnLeft' | 'btnRight')[]) {
  for (const button of buttons) {
    // The three opening lines hold for 3.5 seconds each, 10.5 in all, which fits the limit of 12.
    await player.until(() => player.isSeen(`buttons/${button}`), 12);
    await player.wait(0.5);
    await player.tap(`buttons/${button}`);
  }
}

/** Task DressWife, from the first home. */
export async function dressWife(player: Player): Promise<void> {
  await player.tap('startBtnTask515');
  await choose(player, 'btnRight', 'btnLeft', 'btnLeft');
  await player.see('老婆心情不错');
  await player.tap('确认');
}
