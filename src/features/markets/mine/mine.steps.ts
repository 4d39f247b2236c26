import type { Player } from '../../../../tests/player';
import { Good } from '../../../rules/good';
import { countOf } from '../../goods/bag/bag.steps';
import { goToPlace } from '../../places/shared/map/map.steps';

export const goToMine = (player: Player) => goToPlace(player, 'rk_kuangshan');

/** From the day's offer into the mining view. */
export async function chooseMountain(player: Player, site: string): Promise<void> {
  await player.wait(0.4);
  await player.tap(site);
  await player.wait(0.4);
  await player.tap('btnKaiCai');
  await player.loaded();
}

/** From the day's offer and back to it: digs one mountain, after a video if the digs are used up. */
export async function digMountain(player: Player, site: string): Promise<void> {
  await chooseMountain(player, site);
  if (await player.isSeen('btn_kanTanAd')) {
    await player.tap('btn_kanTanAd');
    await player.see('开采(5/5)');
  }
  await player.tap('btn_kanTan');
  await player.until(() => player.exists('getAward'));
  await player.wait(1);
  await player.tap('放入背包');
  await player.tap('KaiKuangMainView/exitRoom');
}

/** Digs the dearest mountains, with new offers as needed, until the bag holds so many tons. It ends on the map. */
export async function digOre(player: Player, tons = 1): Promise<void> {
  await goToMine(player);
  while ((await oreOf(player)) < tons) {
    if (!(await player.exists('itemTopNode/item_1'))) {
      await player.tap('刷新开采证');
      await player.until(() => player.exists('itemTopNode/item_1'));
    }
    const isFirstLeft = await player.exists('itemTopNode/item_0');
    await digMountain(player, `itemTopNode/item_${isFirstLeft ? 0 : 1}`);
  }
  await player.tap('KaiKuangFirstView/exitRoom');
}

export const oreOf = (player: Player) => countOf(player, Good.GoldOre);
