/*
 * Pins down how amounts are shortened to a unit, with a table of edge cases and a sweep over unit
 * boundaries.
 */
import { expect, it } from 'vitest';
import { formatNumber, getNumberChangeHanzi } from './numbers';

// The sign is split off before the cut, so negative amounts are cut towards zero: -0.5 gives "-0".
it.each([
  [0, '0'],
  [12.7, '12'],
  [999, '999'],
  [9999.9, '9999'],
  [10_000, '1万'],
  [15_000, '1.5万'],
  [19_999, '1.9万'],
  [99_999_999, '9999.9万'],
  [1e8, '1亿'],
  [123_456_789, '1.2亿'],
  [1.11e13, '11.1兆'],
  [Number.MAX_SAFE_INTEGER, '9007.1兆'],
  [2.1e21, '21垓'],
  [1e24, '1秭'],
  [5e108, '5星'],
  [1e116, '1e+4巨'],
  [-2500, '-2500'],
  [-0.5, '-0'],
  [-15_000, '-1.5万'],
  [undefined, ''],
  [Number.NaN, ''],
  [Number.POSITIVE_INFINITY, ''],
])('writes %s as %s', (value, text) => {
  expect(getNumberChangeHanzi(value)).toBe(text);
});

it('cuts amounts at exactly one decimal', () => {
  const wrong = [];
  // Runs from 1万 to 9999.9万, the whole range of the first unit.
  for (let tenths = 10; tenths < 100_000; tenths++) {
    const text = `${tenths / 10}万`;
    const isReached = getNumberChangeHanzi(tenths * 1000) === text;
    // One less must still show the previous step: 23000 gives 2.3万, but 22999 gives 2.2万.
    if (!isReached || getNumberChangeHanzi(tenths * 1000 - 1) === text) wrong.push(tenths);
  }
  expect(wrong).toEqual([]);
});

it('takes other decimals, and hands out the parts', () => {
  expect(getNumberChangeHanzi(123_456, '1', 2)).toBe('12.34万');
  expect(getNumberChangeHanzi(123_456, false)).toEqual(['12.3', '万', '']);
});

it('writes found money with all its decimals', () => {
  // Below 10000 the text is empty.
  expect([5000, 15_000, 123_456_789].map(formatNumber)).toEqual(['', '1.5万', '1.23456789亿']);
});
