import type { Player } from '../../../../tests/player';

/** Waits until the level has opened and takes touches: its opening line or a reaction is over. */
export async function ready(player: Player, seconds = 30): Promise<void> {
  await player.loaded();
  const isFree = async () => (await player.isSeen('主页')) && !(await player.isSeen('inputBlock'));
  await player.until(isFree, seconds, 'the level to take touches');
}

/** Buys the tip, and closes it again when it has been read. */
export async function readTip(player: Player, tip: string): Promise<void> {
  await player.tap('tishiAd');
  await player.see(tip);
  await player.tap('关闭提示');
}

/** Waits for the success screen. */
export const won = (player: Player, seconds = 15) => player.see('闯关成功', seconds);

/** Waits for the fail screen. */
export const lost = (player: Player, seconds = 15) => player.see('闯关失败', seconds);
