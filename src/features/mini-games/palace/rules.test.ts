import { expect, it } from 'vitest';
import { User } from '../../../core/save/user';
import { BagManager } from '../../../rules';
import { withOrderedOperas } from './rules';

it.each([
  ['all three are missing', '佳丽宫', [], [2201, 2202, 2203], [2763, 2762, 2761]],
  ['one is missing', '佳丽宫', [2762, 2763], [2201, 2202, 2203], [2761, 2202, 2203]],
  ['two picks made one line', '佳丽宫', [], [2201, 2202], [2763, 2762]],
  ['the order is for another place', '秦王陵', [], [2201, 2202], [2201, 2202]],
])('places the ordered operas when %s', (_, gameType, held, drawn, shown) => {
  const linesOf = (ids: number[]) =>
    ids.map((goodId, i) => ({ goodId, goodNum: i + 1, goodIndex: i }));
  User.initiUser_custom();
  User.setDaoyeGoodList([{ goodId: 2761, buyNum: 1, buyPercent: 10, gameType }]);
  for (const goodId of held) BagManager.addBagList({ goodId, goodNum: 1 });
  expect(withOrderedOperas(linesOf(drawn))).toEqual(linesOf(shown));
});
