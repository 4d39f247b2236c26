/*
 * Solves the scene and confirms its result.
 */
import type { Player } from '../../../../../tests/player';
import { openSceneOf, tapSpots } from '../scenes.steps';

/** Task ExposeGeneral. */
export async function exposeGeneral(player: Player): Promise<void> {
  await openSceneOf(player, 'ExposeGeneral');
  // The envelope must come before the letter, which its tap brings up.
  await tapSpots(player, 'xinTouchArea', '信件', 'lianTouchArea', 'shouTouchArea');
  await player.see('林邪勃然大怒');
  await player.tap('确认');
}
