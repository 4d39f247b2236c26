import { now } from '../../../engine';
import { formatTime_custom } from '../times';

/** Seconds as "hh:mm". */
export function formatTimeHM_custom(seconds: number): string {
  return formatTime_custom(seconds).slice(0, -':ss'.length);
}

/** Whether two moments, in milliseconds, lie on the same day of the player's calendar. */
export function isSameDay(first: number, second: number): boolean {
  return new Date(first).toDateString() === new Date(second).toDateString();
}

export function getCurSecond(): number {
  return Math.floor(now() / 1000);
}
