import type { Player } from '../../../../tests/player';

/** Puts the ball of that share on the table. */
export async function stake(player: Player, share: '10%' | '5%' | '1%'): Promise<void> {
  await player.tap(`资产${share}`);
  await player.see('投入 ');
}

/** Waits for the result of a round, and returns whether it is a win. */
export async function result(player: Player): Promise<boolean> {
  await player.until(() => player.exists('btnSure'));
  await player.wait(0.4);
  return player.sees('恭喜中奖');
}

/** Plays one of the free rounds up to its result. */
export async function pickACup(player: Player): Promise<boolean> {
  await player.tap('btn_start');
  await player.wait(3);
  await player.tap('touchArea1');
  return result(player);
}
