import type { Player } from '../../../../../tests/player';
import { openSceneOf, tapSpots } from '../scenes.steps';

/** Task 560. */
export async function exchangeForSon(player: Player): Promise<void> {
  await openSceneOf(player, 560);
  await tapSpots(player, 'guWeiLian', 'shouTouchArea', 'wangHouLian');
  await player.see('需要陪伴');
  await player.tap('确定');
}
