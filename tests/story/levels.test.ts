/*
 * Catches a level without a solution early, by looking each one up unplayed.
 */
import { expect, it } from 'vitest';
import { LEVEL_ORDER } from '../../src/rules/levels/records';
import { solutionOf } from './levels';

it('tells how each level of the list is won', () => {
  expect(() => LEVEL_ORDER.map(solutionOf)).not.toThrow();
});
