import { User } from '../../core/save';
import { wallet } from '../wallet';
import { DayUnlock } from './day-unlock';
import { LEVEL_ORDER } from './records';

/** For the first win of a level. */
const IQ_GAIN = 1;

/** Cleared levels of the list, and the gold that is paid once for so many. The last waits for more levels. */
export const MILESTONES = [
  { levels: 1, money: 5_000 },
  { levels: 5, money: 30_000 },
  { levels: 20, money: 100_000 },
  { levels: 40, money: 200_000 },
  { levels: 50, money: 500_000 },
];

const isUnlocked = (level: number) => User.getLevelAryy_custom()[level] === 1;

export interface Winnings {
  iq: number;
  gold: number;
}

/** Which levels are open and cleared, and which comes next. Levels go by their numbers. */
export const LevelProgress = {
  isCleared: (level: number): boolean => User.getSuccessLevels().includes(level),

  /** Cleared levels of the list; those without a button don't count. */
  clearedCount: (): number => LEVEL_ORDER.filter(LevelProgress.isCleared).length,

  isPlayable: (level: number): boolean =>
    level === LEVEL_ORDER[0] || isUnlocked(level) || DayUnlock.isOpen(),

  /** Books a win, and returns what it earned. */
  win(level: number): Winnings {
    const before = LevelProgress.clearedCount();
    const isFirst = User.setUserIQAdd(IQ_GAIN, level);
    User.setSuccessLevels(level);
    User.setLevelAryy_custom(level);
    const cleared = LevelProgress.clearedCount();
    const milestone = cleared > before && MILESTONES.find(({ levels }) => levels === cleared);
    const gold = milestone ? milestone.money : 0;
    if (gold) wallet.addMoney(gold);
    return { iq: isFirst ? IQ_GAIN : 0, gold };
  },

  /** The level that follows in the list. */
  after(level: number): number | undefined {
    const position = LEVEL_ORDER.indexOf(level);
    return position < 0 ? undefined : LEVEL_ORDER[position + 1];
  },

  /**
   * Chooses the level to play after a win or a skip, and unlocks it. At the end of the list that is
   * the first locked one, else the first that isn't cleared, else none.
   */
  chooseNext(level: number): number | undefined {
    const next = LevelProgress.after(level) ?? LEVEL_ORDER.find((other) => !isUnlocked(other));
    if (next === undefined) return LEVEL_ORDER.find((other) => !LevelProgress.isCleared(other));
    User.setLeveNum_custom(next);
    User.setLevelAryy_custom(next);
    return next;
  },
};
