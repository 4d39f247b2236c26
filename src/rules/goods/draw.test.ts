import { beforeEach, expect, it, vi } from 'vitest';
import { User } from '../../core/save/user';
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

const {
  getMangheGoodsListByType: draw,
  getXiaoMaibuConfigs: stock,
  setDaoyeList,
} = InterfaceManager;
const ids = (lines: readonly { goodId: number }[]) => lines.map(({ goodId }) => goodId);
const give = (goodId: number) => BagManager.addBagList({ goodId, goodNum: 1 });
const videoDraw = (key: DrawGameKey) =>
  ids(key === 'XiaoMaibu' ? stock(key, 9, true) : draw(key, 1, true));

beforeEach(() => {
  stage.clear();
  User.initiUser_custom();
  seedRandom(1);
  for (const pool of Object.values(POOLS)) {
    pool.countDraw(true);
    pool.takeForcingChance();
  }
});

it.each<[DrawGameKey, DealerArea, task: number, held: number[], tail: number[]]>([
  ['IceWorld', '冰雪世界', 516, [1745, 1746, 1747, 1748, 1712], [1521, 1749, 1750, 1712]],
  ['TaoFen', '垃圾桶', 532, [], [1621, 1714, 1715, 1716]],
  ['ShouLie', '长白山脉', 507, [1731], [1223, 1732]],
  ['QinWangLing', '秦王陵2', 501, [], [2120]],
  ['XiaoMaibu', '垃圾桶', 514, [], [1435]],
])('puts wanted goods at the end of %s: order %s, task %d', (key, area, task, held, tail) => {
  setDaoyeList(area);
  TaskManager.startMainTask(task);
  held.forEach(give);
  const list = ids(POOLS[key].getCurGoodList());
  expect(list).toHaveLength(POOLS[key].getManagerConfigs().length);
  expect(list.slice(-tail.length)).toEqual(tail);
});

it('serves an order that calls its area by the other name', () => {
  User.setDaoyeGoodList([{ goodId: 1736, buyNum: 1, buyPercent: 10, gameType: '快递站' }]);
  expect([ids(POOLS.NiFengKuaidi.getCurGoodList()).pop(), Dealer.order().areaIndex]).toEqual([
    1736, 2,
  ]);
});

it("gives the task's good on every third plain hunt, and then the dealer's", () => {
  TaskManager.startMainTask(507);
  setDaoyeList('长白山脉');
  // The rope never reaches the end of the list, where the order's goods stand.
  const hunts = () => [1, 2, 3].flatMap(() => ids(draw('ShouLie', 1, false, 'ShengZi')));
  const storyGoods = () => hunts().map((goodId) => (goodId > 1700 ? goodId : 0));
  expect(storyGoods()).toEqual([0, 0, 1706]);
  give(1706);
  expect(storyGoods()).toEqual([0, 0, 1731]);
  give(1731);
  // 1732 takes a video.
  expect(storyGoods()).toEqual([0, 0, 0]);
  expect(videoDraw('ShouLie')).toEqual([1732]);
});

it('begins the count anew after a video', () => {
  const isForcing = (isVideo: boolean) => {
    ProbabilityManager.gameClickTimeAdd('IceWorld', isVideo);
    return ProbabilityManager.getCanChangeList('IceWorld');
  };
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
    for (const _ of wanted) {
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
    collect(goods[0]?.GMGameType as DrawGameKey, ids(goods));
  }
});

it('finds the board in the first rummage, once, and has it in the bag at once', () => {
  TaskManager.startMainTask(502);
  const lines = draw('Dustbin', 5, true);
  expect(lines[0]).toMatchObject({ goodId: 1701, goodNum: 1 });
  expect(lines.reduce((sum, { goodNum }) => sum + goodNum, 0)).toBe(5);
  expect(ids(lines.slice(1)).filter((goodId) => goodId < 1113 || goodId > 1126)).toEqual([]);
  expect(BagManager.getBagGoodNums(1701)).toBe(1);
});

it("stocks nine different wares, the task's among them on the tenth time, and leaves the table alone", () => {
  TaskManager.startMainTask(514);
  const shelves = Array.from({ length: 10 }, () => ids(stock('XiaoMaibu', 9)));
  expect(shelves.map((shelf) => new Set(shelf).size)).toEqual(Array(10).fill(9));
  expect(shelves.findIndex((shelf) => shelf.includes(1713))).toBe(9);
  expect(ids(InterfaceManager.getFixGoodListByIndex())).not.toContain(1713);
});

it('stops at what can be drawn', () => {
  expect(new Set(ids(draw('ChaChang', 30, true))).size).toBe(15);
  setDaoyeList('御花园2');
  expect(draw('GuShu', 10)).toHaveLength(9);
  expect(draw('IceWorld', 0, true)).toEqual([]);

  const error = vi.spyOn(console, 'error').mockReturnValue();
  expect([draw('TaoFen'), error.mock.calls.length]).toEqual([[], 1]);
  error.mockRestore();
});
