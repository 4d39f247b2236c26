import { expect, type Player } from '../../../../../tests/player';
import { tapSpots } from '../scenes.steps';

/** Task GiveTallies, from the mansion. */
export async function giveTallies(player: Player): Promise<void> {
  await player.tap('startBtnTask562');
  await player.loaded();
  await tapSpots(player, '烂挖机', '炼丹炉');
  await player.swipe('nanTouchArea', 0, 160);
  await player.wait(5);
  // The swipe alone finds nothing.
  expect(await player.sees('静候佳音')).toBe(false);
  await tapSpots(player, '五符(放大)');
  await player.see('静候佳音');
  await player.tap('确定');
}
