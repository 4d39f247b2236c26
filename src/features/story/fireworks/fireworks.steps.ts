import type { Player } from '../../../../tests/player';
import { goToPlace } from '../../places/shared/map/map.steps';

/** Task LightFireworks, from home or the town. It ends in the town, when the last spark has gone out. */
export async function lightFireworks(player: Player): Promise<void> {
  await goToPlace(player, '好运烟花');
  await player.wait(8);
  await player.until(async () => !(await player.exists('yanHuaNode')));
}
