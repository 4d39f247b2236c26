import type { Player } from '../../../../tests/player';
import { goToPlace } from '../../places/shared/map/map.steps';
import { takeAward } from '../shared/draw-game.steps';

/** The last of five stones is at rest after so many seconds at the latest. */
const THROW_SECONDS = 12;

/** Throws, closes whatever comes of it, and returns whether that was a prize. */
export async function throwStones(player: Player, button: '投掷' | '五连投'): Promise<boolean> {
  await player.tap(button);
  const isOver = async () => (await player.sees('恭喜获得')) || player.sees('未中奖');
  await player.until(isOver, THROW_SECONDS + 10);
  const isLucky = await player.sees('恭喜获得');
  if (isLucky) await takeAward(player);
  else await player.tap('btnSure');
  await player.wait(0.3);
  return isLucky;
}

/** Throws five stones until one of them brings the task's good, and leaves. */
export async function curlForTask(player: Player): Promise<void> {
  await goToPlace(player, 'binghu');
  while (!(await throwStones(player, '五连投')));
  await player.tap('bingHuGameView/exitRoom');
}
