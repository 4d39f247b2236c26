/*
 * Plays the level to two victories and one defeat, each from a fresh start. Between them they try
 * different orders of the same steps.
 */
import { expect, playThrough } from '../../../../../tests/player';
import { lost, ready, won } from '../../shared/level.steps';
import { apply, groom, make, outshineTheBride, train } from './makeover.steps';

const start = { level: 'chounvnixi' };

playThrough('she outshines the bride, and can be looked at closely', start, async (player) => {
  await outshineTheBride(player);
  await player.see('全场我最美');
  await player.wait(2.6);
  await player.pinch({ x: 0, y: 0 }, 100, 300);
  // After the pinch the news must be out of sight.
  expect(await player.isSeen('前男友')).toBe(false);
  await player.see('高攀不起');
  await won(player, 3.2);
});

playThrough('the dress waits for the last step, which disarms the mat', start, async (player) => {
  await ready(player);
  await player.tap('手机');
  // The dress is cut out first here, so that it can be refused before she is ready.
  await make(player, '剪刀', 'haibaocheck', '裙子move');
  await groom(player);
  await apply(player, '裙子move', 'shentiCheck', '穿不上');
  for (const area of ['yemaoCheck', 'qiangpiCheck']) {
    await player.drag('菜刀', area);
    // Both knife jobs are done by now, yet the knife must come back from either area.
    expect(await player.isSeen('菜刀')).toBe(true);
  }
  await train(player);
  await player.drag('瑜伽垫卷', 'shentiCheck');
  expect(await player.isSeen('瑜伽垫卷')).toBe(true);
  // The refused mat must not have lost the game, so the clock is left to run down to its last
  // seconds before the dress is used.
  await player.see('0:02', 90);
  await player.drag('裙子move', 'shentiCheck');
  await won(player, 7.2);
});

playThrough('the news waits for her, and on the mat she falls asleep', start, async (player) => {
  await ready(player);
  await player.drag('renwu', 'yugangcheck');
  await player.see('玫瑰香');
  await player.tap('手机');
  await player.see('他的未婚妻');
  await player.drag('瑜伽垫卷', 'shentiCheck');
  await lost(player, 2.2);
});
