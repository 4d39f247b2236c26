import { describe, expect, it } from 'vitest';
import {
  ALL_GOODS,
  BagGoodsConfig,
  BagManager,
  type DrawGameKey,
  InterfaceManager,
  POOLS,
  TaskManager,
} from '..';
import { WEIGHTS } from './tables/weights';

/** What fits under an icon. */
const MOST_CHARACTERS = 7;

describe.each<[DrawGameKey, firstId: number, rows: number, cheapest: number, dearest: number]>([
  ['NiFengKuaidi', 1001, 23, 80, 6800],
  ['Dustbin', 1102, 25, 1, 2000],
  ['ShouLie', 1201, 24, 3, 3200],
  ['Diaoyu', 1301, 26, 30, 4500],
  ['XiaoMaibu', 1401, 35, 2, 8000],
  ['IceWorld', 1501, 24, 5, 3600],
  ['TaoFen', 1601, 24, 100, 9000],
  ['ChaChang', 1901, 22, 50_000, 4_000_000],
  ['BaiCaoJi', 2001, 20, 100_000, 8_000_000],
  ['GuShu', 2021, 3, 8_500_000, 9_000_000],
  ['QinWangLing', 2101, 20, 300_000, 13_000_000],
  ['JiaLiGong', 2201, 20, 400_000, 16_000_000],
])('the pool %s', (key, firstId, length, cheapest, dearest) => {
  const positions = POOLS[key].getManagerConfigs();
  const rows = [...new Set(positions)];

  it('has consecutive ids and rising prices', () => {
    expect(rows.map(({ goodId }) => goodId)).toEqual(Array.from({ length }, (_, n) => firstId + n));
    const prices = rows.map(({ priceNum }) => priceNum);
    expect(prices).toEqual([...new Set(prices)].sort((a, b) => a - b));
    expect([prices[0], prices[length - 1]]).toEqual([cheapest, dearest]);
  });

  it('spreads 100 % over its positions in each table of weights', () => {
    const { tools, ...others } = WEIGHTS[key];
    for (const [name, table] of Object.entries({ ...tools, ...others })) {
      expect(table.length, name).toBeGreaterThanOrEqual(positions.length);
      expect(
        table.slice(0, positions.length).reduce((sum, weight) => sum + weight),
        name,
      ).toBe(100);
    }
  });
});

it('has 488 goods, each with an id of its own and a short name that tells it from the others', () => {
  expect(new Set(ALL_GOODS.map(({ goodId }) => goodId)).size).toBe(488);
  expect([ALL_GOODS.length, BagGoodsConfig.length]).toEqual([488, 152]);
  const names = ALL_GOODS.map(({ goodName }) => goodName);
  expect(names.filter((name, n) => names.indexOf(name) < n)).toEqual(['皇玉藏宝图', '越剧']);
  expect(
    ALL_GOODS.filter(({ descStr }) => descStr.length > MOST_CHARACTERS).map(({ goodId }) => goodId),
  ).toEqual([]);
});

it('has every good that a task asks for, from the place where the task sends for it', () => {
  const asked = TaskManager.taskTable.flatMap(({ TaskId, GMGameType, taskCaiGouDan = [] }) =>
    taskCaiGouDan.map((goodId) => `${TaskId} ${GMGameType} ${goodId}`),
  );
  const isAtHome = (row: string) => {
    const [, place, goodId = ''] = row.split(' ');
    return BagManager.getJuQingGoodConfig(goodId)?.GMGameType === place;
  };
  // A board lies in the rubbish once, and the jade of the lake in the sewer.
  const FINDS = ['502 Dustbin 1701', '532 TaoFen 1714', '532 TaoFen 1715', '532 TaoFen 1716'];
  expect(asked.filter((row) => !isAtHome(row))).toEqual(FINDS);
});

it('finds a good by its id, also as a text, and names its place', () => {
  expect(BagManager.getGoodsProperty('1750')).toMatchObject({
    goodName: '欧泊',
    priceNum: 18400000,
  });
  expect(BagManager.getGoodsProperty(1722)).toMatchObject({
    goodName: '青龙符/冼英',
    descStr: '青龙符',
  });
  expect([1101, 0, 2781].map(BagManager.getGoodsProperty)).toEqual([null, null, null]);
  expect([1105, 1740, 1701, 1801].map(InterfaceManager.getGoodInGame)).toEqual([
    '垃圾桶',
    '顾氏水产',
    '',
    undefined,
  ]);
});
