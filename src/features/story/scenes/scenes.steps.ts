import type { Player } from '../../../../tests/player';
import { goToMap } from '../../places/shared/map/map.steps';

/** Walks to the ancient quarter, and opens the scene of the current task by its sign. */
export async function openSceneOf(player: Player, task: number): Promise<void> {
  await goToMap(player, 'GuChangJing');
  await player.tap(`startBtnTask${task}`);
  await player.loaded();
}

/** Taps each spot, and hears its line out. */
export async function tapSpots(player: Player, ...spots: string[]): Promise<void> {
  for (const spot of spots) {
    await player.tap(spot);
    await player.wait(2);
  }
}
