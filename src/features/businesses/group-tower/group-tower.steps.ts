import type { Player } from '../../../../tests/player';
import { goToPlace } from '../../places/shared/map/map.steps';

/** From a home or a map: goes up to the office and picks up the papers. */
export async function goToDesk(player: Player): Promise<void> {
  await goToPlace(player, 'rk_jiTuanDaLou');
  await player.wait(0.5);
  await player.tap('纸张');
  await player.wait(0.4);
}

/** Signs the proposal on the desk, and waits for the news. */
export async function signContract(player: Player): Promise<void> {
  await player.tap('签 署');
  await player.see('商 界 快 报', 5);
  await player.wait(0.4);
}
