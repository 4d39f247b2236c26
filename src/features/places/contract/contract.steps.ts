import type { Player } from '../../../../tests/player';
import { goToPlace } from '../shared/map/map.steps';

/** Buys a business: "diaoyu", "kuaidi", "taofen" or "rk_jiuLou". It ends on the map. */
export async function leasePlace(player: Player, building: string): Promise<void> {
  await goToPlace(player, building);
  await player.see('乙方：顾嘉');
  await player.tap('blueBtn');
  await player.until(async () => !(await player.exists('DHeTong')));
}
