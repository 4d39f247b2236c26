import type { Player } from '../../../../tests/player';
import { goToPlace } from '../../places/shared/map/map.steps';

/** From a home or a map. */
export async function enterExchange(player: Player): Promise<void> {
  await goToPlace(player, 'rk_zhengQuanZhongXin');
  await player.see('股票名称');
}

/** Opens the box of a company whose row is in view. */
export async function openBox(player: Player, company: string, side: 'buy' | 'sell') {
  await player.tap(`${company}/btn_${side}`);
  await player.wait(0.3);
}

/** Task BuyOutLinGroup, from a home or a map, with the gold for all shares. It ends downtown. */
export async function buyOutLinGroup(player: Player): Promise<void> {
  await enterExchange(player);
  await openBox(player, '林氏集团', 'buy');
  await player.tap('最大');
  await player.tap('确认买入');
  await player.see('整家公司都归您了！');
  await player.tap('GuPiao/exitRoom');
}
