import { Common5 } from '../../../core/common5';
import { FIELDS, User } from '../../../core/save';
import { UserManager } from '../../../rules';
import type { DailyGoes } from '../shared/places';

/** The three balls: the per cent of his gold that the player stakes with each. */
export const STAKE_PERCENT = [10, 5, 1] as const;
export type Ball = 0 | 1 | 2;
export const CUPS = [0, 1, 2] as const;

/** Chances in per cent for each ball. The story moves down the rows as the player gets richer. */
const CHANCES = [
  { single: [50, 60, 75], double: [60, 80, 80] },
  { single: [45, 55, 65], double: [50, 70, 80] },
  { single: [35, 45, 60], double: [45, 60, 70] },
  { single: [30, 40, 50], double: [40, 50, 60] },
  { single: [25, 35, 45], double: [30, 40, 50] },
  { single: [15, 25, 35], double: [20, 30, 40] },
  { single: [10, 20, 30], double: [15, 25, 35] },
] as const;

export const FREE_ROUNDS: DailyGoes = {
  left: User.getSanXianGuiDongFreeNum,
  set: User.setSanXianGuiDongFreeNum,
  full: FIELDS.sanXianGuiDongFreeNum.initial(),
};

/** Its sums are fixed when the ball lands on the table. */
export interface Bet {
  expendMoney: number;
  awardMoney: number;
  refund: number;
  /** Chances in per cent, with one cup and with two. */
  danRate: number;
  shuangRate: number;
}

export interface Opening {
  opened: number[];
  /** The cup that has the ball, if it is put under one. */
  ballUnder?: number;
  isWin: boolean;
}

export function betOn(ball: Ball, rateIndex: number): Bet {
  const { single, double } = CHANCES[rateIndex] ?? CHANCES[0];
  const stake = Math.floor((User.getMoney() * STAKE_PERCENT[ball]) / 100);
  return {
    expendMoney: stake,
    awardMoney: 2 * stake,
    refund: Math.floor(stake / 2),
    danRate: single[ball],
    shuangRate: double[ball],
  };
}

export function payStake(bet: Bet): void {
  UserManager.subMoney(bet.expendMoney);
  User.setYunshiChallenge(User.getYunshiChallenge() + 1);
}

const comesTrue = (percent: number) => Common5.getRandomNum(0, 100) < percent;

/** The dealer is a cheat: chance alone decides, whichever cup is picked. */
export function openOne({ danRate }: Bet, cup: number): Opening {
  const isWin = comesTrue(danRate);
  return { opened: [cup], isWin, ...(isWin && { ballUnder: cup }) };
}

/** A round with two cups, away from the table. */
export function playUnseen(bet: Bet): boolean {
  payStake(bet);
  const { isWin } = openTwo(bet);
  if (isWin) UserManager.addMoney(bet.awardMoney);
  return isWin;
}

export function openTwo({ shuangRate }: Bet): Opening {
  const [first = 0, second = 1, closed = 2] = Common5.getNumberFromArray(0, 3, 3);
  const isWin = comesTrue(shuangRate);
  return { opened: [first, second], isWin, ballUnder: isWin ? first : closed };
}
