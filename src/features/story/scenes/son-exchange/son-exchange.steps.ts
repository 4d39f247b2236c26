import type { Player } from '../../../../../tests/player';
import { openSceneOf, tapSpots } from '../scenes.steps';

/** Task ExchangeForSon. */
export async function exchangeForSon(player: Player): Promise<void> {
  await openSceneOf(player, 'ExchangeForSon');
  // Taps in another order than the hint gives, which the search has to allow.
  await tapSpots(player, 'guWeiLian', 'shouTouchArea', 'wangHouLian');
  await player.see('需要陪伴');
  await player.tap('确定');
}
