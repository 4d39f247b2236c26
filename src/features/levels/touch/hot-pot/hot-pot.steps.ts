import type { Player } from '../../../../../tests/player';
import { makeMoves } from '../shared/moves.steps';
import { FOOD_NAMES } from './lines';

/** Leaves the potato dug up, and whole. */
export async function cookAllButPotato(player: Player): Promise<void> {
  await makeMoves(player, [
    ['门把', 'left'],
    ['缸口', 'up'],
    ['柜门', 'left'],
    ['冰箱门', 'left'],
    ['刀', '猪box'],
    ['刀', '墙壁裂纹box'],
    ['刀', '地面裂纹box'],
  ]);
  await player.moment('uncovered');
  const rest = FOOD_NAMES.filter((food) => food !== '土豆片');
  await makeMoves(
    player,
    rest.map((food) => [food, '锅里']),
  );
}

/** Plays up to the fifteenth drop; the success screen follows. */
export async function fillHotPot(player: Player): Promise<void> {
  await cookAllButPotato(player);
  await makeMoves(player, [
    ['刀', '土豆box'],
    ['土豆片', '锅里'],
  ]);
}
