import type { Player } from '../../../../tests/player';
import { goToPlace } from '../../places/shared/map/map.steps';
import { takeOpeningReward } from '../opening/opening.steps';

const BANQUET_HALL = 8;

/** From a home or a map, once the tavern is bought. */
export async function enterTavern(player: Player): Promise<void> {
  await goToPlace(player, 'rk_jiuLou');
  await player.see('一键收取');
}

/** Scrolls upward until a storey, 0 to 8, is in view. */
export async function climbTo(player: Player, storey: number): Promise<void> {
  for (let pulls = 0; !(await player.isSeen(`storey${storey}/sign`)); pulls++) {
    if (pulls > BANQUET_HALL) throw new Error(`Storey ${storey} doesn't come into view`);
    const finger = await player.touch({ x: -290, y: 200 });
    await finger.moveBy(0, -330, 0.3);
    // A finger that rests before it lifts flings nothing.
    await player.wait(0.3);
    await finger.lift();
  }
}

export async function openRestaurant(player: Player, storey: number): Promise<void> {
  await climbTo(player, storey);
  await player.tap(`storey${storey}/KaiyeBtn`);
  await takeOpeningReward(player);
}

export async function finishRenovation(player: Player, storey: number): Promise<void> {
  await player.tap(`storey${storey}/立即完成`);
  await player.until(() => player.exists(`storey${storey}/diningRoom`));
}

/** Task RenovateTavern, from a home or a map, with the designer's certificate in the bag. It ends downtown. */
export async function openBanquetHall(player: Player): Promise<void> {
  await enterTavern(player);
  await openRestaurant(player, BANQUET_HALL);
  await player.tap('FengWeiHotel/exitRoom');
}
