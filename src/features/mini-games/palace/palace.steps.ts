import type { Player } from '../../../../tests/player';
import { goToPlace } from '../../places/shared/map/map.steps';
import { goUntilTaskEnds, takeAward } from '../shared/draw-game.steps';

/** The free turn, or else one for a video. */
export async function turnTablet(player: Player): Promise<void> {
  await player.tap('翻牌子');
  await takeAward(player);
  await player.wait(1.5);
}

/** Turns tablets until the tally comes, with the first video at the latest. It ends on the map. */
export async function findTortoiseTally(player: Player): Promise<void> {
  await goToPlace(player, 'rk_jiaLiGong');
  await goUntilTaskEnds(player, 2, () => turnTablet(player));
  await player.tap('exitRoom');
}
