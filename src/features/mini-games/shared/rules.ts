import type { DailyGoes, VideoNames } from './places';

type Lines = readonly { goodId: number }[];

export const hasGood = (lines: Lines, id: number): boolean =>
  lines.some(({ goodId }) => goodId === id);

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

/** Uses one of today's goes, and returns whether there was one. */
export function useGo(goes: DailyGoes): boolean {
  if (goes.left() <= 0) return false;
  goes.set(goes.left() - 1);
  return true;
}

/** Returns false when none were missing. */
export function refillGoes(goes: DailyGoes): boolean {
  if (goes.left() === goes.full) return false;
  goes.set(goes.full);
  return true;
}
