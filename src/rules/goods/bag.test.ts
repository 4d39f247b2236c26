/*
 * Tests the bag against a real player record: how entries are sorted into lists, the jade that
 * comes with the first opening, and handing in a story good. Each test starts from an emptied
 * stage and a newly set up player.
 */
import { beforeEach, expect, it } from 'vitest';
import { idOf } from '../../../tests/goods';
import { GuideStage, User } from '../../core/save';
import { stage } from '../../engine';
import { Bag, BagManager, describeGood, Good, TaskManager } from '..';
import { MainTaskIdEnum } from '../story/task-ids';

beforeEach(() => {
  stage.clear();
  User.initiUser_custom();
});

it('sorts what it holds into its lists, and shows a good without a record only among all', () => {
  const [opal, peel, unknown] = [idOf('欧泊'), idOf('香蕉皮'), 1101];
  // Id 0 is the void entry, which is expected in none of the lists.
  for (const goodId of [opal, 0, peel, unknown, Good.Coat])
    User.addBagGoodsList({ goodId, goodNum: 1 });
  // The dealer now asks for the peel, so it stays an ordinary good but drops out of the last list,
  // what the stall may sell.
  User.setDaoyeGoodList([{ goodId: peel, buyNum: 1, buyPercent: 10, gameType: '垃圾桶' }]);
  const { getBagList, getBagProList, getBagTaskProList, getBagGoodsCanRentOut } = BagManager;
  const lists = [getBagList(), getBagProList(), getBagTaskProList(), getBagGoodsCanRentOut()];
  expect(lists.map((list) => list.map(({ goodId }) => goodId))).toEqual([
    [opal, peel, unknown, Good.Coat],
    [peel, Good.Coat],
    [opal],
    [Good.Coat],
  ]);
  expect(describeGood(unknown)).toMatchObject({ goodName: '神秘物品', priceNum: 0 });
});

it('holds the first piece of jade from its first opening on', () => {
  // Opened twice on purpose: a count of 1 shows that the second opening adds no further piece.
  Bag.open();
  Bag.open();
  expect([BagManager.getBagGoodNums(Good.ApsaraPendant), Bag.jadePieces()]).toEqual([
    1,
    [true, false, false],
  ]);
});

it.each([
  [MainTaskIdEnum.HuntChicken, 2, true, GuideStage.FirstOrder],
  [MainTaskIdEnum.HuntChicken, 0, false, GuideStage.Chicken],
  [MainTaskIdEnum.BuyMilkPowder, 2, true, GuideStage.Chicken],
])('hands in one piece during task %d with %d held', (task, held, isHanded, guideStep) => {
  User.setFirstStepIndex(GuideStage.Chicken);
  TaskManager.startMainTask(task);
  if (held) BagManager.addBagList({ goodId: Good.Chicken, goodNum: held });
  // Checked before the hand-in, which moves the guide on: just the first row, with the right task
  // and a chicken held, is guiding.
  expect(Bag.isGuiding()).toBe(guideStep === GuideStage.FirstOrder);
  expect([Bag.handIn(Good.Chicken), User.getFirstStepIndex()]).toEqual([isHanded, guideStep]);
  expect(BagManager.getBagGoodNums(Good.Chicken)).toBe(Math.max(held - 1, 0));
});
