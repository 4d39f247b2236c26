/*
 * Checks the rules of the stall without a player: what boxes hold and earn, who comes to the
 * street and how the wish bubbles are spaced. Most cases drive `Stall` or `Trade` directly. The
 * theft needs the real screen, because it runs over time on the stage. The arrival tests count
 * customers over thousands of seconds and compare averages, since single arrivals are random. Bag,
 * money and tasks are global state, which is why the game is restarted before each test.
 */
import { afterEach, beforeEach, describe, expect, it } from 'vitest';
import { User } from '../../../core/save';
import { stage } from '../../../engine';
import { BagManager, BELONGINGS, Good, MainTaskIdEnum, TaskManager } from '../../../rules';
import stallScreen, { DiTan } from './DiTanMaiHuo.screen';
import { BOX_NUMBERS, DiTanManage, NO_GOOD, Stall, type StallBox } from './stall';
import { type KindName, RICH_MAN, Trade, type Walker } from './trade';
import { placeWishes } from './wishes';

beforeEach(() => User.restartGame());
// Removes the screen that the theft test adds, so that it doesn't run on in the next test.
afterEach(() => stage.clear());

/** The coats lie on the first box, the bags stay in the store. */
function withCoats(coats: number, bags: number, stall = new Stall()): Stall {
  BagManager.addBagList({ goodId: Good.Coat, goodNum: coats });
  BagManager.addBagList({ goodId: Good.Handbag, goodNum: bags });
  stall.stock(stall.kuangList[0] as StallBox, Good.Coat);
  return stall;
}

describe('the stall', () => {
  it('records the locked boxes in their order, and only those', () => {
    // Asking for the status has a side effect: it writes the missing records of boxes 4, 5 and 6,
    // in that order. The list checked below depends on this line.
    expect(BOX_NUMBERS.filter(DiTanManage.getStatusById)).toEqual([1, 2, 3]);
    // Box 2 is free and leaves no record; box 6 changes the record it already has.
    for (const box of [2, 6]) DiTanManage.setStatusById(box);
    expect(User.getDitanData()).toEqual([
      { dataCol: 'unlock_4', dataVal: false },
      { dataCol: 'unlock_5', dataVal: false },
      { dataCol: 'unlock_6', dataVal: true },
    ]);
  });

  it('sells the last piece once, and ends the task only when coat and bag are gone', () => {
    TaskManager.startMainTask(MainTaskIdEnum.SellBelongings);
    const stall = withCoats(1, 1);
    // The second call recounts the bag, finds no coat on any box and returns nothing, so no money
    // is added twice.
    expect([!!stall.sellOne(Good.Coat), !!stall.sellOne(Good.Coat)]).toEqual([true, false]);
    expect([
      User.getMoney(),
      stall.stocked,
      TaskManager.isCurrentTask(MainTaskIdEnum.SellBelongings),
    ]).toEqual([25_000, [], true]);
    // The cloth is empty by now, so the handbag is sold straight from the store.
    stall.sellOut(true);
    expect(TaskManager.isCurrentTask(MainTaskIdEnum.SellBelongings)).toBe(false);
  });

  it.each([
    [false, 75_000, 3],
    [true, 105_000, 0],
  ])('sells out (whole store: %s), with raised prices only on the cloth', (isWhole, gold, bags) => {
    const stall = withCoats(2, 3);
    // A good that the stall doesn't list for sale: it must still be in the bag even when the whole
    // store goes.
    BagManager.addBagList({ goodId: Good.Board, goodNum: 1 });
    stall.shouJiaTiShengTimes = 1;
    // With one raise the two coats bring 2 × 37,500 = 75,000. The whole store adds three bags at
    // the plain 10,000, which makes 105,000.
    stall.sellOut(isWhole);
    expect([
      User.getMoney(),
      ...[Good.Coat, Good.Handbag, Good.Board].map(BagManager.getBagGoodNums),
    ]).toEqual([gold, 0, bags, 1]);
  });

  it('offers no good twice, and none that the dealer wants', () => {
    const stall = withCoats(2, 1);
    expect(stall.inStore).toMatchObject([{ goodId: Good.Handbag }]);
    User.setDaoyeGoodList([{ goodId: Good.Coat, buyNum: 1, buyPercent: 0, gameType: '' }]);
    // `sellOne` recounts before it looks for the box, so a coat that the dealer has come to want
    // is taken off the cloth and not sold.
    expect([stall.sellOne(Good.Coat), stall.stocked]).toEqual([undefined, []]);
  });

  it('loses a fifth of what is on the cloth when the thief has gone', () => {
    const root = stage.root.addChild(stallScreen.build());
    const script = root.get(DiTan) as DiTan;
    // The goods go onto the screen's own stall, as that is the one the thief robs.
    withCoats(14, 10, script.stall);
    script.run(script.theft());
    // Time adds up over the calls: the first reading is at 9 seconds, the second at 22.
    const countsAfter = (seconds: number) => {
      for (let frame = 0; frame < seconds * 10; frame++) stage.step(0.1);
      return BELONGINGS.map(BagManager.getBagGoodNums);
    };
    // A fifth of 14 is rounded down to 2, leaving 12. The bags are in the store and keep their 10.
    expect([countsAfter(9), countsAfter(13)]).toEqual([
      [14, 10],
      [12, 10],
    ]);
  });
});

describe('the trade', () => {
  /** All who come in so many seconds; each is gone at once. */
  function comers(trade: Trade, seconds: number, onShow: number[]): Walker[] {
    return Array.from({ length: seconds }).flatMap(() => {
      // Emptying the street before each second keeps earlier walkers from influencing who comes
      // next.
      trade.runPeopleList.clear();
      return trade.people_chuxian(onShow);
    });
  }
  const ofKind = (walkers: Walker[], name: KindName) => walkers.filter(({ kind }) => kind === name);

  it('brings only passers-by to an empty cloth', () => {
    const wishes = comers(new Trade(), 300, []).map(({ goodId }) => goodId);
    // The set also fails the test if nobody came at all, because it would then be empty.
    expect(new Set(wishes)).toEqual(new Set([NO_GOOD]));
  });

  it.each([
    [undefined, 4.5, 0.4],
    ['yaohe', 4, 0.4],
    ['zhibo', 4.5, 0.6],
  ] as const)('with boost %s brings an auntie every %d s, of whom %d buy', (boost, gap, share) => {
    const trade = new Trade();
    if (boost) trade.switchOn(boost);
    const aunties = ofKind(comers(trade, 30_000, [Good.Coat]), 'baozupo');
    // A precision of 0.7 allows a difference of about 0.1 seconds. For a gap of 4.5 that means
    // some 6,520 to 6,820 aunties.
    expect(30_000 / aunties.length).toBeCloseTo(gap, 0.7);
    expect(
      aunties.filter(({ goodId }) => goodId === Good.Coat).length / aunties.length,
    ).toBeCloseTo(share, 1);
  });

  it('has one rich man in the street at a time', () => {
    const trade = new Trade();
    // Here nobody is cleared away, so the first rich man is still there when another could come.
    for (let second = 0; second < 200; second++) trade.pass(1, [Good.Coat]);
    expect(ofKind([...trade.runPeopleList], RICH_MAN)).toHaveLength(1);
  });

  it('serves the latest buyer by the box, and by the salesperson those who have asked', () => {
    const trade = new Trade();
    // `map` runs in order, so the early buyer has stood for 0.35 seconds in the end and the late
    // one for 0.1.
    const [early, late] = [0.25, 0.1].map((seconds) => {
      const buyer: Walker = { kind: 'huangmao', goodId: Good.Coat, tingliushengyu: 4 };
      trade.goumaiPeopleList.add(buyer);
      trade.pass(seconds, []);
      return buyer;
    });
    expect(trade.buyerOf(Good.Coat)).toBe(late);
    // The salesperson leaves out the late buyer, though the box would serve that one first.
    expect(trade.dueBuyers()).toEqual([early]);
  });
});

it.each([
  ['one stands at the edge', [-60]],
  ['three share a stop', [100, 100, 100]],
  ['a crowd presses to the right', [-34, 190, 246, 246]],
  ['there are more than fit', [-34, 22, 78, 134, 190, 246]],
])('keeps the wishes apart and on the screen when %s', (_, heads) => {
  const { places, scale } = placeWishes(heads);
  // In units: half of a bubble, and half of the narrowest screen.
  const half = 46 * scale;
  // Lists the left edge of the screen, both edges of each bubble and the right edge. If these
  // don't already rise, two bubbles overlap or one sticks out. At scale 1, places 0 and 92 just
  // touch, while 0 and 80 give 46 followed by 34 and fail.
  const edges = [-100, ...places.flatMap((x) => [x - half, x + half]), 300];
  // Sorts a copy, since `sort` would reorder `edges` itself and the comparison could then not
  // fail.
  expect(edges).toEqual([...edges].sort((one, other) => one - other));
});
