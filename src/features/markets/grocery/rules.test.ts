import { expect, it } from 'vitest';
import { withTaskGoods } from './rules';

const shelf = (...ids: number[]) => ids.map((goodId) => ({ goodId, saveNum: 1 }));

it.each([
  [504, [1, 2, 3, 4, 5], [1702, 2, 1703, 1704, 5]],
  [504, [1, 2, 1705, 4, 5], [1702, 2, 1705, 1703, 1704]],
  [557, [2711, 2, 3, 4, 5], [2711, 2708, 3, 2709, 2710]],
  [508, [1, 2, 3, 4, 5], [1, 2, 3, 4, 5]],
])('puts the goods of task %i around the one that was drawn: %j', (task, drawn, placed) => {
  expect(withTaskGoods(shelf(...drawn), task).map(({ goodId }) => goodId)).toEqual(placed);
});
