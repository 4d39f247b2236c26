import type { Player } from '../../../../tests/player';
import { goToPlace } from '../../places/shared/map/map.steps';
import { takeOpeningReward } from '../opening/opening.steps';

/** Just in the street, before a stall that is for rent: gives its recipe. The reward is left to take. */
export async function rentStall(player: Player): Promise<void> {
  await player.wait(0.6);
  await player.tap('招租[0]');
  await player.see('开业需要');
  await player.wait(0.3);
  await player.tap('确认开业');
}

/** Just in the street: opens so many stalls. After each, the street goes to the next by itself. */
export async function openStalls(player: Player, count: number): Promise<void> {
  for (let i = 0; i < count; i++) {
    await rentStall(player);
    await takeOpeningReward(player);
  }
}

/** Task OpenFiveStalls, from a home or a map, with the recipes of the missing stalls. It ends downtown. */
export async function openFiveStalls(player: Player): Promise<void> {
  await goToPlace(player, 'rk_meiShiCheng');
  const stalls = (await player.save()).industryList as { isLock: boolean }[];
  await openStalls(player, 5 - stalls.filter(({ isLock }) => !isLock).length);
  await player.tap('exitRoom');
}
