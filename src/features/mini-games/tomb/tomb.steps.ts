import type { Player } from '../../../../tests/player';
import { goToPlace } from '../../places/shared/map/map.steps';
import { goUntilTaskEnds, takeAward } from '../shared/draw-game.steps';

/** Opens a closed chest, after a video if today's goes are used up. */
export async function openChest(player: Player, index: number): Promise<void> {
  await player.tap(`node_${index}`);
  await player.wait(0.3);
  if (await player.sees('获取次数')) await player.tap('btnAd');
  await player.see('/4');
  await player.tap('btnFree');
  await takeAward(player);
  await player.wait(0.5);
}

/** Opens chests until the task's good is in one, the fifth at the latest. It ends on the map. */
export async function searchTomb(player: Player): Promise<void> {
  await goToPlace(player, 'rk_qinWangLing');
  await player.tap('刷新宝箱');
  await goUntilTaskEnds(player, 5, (goes) => openChest(player, goes));
  await player.tap('exitRoom');
}
