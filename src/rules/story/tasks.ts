import { LogUtils } from '../../core/base/log-utils';
import { Common5 } from '../../core/common5';
import { EventMgr, kpd_Event } from '../../core/events';
import { ENTERTYPE, ZaVuDurizo } from '../../core/reports/za-vu-durizo';
import { type MainTaskInfo, User } from '../../core/save';
import { PrefabManage } from '../../core/screens';
import { unLockNewJuQing } from './story-index';
import { MainTaskIdEnum } from './task-ids';
import { type TaskConfig, taskRecord, taskTable } from './task-table';

/** The IQ that task RaiseIQ asks for. */
const IQ_GOAL = 140;

export function getTaskConfigById(id: number | undefined): TaskConfig | null {
  return taskTable.find(({ TaskId }) => TaskId === id) ?? null;
}

/** The row of the task that is under way, if one is. */
export function currentTask(): TaskConfig | null {
  return getTaskConfigById(User.getCurUnLockMainTaskInfo().Id);
}

export function isCurrentTask(id: MainTaskIdEnum): boolean {
  return User.getCurUnLockMainTaskInfo().Id === id;
}

/** Starts a task today, in place of any other. */
export function startMainTask(Id: MainTaskIdEnum): void {
  setCurUnLockMainTaskInfo(taskRecord(Id, User.getDay()));
}

/** Listeners of `updateMainTask` get the new record while the save still holds the old one. */
export function setCurUnLockMainTaskInfo(taskInfo: MainTaskInfo): void {
  const task = getTaskConfigById(taskInfo.Id);
  if (task) {
    Common5.ReportDY('inLevel', `任务${task.TaskId}-任务开始`);
    ZaVuDurizo.EnterReport(ENTERTYPE.XUANGUAN, `任务${task.TaskId}`);
    User.setCurTaskIndex(task.subtitle);
  }
  EventMgr.emitEvent_custom(kpd_Event.updateMainTask, { taskInfo });
  User.setCurUnLockMainTaskInfo(taskInfo);
  // A player who has the IQ already may have no level left that would raise it, and be stuck.
  checkIsFinish563(User.getUserIQ());
}

/** Finishes the task and makes its conversation due. Refused unless it is the current one. */
export function finishCurMainTask(id: MainTaskIdEnum | undefined): void {
  if (id !== User.getCurUnLockMainTaskInfo().Id) {
    LogUtils.log_custom('完成当前主任务错误？？', id);
    return;
  }
  const Id = MainTaskIdEnum.MainTask_None;
  setCurUnLockMainTaskInfo({ Id, StartDay: 0, EndDay: 0, IsFinish: true });
  const next = getTaskConfigById(id)?.finishUnLockJuQingIndex;
  if (next) unLockNewJuQing(next);
}

/** For a goal that can also be met while its task is not under way. */
export function finishIfCurrent(id: MainTaskIdEnum): void {
  if (isCurrentTask(id)) finishCurMainTask(id);
}

/** No conversation lies between the task that asks for the IQ and the next one. */
export function checkIsFinish563(iq: number): void {
  if (iq < IQ_GOAL || !isCurrentTask(MainTaskIdEnum.RaiseIQ)) return;
  finishCurMainTask(MainTaskIdEnum.RaiseIQ);
  startMainTask(MainTaskIdEnum.FindQinManual);
}

/** Task RenovateTavern is done when the last of the taverns is open and renovated. */
export function checkIsMainTask520Finish(): void {
  const last = User.getFengWeiHotelList().slice(-1)[0];
  const isBuilt = last?.isLock === false && last.zhuangxiuTime === 0;
  if (isBuilt) finishIfCurrent(MainTaskIdEnum.RenovateTavern);
}

/** Warns on the task's last day. The task goes on all the same. */
export function checkIsTaskFail(day: number): void {
  if (day !== User.getCurUnLockMainTaskInfo().EndDay) return;
  PrefabManage.showTextTips('到达任务结束时间，未完成任务！！！');
}
