import { expect, it } from 'vitest';
import { User } from '../../../core/save';
import { seedRandom } from '../../../engine';
import { MainTaskIdEnum } from '../../../rules';
import { getEarnMoney, HERO_PAGE, type InvestmentRecord, WANG_HOU_GONG, YINGSHI } from './rules';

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

it('never lets the hero fail while he is sought', () => {
  const canFail = (page: number) =>
    Array.from({ length: 200 }, () => getEarnMoney(WANG_HOU_GONG[page] as InvestmentRecord)).some(
      ({ index }) => index === 1,
    );
  User.setCurUnLockMainTaskInfo({ Id: MainTaskIdEnum.FindHeroInQueensPalace });
  expect([canFail(0), canFail(HERO_PAGE)]).toEqual([true, false]);
  User.setCurUnLockMainTaskInfo({ Id: MainTaskIdEnum.ExchangeForSon });
  expect(canFail(HERO_PAGE)).toBe(true);
});
