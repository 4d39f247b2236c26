import { TaskManager } from '../../../rules';
import type { DailyGoes, DrawPlace } from './places';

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

/** Uses one of today's goes, and tells whether there was one. */
export function useGo(goes: DailyGoes): boolean {
  if (goes.left() <= 0) return false;
  goes.set(goes.left() - 1);
  return true;
}

export const refillGoes = (goes: DailyGoes): void => goes.set(goes.full);
