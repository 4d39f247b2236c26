/*
 * Checks where withTaskGoods puts the goods of a task on a drawn shelf, comparing only the ids and
 * not the stock.
 */
import { expect, it } from 'vitest';
import { Good } from '../../../rules/good';
import { MainTaskIdEnum } from '../../../rules/story/task-ids';
import { withTaskGoods } from './rules';

const { BuyBirthTools, BuyDisguise, BuyFireworks } = MainTaskIdEnum;
const { Gauze, Scissors, Medicine, Swaddle, Wig, GoldGlasses, Tie, MuscleShirt } = Good;
const shelf = (...ids: number[]) => ids.map((goodId) => ({ goodId, saveNum: 1 }));

// In the second case the draw already holds Swaddle, the task's last good. It keeps its place and
// is skipped in the count, so Scissors and Medicine each move one slot on.
it.each([
  [BuyBirthTools, [1, 2, 3, 4, 5], [Gauze, 2, Scissors, Medicine, 5]],
  [BuyBirthTools, [1, 2, Swaddle, 4, 5], [Gauze, 2, Swaddle, Scissors, Medicine]],
  [BuyDisguise, [Wig, 2, 3, 4, 5], [Wig, GoldGlasses, 3, Tie, MuscleShirt]],
  [BuyFireworks, [1, 2, 3, 4, 5], [1, 2, 3, 4, 5]],
])('puts the goods of task %i around the one that was drawn: %j', (task, drawn, placed) => {
  expect(withTaskGoods(shelf(...drawn), task).map(({ goodId }) => goodId)).toEqual(placed);
});
