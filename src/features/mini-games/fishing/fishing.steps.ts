import type { Player } from '../../../../tests/player';
import type { Good } from '../../../rules/good';
import { goToPlace } from '../../places/shared/map/map.steps';
import { drawUntilHeld } from '../shared/draw-game.steps';

/** One cast with the lures brings a task's good, which ends the task. It ends on the bank. */
export async function fishFor(player: Player, good: Good): Promise<void> {
  await goToPlace(player, 'diaoyu');
  await drawUntilHeld(player, '五连竿', good, 1);
}
