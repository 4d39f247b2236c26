import type { Player } from '../../../../../tests/player';
import { openSceneOf, tapSpots } from '../scenes.steps';

/** Task 566. */
export async function faceWife(player: Player, answer = '暂时撤退'): Promise<void> {
  await openSceneOf(player, 566);
  await tapSpots(player, 'linShanLian', 'muLanNvJiangTouchArea', 'nanZhuBingQi');
  await player.see('不宜作战');
  await player.tap(answer);
}
