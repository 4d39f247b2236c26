import { expect, playThrough } from '../../../../../tests/player';
import { ready, won } from '../../shared/level.steps';
import { makeMoves } from '../../shared/moves.steps';
import { findAllBoyfriends, findTheHidden, flushOut, lookTo } from './boyfriends.steps';

const start = { level: 'zhaochuzhanan' };

playThrough('all fifty are found', start, async (player) => {
  await findAllBoyfriends(player);
  await player.wait(1.2);
  expect(await player.sees('闯关成功')).toBe(false);
  await won(player, 2);
});

playThrough('the floor hides eight, and nobody is cut out twice', start, async (player) => {
  await flushOut(player, '沙发里面的', ['剪刀', 'checkShafa']);
  await makeMoves(player, [['剪刀', 'checkShafa']], 1.5);
  expect(await player.isSeen('剪刀')).toBe(true);
  await player.see('人数：1/50');
  await lookTo(player, 'right');
  await makeMoves(player, [['ditanDMCheck', 'left']]);
  await flushOut(player, '地板下面的', ['dilaoDMCheck', 'right']);
  await player.see('人数：9/50');
});

playThrough('a last find in the last second wins', start, async (player) => {
  await findTheHidden(player);
  await player.see('0:01', 120);
  await flushOut(player, '沙发上的');
  await won(player, 4);
  expect(await player.sees('时间')).toBe(false);
});

playThrough('the hints tell all fourteen moves', start, async (player) => {
  await ready(player);
  await player.tap('tishiAd');
  await player.see('冰箱里藏着四个');
  await player.tap('查看答案');
  await player.see('14.再向右滑动窗户');
  await player.wait(1);
});
