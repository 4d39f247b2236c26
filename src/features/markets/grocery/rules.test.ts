import { expect, it } from 'vitest';
import { Good } from '../../../rules/good';
import { MainTaskIdEnum } from '../../../rules/story/task-ids';
import { withTaskGoods } from './rules';

const shelf = (...ids: number[]) => ids.map((goodId) => ({ goodId, saveNum: 1 }));

it.each([
  [MainTaskIdEnum.BuyBirthTools, [1, 2, 3, 4, 5], [Good.Gauze, 2, Good.Scissors, Good.Medicine, 5]],
  [
    MainTaskIdEnum.BuyBirthTools,
    [1, 2, Good.Swaddle, 4, 5],
    [Good.Gauze, 2, Good.Swaddle, Good.Scissors, Good.Medicine],
  ],
  [
    MainTaskIdEnum.BuyDisguise,
    [Good.Wig, 2, 3, 4, 5],
    [Good.Wig, Good.GoldGlasses, 3, Good.Tie, Good.MuscleShirt],
  ],
  [MainTaskIdEnum.BuyFireworks, [1, 2, 3, 4, 5], [1, 2, 3, 4, 5]],
])('puts the goods of task %i around the one that was drawn: %j', (task, drawn, placed) => {
  expect(withTaskGoods(shelf(...drawn), task).map(({ goodId }) => goodId)).toEqual(placed);
});
