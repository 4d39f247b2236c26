/*
 * Plays the search for the map in the running game, once to its end and once put off. The first
 * run checks the save, the second the exit button.
 */
import { expect, playThrough } from '../../../../../tests/player';
import { Good } from '../../../../rules/good';
import { goHome, goToMap } from '../../shared/map/map.steps';
import { findTrueMap } from './jade-search.steps';

playThrough('the map comes out of the wall', { task: 'FindTrueMap' }, async (player) => {
  await findTrueMap(player);
  const save = await player.save();
  expect(save.bagGoodsList).toContainEqual({ goodId: Good.TrueMap, goodNum: 1 });
  expect(save.curJuQingUnLockIndex).toBe('WX_28');
});

playThrough(
  'the search can be put off only before it starts',
  { task: 'FindTrueMap' },
  async (player) => {
    // Leaving before the start keeps the task current, so the search is there again on coming
    // home.
    await player.tap('ZhaoChuYuPei/exitRoom');
    await goToMap(player, 'CityPrefab');
    await goHome(player);
    await player.tap('开始寻找');
    expect(await player.isSeen('ZhaoChuYuPei/exitRoom')).toBe(false);
  },
);
