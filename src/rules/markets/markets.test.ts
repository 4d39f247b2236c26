/*
 * Runs the stock market, share trading and the house agency against a fresh save, with a fixed
 * seed. Chances are measured over many draws, while trades are checked by the gold and holdings
 * they leave. The stock manager from the extras is the very object that `Shares` uses, extended in
 * place, so both see the same quotes.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { EventMgr, kpd_Event } from '../../core/events';
import { User } from '../../core/save';
import { seedRandom, stage } from '../../engine';
import { TaskManager } from '..';
import { MainTaskIdEnum } from '../story/task-ids';
import { FangChanManager as agency, allStocksConfig, HOUSES, Shares } from '.';
import { StockManager } from './extras/stocks';

const LIN = '林氏集团';

// The save must be renewed before the market opens, since `init` writes the quotes into it.
beforeEach(() => {
  stage.clear();
  seedRandom(1);
  User.initiUser_custom();
  StockManager.init();
});

/**
 * Writes straight into the saved quotes, so a price can be set without a day's step, even for a
 * name that has no company.
 */
function quote(stockName: string, curPrice: number): void {
  User.getStocksData()[stockName] = { stockName, curPrice, curRate: '0.0', riskAttributes: '高' };
}

/** The rates of 20,000 draws. */
const draws = (draw: () => string): number[] => Array.from({ length: 20_000 }, () => +draw());
const percentRising = (rates: number[]) =>
  (rates.filter((rate) => rate > 0).length / rates.length) * 100;

describe('stock prices', () => {
  const lin = StockManager.getSingleCompanyConfig(LIN) as (typeof allStocksConfig)[0];

  it('begin with forty companies at their start prices', () => {
    const prices = Object.values(User.getStocksData()).map(({ curPrice }) => curPrice);
    expect(prices).toHaveLength(40);
    expect(prices).toEqual(allStocksConfig.map(({ startPrice }) => startPrice));
    // The opening is a forced step, which leaves the saved day alone.
    expect(User.getCurSaveStockDay()).toBe(-1);
  });

  // A draw equal to the chance still rises, so a chance of 50 gives 51 in a hundred. At 400 the
  // chance is 50 + 400 / 800 * 60 = 80, hence 81. At 5801 it falls just below zero, so not even a
  // draw of 0 rises.
  it.each([
    [50, 1],
    [51, 100],
    [400, 81],
    [1000, 51],
    [4000, 21],
    [5801, 0],
  ])('rise from %d with %d in a hundred, where 1000 was the start', (price, chance) => {
    const rates = draws(() => StockManager.createDropOrGainsRate(2, lin, price));
    // The tolerance has to stay under 1, or a chance that is off by one would pass.
    expect(Math.abs(percentRising(rates) - chance)).toBeLessThan(0.7);
    const isInBounds = (rate: number) => (rate >= 10 && rate < 35) || (rate >= -30 && rate <= -15);
    expect(rates.every(isInBounds)).toBe(true);
  });

  it('move once for a day, and again when forced', () => {
    const moved = vi.fn();
    EventMgr.onEvent_custom(kpd_Event.updateStockView, moved, {});
    StockManager.refreshAllStocksData(3);
    StockManager.refreshAllStocksData(3);
    // This step doesn't save day 4, so the plain call after it moves the prices again: three
    // events in all.
    StockManager.refreshAllStocksData(4, true);
    StockManager.refreshAllStocksData(4);
    expect(moved).toHaveBeenCalledTimes(3);
  });

  it('keep the promise of the last headlines, on that day only and once', () => {
    // The second call replaces the first one's promise for day 5, so only its companies count
    // below.
    StockManager.setTomorrowUpStock(4);
    const { stockNameArrGao, stockNameArrDi } = StockManager.setTomorrowUpStock(4);
    const { changeStock = [] } = User.getTomorrowStockData();
    expect(StockManager.getTomorrowGainsRateById(4, changeStock[0]?.id ?? 0)).toBe(-1);
    StockManager.refreshAllStocksData(5, true);

    const rows = changeStock.flatMap(({ id }) => allStocksConfig[id] ?? []);
    expect(rows.map(({ riskAttributes }) => riskAttributes).join('')).toBe('高高低低');
    const names = rows.map(({ stockName }) => `【${stockName}】`);
    expect([stockNameArrGao, stockNameArrDi]).toEqual([
      names.slice(0, 2).join(''),
      names.slice(2).join(''),
    ]);
    // A promised rate goes into the quote as the same text, so it can be compared exactly.
    expect(rows.map(({ stockName }) => User.getStocksData()[stockName]?.curRate)).toEqual(
      changeStock.map(({ rate }) => rate),
    );
    expect(User.getTomorrowStockData()).toEqual({});
  });

  it('are cut to whole gold', () => {
    quote(LIN, 16);
    // Id 0 is the first company of the table. 16 less 10 percent is 14.4, which is cut to 14.
    User.setTomorrowStockData({ changeDay: 2, changeStock: [{ id: 0, rate: '-10.0' }] });
    StockManager.refreshAllStocksData(2);
    expect(Shares.price(LIN)).toBe(14);
  });

  it('are built on any day when the save has none, and survive a company without a row', () => {
    User.setStocksData({});
    // Day 40 isn't the first, but without quotes the step becomes an opening at start prices.
    StockManager.refreshAllStocksData(40);
    expect(Shares.price(LIN)).toBe(1000);
    quote('停牌公司', 77);
    StockManager.refreshAllStocksData(42);
    expect([Shares.price('停牌公司'), Shares.left('停牌公司')]).toEqual([77, 0]);
  });

  it('never include the company that the story could bring', () => {
    // The list of companies brought by the story is empty, so this merges nothing into the quotes.
    StockManager.addJuQingStock();
    expect(Object.keys(User.getStocksData())).toHaveLength(40);
    expect(StockManager.getSingleCompanyConfig('逆风集团')).toBeUndefined();
    expect(StockManager.getJuQingStockData(LIN)?.marketValue).toBe(1000 * 10_000_000);
  });
});

describe('shares', () => {
  it('are held at their average price, and sold less the fee', () => {
    // Exactly enough for 100 shares at 200 and 300 at 260, so 301 are refused. The average is
    // 98,000 / 400 = 245.
    User.setMoney(98_000);
    quote(LIN, 200);
    Shares.buy(LIN, 100);
    quote(LIN, 260);
    expect([Shares.buy(LIN, 301), Shares.buy(LIN, 300)]).toEqual([false, true]);
    expect(User.getMyStockData()[LIN]).toMatchObject({ buyPrice: 245, prossess: 400 });

    quote(LIN, 416);
    // 10 * 416 * 0.98 is 4076.8, cut to 4076. Only 390 shares remain, so 391 can't be sold.
    expect([Shares.sell(LIN, 10), Shares.sell(LIN, 391)]).toEqual([4076, undefined]);
    expect(User.getMoney()).toBe(4076);
    Shares.sell(LIN, 390);
    expect(User.getMyStockData()).toEqual({});
  });

  // At price 0 gold sets no limit, even in debt. Where nothing can be bought, the upper bound 0
  // wins over the minimum of 1, and the purchase of 0 is then refused.
  it.each([
    { money: 5500, price: 1000, asked: -3, amount: 1 },
    { money: 5500, price: 1000, asked: 9, amount: 5 },
    { money: 1e12, price: 1000, asked: 1e9, amount: 10_000_000 },
    { money: -5000, price: 1000, asked: 2, amount: 0 },
    { money: 0, price: 0, asked: 2, amount: 2 },
    { money: -5000, price: 0, asked: 2, amount: 2 },
  ])('are bought within gold and supply: %o', ({ money, price, asked, amount }) => {
    User.setMoney(money);
    quote(LIN, price);
    expect(Shares.clampPurchase(LIN, asked)).toBe(amount);
    Shares.buy(LIN, amount);
    expect([Shares.held(LIN), User.getMoney()]).toEqual([amount, money - amount * price]);
  });

  it.each([MainTaskIdEnum.BuyOutLinGroup, MainTaskIdEnum.FindDragonPendant])(
    "make the family's company the player's only in its task: %d",
    (task) => {
      TaskManager.startMainTask(task);
      // Pays for all ten million shares at 1000. The takeover is checked after each purchase and
      // needs none left, so one share short changes nothing.
      User.setMoney(1e10);
      Shares.buy(LIN, 9_999_999);
      expect(User.getUserHeTong().buyJiTuan).toBe(false);
      Shares.buy(LIN, 1);
      expect(User.getUserHeTong().buyJiTuan).toBe(task === MainTaskIdEnum.BuyOutLinGroup);
      expect(TaskManager.isCurrentTask(task)).toBe(task !== MainTaskIdEnum.BuyOutLinGroup);
    },
  );
});

describe('houses', () => {
  // Reads the quote anew at each call, and opens the agency if it has none yet.
  const price = () => agency.getFangChansData().茅草屋?.curPrice;

  // The bounds differ: exactly a tenth of the start already gives 100, but exactly double still
  // gives 50.
  it.each([
    [100_000, 100],
    [499_999, 71],
    [2_000_000, 51],
    [2_000_001, 31],
  ])('rise from %d with %d in a hundred, where a million was the start', (from, chance) => {
    const rates = draws(() => agency.createDropOrGainsRate(2, HOUSES[0] as never, from));
    expect(Math.abs(percentRising(rates) - chance)).toBeLessThan(0.7);
  });

  it('are listed at the first midnight, and a forced step takes the place of the next', () => {
    agency.refreshAllFangChansData(2);
    expect([Object.keys(User.getFangChansData()).length, price()]).toEqual([18, 1_000_000]);
    // Unlike a forced step of the stocks, this one saves its day, so the plain call for day 3 does
    // nothing.
    agency.refreshAllFangChansData(3, true);
    const early = price();
    agency.refreshAllFangChansData(3);
    expect([early === 1_000_000, price()]).toEqual([false, early]);
    agency.refreshAllFangChansData(5);
    // A rate is never near zero, so a step can't leave this price as it was by chance.
    expect(price()).not.toBe(early);
  });

  it('are bought once, and sold once at the price of the day', () => {
    User.setMoney(999_999);
    expect(agency.buy('茅草屋')).toBe(false);
    User.setMoney(2_000_000);
    expect([agency.buy('茅草屋'), agency.buy('茅草屋')]).toEqual([true, false]);
    agency.refreshAllFangChansData(2);
    expect([agency.sell('茅草屋'), agency.sell('茅草屋')]).toEqual([price(), undefined]);
    // One purchase leaves a million, and the refused second sale adds nothing.
    expect(User.getMoney()).toBe(1_000_000 + (price() ?? 0));
  });
});
