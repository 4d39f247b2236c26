/*
 * Holds the tables of goods against one another, so that a slip in one row shows up here and not
 * in play. One block runs for each pool and compares its goods with the weights. The tests after
 * it look at all goods together, at the goods that tasks ask for and at lookups by id. Several of
 * them collect the offenders and compare that list with the expected exceptions, so a failure
 * names the bad entries.
 */
import { describe, expect, it } from 'vitest';
import { idOf, idsOf } from '../../../tests/goods';
import {
  ALL_GOODS,
  BagManager,
  type DrawGameKey,
  Good,
  InterfaceManager,
  JADES,
  POOLS,
  TaskManager,
} from '..';
import { MainTaskIdEnum } from '../story/task-ids';
import { WEIGHTS } from './tables/weights';

/** What fits under an icon. */
const MOST_CHARACTERS = 7;

describe.each(Object.keys(POOLS) as DrawGameKey[])('the pool %s', (key) => {
  const positions = POOLS[key].getManagerConfigs();
  // A row that fills several positions is one object, which the Set keeps once, at its first
  // position.
  const rows = [...new Set(positions)];

  it('has consecutive ids and rising prices', () => {
    const [first] = rows;
    // Taking the position from the id must give one number: 1000, 1001, 1002 give 1000 three
    // times, but 1000, 1002 give 1000, 1001 and fail.
    expect(rows.map(({ goodId }, n) => goodId - n)).toEqual(rows.map(() => first?.goodId));
    const prices = rows.map(({ priceNum }) => priceNum);
    // Equal prices fail too, because the Set drops the second one and the expected list gets
    // shorter.
    expect(prices).toEqual([...new Set(prices)].sort((a, b) => a - b));
  });

  it('spreads 100 % over its positions in each table of weights', () => {
    const { tools, ...others } = WEIGHTS[key];
    for (const [name, table] of Object.entries({ ...tools, ...others })) {
      // A table may be longer than the list; weights past the last position don't count toward the
      // 100.
      expect(table.length, name).toBeGreaterThanOrEqual(positions.length);
      expect(
        table.slice(0, positions.length).reduce((sum, weight) => sum + weight),
        name,
      ).toBe(100);
    }
  });
});

it('has no price below zero', () => {
  expect(ALL_GOODS.filter(({ priceNum }) => priceNum < 0)).toEqual([]);
});

it('gives each good an id of its own and a short name that tells it from the others', () => {
  const repeated = (key: 'goodId' | 'goodName') => {
    const values = ALL_GOODS.map((good) => good[key]);
    // Keeps the second and later occurrences: a, b, a gives a.
    return values.filter((value, n) => values.indexOf(value) < n);
  };
  expect(repeated('goodId'), 'Ids that several goods have').toEqual([]);
  expect(repeated('goodName')).toEqual(['皇玉藏宝图', '越剧']);
  expect(
    ALL_GOODS.filter(({ descStr }) => descStr.length > MOST_CHARACTERS).map(({ goodId }) => goodId),
  ).toEqual([]);
});

it('has every good that code speaks of', () => {
  // A numeric enum's values also include its names, which the filter drops.
  const named = Object.values(Good).filter((good) => typeof good === 'number');
  expect(named.filter((id) => !BagManager.getGoodsProperty(id)).map((id) => Good[id])).toEqual([]);
});

it('has every good that a task asks for, from the place where the task sends for it', () => {
  const foreign = TaskManager.taskTable.flatMap(({ TaskId, GMGameType, taskCaiGouDan = [] }) =>
    taskCaiGouDan
      .filter((goodId) => BagManager.getJuQingGoodConfig(goodId)?.GMGameType !== GMGameType)
      .map((goodId) => `${MainTaskIdEnum[TaskId]}: ${Good[goodId]} in ${GMGameType}`),
  );
  // A board lies in the rubbish once, and the jade of the lake in the sewer.
  expect(foreign).toEqual([
    'RepairWindow: Board in Dustbin',
    ...JADES.map((jade) => `ForgeMap: ${Good[jade]} in TaoFen`),
  ]);
});

it('finds a good by its id, also as a text, and names its place', () => {
  expect(BagManager.getGoodsProperty(`${idOf('欧泊')}`)).toMatchObject({
    goodName: '欧泊',
    priceNum: 18400000,
  });
  expect(BagManager.getGoodsProperty(Good.DragonTally)).toMatchObject({
    goodName: '青龙符/冼英',
    descStr: '青龙符',
  });
  // 1101 falls in the Dustbin's hundred ids, yet no good has it.
  expect([1101, 0, 2781].map(BagManager.getGoodsProperty)).toEqual([null, null, null]);
  expect(
    idsOf('压扁的纸箱', '王亥雕像', Good.Board, '长沙臭豆腐').map(InterfaceManager.getGoodInGame),
  ).toEqual(['垃圾桶', '顾氏水产', '', undefined]);
});
