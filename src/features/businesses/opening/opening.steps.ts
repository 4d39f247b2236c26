import type { Player } from '../../../../tests/player';

/** From the celebration of a new stall or restaurant on to its two red packets. */
export async function turnToPackets(player: Player): Promise<void> {
  await player.see('开业啦');
  await player.wait(0.6);
  await player.tap('closeNode');
  await player.see('免费领取');
  await player.wait(0.6);
}

export async function takeOpeningReward(player: Player): Promise<void> {
  await turnToPackets(player);
  await player.tap('红包');
}
