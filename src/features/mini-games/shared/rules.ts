import { TaskManager } from '../../../rules';
import type { DailyGoes, DrawPlace, VideoNames } from './places';

type Lines = readonly { goodId: number }[];

export const hasGood = (lines: Lines, id: number): boolean =>
  lines.some(({ goodId }) => goodId === id);

/** Ends the current task if the lines hold its good. What the bag holds doesn't count. */
export function finishTaskBy({ finishes = [] }: DrawPlace, lines: Lines): void {
  const finish = finishes.find(
    ({ good, task }) => hasGood(lines, good) && TaskManager.isCurrentTask(task),
  );
  if (!finish) return;
  finish.before?.();
  TaskManager.finishCurMainTask(finish.task);
}

/** Videos that open a tool, and the counter of those watched in the save record. */
export interface VideoLock {
  video: VideoNames;
  needed: number;
  get(): number;
  set(watched: number): void;
}

export interface Lockable {
  lock?: VideoLock;
}

export const isLocked = ({ lock }: Lockable): boolean => !!lock && lock.get() < lock.needed;

/** Uses one of today's goes, and tells whether there was one. */
export function useGo(goes: DailyGoes): boolean {
  if (goes.left() <= 0) return false;
  goes.set(goes.left() - 1);
  return true;
}

export const refillGoes = (goes: DailyGoes): void => goes.set(goes.full);
