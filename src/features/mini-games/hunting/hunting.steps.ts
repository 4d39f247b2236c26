import type { Player } from '../../../../tests/player';
import { Good } from '../../../rules/good';
import { goToPlace } from '../../places/shared/map/map.steps';
import { drawUntilHeld } from '../shared/draw-game.steps';

/** For task HuntChicken: shoots the chicken with the lent crossbow. It ends in the town. */
export async function huntChicken(player: Player): Promise<void> {
  await goToPlace(player, 'shoulie');
  await drawUntilHeld(player, 'btn_start', Good.Chicken);
  await player.tap('exitRoom');
}

/** Task FindDragonTally: five shots bring the dragon tally. It ends on the hunting ground. */
export async function huntTally(player: Player): Promise<void> {
  await goToPlace(player, 'shoulie');
  await drawUntilHeld(player, '五连发', Good.DragonTally);
}
