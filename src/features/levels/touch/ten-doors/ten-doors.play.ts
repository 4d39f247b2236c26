import { expect, playThrough } from '../../../../../tests/player';
import { ready, won } from '../../shared/level.steps';
import { makeMoves } from '../shared/moves.steps';
import { openTenDoors } from './ten-doors.steps';

const start = { level: 'dakaixinfang' };

playThrough('ten doors open, and the clock stops at the kick', start, async (player) => {
  const countdown = async () => (await player.texts()).find((text) => /^\d:\d\d$/.test(text));
  await openTenDoors(player);
  const timeLeft = await countdown();
  await player.until(async () => !(await player.isSeen('door9')), 5);
  await player.wait(4.6);
  await player.see('窗户一直开着', 0.1);
  expect(await countdown()).toBe(timeLeft);
  expect(await player.sees('闯关成功')).toBe(false);
  await won(player, 1);
});

playThrough('a thing waits for its own door', start, async (player) => {
  await makeMoves(player, [['手机', 'door0/lock']]);
  await makeMoves(player, [['话筒', '窗口']]);
  await makeMoves(player, [
    ['收音机', 'door0/lock'],
    ['钥匙', 'door0/lock'],
  ]);
  await ready(player);
  expect(await player.isSeen('door1')).toBe(true);
  expect(await player.isSeen('手机')).toBe(true);
  expect(await player.isSeen('收音机')).toBe(true);
});
