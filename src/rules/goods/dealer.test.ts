/*
 * Plays the dealer's order through on a fresh save: raising its price, refreshing it and
 * delivering it. The order and the refresh count stay in the save, so the steps of a test build on
 * each other. Refusals are checked by their tips and by what they leave untouched.
 */
import { beforeEach, expect, it } from 'vitest';
import { idOf } from '../../../tests/goods';
import { Common5 } from '../../core/common5';
import { User } from '../../core/save';
import { seedRandom, stage } from '../../engine';
import { BagManager, Dealer, InterfaceManager } from '..';

const total = () => Common5.getNumberChangeHanzi(Dealer.order().allPriceNum);

/**
 * Adds the same number of each good whatever its row needs, which works because the orders
 * gathered here ask for one of each.
 */
function gather(goodNum = 1): void {
  for (const { good } of Dealer.order().rows)
    BagManager.addBagList({ goodId: good.goodId, goodNum });
}

beforeEach(() => {
  stage.clear();
  User.initiUser_custom();
  InterfaceManager.setDaoyeList('长白山脉');
});

it('raises the price five times, and then refreshes no more', () => {
  expect(Dealer.order().rows.map(({ good }) => good.goodName)).toEqual(['卧龙', '凤雏']);
  const totals = [total()];
  // The limit of nine only ends the loop if the cap fails. The goods are worth 100000 together, so
  // 10 percent gives 110000, 90 gives 190000, and 410 gives 510000.
  for (let tries = 0; tries < 9 && !Dealer.whyNoRaise(); tries++) {
    Dealer.raise();
    totals.push(total());
  }
  expect(totals).toEqual(['11万', '19万', '27万', '35万', '43万', '51万']);
  const isTop = '已经是最大议价';
  expect([Dealer.whyNoRaise(), Dealer.whyNoRefresh()]).toEqual([isTop, isTop]);
});

it('keeps the goods and what was paid for when it refreshes, and stops at the top', () => {
  seedRandom(1);
  gather();
  const surcharges = new Set<number>();
  for (let round = 0; round < 20; round++) {
    InterfaceManager.setDaoyeList('长白山脉');
    // Three raises lead from 10 to 250 percent, so a refresh by 0, 1 or 2 steps ends at 250, 330
    // or 410.
    for (let raise = 0; raise < 3; raise++) Dealer.raise();
    Dealer.refresh();
    surcharges.add(Dealer.order().buyPercent);
    expect(Dealer.order().isCanJiaohuo).toBe(true);
  }
  expect(surcharges).toEqual(new Set([250, 330, 410]));
});

it('refreshes three times between two deliveries, whatever order comes', () => {
  for (let time = 0; time < 3; time++) {
    // Two refreshes reach 10 + 4 * 80 = 330 percent at most, so the price cap can't cause a
    // refusal here.
    expect(Dealer.whyNoRefresh()).toBeUndefined();
    Dealer.refresh();
  }
  InterfaceManager.setDaoyeList('垃圾桶');
  expect(Dealer.whyNoRefresh()).toBe('已达最大刷新次数，提交订单可以重置刷新次数');
  gather();
  const delivered = Dealer.deliver();
  // The list is empty by now, so this only pays a difference and the count stays at 0.
  Dealer.refresh(delivered);
  expect(User.getDaoyeShuaXin()).toBe(0);
});

it.each([
  ['长白山脉', 110000, 0],
  ['秦氏部落', 0, 22000],
] as const)('pays once for the order of %s, and leaves spare pieces', (area, gold, yuanBao) => {
  InterfaceManager.setDaoyeList(area);
  gather(2);
  expect(Dealer.deliver()?.allPriceNum).toBe(gold + yuanBao);
  expect(Dealer.deliver()).toBeUndefined();
  expect([User.getMoney(), User.getYuanBao(), Dealer.order().rows]).toEqual([gold, yuanBao, []]);
  expect(new Set(BagManager.getBagList().map(({ goodNum }) => goodNum))).toEqual(new Set([1]));
});

it('takes nothing when a good has left the bag', () => {
  gather();
  BagManager.subBagList(idOf('凤雏'));
  // The whole order is checked before the first piece is taken, so one missing good saves the
  // other.
  expect([Dealer.whyNoDelivery(), Dealer.deliver()]).toEqual(['数量不够交货', undefined]);
  expect([BagManager.holds(idOf('卧龙')), User.getMoney()]).toEqual([true, 0]);
});
