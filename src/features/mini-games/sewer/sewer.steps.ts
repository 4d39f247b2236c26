import type { Player } from '../../../../tests/player';
import { goToPlace } from '../../places/shared/map/map.steps';
import { drawUntilHeld } from '../shared/draw-game.steps';

export const JADES = [1714, 1715, 1716];

/** For task 532: each go with the rake brings a jade that is missing. It ends in the town. */
export async function rakeJades(player: Player): Promise<void> {
  await goToPlace(player, 'taofen');
  for (const jade of JADES) await drawUntilHeld(player, '五连掏', jade, 1);
  await player.tap('exitRoom');
}
