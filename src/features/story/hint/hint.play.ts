/*
 * Buys the hint once and expects the free button in its place.
 */
import { expect, playThrough } from '../../../../tests/player';

playThrough('a video buys the hint', {}, async (player) => {
  await player.tap('提示1');
  await player.see('把四个人的头像拖到对应的人影上');
  await player.tap('确定');
  expect(await player.isSeen('提示2')).toBe(true);
});
