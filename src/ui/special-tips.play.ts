/*
 * Shows that a message outlasts five seconds and keeps taps from the button beneath until its own
 * is tapped.
 */
import { expect, playThrough } from '../../tests/player';

const MESSAGE = '当前无法保存进度，请检查存储空间后重新进入游戏。';

playThrough('a message stays until it is confirmed', {}, async (player) => {
  await player.open('SpecialTipsView', MESSAGE);
  await player.wait(5);
  await expect(player.tap('返回')).rejects.toThrow('lies on top');
  await player.tap('确 定');
  expect(await player.sees(MESSAGE)).toBe(false);
});
