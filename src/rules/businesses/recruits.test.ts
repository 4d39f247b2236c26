/*
 * Checks that hires lengthen the clock and raise the multiplier of their own business, and that
 * the record is empty again once the time has run out.
 */
import { beforeEach, expect, it } from 'vitest';
import { User } from '../../core/save';
import { type Employer, Recruits, ZhaoMuGameType } from '.';

const { KuaiDi, XiaShuiDao } = ZhaoMuGameType;

beforeEach(() => User.initiUser_custom());

it('adds each hire to the one clock of its business', () => {
  Recruits.hire(KuaiDi, 0);
  expect(Recruits.of(KuaiDi)).toEqual({ unLockTab: [0], zhaoMuTime: 3600, zhaoMuBeiShu: 2 });
  for (let n = 0; n < 100; n++) Recruits.countDown();
  Recruits.hire(KuaiDi, 1);
  // The second hire extends the time left: 3600 - 100 + 3600 = 7100.
  expect(Recruits.of(KuaiDi)).toEqual({ unLockTab: [0, 1], zhaoMuTime: 7100, zhaoMuBeiShu: 4 });
  expect(Recruits.of(XiaShuiDao)).toEqual({ unLockTab: [], zhaoMuTime: 0, zhaoMuBeiShu: 1 });
});

// Hiring page 2 twice adds time but no page, so the multiplier stays at 2.
it.each<[Employer, number[], number[]]>([
  [XiaShuiDao, [2, 2, 0, 1], [2, 2, 4, 8]],
  ['ChaChang', [0, 1, 2], [2, 4, 8]],
  ['YeLianChang', [4, 3, 2, 1, 0], [2, 3, 4, 5, 6]],
])('multiplies the income of %s by the pages hired, until all leave', (employer, pages, times) => {
  expect(pages.map((page) => Recruits.hire(employer, page))).toEqual(times);
  // One call more than the seconds hired: 14,401 for four hires.
  for (let n = 0; n <= pages.length * 3600; n++) Recruits.countDown();
  expect(Recruits.of(employer)).toEqual({ unLockTab: [], zhaoMuTime: 0, zhaoMuBeiShu: 1 });
});
