import type { Player } from '../../../../tests/player';
import { goToPlace } from '../../places/shared/map/map.steps';
import { takeAward } from '../shared/draw-game.steps';

/** Task RepairWindow, from home or the town: finds the board in the junkyard, and goes home with it. */
export async function fetchBoard(player: Player): Promise<void> {
  await goToPlace(player, 'lajitong');
  await player.tap('翻一翻');
  await takeAward(player);
  await player.see('重要提示');
  await player.wait(0.5);
  await player.tap('立即回家');
  await player.loaded();
}
