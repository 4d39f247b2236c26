/*
 * Plays the plain way through the reward popup: two goods are shown with their value, taken
 * without a video, and the popup is gone afterwards.
 */
import { expect, playThrough } from '../../../../tests/player';
import { GuideStage } from '../../../core/save';
import { Good } from '../../../rules/good';

const save = { firstStepIndex: GuideStage.Cleaning, curJuQingUnLockIndex: '' };

playThrough('reward', { save }, async (player) => {
  await player.open('GetAward', [{ goodId: Good.Gauze, goodNum: 2 }, { goodId: Good.Scissors }]);
  await player.see('物品价值');
  await player.wait(1);
  await player.tap('放入背包');
  await player.see('物品已放入背包');
  expect(await player.sees('恭喜获得')).toBe(false);
});
