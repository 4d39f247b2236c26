import type { Player } from '../../../../tests/player';
import { goToPlace } from '../../places/shared/map/map.steps';

export async function attack(player: Player): Promise<void> {
  await goToPlace(player, 'rk_xiaoYanZhanChang');
  await player.see('是否确定攻城');
  await player.tap('进入战斗');
  await player.loaded();
}

/** Pays for the battle of the current task, starts it, and waits for its end. */
export async function fightBattle(player: Player): Promise<void> {
  await attack(player);
  await player.tap('jiGuSpine');
  await player.until(() => player.isSeen('resultNode'), 110);
  await player.wait(1);
  await player.tap('确 定');
}
