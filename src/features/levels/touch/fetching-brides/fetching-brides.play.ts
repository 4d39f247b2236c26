import { expect, playThrough } from '../../../../../tests/player';
import { won } from '../../shared/level.steps';
import { makeMoves } from '../shared/moves.steps';
import { fetchTheBrides, TRICK_SECONDS } from './fetching-brides.steps';

const start = { level: 'bangxinlangjieqin' };

playThrough('ten tricks fetch ten brides', start, async (player) => {
  await fetchTheBrides(player);
  await player.wait(2.7);
  expect(await player.isSeen('合影')).toBe(true);
  expect(await player.sees('闯关成功')).toBe(false);
  await won(player, 0.6);
});

playThrough('a trick works once, when prepared, and not during another', start, async (player) => {
  const waiting = async (n: number) => player.isSeen(`nvRenNode_${n}`);
  await makeMoves(player, [['nvRenNode_0', '牛气球touchArea']], TRICK_SECONDS);
  expect(await waiting(0)).toBe(true);

  // A touch on a bride in the queue takes the one whose turn it is.
  await player.drag({ node: 'nvRenNode_1', x: 25, y: 60 }, '塔吊touchArea');
  await player.tap('chuZuCheTouchArea1');
  await player.drag('云朵', '女touchArea');
  const finger = await player.touch('云朵');
  await player.wait(TRICK_SECONDS);
  expect([await waiting(0), await waiting(1)]).toEqual([false, true]);
  expect(await player.isSeen('云朵')).toBe(true);

  // The cloud was touched too early. It follows the finger as soon as it can.
  await finger.moveTo('女touchArea', 0.3);
  await finger.lift();
  await player.wait(TRICK_SECONDS);
  expect(await waiting(1)).toBe(false);

  await makeMoves(player, [['nvRenNode_2', '塔吊touchArea']], TRICK_SECONDS);
  expect(await waiting(2)).toBe(true);
});

playThrough('the tip names two tricks, and the answer lists all ten', start, async (player) => {
  await player.tap('tishiAd');
  await player.see('猴子的红屁股能当红灯用。');
  await player.tap('查看答案');
  await player.see('10.点出租车');
});
