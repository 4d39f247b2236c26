import { expect, playThrough } from '../../../../../tests/player';
import { lost, won } from '../../shared/level.steps';
import { reply } from '../shared/quiz.steps';
import { leashDog, RETORTS } from './dog-walk.steps';

const start = { level: 'liugoubuqiansheng' };

playThrough('the dog walks its owner', start, async (player) => {
  await reply(player, ...RETORTS);
  await player.see('牵就牵', 7);
  expect(await player.isSeen('qianyingqi')).toBe(false);
  await leashDog(player);
  await player.see('狗遛您', 3);
  await won(player, 7);
});

playThrough('one wrong reply fails, but only after the fifth', start, async (player) => {
  await reply(player, '那我摸一下试试？', ...RETORTS.slice(1));
  await player.wait(8.5);
  expect([await player.sees('牵就牵'), await player.sees('闯关失败')]).toEqual([false, false]);
  await lost(player, 1);
});

playThrough(
  'a jibe stays until it is answered, and a tap cuts short what was read',
  start,
  async (player) => {
    await player.see('不咬人', 8);
    await player.wait(10);
    expect(await player.sees('不咬人')).toBe(true);
    await reply(player, ...RETORTS.slice(0, 1));
    for (const _ of ['the retort', 'the blow']) {
      await player.wait(1.8);
      await player.tap('dog');
    }
    await player.see('是我亲儿子', 1);
  },
);
