import { random } from '../../engine';

/**
 * A random integer from `min` (inclusive) to `max` (exclusive). With fractional bounds the result
 * is fractional too.
 */
export function getRandomNum(min: number, max: number): number {
  const from = Math.min(min, max);
  const drawn = random() * Math.abs(max - min);
  return from + (Number.isInteger(min) && Number.isInteger(max) ? Math.floor(drawn) : drawn);
}

/** Picks an index with a chance proportional to its weight; undefined when all weights are 0. */
export function getProbabilityResultIndex(weights: readonly number[]): number | undefined {
  let left = random() * weights.reduce((sum, weight) => sum + weight, 0);
  let drawn: number | undefined;
  for (const [index, weight] of weights.entries()) {
    if (weight <= 0) continue;
    drawn = index;
    if (left < weight) break;
    left -= weight;
  }
  return drawn;
}

/** Draws different whole numbers from `from` (inclusive) to `to` (exclusive). */
export function getNumberFromArray(from: number, to: number, count: number): number[] {
  const numbers: number[] = [];
  for (let number = from; number < to; number++) numbers.push(number);
  return shuffle(numbers).slice(0, count);
}

/** Moves the elements into a new list, in random order. The given list is empty afterwards. */
export function shuffle<T>(list: T[]): T[] {
  const shuffled: T[] = [];
  while (list.length > 0) shuffled.push(...list.splice(Math.floor(random() * list.length), 1));
  return shuffled;
}
