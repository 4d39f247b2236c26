import { beforeEach, expect, it } from 'vitest';
import { User } from '../../core/save/user';
import { stage } from '../../engine';
import { Bag, BagManager, describeGood, TaskManager } from '..';
import { GuideStage } from '../story/stages';

beforeEach(() => {
  stage.clear();
  User.initiUser_custom();
});

it('sorts what it holds into its lists, and shows a good without a record only among all', () => {
  for (const goodId of [1750, 0, 1102, 1101, 1720]) User.addBagGoodsList({ goodId, goodNum: 1 });
  User.setDaoyeGoodList([{ goodId: 1102, buyNum: 1, buyPercent: 10, gameType: '垃圾桶' }]);
  const { getBagList, getBagProList, getBagTaskProList, getBagGoodsCanRentOut } = BagManager;
  const lists = [getBagList(), getBagProList(), getBagTaskProList(), getBagGoodsCanRentOut()];
  expect(lists.map((list) => list.map(({ goodId }) => goodId))).toEqual([
    [1750, 1102, 1101, 1720],
    [1102, 1720],
    [1750],
    [1720],
  ]);
  expect(describeGood(1101)).toMatchObject({ goodName: '神秘物品', priceNum: 0 });
});

it('holds the first piece of jade from its first opening on', () => {
  Bag.open();
  Bag.open();
  expect([BagManager.getBagGoodNums(1710), Bag.jadePieces()]).toEqual([1, [true, false, false]]);
});

it.each([
  [507, 2, true, GuideStage.FirstOrder],
  [507, 0, false, GuideStage.Chicken],
  [511, 2, true, GuideStage.Chicken],
])('hands in one piece during task %d with %d held', (task, held, isHanded, guideStep) => {
  User.setFirstStepIndex(GuideStage.Chicken);
  TaskManager.startMainTask(task);
  if (held) BagManager.addBagList({ goodId: 1706, goodNum: held });
  expect(Bag.isGuiding()).toBe(guideStep === GuideStage.FirstOrder);
  expect([Bag.handIn(1706), User.getFirstStepIndex()]).toEqual([isHanded, guideStep]);
  expect(BagManager.getBagGoodNums(1706)).toBe(Math.max(held - 1, 0));
});
