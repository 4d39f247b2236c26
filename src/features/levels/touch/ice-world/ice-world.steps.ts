import type { Player } from '../../../../../tests/player';
import { ready } from '../../shared/level.steps';
import { fromTray } from '../shared/tray.steps';

export async function useTools(player: Player, ...tools: string[]): Promise<void> {
  for (const tool of tools) {
    await ready(player);
    await fromTray(player, tool);
  }
  await ready(player);
}

export async function harvestIce(player: Player): Promise<void> {
  await useTools(player, '切割机', '凿冰器');
  for (const block of ['原冰块1', '原冰块2', '原冰块3']) {
    await player.tap(block);
    await player.wait(1);
  }
}

/** From the shovel to the ribbon. */
export async function unveil(player: Player): Promise<void> {
  await useTools(player, '铲子', '打磨机', '灯条');
  await fromTray(player, '彩球');
}

/** Plays up to the ribbon; the success screen follows. */
export async function carveStatue(player: Player): Promise<void> {
  await harvestIce(player);
  await useTools(player, '棉衣', '钢架', '冰块', '冰块', '冰块', '水桶');
  await player.drag('装水水桶', '泼水');
  await useTools(player, '锤子');
  await unveil(player);
}
