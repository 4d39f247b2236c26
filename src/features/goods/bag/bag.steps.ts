import type { Player } from '../../../../tests/player';

/** In a room whose bubble asks for a good that the bag holds. */
export async function handIn(player: Player) {
  await player.tap('needGoodNode_nz');
  await player.wait(0.5);
  await player.tap('BeiBao/list/sprdi');
  await player.wait(0.4);
  await player.tap('提 交');
}
