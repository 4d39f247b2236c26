import type { Player } from '../../../../../tests/player';

/** Taps the buttons, each as soon as it is offered. */
export async function pick(player: Player, ...buttons: string[]) {
  for (const button of buttons) {
    await player.until(() => player.isSeen('ChooseLayer/plate'), 12, 'a choice');
    await player.tap(button);
  }
}

export const dressConsort = (player: Player) => pick(player, '右边', '左边', '穿');

/** The way out of the last choice. */
export async function liftRobe(player: Player) {
  await player.see('直接就寝', 6);
  await player.swipe('脱衣服', 0, 90);
}

export async function pleaseConsort(player: Player) {
  await dressConsort(player);
  await liftRobe(player);
}
