/*
 * Plays the two businesses, the tavern and the food street, through their public calls on a fresh
 * save, and checks prices, income and the tasks that an opening ends. Time passes only when a test
 * calls the functions for a second itself, so the amounts are exact. Gold, goods, IQ and tasks are
 * shared through User, BagManager and TaskManager, which is why the save is reset before each
 * test.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { EventMgr, kpd_Event } from '../../core/events';
import { User } from '../../core/save';
import { stage } from '../../engine';
import { BagManager, Good, TaskManager } from '..';
import { caiPuConfigs } from '../goods/tables/antique-market';
import { MainTaskIdEnum } from '../story/task-ids';
import { FengWeiManager as tavern } from '.';
import { IndustryManager as street } from './extras/industries';

// The save comes first, because `init` works on the lists that it holds.
beforeEach(() => {
  stage.clear();
  User.initiUser_custom();
  tavern.init();
  street.init();
});

const give = (goodId: number) => BagManager.addBagList({ goodId, goodNum: 1 });

describe('the tavern', () => {
  function tick(seconds = 1): void {
    // The renovation moves on before the income is counted, so the second that ends a renovation
    // already earns.
    for (let n = 0; n < seconds; n++) {
      tavern.zhuangxiuDaoJiShiProgress();
      tavern.updateFengWeiTime();
    }
  }

  // Opens restaurants without price or renovation, so that they earn from the next tick on.
  function operate(...ids: number[]): void {
    for (const id of ids) {
      tavern.unLockIndustryByID(id);
      tavern.soonFinishZX(id);
    }
  }

  it('begins with nine locked restaurants', () => {
    const incomes = tavern.records().map(({ earnMoney }) => earnMoney);
    expect(incomes).toEqual([134, 283, 487, 591, 799, 993, 1324, 1531, 2207]);
    tick(100);
    expect(tavern.records()[0]).toMatchObject({ zhuangxiuTime: 60, baoliuEarnMoney: 0 });
  });

  it('opens a restaurant once, for its price, and earns from the last second of the renovation', () => {
    User.setMoney(49_999);
    expect([tavern.open(0), tavern.whyNoOpening(0)]).toEqual([false, expect.any(String)]);
    User.setMoney(100_000);
    // The second call is refused and takes nothing: 100,000 less one price of 50,000. The reward,
    // 15 * 134 = 2010, is not in this sum; it is noted as due.
    expect([tavern.open(0), tavern.open(0), User.getMoney()]).toEqual([true, false, 50_000]);
    expect([tavern.openingReward(), tavern.getDaoJiShiProgress(0)]).toEqual([2010, 6]);
    // Its celebration is still to be loaded.
    expect(User.getDues()).toEqual({ gold: 2010 });

    tick(59);
    // After 59 of 60 seconds there is still no income. The next tick ends the renovation and earns
    // the first 134, which the first `collect` pays out; the second finds nothing left.
    expect([tavern.allIndustryMoney(), tavern.oneHotelAddPartMoney(0)]).toEqual([0, 0]);
    tick();
    expect(tavern.allKeptMoney()).toBe(134);
    tavern.collect(0);
    tavern.collect(0);
    expect(User.getMoney()).toBe(50_134);
  });

  it('counts the IQ of the moment in which the gold is earned', () => {
    operate(0);
    tavern.enter();
    tick();
    User.setUserIQ(53);
    tavern.enter();
    tick();
    // The first second counts once and the next one four times, 670 together. If the IQ counted on
    // collecting, both would count four times, which makes 1072.
    expect(tavern.oneHotelAddPartMoney(0)).toBe(134 + 4 * 134);
  });

  it('sells levels all at once or not at all, the first of them at a loss', () => {
    const raised = vi.fn();
    EventMgr.onEvent_custom(kpd_Event.updateIndustryLevelUp, raised, {});
    expect([tavern.LevelUpSpendMoney(0, 10), tavern.LevelUpSpendMoney(8)]).toEqual([7119, 10_995]);
    // One gold short of the ten levels: nothing is sold, not even the levels that the gold would
    // cover. A single level for 648 then goes through, and only this purchase raises the event.
    User.setMoney(7118);
    expect([tavern.buyLevels(0, 10), tavern.buyLevels(0, 1)]).toEqual([false, true]);
    expect(User.getMoney()).toBe(7118 - 648);
    // The restaurant began with an income of 134, so its first level lowers it to 74. The new
    // `levelUpMoney` is nine times that, 666.
    expect(raised.mock.calls).toMatchObject([
      [{ IndustryId: 0, changeData: { levelNum: 51, earnMoney: 74, levelUpMoney: 666 } }],
    ]);
  });

  it('opens the banquet hall for the certificate, which ends its task', () => {
    TaskManager.startMainTask(MainTaskIdEnum.RenovateTavern);
    User.setMoney(1e9);
    expect(tavern.open(8)).toBe(false);
    give(Good.Certificate);
    expect(tavern.open(8)).toBe(true);
    // The certificate opens the hall but is not used up, and no gold is taken, unlike a recipe,
    // which a stall consumes.
    expect([User.getMoney(), BagManager.holds(Good.Certificate)]).toEqual([1e9, true]);
    expect([TaskManager.currentTask(), tavern.is9FinishJianZao()]).toEqual([null, false]);
    tick(2700);
    expect(tavern.is9FinishJianZao()).toBe(true);
  });

  it("pays the cashier's takings and tips at once, and leaves no bill where she serves", () => {
    User.setMoney(400_000_000);
    expect([tavern.hireCashier(), tavern.hireCashier()]).toEqual([true, false]);
    User.setMoney(0);
    operate(1);
    tick();
    // Of the 283 that restaurant 1 earns, 70 % arrive, 198.1, and 2 gold of tips. Nobody has to
    // collect them.
    expect([User.getMoney(), tavern.allKeptMoney()]).toEqual([198.1 + 2, 0]);

    // She has tips from the others too.
    operate(0);
    tick();
    // These are totals of both seconds: 2 * 198.1 of takings, and tips of 2 and then 3. Restaurant
    // 0 adds to the tips, but its own 134 stay behind as a bill.
    expect(tavern.getFengWeiEarnMoney()).toEqual({ earnMoney: 396.2, xiaofei: 5 });
    expect([User.getMoney(), tavern.allKeptMoney()]).toEqual([396.2 + 5, 134]);
  });

  // The storeys listed are those she does not serve: at level 2 she takes care of 1, 6 and 7, at
  // level 4 also of 0, 4 and 5, and at level 5 of all nine.
  it.each([
    [2, [0, 2, 3, 4, 5, 8]],
    [4, [2, 3, 8]],
    [5, []],
  ])('has bills at cashier level %d only on the storeys %j', (zhaopinLevel, storeys) => {
    User.setFengWeiZhaopin({ isZhaoPin: true, zhaopinLevel });
    operate(...tavern.records().keys());
    tick();
    const withBills = tavern.records().filter(({ baoliuEarnMoney }) => baoliuEarnMoney > 0);
    expect(withBills.map(({ IndustryId }) => IndustryId)).toEqual(storeys);
  });
});

describe('the food street', () => {
  it('has 34 stalls, whose first income goes by the position behind their id', () => {
    expect(street.records()).toHaveLength(34);
    // Ids don't follow the order of the list: stall 15 stands at position 3. `map` passes the
    // method on without its object, so it has to work without `this`.
    expect([0, 15, 3, 33].map(street.getevelEarnMoney)).toEqual([16_684, 44_491, 22_245, 77_860]);
    for (const { IndustryId } of street.records()) {
      expect(street.kaiyeCaidanGoodId(IndustryId)).toBe(caiPuConfigs[IndustryId]?.goodId);
    }
  });

  it('finds nothing for an id that no stall has', () => {
    expect([street.getIndustryConfigByID(34), street.getIndustryDataByID(34)]).toEqual([
      undefined,
      undefined,
    ]);
  });

  it('opens a stall only for its recipe, and only once', () => {
    expect(street.open(31)).toBe(false);
    give(Good.CoconutChicken);
    give(Good.CoconutChicken);
    expect([street.open(31), street.open(31)]).toEqual([true, false]);
    // One of the two recipes is left, so the refused second opening didn't take it.
    expect([BagManager.getBagGoodNums(Good.CoconutChicken), street.openingReward()]).toEqual([
      1, 1_112_280,
    ]);
    expect(User.getDues()).toEqual({ gold: 1_112_280 });
  });

  it('ends its task with the fifth stall', () => {
    TaskManager.startMainTask(MainTaskIdEnum.OpenFiveStalls);
    for (let id = 0; id < 5; id++) {
      // Checked before each opening, so that four stalls are seen not to be enough.
      expect(TaskManager.isCurrentTask(MainTaskIdEnum.OpenFiveStalls)).toBe(true);
      give(street.kaiyeCaidanGoodId(id));
      street.open(id);
    }
    expect(User.getCurJuQingUnLockIndex()).toBe('WX_18');
  });

  it('prices levels as the tavern does', () => {
    expect(street.LevelUpSpendMoney(0, 10)).toBe(669_840);
    street.setLevelUpByID(0, 1);
    // The price follows the new income here too, but three times over: 3 * 20,799 = 62,397.
    expect(street.recordOf(0)).toMatchObject({
      earnMoney: 20_799,
      levelUpMoney: 62_397,
    });
  });

  it('counts the IQ of the moment in which the pile is collected', () => {
    street.unLockIndustryByID(0);
    street.enter();
    street.earn();
    User.setUserIQ(51);
    street.collect();
    // Earned before the IQ rose, the 16,684 still count twice, whereas the tavern fixes the amount
    // as it is earned.
    expect([User.getMoney(), street.pile()]).toEqual([2 * 16_684, 0]);
  });

  it('completes a short list, and keeps what it holds', () => {
    street.unLockIndustryByID(15);
    // Leaves only the opened stall in the save; `init` has to add the other 33 and put this one
    // back at its position.
    User.setIndustryList(street.opened());
    street.init();
    expect(street.records()).toHaveLength(34);
    expect(street.records()[3]).toMatchObject({ IndustryId: 15, isLock: false });
  });
});

it.each([
  ['the food street', street, () => [street.earn(), street.collect()]],
  ['the tavern', tavern, () => [tavern.updateFengWeiTime(), tavern.collect(0)]],
] as const)('%s sells levels for hours, and the save keeps all of it', (_, business, earn) => {
  business.enter();
  User.setUserIQ(100);
  business.unLockIndustryByID(0);
  // A stall earns once it is unlocked, but a restaurant has to be finished first.
  tavern.soonFinishZX(0);
  // Tries the largest pack first and stops at the first that is sold, so there is at most one
  // purchase a call.
  const buy = () => [50, 10, 1].some((levels) => business.buyLevels(0, levels));
  for (let second = 0; second < 10 * 3600; second++) {
    earn();
    buy();
  }
  // A copy, since the record could change in place and would then equal itself.
  const wealth = () => structuredClone([User.getMoney(), business.recordOf(0)]);
  const before = wealth();
  expect([buy(), wealth()]).toEqual([false, before]);
  // JSON knows neither Infinity nor NaN, so an amount that had grown out of range would not come
  // back the same.
  User.initiUser_custom(JSON.parse(User.getSaveData_custom()));
  expect(wealth()).toEqual(before);
});
