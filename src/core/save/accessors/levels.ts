import { state } from '../../common5/state';
import { askForSave } from '../plain-accessors';
import { gameData } from '../user-game-data';

/** A copy with a slot for each level, 0 where nothing is stored. */
const allSlots = (slots: number[]) => state.addGameArr.map((level) => slots[level] || 0);

export const levelAccessors = {
  getLevelAryy_custom: (): number[] => allSlots(gameData.levelNum_Array),

  getUnlockLevel: (): number => gameData.levelNum_Array.filter((slot) => slot === 1).length,

  /** Unlocks a level. */
  setLevelAryy_custom(level: number, _?: unknown): void {
    // A new record has no slots yet, and gaps would be stored as null.
    gameData.levelNum_Array = allSlots(gameData.levelNum_Array);
    gameData.levelNum_Array[level] = 1;
    askForSave();
  },

  getlevelNum_Word_Array_custom: (): number[] => allSlots(gameData.levelNum_Word_Array),

  setlevelNum_Word_Array_custom(level: number): void {
    gameData.levelNum_Word_Array[level] = 1;
    askForSave();
  },

  /** Notes a level as won. */
  setSuccessLevels(level: number): void {
    if (gameData.successLevels.includes(level)) return;
    gameData.successLevels.push(level);
    askForSave();
  },

  /** The helps unlocked for the steps of a level (1 tip, 2 answer), or 0 when there are none. */
  getUnlockWordgameAnswer(level: number): number[] | 0 {
    return gameData.wordGameAnswerUnlock.find((helps) => helps.level === level)?.flag ?? 0;
  },

  unlockWordgameAnswer(level: number, step: number, help: number): void {
    let helps = gameData.wordGameAnswerUnlock.find((entry) => entry.level === level);
    if (!helps) {
      helps = { level, flag: [] };
      gameData.wordGameAnswerUnlock.push(helps);
    }
    while (helps.flag.length < step) helps.flag.push(0);
    helps.flag[step] = help;
    askForSave();
  },

  /** Locks all levels again. */
  TT(): void {
    Object.assign(gameData, { levelNum: 0, levelNum_Array: [], successLevels: [] });
    askForSave();
  },
};
