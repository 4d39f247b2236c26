import { LogUtils } from '../../core/base/log-utils';
import { User } from '../../core/save';
import { unLockNewJuQing } from './story-index';
import { currentTask, finishCurMainTask } from './tasks';

// Steps within a main task. No task of the story has any.

/** When the step reaches its target, the story goes on with that index. */
export function addCurSubTaskProgress(amount: number, id: number, index: string): void {
  const step = User.getCurUnLockSubTaskInfo();
  if (step.Id !== id) return;
  const curProgressNum = (step.curProgressNum ?? 0) + amount;
  if (curProgressNum < (step.targetProgressNum ?? 0)) {
    User.setCurUnLockSubTaskInfo({ ...step, curProgressNum });
    return;
  }
  const task = currentTask();
  if (task?.needFinishSubTaskId === id) finishCurMainTask(task.TaskId);
  finishCurSubTask(id);
  unLockNewJuQing(index);
}

export function finishCurSubTask(id: number): void {
  if (User.getCurUnLockSubTaskInfo().Id !== id) {
    LogUtils.log_custom('完成当前子任务错误？？', id);
    return;
  }
  User.setCurUnLockSubTaskInfo({ Id: 0, curProgressNum: 0, targetProgressNum: 0, IsFinish: true });
}
