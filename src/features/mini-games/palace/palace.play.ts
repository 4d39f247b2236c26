/*
 * Plays the palace through as a player would, starting from a chosen quarter with some save values
 * replaced. The plays check what reaches the bag and the save, which buttons can be seen, and that
 * two turns at once both pay out.
 */
import { expect, playThrough } from '../../../../tests/player';
import { Good } from '../../../rules/good';
import { piecesInBag } from '../../goods/bag/bag.steps';
import { goToPlace, inQuarter } from '../../places/shared/map/map.steps';
import { goodsHeld, takeAward } from '../shared/draw-game.steps';
import { findTortoiseTally, turnTablet } from './palace.steps';

const OPERAS = [Good.PekingOpera, Good.KunOpera, Good.HenanOpera];
/**
 * The gameType makes these orders count for the palace. The swap reads it from the first entry
 * alone.
 */
const daoyeGoodList = OPERAS.map((goodId) => ({
  goodId,
  buyNum: 1,
  buyPercent: 10,
  gameType: '佳丽宫',
}));

playThrough('a turn brings 玄武符', inQuarter('FindTortoiseTally'), async (player) => {
  await findTortoiseTally(player);
  expect(await goodsHeld(player)).toContain(Good.TortoiseTally);
  expect(await player.save()).toMatchObject({ curJuQingUnLockIndex: 'XG_18', jiaLiGongFreeNum: 0 });
});

playThrough(
  'the task ends even when an opera takes the place of the tally',
  inQuarter('FindTortoiseTally', { daoyeGoodList, jiaLiGongFreeNum: 0 }),
  async (player) => {
    await findTortoiseTally(player);
    // Missing operas are taken from the end of the list, so the Henan opera fills the first line.
    // The tally loses its line, yet the task ends because the award is also given the goods as
    // drawn.
    const held = await goodsHeld(player);
    expect([held.includes(Good.HenanOpera), held.includes(Good.TortoiseTally)]).toEqual([
      true,
      false,
    ]);
    expect(await player.save()).toMatchObject({ curJuQingUnLockIndex: 'XG_18' });
  },
);

playThrough('each of the five performs', inQuarter('AttackGarden'), async (player) => {
  const arrows = async () => [await player.isSeen('btnLeft'), await player.isSeen('btnRight')];
  await goToPlace(player, 'rk_jiaLiGong');
  await player.wait(1);
  // The first page has nothing to its left, and the last page has nothing to its right.
  expect(await arrows()).toEqual([false, true]);
  await turnTablet(player);
  // The free go is spent by the first turn, so the turns in the loop are paid for with videos.
  expect([await player.isSeen('btnFree'), await player.isSeen('btnAD')]).toEqual([false, true]);
  for (let page = 1; page < 5; page++) {
    // Pages 1 and 3 are reached by the arrow, 2 and 4 by a swipe, so both ways of paging are
    // tried.
    await (page % 2 ? player.tap('btnRight') : player.swipe('pageView', -260, 0));
    // Longer than the 0.6 that paging takes, so the tablet turned next belongs to the new page.
    await player.wait(0.7);
    await turnTablet(player);
  }
  expect(await arrows()).toEqual([true, false]);
});

playThrough(
  'a turn during a turn brings its own reward',
  inQuarter('AttackGarden', { bagGoodsList: [] }),
  async (player) => {
    await goToPlace(player, 'rk_jiaLiGong');
    await player.tap('btnFree');
    await player.tap('btnAD');
    await player.wait(4);
    await player.tap('放入背包[1]');
    await takeAward(player);
    // The bag began empty, and two turns of three goods each make six pieces.
    expect(await piecesInBag(player)).toBe(6);
  },
);
