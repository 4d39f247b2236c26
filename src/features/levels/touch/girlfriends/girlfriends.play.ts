/*
 * Plays the dressing level twice: once straight through with all eighteen pieces to the success
 * screen, and once to try the refusals. The second run offers the hat and the scissors to wrong
 * targets before the right ones, and reads the outcome from sounds and visible nodes.
 */
import { expect, playThrough } from '../../../../../tests/player';
import { ready, won } from '../../shared/level.steps';
import { fromTray } from '../shared/tray.steps';
import { cutTheDress, dressAllThree } from './girlfriends.steps';

const start = { level: 'gexinvyou' };

playThrough('eighteen pieces dress three girls', start, async (player) => {
  await dressAllThree(player);
  await player.moment('dressed');
  // The success screen has to hold off for at least 0.8 s after the last piece.
  await player.wait(0.8);
  expect(await player.sees('闯关成功')).toBe(false);
  await won(player, 0.6);
});

playThrough('a piece fits one girl; the dress comes out of the curtain', start, async (player) => {
  await ready(player);
  // The hat belongs to 见闺蜜, so the spots of the glasses (见父母) and the heels (见老公) both refuse it,
  // as do the scissors, which are no spot at all.
  for (const wrong of ['眼镜位', '高跟鞋位', '剪刀']) {
    await fromTray(player, '帽子', wrong);
    expect((await player.sounds()).pop()).toContain('放置错误');
    expect(await player.isSeen('帽子')).toBe(true);
  }
  // Dropped on her legs.
  await fromTray(player, '帽子', { node: '见闺蜜', x: 0, y: -100 });
  expect(await player.isSeen('帽子')).toBe(false);
  await player.drag('剪刀', '见父母');
  await player.wait(2);
  expect(await player.isSeen('破洞')).toBe(false);

  await cutTheDress(player);
  expect(await player.isSeen('破洞')).toBe(true);
  expect(await player.isSeen('剪刀')).toBe(false);
});
