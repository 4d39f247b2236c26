import type { Player } from '../../../../tests/player';

/** What the bag holds, as the save record has it. */
export const inBag = async (player: Player) =>
  (await player.save()).bagGoodsList as { goodId: number; goodNum: number }[];

export const countOf = async (player: Player, good: number) =>
  (await inBag(player)).find(({ goodId }) => goodId === good)?.goodNum ?? 0;

export const piecesInBag = async (player: Player) =>
  (await inBag(player)).reduce((sum, { goodNum }) => sum + goodNum, 0);

/** In a room whose bubble asks for a good that the bag holds. */
export async function handIn(player: Player) {
  await player.tap('needGoodNode_nz');
  await player.wait(0.5);
  await player.tap('BeiBao/list/sprdi');
  await player.wait(0.4);
  await player.tap('提 交');
}
