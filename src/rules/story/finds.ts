import { User } from '../../core/save';
import { MainTaskIdEnum } from './task-ids';
import { currentTask, finishCurMainTask } from './tasks';

/**
 * Whether the family has yet to meet at home after the end of the story. It isn't saved: who starts the
 * game anew finds them together.
 */
export const homecoming = { isDue: false };

/** Ends the current task if its good is among those drawn. What the bag holds doesn't count. */
export function finishTaskByFind(drawn: readonly { goodId: number }[]): void {
  const { TaskId, findGoodId } = currentTask() ?? {};
  if (!drawn.some(({ goodId }) => goodId === findGoodId)) return;
  if (TaskId === MainTaskIdEnum.FindRoyalSeal) {
    User.setIsFinishTask567(true);
    homecoming.isDue = true;
  }
  finishCurMainTask(TaskId);
}
