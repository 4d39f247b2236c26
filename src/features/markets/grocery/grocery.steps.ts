import type { Player } from '../../../../tests/player';
import type { DailyGood } from '../../../core/save';
import { BIRTH_TOOLS } from '../../../rules/good';
import { goToPlace } from '../../places/shared/map/map.steps';

export const shelfOf = async (player: Player) => (await player.save()).kuaiDiList as DailyGood[];

export async function openSlot(player: Player, index: number): Promise<void> {
  await player.tap(`huojia/iconNode[${index}]`);
  await player.wait(0.4);
}

/** In the shop: buys one piece, after a restock if the shelf lacks it. */
export async function buyGood(player: Player, id: number): Promise<void> {
  const find = async () => (await shelfOf(player)).findIndex(({ goodId }) => goodId === id);
  if ((await find()) < 0) {
    await player.tap('重新进货');
    await player.until(async () => (await find()) >= 0);
    await player.wait(1);
  }
  await openSlot(player, await find());
  await player.tap('btn_open');
  await player.see('购买成功！');
}

/** From home or the town: buys these goods, and ends in the town. */
export async function goShopping(player: Player, ...goods: number[]): Promise<void> {
  await goToPlace(player, 'xiaomaibu');
  for (const id of goods) await buyGood(player, id);
  await player.tap('XiaoMaibu/返回');
}

/** Task BuyBirthTools, which then ends at home. */
export const buyBirthTools = (player: Player) => goShopping(player, ...BIRTH_TOOLS);
