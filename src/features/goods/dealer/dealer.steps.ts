import type { Player } from '../../../../tests/player';
import type { DealerOrderLine } from '../../../core/save';

export const orderOf = async (player: Player) =>
  (await player.save()).daoyeGoodList as DealerOrderLine[];

/** On the map where she stands, with the whole order in the bag: takes every raise, and delivers. */
export async function haggleAndDeliver(player: Player): Promise<void> {
  await player.tap('daoye');
  await player.see('收购总价');
  await player.tap('加价出售', 5);
  await player.see('410%');
  await player.tap('交 货');
}

/** In the town, when the guide points at a new trader: looks at her order, and leaves. */
export async function meetDealer(player: Player): Promise<void> {
  await player.until(() => player.isSeen('shouzhiNode'));
  await player.tap('daoye');
  await player.see('收购总价');
  await player.tap('DaoYeShouGou/exitBtn');
}
