import { User } from '../core/save/user';

/** The IQ gained since a business was first entered multiplies its income. */
const INCOME_STEPS = [
  { below: 1, times: 1 },
  { below: 3, times: 2 },
  { below: 6, times: 4 },
  { below: 10, times: 5 },
  { below: 15, times: 6 },
  { below: 21, times: 7 },
  { below: 28, times: 8 },
  { below: 36, times: 9 },
];
const MOST_TIMES = 10;

export interface IncomeTimes {
  times: number;
  /** The IQ with which the next step begins, 0 when there is none. */
  nextIQ: number;
  nextTimes: number;
}

/** How often a business ("JiuGuan", "MeiShiJie") earns its income at the player's IQ. */
export function getShouYiTimes(business: string): IncomeTimes {
  const base = User.getJieSuoBaseIQ(business);
  if (!base) return { times: 1, nextIQ: 0, nextTimes: 1 };
  const iq = User.getUserIQ();
  const step = INCOME_STEPS.findIndex(({ below }) => iq - base < below);
  const { below, times } = INCOME_STEPS[step] ?? {};
  // A round 100 is rewarded with everything.
  if (iq === 100 || !below || !times)
    return { times: MOST_TIMES, nextIQ: 0, nextTimes: MOST_TIMES };
  return { times, nextIQ: base + below, nextTimes: INCOME_STEPS[step + 1]?.times ?? MOST_TIMES };
}

/** Businesses whose income grows with the player's IQ: the taverns and the food street. */
export type IqBusiness = 'JiuGuan' | 'MeiShiJie';

/** Gold a second, before the IQ counts. A tavern earns nothing while it is renovated. */
export function baseIncome(business: IqBusiness): number {
  const records =
    business === 'JiuGuan'
      ? User.getFengWeiHotelList().filter(({ zhuangxiuTime }) => zhuangxiuTime <= 0)
      : User.getIndustryList();
  return records.reduce((sum, { isLock, earnMoney }) => (isLock ? sum : sum + earnMoney), 0);
}
