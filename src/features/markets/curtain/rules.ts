import { getRandomNum } from '../../../core/common5/chance';
import { MainTaskIdEnum, TaskManager } from '../../../rules';

/** What backing a candidate costs, and what it can bring. */
export interface InvestmentRecord {
  /** The prices of the three paid stakes. */
  prices: readonly [number, number, number];
  earnMoney: number;
  /** The chance of success, in percent. */
  earnMoneyProb: number;
  failMoney: number;
}

export interface Outcome {
  /** 0 for a success, 1 for a failure. */
  index: 0 | 1;
  allearnMoney: number;
}

const row = (
  prices: InvestmentRecord['prices'],
  earnMoney: number,
  earnMoneyProb: number,
  failMoney: number,
): InvestmentRecord => ({ prices, earnMoney, earnMoneyProb, failMoney });

/** The influencer base's five candidates, in gold. */
export const YINGSHI = [
  row([250_000, 300_000, 540_000], 1_635_000, 65, 654_000),
  row([450_000, 517_500, 879_750], 2_955_600, 65, 1_108_350),
  row([520_000, 936_000, 1_216_800], 4_811_040, 60, 1_603_680),
  row([650_000, 1_137_500, 1_478_750], 6_205_875, 60, 1_633_125),
  row([740_000, 1_317_200, 1_738_704], 7_591_808, 60, 1_897_952),
];

/** The queen's palace's five, in yuanbao. */
export const WANG_HOU_GONG = [
  row([2500, 3000, 5400], 16_350, 75, 6540),
  row([4500, 5175, 8798], 29_556, 75, 11_084),
  row([5200, 9360, 12_168], 48_110, 75, 16_036),
  row([6500, 11_375, 14_787], 62_059, 70, 16_331),
  row([7400, 13_172, 17_387], 75_918, 70, 18_980),
];

/** The hero is the queen's fifth contestant. */
export const HERO_PAGE = 4;

/** After so many stakes only the video is left, which opens the curtain. */
export const PAID_STAKES = 3;

export function getEarnMoney(record: InvestmentRecord): Outcome {
  // The queen has to come and give the hero the prize, so that she can be caught.
  const isHero =
    record === WANG_HOU_GONG[HERO_PAGE] &&
    TaskManager.isCurrentTask(MainTaskIdEnum.FindHeroInQueensPalace);
  return isHero || getRandomNum(0, 100) < record.earnMoneyProb
    ? { index: 0, allearnMoney: record.earnMoney }
    : { index: 1, allearnMoney: record.failMoney };
}
