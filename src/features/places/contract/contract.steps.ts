import type { Player } from '../../../../tests/player';
import { goToPlace } from '../shared/map/map.steps';

/** Buys a business: "diaoyu", "kuaidi", "taofen", "rk_jiuLou" or "rk_yelianchang". It ends on the map. */
export async function leasePlace(player: Player, building: string): Promise<void> {
  await goToPlace(player, building);
  await player.see('乙方：顾嘉');
  await player.tap('签 约');
  await player.until(async () => !(await player.exists('底图')));
}

/** Task LeaseFoodStreet: signs for gold and takes the recipe. It ends in the food street. */
export async function leaseFoodStreet(player: Player): Promise<void> {
  await leasePlace(player, 'rk_meiShiCheng');
  await takeRecipe(player);
}

export async function takeRecipe(player: Player): Promise<void> {
  await player.see('海南椰子鸡');
  await player.wait(1);
  await player.tap('放入背包');
  await player.loaded();
}

/** Signs for the food street or the smelter by a video, whatever gold there is. */
export async function leaseOnCredit(player: Player, building: string): Promise<void> {
  await goToPlace(player, building);
  await player.see('乙方：顾嘉');
  await player.tap('videoBtn');
  await player.until(async () => !(await player.exists('底图')));
}
