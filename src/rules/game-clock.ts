import { state } from '../core/common5/state';
import { User } from '../core/save';

/** Game minutes that pass in a second: a day takes 4 minutes and 48 seconds. */
const MINUTES_PER_TICK = 5;

/** How long the player has for the return to the mansion, until his wife runs off. */
export const COMEBACK_SECONDS = 86400;

/** The time of the game, which lives in the save record. It needs no table: it runs from the start. */
export const GameClock = {
  /** Set while a scene plays that ends with the comeback: it can't come too late any more. */
  isComingBack: false,

  /** Moves on by one second of play, and returns whether it has become midnight. */
  tick(): boolean {
    const minute = User.getTimeMin() + MINUTES_PER_TICK;
    const hour = User.getTimeHour() + (minute >= 60 ? 1 : 0);
    const isMidnight = hour >= 24;
    User.setTime(isMidnight ? 0 : hour, minute >= 60 ? 0 : minute);
    return isMidnight;
  },

  nextDay: (): void => User.setDay(User.getDay() + 1),

  /**
   * Counts down the time for the comeback, and returns whether it has run out. That never happens
   * once the player is back in the mansion.
   */
  countDownComeback(): boolean {
    if (GameClock.isComingBack) return false;
    const seconds = User.getChongFanHaoMenTimes();
    if (seconds <= 0 && !User.getIsChongFanHaoMen()) return true;
    User.setChongFanHaoMenTimes(seconds > 0 ? seconds - 1 : COMEBACK_SECONDS);
    return false;
  },

  /** Counts down the seconds until the player may save again. */
  coolDownSaving(): void {
    if (state.saveTime > 0) state.saveTime--;
  },
};
