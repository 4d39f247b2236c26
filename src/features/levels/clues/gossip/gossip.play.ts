/*
 * Plays the quiz three ways: flawless, with one mistake, and with two. The waits pin down that the
 * result comes neither early nor late.
 */
import { expect, playThrough } from '../../../../../tests/player';
import { lost, won } from '../../shared/level.steps';
import { reply } from '../shared/quiz.steps';
import { RETORTS, silenceGossip } from './gossip.steps';

const start = { level: 'cunkouqingbaoyuan' };

playThrough('the gossip is silenced', start, async (player) => {
  await silenceGossip(player);
  await player.wait(7.7);
  expect(await player.sees('闯关成功')).toBe(false);
  await won(player, 1);
});

playThrough('one wrong reply still wins, and earns no hint', start, async (player) => {
  // One mistake and one right reply, which brings up the third question.
  await reply(player, '给您看工资条', ...RETORTS.slice(1, 2));
  await player.see('花哨', 8);
  // The later heart is the first to go.
  expect([await player.isSeen('心0'), await player.isSeen('心1')]).toEqual([true, false]);
  // The video buys the hint that was missed; the second was earned.
  await player.tap('tishiAd');
  await player.see('02：您儿子四十了吧');
  await player.see('03：未获得');
  await player.tap('我知道了');
  await reply(player, ...RETORTS.slice(2));
  await won(player);
});

playThrough('the second wrong reply fails, also as the last', start, async (player) => {
  // The first and the last replies are wrong and the six between are right, so the last heart
  // falls with the final question.
  await reply(player, '不多，也就三千', ...RETORTS.slice(1, -1), '您说得都对');
  await player.wait(6.7);
  await lost(player, 1);
});
