import { EventMgr, kpd_Event } from '../../core/events';
import { askForSave, type DayUnlockData, gameData } from '../../core/save';
import { now } from '../../engine';

export const DAY_MILLISECONDS = 86_400_000;

export function store(changes: Partial<DayUnlockData>): void {
  Object.assign(gameData.dayUnlock, changes);
  askForSave();
}

/** The pass that opens all levels for 24 hours. Its videos count across runs of the game. */
export const DayUnlock = {
  needVideoNum: 3,

  getData: (): DayUnlockData => ({ ...gameData.dayUnlock }),

  /** Videos watched toward the next pass. */
  getDayUnlockVideoAllNum: (): number => DayUnlock.getData().DayUnlockAllNum,

  /** Milliseconds until the pass ends; not above 0 without one. */
  getDayUnlockVideoAllTime: (): number => DayUnlock.getData().DayUnlockAllTime - now(),

  isOpen: (): boolean => DayUnlock.getDayUnlockVideoAllTime() > 0,

  /** Counts a watched video and returns its number. The last one begins the pass. */
  countVideo(): number {
    const watched = Math.min(DayUnlock.getDayUnlockVideoAllNum() + 1, DayUnlock.needVideoNum);
    const kept = watched % DayUnlock.needVideoNum;
    store({ DayUnlockAllNum: kept, DayUnlockAllNum_rvjd: kept });
    if (kept === 0) DayUnlock.addNewDayUnlocksicalAll();
    return watched;
  },

  addNewDayUnlocksicalAll(): void {
    store({ DayUnlockAllTime: now() + DAY_MILLISECONDS });
    EventMgr.emitEvent_custom(kpd_Event.unLockAllLevelTmp);
  },
};
