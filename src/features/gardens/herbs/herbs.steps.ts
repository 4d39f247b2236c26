import type { Player } from '../../../../tests/player';
import { Good } from '../../../rules/good';
import { goToPlace } from '../../places/shared/map/map.steps';
import { pickGood } from '../shared/garden.steps';

export const goToGarden = (player: Player) => goToPlace(player, 'rk_yuHuaYuan');

/** For task HealWife, which then ends at home. It ends on the map. */
export async function pickSnowLotus(player: Player): Promise<void> {
  await goToGarden(player);
  await pickGood(player, 'baiCaoJiList', Good.SnowLotus);
  await player.tap('BaiCaoJi/exitRoom');
}
