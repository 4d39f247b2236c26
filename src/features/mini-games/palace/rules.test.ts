/*
 * Checks which drawn lines are replaced by ordered operas, for several bags, draws and places of
 * order.
 */
import { expect, it } from 'vitest';
import { User } from '../../../core/save';
import { BagManager, Good } from '../../../rules';
import { withOrderedOperas } from './rules';

const [PEKING, KUN, HENAN] = [Good.PekingOpera, Good.KunOpera, Good.HenanOpera];

// With Kun and Henan held, only Peking is missing: it takes the first line, and goods 2 and 3
// stay.
it.each([
  ['all three are missing', '佳丽宫', [], [1, 2, 3], [HENAN, KUN, PEKING]],
  ['one is missing', '佳丽宫', [KUN, HENAN], [1, 2, 3], [PEKING, 2, 3]],
  ['two picks made one line', '佳丽宫', [], [1, 2], [HENAN, KUN]],
  ['the order is for another place', '秦王陵', [], [1, 2], [1, 2]],
])('places the ordered operas when %s', (_, gameType, held, drawn, shown) => {
  // Each line gets a count of its own, so a count that moved with its good would fail the
  // comparison.
  const linesOf = (ids: number[]) =>
    ids.map((goodId, i) => ({ goodId, goodNum: i + 1, goodIndex: i }));
  User.initiUser_custom();
  User.setDaoyeGoodList([{ goodId: PEKING, buyNum: 1, buyPercent: 10, gameType }]);
  for (const goodId of held) BagManager.addBagList({ goodId, goodNum: 1 });
  expect(withOrderedOperas(linesOf(drawn))).toEqual(linesOf(shown));
});
