import type { Player } from '../../../../../tests/player';
import { ready } from '../../shared/level.steps';

/** Drags a note onto each target, and watches what it buys. */
export async function spend(player: Player, ...targets: string[]): Promise<void> {
  for (const target of targets) {
    await player.drag('qianNode', target);
    await player.wait(1.2);
  }
}

export const SHARK_AND_SEA = ['ck_shaYu1', 'ck_shaYu2', 'ck_海面'];
export const ON_BOARD = ['海报', 'ck_雷碧', 'ck_zhuoZi', '游泳圈', 'ck_sheDeng'];

/** Plays up to the eleventh note; the success screen follows. */
export async function rescueTheOldCouple(player: Player): Promise<void> {
  await ready(player);
  await spend(player, 'ck_muTongLaoTai', 'ck_daYe', 'ck_muTong', ...SHARK_AND_SEA, ...ON_BOARD);
}
