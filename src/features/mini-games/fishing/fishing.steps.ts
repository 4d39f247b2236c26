import type { Player } from '../../../../tests/player';
import { Good } from '../../../rules/good';
import { goToPlace } from '../../places/shared/map/map.steps';
import { drawUntilHeld } from '../shared/draw-game.steps';

/** The good that ends each task of the river. */
const CATCHES = { 525: Good.DragonPendant, 542: Good.TigerTally, 567: Good.RoyalSeal } as const;

/** Tasks 525, 542 and 567: one cast with the lures ends each. It ends on the bank. */
export async function fishFor(player: Player, task: keyof typeof CATCHES): Promise<void> {
  await goToPlace(player, 'diaoyu');
  await drawUntilHeld(player, '五连竿', CATCHES[task], 1);
}
