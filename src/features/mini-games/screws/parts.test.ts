/*
 * Holds the table of holes to the rules that levels and pictures rely on, and follows `partAt`
 * across the border between two parts.
 */
import { expect, it } from 'vitest';
import { GuanQiaConfig } from '../../../rules/screws/levels';
import { HOLES, LingjianConfig, partAt } from './parts';

/** Units between the middles of two caps that just touch. */
const CAP_WIDTH = 54;

it('has a hole for each target screw of every level', () => {
  const holes = LingjianConfig.map((parts) => parts.flatMap((name) => HOLES[name]).length);
  expect(holes).toEqual(GuanQiaConfig.map(({ targetAccount }) => targetAccount));
});

it('leaves room for the caps', () => {
  // Compares each pair once. The star's inner five, about 56.4 apart, just pass.
  const crowded = Object.entries(HOLES).filter(([, holes]) =>
    holes.some(([x, y], i) =>
      holes.slice(i + 1).some(([toX, toY]) => Math.hypot(toX - x, toY - y) < CAP_WIDTH),
    ),
  );
  expect(crowded.map(([name]) => name)).toEqual([]);
});

// The sixth screw moves on to the hinge. With 16, the gear's 6 are taken off and the last part
// stays, full with 10.
it.each([
  [5, 'gear', 0, 5],
  [6, 'hinge', 1, 0],
  [16, 'hinge', 1, 10],
])('with %i screws of level 1 works on the %s', (count, name, index, filled) => {
  expect(partAt(1, count)).toEqual({ name, index, filled });
});
