import { businessAccessors } from './accessors/businesses';
import { levelAccessors } from './accessors/levels';
import { marketAndGameAccessors } from './accessors/markets-and-games';
import { playerAccessors } from './accessors/player';
import { storyAccessors } from './accessors/story';
import { askForSave, plainAccessors } from './plain-accessors';
import { gameData, restart, restore, toText } from './user-game-data';

/**
 * All access to the save record goes through here. Most accessors are generated from `fields/`:
 * `getMoney` and `setMoney` come from the row `money`. The others are written out in `accessors/`.
 * Getters return the live value, not a copy.
 */
export const User = {
  ...plainAccessors,
  ...playerAccessors,
  ...storyAccessors,
  ...levelAccessors,
  ...businessAccessors,
  ...marketAndGameAccessors,

  _gameData_custom: gameData,

  /** Code of the platform login of this run. */
  code_custom: '',
  openId_custom: '',
  nickName_custom: '',
  gender_custom: 0,

  /** Restores a stored record; without one the player is new. */
  initiUser_custom(stored?: object | null): void {
    restore(stored);
    askForSave();
  },

  /** The text to store. */
  getSaveData_custom: toText,

  /** Begins a new game. The caller then opens the main scene again. */
  restartGame(): void {
    restart();
    askForSave();
  },

  /** The value unless it is absent, else the fallback. */
  verify: <T>(value: T | undefined, fallback: T): T => (value === undefined ? fallback : value),

  testInitUser_custom(): void {},
};
