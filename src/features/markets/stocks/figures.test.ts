/*
 * Checks the rounding of holdings and gains, and the ends of the chart's course.
 */
import { expect, it } from 'vitest';
import { courseOf, gainText, shareText } from './figures';

// One share short of a million is 99.9999 %, which must not round up to 100.
it.each([
  [1, '0.0001%'],
  [2900, '0.29%'],
  [10_000, '1%'],
  [56_780, '5.6%'],
  [100_000, '10%'],
  [999_999, '99%'],
  [1_000_000, '100%'],
])('shows %d shares of a million as %s', (held, shown) => {
  expect(shareText(held, 1_000_000)).toBe(shown);
});

it('shows no gain for shares that cost nothing', () => {
  expect([gainText(416, 245), gainText(0, 0)]).toEqual(['69.8%', '--']);
});

it("draws a course from yesterday's price to today's", () => {
  const quote = { stockName: '', curPrice: 850, curRate: '-15.0', riskAttributes: '高' };
  const course = courseOf(quote, 12);
  expect([course[0], course[12]]).toEqual([1, expect.closeTo(0.85)]);
  // The same quote must give the same course again.
  expect(courseOf(quote, 12)).toEqual(course);
});
