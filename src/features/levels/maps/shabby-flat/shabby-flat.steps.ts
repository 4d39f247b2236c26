import type { Player } from '../../../../../tests/player';
import { tapArea } from '../shared/map.steps';

export const pullCloth = (player: Player) => player.swipe('红布', 0, -260, 0.4);

export async function strike(player: Player, area: string): Promise<void> {
  await player.drag('chuziNode', area);
  await player.wait(1.7);
}

/** Brings out the ten defects, with one blow on the wall. The hammer must be free. */
export async function wreckFlat(player: Player): Promise<void> {
  await player.drag('dasaoSpine', '床完整');
  for (const area of ['suoArea', 'matongArea', 'liefengArea']) await strike(player, area);
  for (const area of ['guizi', 'saizi', 'dianshi', 'chuanlian', 'kongtiao']) {
    await tapArea(player, `${area}Area`);
  }
  await player.wait(2.2);
}
