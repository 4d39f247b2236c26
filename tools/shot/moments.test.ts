/*
 * Checks momentsOf on five step names, writing a moment as "step+seconds": "tap+2" fits steps 1
 * and 2 and so gives "1+2 2+2".
 */
import { expect, it } from 'vitest';
import { momentsOf } from './moments';

const STEPS = ['the beginning', 'tap a', 'tap b + (4, 0)', 'the slap', 'wait 2 s'];

it.each([
  ['1, last', '1 4'],
  ['2-last,0+1.5', '2 3 4 0+1.5'],
  ['tap+2,slap', '1+2 2+2 3'],
  ['all', '0 1 2 3 4'],
  ['9,no such', ''],
])('reads the moments "%s"', (list, expected) => {
  const read = momentsOf(list, STEPS).map(({ step, seconds }) =>
    seconds ? `${step}+${seconds}` : step,
  );
  expect(read.join(' ')).toBe(expected);
});
