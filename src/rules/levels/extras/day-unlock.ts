import { formatTime_custom, formatTime3_custom } from '../../../core/common5/times';
import { EventMgr, kpd_Event } from '../../../core/events';
import { type DayUnlockData, FIELDS } from '../../../core/save';
import { now } from '../../../engine';
import { DAY_MILLISECONDS, DayUnlock as pass, store } from '../day-unlock';

/**
 * The day pass, with what no screen uses yet: setters, time texts, a counter of tips, and a second
 * pass ("rvjd").
 */
export const DayUnlock = Object.assign(pass, {
  /** Replaces all counters, and announces each pass that has time left. */
  initData(data: Partial<DayUnlockData>): void {
    store({ ...FIELDS.dayUnlock.initial(), ...data });
    DayUnlock.updateDayUnlocksicalTime();
    DayUnlock.updateDayUnlocksicalTime_rvjd();
  },
  resetData: () => store(FIELDS.dayUnlock.initial()),

  setDayUnlocVideoAllNum: (count: number) =>
    store({ DayUnlockAllNum: count, DayUnlockAllNum_rvjd: count }),
  setDayUnlockVideoAllTime: (end: number) => store({ DayUnlockAllTime: end }),

  updateDayUnlocksicalTime(): void {
    if (pass.isOpen()) EventMgr.emitEvent_custom(kpd_Event.unLockAllLevelTmp);
  },

  getNowTime: now,
  formatTime3: formatTime3_custom,
  /** Seconds as "mm:ss", or from an hour on as "hh:mm:ss". */
  formatTime: (seconds: number) => formatTime_custom(seconds).replace(/^00:/, ''),

  getDayUnlockVideoAllTipNum: () => pass.getData().DayUnlockAllTipNum,
  setDayUnlocVideoAllTipNum: (count: number) => store({ DayUnlockAllTipNum: count }),

  getDayUnlockVideoAllNum_rvjd: () => pass.getData().DayUnlockAllNum_rvjd,
  setDayUnlocVideoAllNum_rvjd: (count: number) => store({ DayUnlockAllNum_rvjd: count }),
  /** Milliseconds until the second pass ends. */
  getDayUnlockVideoAllTime_rvjd: () => pass.getData().DayUnlockAllTime_rvjd - now(),
  setDayUnlockVideoAllTime_rvjd: (end: number) => store({ DayUnlockAllTime_rvjd: end }),

  addNewDayUnlocksicalAll_rvjd(): void {
    DayUnlock.setDayUnlockVideoAllTime_rvjd(now() + DAY_MILLISECONDS);
    DayUnlock.updateDayUnlocksicalTime_rvjd();
  },

  updateDayUnlocksicalTime_rvjd(): void {
    if (DayUnlock.getDayUnlockVideoAllTime_rvjd() <= 0) return;
    EventMgr.emitEvent_custom(kpd_Event.unLockAllLevelTmp_rvjd);
  },
});
