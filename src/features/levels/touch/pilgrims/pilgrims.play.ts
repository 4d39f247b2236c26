import { expect, playThrough } from '../../../../../tests/player';
import { lost, ready, won } from '../../shared/level.steps';
import { makeMoves, onto } from '../shared/moves.steps';
import { CAGE_MONKEY, saveThePilgrims, UNCOVER_AND_PAY_MOON } from './pilgrims.steps';

const start = { level: 'xiyouweiji' };

playThrough('the monkey king is caged and cured', start, async (player) => {
  await saveThePilgrims(player);
  await player.wait(3.8);
  expect(await player.sees('闯关成功')).toBe(false);
  await won(player, 0.8);
});

playThrough('the iron cage holds nobody, and the rake fells him too', start, async (player) => {
  await makeMoves(player, [['丧尸悟空', '铁笼子'], ...UNCOVER_AND_PAY_MOON]);
  expect(await player.isSeen('丧尸悟空')).toBe(true);
  await player.wait(5.8);
  expect(await player.isSeen('解药')).toBe(false);
  expect(await player.sees('闯关失败')).toBe(false);
  await lost(player, 0.8);
});

playThrough('he can still be caged while the pig charges', start, async (player) => {
  await makeMoves(player, [...onto('铁笼子'), ...UNCOVER_AND_PAY_MOON]);
  await player.wait(1.3);
  await makeMoves(player, [CAGE_MONKEY], 6);
  expect(await player.isSeen('解药')).toBe(true);
  expect(await player.sees('闯关失败')).toBe(false);
});

playThrough('money finds its targets on a road that was pushed aside', start, async (player) => {
  await ready(player);
  await player.swipe({ x: -250, y: 330 }, 50, 0);
  await saveThePilgrims(player);
  await won(player, 6);
});
