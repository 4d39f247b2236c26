import type { Player } from '../../../../tests/player';

const ROAD = { x: 0, y: -130 };

/** Sends one car after the other until the run is over, and returns whether it is won. */
export async function sendCars(player: Player): Promise<boolean> {
  while (!(await player.exists('btn_share'))) {
    await player.tap(ROAD);
    // Long enough for the car to arrive, or for the result of its crash to open.
    await player.wait(1.1);
  }
  await player.wait(0.4);
  return player.exists('successBg');
}

/** Goes on after every crash, by video, until the target is reached. */
export async function winRace(player: Player): Promise<void> {
  while (!(await sendCars(player))) {
    await player.tap('复活继续');
    await player.until(async () => !(await player.exists('failBg')));
  }
}
