import { now } from '../../engine';
import { formatTime_custom, formatTime3_custom } from './times';

export const DateUtils = {
  /** A remaining time: "29:59", or from an hour on "1:00:00". */
  formatTime_custom(seconds: number): string {
    return seconds < 3600
      ? formatTime3_custom(seconds)
      : formatTime_custom(seconds).replace(/^0/, '');
  },

  /** Milliseconds since the epoch. */
  getNowTime_custom(): number {
    return now();
  },
};
