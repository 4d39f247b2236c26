import type { Player } from '../../../../tests/player';
import { JADES } from '../../../rules/good';
import { goToPlace } from '../../places/shared/map/map.steps';
import { drawUntilHeld } from '../shared/draw-game.steps';

/** For task ForgeMap: each go with the rake brings a jade that is missing. It ends in the town. */
export async function rakeJades(player: Player): Promise<void> {
  await goToPlace(player, 'taofen');
  for (const jade of JADES) await drawUntilHeld(player, '五连掏', jade, 1);
  await player.tap('exitRoom');
}
