/*
 * Steps that other play tests use to reach the developer panel through the settings and to change
 * the game there.
 */
import type { Player } from '../../../../tests/player';

/** From a place with the head button. */
export async function openDeveloperPanel(player: Player): Promise<void> {
  await player.tap('head');
  await player.tap('GMBtn');
}

/**
 * The panel lies on top of the settings, so it has to be closed first.
 */
export async function closeDeveloperPanel(player: Player): Promise<void> {
  await player.tap('GM/closeBtn');
  await player.tap('setting/closeBtn');
}

export async function finishTaskAsDeveloper(player: Player): Promise<void> {
  await openDeveloperPanel(player);
  await player.tap('完成当前任务/开');
  await closeDeveloperPanel(player);
}

export async function setAsDeveloper(
  player: Player,
  box: 'money' | 'yuanBao' | 'IQStr',
  value: number,
): Promise<void> {
  await openDeveloperPanel(player);
  await player.tap(`GM/${box}`);
  await player.wait(0.3);
  // Types digit by digit after clearing the box: 250 becomes the keys 清空, 2, 5 and 0. The value
  // must be a whole number that isn't negative.
  for (const key of ['清空', ...String(value)]) await player.tap(`key ${key}`);
  await player.tap('GM/确定');
  // Confirming has closed the developer panel itself, so just the settings are left.
  await player.tap('setting/closeBtn');
}
