import type { Player } from '../../../../tests/player';
import { MainTaskIdEnum, type TaskName } from '../../../rules/story/task-ids';
import { goToMap } from '../../places/shared/map/map.steps';

/** Walks to the ancient quarter, and opens the scene of the current task by its sign. */
export async function openSceneOf(player: Player, task: TaskName): Promise<void> {
  await goToMap(player, 'GuChangJing');
  await player.tap(`startBtnTask${MainTaskIdEnum[task]}`);
  await player.loaded();
}

/** Taps each spot, and hears its line out. */
export async function tapSpots(player: Player, ...spots: string[]): Promise<void> {
  for (const spot of spots) {
    await player.tap(spot);
    await player.wait(2);
  }
}
