import type { Player } from '../../../../../tests/player';
import { ready } from '../../shared/level.steps';

export async function feedCat(player: Player): Promise<void> {
  await ready(player);
  await player.tap('冰箱门');
  await ready(player);
  await player.drag('鱼', '猫');
}
