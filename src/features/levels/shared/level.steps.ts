import type { Player } from '../../../../tests/player';

/** Waits until the level has opened and takes touches: its opening line or a reaction is over. */
export async function ready(player: Player, seconds = 30): Promise<void> {
  await player.loaded();
  const isFree = async () => (await player.isSeen('主页')) && !(await player.isSeen('inputBlock'));
  await player.until(isFree, seconds, 'the level to take touches');
}

/** Waits for the success screen. */
export const won = (player: Player, seconds = 15) => player.see('闯关成功', seconds);

/** Waits for the fail screen. */
export const lost = (player: Player, seconds = 15) => player.see('闯关失败', seconds);
