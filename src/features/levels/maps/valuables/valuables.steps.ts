import type { Player } from '../../../../../tests/player';
import { tapArea } from '../shared/map.steps';

export async function strikeWall(player: Player, blows: number): Promise<void> {
  for (let blow = 0; blow < blows; blow++) {
    await player.drag('锤子', 'liefengArea');
    await player.wait(2.5);
  }
}

/** Brings out all that is hidden, but for what is in the wall. */
export async function ransack(player: Player): Promise<void> {
  await tapArea(player, 'guiziArea');
  await tapArea(player, 'choutiArea');
  await player.drag('锯子', 'juzishitouSpine');
  await player.drag('橙汁', '台灯');
  await player.drag('房屋模型', '红色笔记本');
  await player.drag('锤子', 'taidengArea');
  await player.wait(2);
}
