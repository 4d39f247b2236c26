import { User } from '../../core/save/user';
import { MainTaskIdEnum } from './task-ids';
import { currentTask, finishCurMainTask } from './tasks';

/** The tasks that end as soon as a draw has brought their good. */
const SEARCHES: readonly MainTaskIdEnum[] = [516, 525, 539, 542, 547, 549, 552, 554, 564, 567];

/**
 * Whether the family has yet to meet at home after the end of the story. It isn't saved: who starts the
 * game anew finds them together.
 */
export const homecoming = { isDue: false };

/** Ends the current task if its good is among those drawn. What the bag holds doesn't count. */
export function finishTaskByFind(drawn: readonly { goodId: number }[]): void {
  const { TaskId, GMGoodIdArray: [wanted] = [] } = currentTask() ?? {};
  if (TaskId === undefined || !SEARCHES.includes(TaskId)) return;
  if (!drawn.some(({ goodId }) => goodId === wanted)) return;
  if (TaskId === MainTaskIdEnum.MainTask_567) {
    User.setIsFinishTask567(true);
    homecoming.isDue = true;
  }
  finishCurMainTask(TaskId);
}
