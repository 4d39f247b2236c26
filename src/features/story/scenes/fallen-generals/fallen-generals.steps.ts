/*
 * Plays the fallen generals' task from opening its scene to closing the result, with the spots
 * tapped in whatever order the caller gives.
 */
import type { Player } from '../../../../../tests/player';
import { openSceneOf, tapSpots } from '../scenes.steps';

export const SPOTS = [
  'xianYingLianTouchArea',
  'junQiTouchArea',
  'hongYuLianTouchArea',
  'nanZhuLianTouchArea',
];

/** Task BringFallenHome. */
export async function bringFallenHome(player: Player, spots = SPOTS): Promise<void> {
  await openSceneOf(player, 'BringFallenHome');
  await tapSpots(player, ...spots);
  await player.see('两位将军的遗体');
  await player.tap('厚葬');
}
