import { expect, it } from 'vitest';
import { User } from '../../../../core/save';
import { MainTaskIdEnum, TaskManager } from '../../../../rules';
import { DiaoYuConfigManage } from './diao-yu-manage';

it("a basket holds the task's good every third time, and always among several catches", () => {
  User.initiUser_custom();
  TaskManager.startMainTask(MainTaskIdEnum.FindDragonPendant);
  const [wanted] = DiaoYuConfigManage.taskGoods();
  const holdsIt = (count: number) => {
    const catches = DiaoYuConfigManage.getGoodByProbability('竹篮', count, true);
    expect(catches).toHaveLength(count);
    return catches.some(({ goodId }) => goodId === wanted);
  };
  const draws = [1, 1, 1, 1, 5, 1];
  expect(draws.map(holdsIt)).toEqual([false, false, true, false, true, false]);
});
