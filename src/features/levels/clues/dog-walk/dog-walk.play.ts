/*
 * Plays the level twice, once to a win and once with a single wrong reply.
 */
import { expect, playThrough } from '../../../../../tests/player';
import { lost, won } from '../../shared/level.steps';
import { reply } from '../shared/quiz.steps';
import { leashDog, RETORTS } from './dog-walk.steps';

const start = { level: 'liugoubuqiansheng' };

playThrough('the dog walks its owner', start, async (player) => {
  await reply(player, ...RETORTS);
  await player.see('牵就牵', 7);
  // The leash becomes active only after the victory line, so it must still be hidden here.
  expect(await player.isSeen('qianyingqi')).toBe(false);
  await leashDog(player);
  await player.see('狗遛您', 3);
  await won(player, 7);
});

playThrough('one wrong reply fails, but only after the fifth', start, async (player) => {
  // Four right answers follow the slip, which shows that they cannot make up for it.
  await reply(player, '那我摸一下试试？', ...RETORTS.slice(1));
  await player.wait(8.5);
  expect([await player.sees('牵就牵'), await player.sees('闯关失败')]).toEqual([false, false]);
  await lost(player, 1);
});
