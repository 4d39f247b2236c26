import type { Player } from '../../../../tests/player';
import { Good } from '../../../rules/good';
import { countOf } from '../../goods/bag/bag.steps';
import { goToPlace } from '../../places/shared/map/map.steps';

/** Seconds; customers come by chance, so this is far more than it usually takes. */
const PATIENCE = 150;

/** Lays a good of the bag on an empty box, 1 to 6. */
export async function layOut(player: Player, box: number, goodName: string): Promise<void> {
  await player.tap(`kuang${box}`);
  await player.see('货仓');
  await player.wait(0.3);
  await player.tap(goodName);
  await player.see('指导价格：');
  await player.wait(0.3);
  await player.tap('上 货');
}

export async function awaitBuyer(player: Player, goodId: number): Promise<void> {
  await player.until(() => player.exists(`wish_${goodId}`), PATIENCE);
  await player.wait(0.4);
}

/** Taps the good's box for each who asks, until none of it is left. A buyer who is missed is no harm. */
async function sellAll(player: Player, box: number, goodId: number): Promise<void> {
  for (let left = await countOf(player, goodId), tries = left + 5; left > 0; tries--) {
    if (tries === 0) throw new Error(`Nobody buys good ${goodId} from box ${box}`);
    await awaitBuyer(player, goodId);
    await player.tap(`kuang${box}`);
    left = await countOf(player, goodId);
  }
}

/** Task SellBelongings, from home or the town, with the wife's coat and bag: sells them, and ends in the town. */
export async function sellBelongings(player: Player): Promise<void> {
  await goToPlace(player, 'ditan');
  await layOut(player, 1, '衣服');
  await sellAll(player, 1, Good.Coat);
  await layOut(player, 2, '包包');
  await sellAll(player, 2, Good.Handbag);
  await player.tap('exitRoom');
}
