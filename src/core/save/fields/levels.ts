import { list, number, record, records } from '../field';
import type { DayUnlockData, LevelFlag } from '../shapes';

/** Levels, by their places in the list of all levels. */
export const levels = {
  /** The level that was chosen last. */
  levelNum: number(0).as('getLeveNum_custom', 'setLeveNum_custom'),
  /** 1 for each unlocked level. */
  levelNum_Array: list<number>().as('', 'setLevelAryy_Cover'),
  /** 1 for each level that a video unlocked. */
  levelNum_Word_Array: list<number>().as('', ''),
  /** Levels won at least once. */
  successLevels: list<number>().as('getSuccessLevels', 'setSuccessLevelsCover'),
  /** At most one entry for each level. */
  wordGameAnswerUnlock: records<LevelFlag>().as('', ''),
  /** What `DayUnlock` holds, as of the last write. */
  dayUnlock: record<Partial<DayUnlockData>>(() => ({})).as('', ''),
};
