import { User } from '../core/save';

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
  // An IQ of exactly 100 gives the highest step, whatever the base.
  if (iq === 100 || !below || !times)
    return { times: MOST_TIMES, nextIQ: 0, nextTimes: MOST_TIMES };
  return { times, nextIQ: base + below, nextTimes: INCOME_STEPS[step + 1]?.times ?? MOST_TIMES };
}
