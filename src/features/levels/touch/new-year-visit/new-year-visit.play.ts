/*
 * Plays the level through three times: with every choice right, with every choice wrong, and with
 * only the last one wrong. The pieces are named in the order of the steps.
 */
import { expect, playThrough } from '../../../../../tests/player';
import { lost, won } from '../../shared/level.steps';
import { choose } from '../shared/choices.steps';
import { dressTheBoyfriend, SUNDAY_BEST } from './new-year-visit.steps';

const start = { level: 'dainanyoubainian' };

playThrough('seven sober choices please her mother', start, async (player) => {
  await dressTheBoyfriend(player);
  await player.wait(3.5);
  await player.wait(4.3);
  // The two waits add up to 7.8 seconds, and the success text must still be absent then, so that
  // the ending isn't cut short.
  expect(await player.sees('闯关成功')).toBe(false);
  await won(player, 1);
});

playThrough('the loudest outfit is thrown out', start, async (player) => {
  await choose(
    player,
    '彩虹刺头',
    '荧光毛领',
    '大花袄',
    '豹纹裤',
    '海藻泥',
    '澡堂拖鞋',
    '蹦迪墨镜',
  );
  await player.wait(3.5);
  await lost(player);
});

playThrough('one wrong choice loses, but only at the end', start, async (player) => {
  // Six approved pieces are followed by the wrong glasses, which shows that a single miss at the
  // very end still loses.
  await choose(player, ...SUNDAY_BEST.slice(0, -1), '蹦迪墨镜');
  await lost(player);
});
