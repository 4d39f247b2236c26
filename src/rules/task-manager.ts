import { User } from '../core/save';
import { hasBegun, juQingFinishEventEmit } from './chain/chain';
import { finishTaskByFind } from './story/finds';
import { addCurSubTaskProgress, finishCurSubTask } from './story/sub-tasks';
import { taskTable } from './story/task-table';
import * as tasks from './story/tasks';

/** The main tasks: at most one of them is current. See story/tasks.ts. */
export const TaskManager = {
  ...tasks,
  taskTable,
  finishTaskByFind,
  juQingFinishEventEmit,
  getCurUnLockMainTaskInfo: User.getCurUnLockMainTaskInfo,
  /** Whether the story has been played to its end. */
  getIsLastTaskFinish: User.getIsFinishTask567,
  hasBegun,

  getCurUnLockSubTaskInfo: User.getCurUnLockSubTaskInfo,
  setCurUnLockSubTaskInfo: User.setCurUnLockSubTaskInfo,
  addCurSubTaskProgress,
  finishCurSubTask,
};
