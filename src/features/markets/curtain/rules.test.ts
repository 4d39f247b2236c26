import { expect, it } from 'vitest';
import { seedRandom } from '../../../engine';
import { getEarnMoney, type InvestmentRecord, YINGSHI } from './rules';

it('pays the full return as often as the row says, and else the small one', () => {
  seedRandom(1);
  const outcomes = Array.from({ length: 20_000 }, () =>
    getEarnMoney(YINGSHI[0] as InvestmentRecord),
  );
  const count = (wanted: number, sum: number) =>
    outcomes.filter(({ index, allearnMoney }) => index === wanted && allearnMoney === sum).length;
  expect(count(0, 1_635_000) + count(1, 654_000)).toBe(outcomes.length);
  expect(count(0, 1_635_000) / outcomes.length).toBeCloseTo(0.65, 1.8);
});
