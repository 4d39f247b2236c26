import { list, number, record, slots } from '../field';
import type { DayUnlockData, LevelFlag } from '../shapes';

/** Levels, by their places in the list of all levels. */
export const levels = {
  /** The level that was chosen last. */
  levelNum: number(0).as('getLeveNum_custom', 'setLeveNum_custom'),
  /** 1 for each unlocked level. */
  levelNum_Array: slots(0).as('', 'setLevelAryy_Cover'),
  /** 1 for each level that a video unlocked. */
  levelNum_Word_Array: slots(0).as('', ''),
  /** Levels won at least once. */
  successLevels: list(0).as('getSuccessLevels', 'setSuccessLevelsCover'),
  /** At most one entry for each level. */
  wordGameAnswerUnlock: list<LevelFlag>({ level: 0, flag: [0] }).as('', ''),
  /** Counters of the pass that opens all levels for a day. */
  dayUnlock: record<DayUnlockData>({
    DayUnlockAllNum: 0,
    DayUnlockAllTime: 0,
    DayUnlockAllTipNum: 0,
    DayUnlockAllNum_rvjd: 0,
    DayUnlockAllTime_rvjd: 0,
  }).as('', ''),
};
