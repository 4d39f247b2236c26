import { EventMgr, kpd_Event } from '../../core/events';
import { User } from '../../core/save';
import { setDaoyeList } from '../goods/dealer';
import { openPlace } from '../places';
import { unLockNewJuQing } from '../story/story-index';
import { type TaskConfig, taskTable } from '../story/task-table';
import { finishCurMainTask, getTaskConfigById, startMainTask } from '../story/tasks';
import { type Actions, CHAIN } from './chain-table';

const PERFORM: { [Kind in keyof Actions]: (value: Actions[Kind]) => void } = {
  start: startMainTask,
  finish: finishCurMainTask,
  unlock(places) {
    for (const place of places) openPlace(place);
  },
  dealer: setDaoyeList,
  tree: User.setTreeUnlockIndex,
  shellRate: User.setSanXianGuiDongRateIndex,
  antiqueBranch: User.setGuWanShiChangIndex,
  dealerStage: User.setDaoyeIndex,
  roomLook: User.setRoomGoodStatus,
  newRoom: User.setNewRoomStatus,
  currencyBar: User.setJinBiYuanBaoShowStatus,
};

/**
 * Ends a conversation. `next` is what its finishing line names; that is current before the chain
 * runs. Only the current index can end, so the chain never runs twice for one conversation.
 */
export function finishCurJuQing(finished: string, next?: string): void {
  if (finished !== User.getCurJuQingUnLockIndex()) return;
  unLockNewJuQing(next, true);
  juQingFinishEventEmit(finished);
  EventMgr.emitEvent_custom(kpd_Event.RefreshJuQingDuiHua);
}

/** Does what the chain lists for the end of a story index. */
export function juQingFinishEventEmit(index: string): void {
  for (const [kind, value] of Object.entries(CHAIN[index] ?? {})) {
    PERFORM[kind as keyof Actions](value as never);
  }
}

/** The task that the end of a conversation starts, if it starts one. */
export function taskStartedBy(index: string): TaskConfig | null {
  return getTaskConfigById(CHAIN[index]?.start);
}

/** The odds of the three cups once the task of that ordinal has begun. */
export function shellRateAt(ordinal: number): number {
  const begun = Object.values(CHAIN).filter(({ start }) => {
    const task = getTaskConfigById(start);
    return task && task.subtitle <= ordinal;
  });
  return Math.max(0, ...begun.map(({ shellRate = 0 }) => shellRate));
}

/** What tells how far a story has come, in the save record as in its copies. */
export interface StoryPlace {
  /** The id of the task that is under way. */
  task: number | undefined;
  /** The story index that was unlocked last. */
  index: string;
  isOver: boolean;
}

export const storyPlace = (): StoryPlace => ({
  task: User.getCurUnLockMainTaskInfo().Id,
  index: User.getCurJuQingUnLockIndex(),
  isOver: User.getIsFinishTask567(),
});

/** Whether the story has come as far as that task. */
export function hasBegun(id: number): boolean {
  const task = getTaskConfigById(id);
  return !!task && (lastTaskOrdinal(storyPlace()) ?? 0) >= task.subtitle;
}

/** The ordinal of the task that began last, as far as that place tells. */
export function lastTaskOrdinal({ task, index, isOver }: StoryPlace): number | undefined {
  const current = getTaskConfigById(task);
  if (current) return current.subtitle;
  if (isOver) return taskTable.length;
  const position = Object.keys(CHAIN).indexOf(index);
  if (position < 0) return undefined;
  const ahead = Object.values(CHAIN).slice(position);
  const next = getTaskConfigById(ahead.find(({ start }) => start)?.start);
  return next ? next.subtitle - 1 : undefined;
}
