import type { Player } from '../../../../tests/player';

/** Waits for the reward popup, and takes what it shows. */
export async function takeAward(player: Player, button: '放入背包' | '双倍领取' = '放入背包') {
  await player.see('恭喜获得', 15);
  await player.wait(1);
  await player.tap(button);
}
