import type { Player } from '../../../../../tests/player';
import { makeMoves, onto } from '../shared/moves.steps';

/** Plays up to the tenth find, the car; the success screen follows. */
export async function seeThroughTheFamily(player: Player): Promise<void> {
  const inTheOpen = onto('金条', '名牌包', '熊猫', '吊灯', '名画', '电视', '新娘', '腿');
  await makeMoves(player, inTheOpen, 3);
  await player.swipe('柜门', 110, 0);
  await makeMoves(player, onto('房产证'), 3);
  await makeMoves(player, onto('跑车'));
}
