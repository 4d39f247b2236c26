/*
 * Plays the quiz to its pass in two ways: with three right answers, and after two losses by way of
 * the video.
 */
import { expect, playThrough } from '../../../../../tests/player';
import { HomeStage } from '../../../../core/save';
import { choose, dressWife } from './wife-outfits.steps';

const PASSED = { roomGoodStatus: HomeStage.NewClothes, curJuQingUnLockIndex: 'WX_9' };

playThrough('right, left, and wear it', { task: 'DressWife' }, async (player) => {
  await dressWife(player);
  expect(await player.save()).toMatchObject(PASSED);
  await player.tap('出门');
});

playThrough('bad taste twice, and then the video', { task: 'DressWife' }, async (player) => {
  await player.tap('startBtnTask515');
  // Two right answers and a wrong last one, so the loss comes at the very end; the second round
  // loses at the first choice.
  await choose(player, 'btnRight', 'btnLeft', 'btnRight');
  await player.see('哄不好了');
  await player.tap('重新试穿');
  await player.see('国际潮流到货');
  await choose(player, 'btnLeft');
  await player.see('哄不好了');
  expect(await player.save()).not.toMatchObject(PASSED);
  await player.tap('最美衣服');
  // The scene saves before it destroys its node, so once the node is gone the save is complete.
  await player.until(async () => !(await player.exists('huanYiTask515')));
  expect(await player.save()).toMatchObject(PASSED);
});
