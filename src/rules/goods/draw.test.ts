/*
 * Checks what the places yield: which goods stand in a pool's list, when a draw forces a wanted
 * good, and where drawing stops. A draw counts itself, picks by weight, and may then turn its
 * first line into a good that the task or the dealer still lacks. Drawn goods mostly aren't in the
 * bag yet, so the tests put them there by hand before they expect the next wanted one.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { type GoodName, idOf, idsOf } from '../../../tests/goods';
import { User } from '../../core/save';
import { seedRandom, stage } from '../../engine';
import {
  BagManager,
  DEALER_AREAS,
  Dealer,
  type DealerArea,
  type DrawGameKey,
  InterfaceManager,
  POOLS,
  ProbabilityManager,
  TaskManager,
} from '..';
import { Good, JADES } from '../good';
import { MainTaskIdEnum } from '../story/task-ids';
import { GROCERIES, RUBBISH } from './tables/town';

const {
  getMangheGoodsListByType: draw,
  getXiaoMaibuConfigs: stock,
  setDaoyeList,
} = InterfaceManager;
const ids = (lines: readonly { goodId: number }[]) => lines.map(({ goodId }) => goodId);
const give = (goodId: number) => BagManager.addBagList({ goodId, goodNum: 1 });
const videoDraw = (key: DrawGameKey) =>
  ids(key === 'XiaoMaibu' ? stock(key, 9, true) : draw(key, 1, true));

// The counts of draws live in the pools, not in the save, so a new user doesn't clear them. One
// counted video makes the chance certain, and taking it sets both counts to 0.
beforeEach(() => {
  stage.clear();
  User.initiUser_custom();
  seedRandom(1);
  for (const pool of Object.values(POOLS)) {
    pool.countDraw(true);
    pool.takeForcingChance();
  }
});

// Missing goods of the order come before the task's goods, which are listed even when held, as the
// pendant in the first case shows. "TaoFen" doesn't serve the area of its order, so only the
// task's goods follow. "ShouLie" doesn't list task goods, and with 卧龙 held only 凤雏 replaces a row.
// The last two places keep their own last row.
it.each<[DrawGameKey, DealerArea, task: number, held: GoodName[], tail: GoodName[]]>([
  [
    'IceWorld',
    '冰雪世界',
    MainTaskIdEnum.FindPhoenixPendant,
    ['钻石', '红宝石', '蓝宝石', '祖母绿', Good.PhoenixPendant],
    ['走丢的企鹅', '金绿宝石', '欧泊', Good.PhoenixPendant],
  ],
  ['TaoFen', '垃圾桶', MainTaskIdEnum.ForgeMap, [], ['下水道鳄鱼', ...JADES]],
  ['ShouLie', '长白山脉', MainTaskIdEnum.HuntChicken, ['卧龙'], ['偷蜜黑熊', '凤雏']],
  ['QinWangLing', '秦王陵2', MainTaskIdEnum.CleanRoom, [], ['金缕玉衣']],
  ['XiaoMaibu', '垃圾桶', MainTaskIdEnum.BuyNewClothes, [], ids(GROCERIES.slice(-1))],
])('puts wanted goods at the end of %s: order %s, task %d', (key, area, task, held, tail) => {
  setDaoyeList(area);
  TaskManager.startMainTask(task);
  idsOf(...held).forEach(give);
  const list = ids(POOLS[key].getCurGoodList());
  expect(list).toHaveLength(POOLS[key].getManagerConfigs().length);
  expect(list.slice(-tail.length)).toEqual(idsOf(...tail));
});

it('serves an order that calls its area by the other name', () => {
  User.setDaoyeGoodList([
    { goodId: idOf('青龙尊'), buyNum: 1, buyPercent: 10, gameType: '快递站' },
  ]);
  expect(POOLS.NiFengKuaidi.getCurGoodList().pop()?.goodName).toBe('青龙尊');
  // An area that isn't recognised would fall back to position 0, so 2 shows that the other name
  // was understood.
  expect(Dealer.order().areaIndex).toBe(2);
});

it("gives the task's good on every third plain hunt, and then the dealer's", () => {
  const [dragon, phoenix] = idsOf('卧龙', '凤雏') as [number, number];
  TaskManager.startMainTask(MainTaskIdEnum.HuntChicken);
  setDaoyeList('长白山脉');
  // The rope never reaches the end of the list, where the order's goods stand.
  const hunts = () => [1, 2, 3].flatMap(() => ids(draw('ShouLie', 1, false, 'ShengZi')));
  // Goods outside the story become 0, so random catches don't matter to the comparison.
  const storyGoods = () =>
    hunts().map((goodId) => (BagManager.getJuQingGoodConfig(goodId) ? goodId : 0));
  expect(storyGoods()).toEqual([0, 0, Good.Chicken]);
  // Without this the chicken would still be missing, and the task's goods go before the dealer's.
  give(Good.Chicken);
  expect(storyGoods()).toEqual([0, 0, dragon]);
  give(dragon);
  // The phoenix takes a video.
  expect(storyGoods()).toEqual([0, 0, 0]);
  expect(videoDraw('ShouLie')).toEqual([phoenix]);
});

it('begins the count anew after a video', () => {
  const isForcing = (isVideo: boolean) => {
    ProbabilityManager.gameClickTimeAdd('IceWorld', isVideo);
    return ProbabilityManager.getCanChangeList('IceWorld');
  };
  // The video forces at once and clears the two plain draws before it. If they still counted, the
  // fourth draw would already be true instead of the sixth.
  expect([false, false, true, false, false, false].map(isForcing)).toEqual([
    false,
    false,
    true,
    false,
    false,
    true,
  ]);
});

it('yields every good of every task and order to who watches a video for each', () => {
  const collect = (key: DrawGameKey, wanted: readonly number[]) => {
    // One video per good is enough because each forced good goes into the bag, and the next search
    // passes over it.
    for (const _ of wanted) {
      // A draw at the bin doesn't count itself, so without this call no good would be forced
      // there.
      if (key === 'Dustbin') ProbabilityManager.gameClickLajiTimeAdd(true);
      videoDraw(key).forEach(give);
    }
    expect(
      wanted.filter((goodId) => !BagManager.holds(goodId)),
      key,
    ).toEqual([]);
  };
  for (const { TaskId, GMGameType, GMGoodIdArray = [] } of TaskManager.taskTable) {
    TaskManager.startMainTask(TaskId);
    if (GMGameType) collect(GMGameType, GMGoodIdArray);
  }
  for (const area of DEALER_AREAS) {
    setDaoyeList(area);
    const goods = Dealer.order().rows.map(({ good }) => good);
    // The first good's place stands for the whole order, since a place forces only those of the
    // dealer's goods that name it as their source.
    collect(goods[0]?.GMGameType as DrawGameKey, ids(goods));
  }
});

it('finds the board in the first rummage, once, and has it in the bag at once', () => {
  TaskManager.startMainTask(MainTaskIdEnum.RepairWindow);
  const lines = draw('Dustbin', 5, true);
  expect(lines[0]).toMatchObject({ goodId: Good.Board, goodNum: 1 });
  // Equal finds share a line, so the pieces are summed instead of the lines counted. The board
  // takes the place of the first find and isn't an extra one.
  expect(lines.reduce((sum, { goodNum }) => sum + goodNum, 0)).toBe(5);
  const dearer = ids(RUBBISH.slice(11));
  expect(ids(lines.slice(1)).filter((goodId) => !dearer.includes(goodId))).toEqual([]);
  expect(BagManager.getBagGoodNums(Good.Board)).toBe(1);
});

it("stocks nine different wares, the task's among them on the tenth time, and leaves the table alone", () => {
  TaskManager.startMainTask(MainTaskIdEnum.BuyNewClothes);
  const shelves = Array.from({ length: 10 }, () => ids(stock('XiaoMaibu', 9)));
  expect(shelves.map((shelf) => new Set(shelf).size)).toEqual(Array(10).fill(9));
  // The first nine draws stay below the grocery's limit of ten, and the tenth, at index 9, reaches
  // it. The forced id is written into a copy of the row, which is why the table keeps its own.
  expect(shelves.findIndex((shelf) => shelf.includes(Good.NewClothes))).toBe(9);
  expect(ids(InterfaceManager.getFixGoodListByIndex())).not.toContain(Good.NewClothes);
});

it('stops at what can be drawn', () => {
  // A position's weight drops to 0 once picked, so the draw ends early when no weight is left.
  expect(new Set(ids(draw('ChaChang', 30, true))).size).toBe(15);
  setDaoyeList('御花园2');
  // The same tree at another position keeps a line of its own, so the lines here count positions.
  expect(draw('GuShu', 10)).toHaveLength(9);
  // The video does grant the chance to force, but with no first line there is nothing to replace.
  expect(draw('IceWorld', 0, true)).toEqual([]);

  const error = vi.spyOn(console, 'error').mockReturnValue();
  // A plain draw here needs a tool, and the default "common" isn't one, so it logs an error and
  // draws nothing.
  expect([draw('TaoFen'), error.mock.calls.length]).toEqual([[], 1]);
  error.mockRestore();
});
