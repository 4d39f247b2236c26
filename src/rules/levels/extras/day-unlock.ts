import { kpd_Event } from '../../../core/events/event-enum';
import { EventMgr } from '../../../core/events/event-mgr';
import { now } from '../../../engine';
import { DAY_MILLISECONDS, DayUnlock as pass, store } from '../day-unlock';

/** The day pass, with what no screen uses yet: a counter of tips, and a second pass ("rvjd"). */
export const DayUnlock = Object.assign(pass, {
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
