import type { Player } from '../../../../../tests/player';
import { ready } from '../../shared/level.steps';
import { fromTray } from '../shared/tray.steps';

/** Waits until the song asks for each food, and puts it on its stool. */
export async function prompt(player: Player, ...foods: string[]): Promise<void> {
  for (const food of foods) {
    await player.until(() => player.isSeen(`${food}位`), 15, `the stool for ${food}`);
    await fromTray(player, food);
  }
}

/** Plays up to the last food; its line and the success screen follow. */
export async function promptTheSong(player: Player): Promise<void> {
  await ready(player);
  await prompt(player, '酒', '芋头', '鱿鱼', '鲤鱼', '鲶鱼', '猪肚', '白鲶鱼', '面');
  await prompt(player, '茄子', '白薯', '空心菜', '辣椒');
}
