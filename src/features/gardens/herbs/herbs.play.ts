/*
 * Plays through the herb garden as a player during the task HealWife, with videos watched to the
 * end or closed early. The scenes act through taps and then compare the screen with the save, so
 * they cover both what is shown and what is kept.
 */
import { expect, playThrough } from '../../../../tests/player';
import { handIn } from '../../goods/bag/bag.steps';
import { goHome } from '../../places/shared/map/map.steps';
import { pickPlot, plotsOf } from '../shared/garden.steps';
import { goToGarden, pickSnowLotus } from './herbs.steps';

const HEALING = { task: 'HealWife' } as const;

playThrough('the snow lotus is picked and brought home', HEALING, async (player) => {
  await pickSnowLotus(player);
  await goHome(player);
  await handIn(player);
  expect(await player.save()).toMatchObject({ curJuQingUnLockIndex: 'DH_13' });
});

playThrough('a tree is dug out, and a video brings a new one', HEALING, async (player) => {
  await goToGarden(player);
  // The trees are read before the picking, because the bag is checked later for the good that
  // stood on plot 1.
  const [, tree] = await plotsOf(player, 'guShuList');
  await pickPlot(player, 'guShuList', 1);
  await pickPlot(player, 'baiCaoJiList', 4);
  await player.wait(4);
  expect((await player.save()).bagGoodsList).toContainEqual({ goodId: tree?.goodId, goodNum: 1 });
  expect([await player.isSeen('t_1'), await player.isSeen('f_4')]).toEqual([false, false]);
  await player.tap('换片花田');
  // The replanting covers both fields, so the picked tree and the picked bed must both come back.
  await player.until(async () => (await player.isSeen('t_1')) && player.isSeen('f_4'));
});

playThrough('a video unlocks the catalogue for good', HEALING, async (player) => {
  await goToGarden(player);
  await player.tap('adBtn');
  await player.until(() => player.isSeen('noAdBtn'));
  // After a restart only the save can still know of the unlock.
  await player.restart();
  await goToGarden(player);
  await player.tap('noAdBtn');
  await player.see('薰衣草');
  await player.wait(0.4);
  await player.drag('BaiCaoJiShuoMing/list', { x: 0, y: 600 });
  await player.see('龙葵');
  await player.tap('确 认');
  expect(await player.exists('BaiCaoJiShuoMing')).toBe(false);
});

playThrough('a closed video changes nothing', { ...HEALING, videos: 'closed' }, async (player) => {
  await goToGarden(player);
  await player.tap('adBtn');
  await player.see('广告未观看完');
  // Entering the garden has already planted the beds, so this list is what a refused replanting
  // must leave untouched.
  const beds = await plotsOf(player, 'baiCaoJiList');
  await player.tap('换片花田');
  await player.wait(4);
  expect(await player.save()).toMatchObject({ baiCaoJiList: beds, baiCaoJiShuoMingUnlock: false });
});
