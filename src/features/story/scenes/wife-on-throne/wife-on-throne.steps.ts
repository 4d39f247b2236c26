/*
 * Opens the scene, taps its three spots in order and, once the warning shows, gives the answer,
 * which is withdrawal by default.
 */
import type { Player } from '../../../../../tests/player';
import { openSceneOf, tapSpots } from '../scenes.steps';

/** Task FaceWife. */
export async function faceWife(player: Player, answer = '暂时撤退'): Promise<void> {
  await openSceneOf(player, 'FaceWife');
  await tapSpots(player, 'linShanLian', 'muLanNvJiangTouchArea', 'nanZhuBingQi');
  await player.see('不宜作战');
  await player.tap(answer);
}
