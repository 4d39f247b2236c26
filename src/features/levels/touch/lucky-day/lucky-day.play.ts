import { expect, playThrough } from '../../../../../tests/player';
import { won } from '../../shared/level.steps';
import { makeMoves } from '../shared/moves.steps';
import { bow, holdWedding, prepareHall } from './lucky-day.steps';

const start = { level: 'LV10045_LCJR' };

playThrough('characters build the hall, and the couple marry', start, async (player) => {
  await holdWedding(player);
  await player.wait(4.2);
  expect(await player.sees('闯关成功')).toBe(false);
  await won(player, 0.6);
});

playThrough('a character on the wall leaves the scroll above it alone', start, async (player) => {
  await makeMoves(player, [
    ['er', '联左'],
    ['guan', '联右'],
    ['bottom/xi', 'xi1'],
  ]);
  expect(await player.isSeen('liufangbaish')).toBe(true);
});

playThrough('bows wait for the hall and the turn, the door for the bows', start, async (player) => {
  const calls = async () => (await player.sounds()).filter((path) => /拜|洞房/.test(path));
  await makeMoves(player, [['ji', 'area']], 1.6);
  await bow(player);
  expect(await calls()).toEqual([]);

  await prepareHall(player);
  // The first bow can be asked for again while it lasts; the next waits for the turn.
  await makeMoves(player, [['bai', 'xinlang']], 1.5);
  await bow(player);
  await bow(player);
  await makeMoves(player, [
    ['tong', '洞右'],
    ['shui', '洞左'],
  ]);
  const first = 'LV10045_LCJR/sound/一拜天地';
  expect(await calls()).toEqual([first, first]);
});
