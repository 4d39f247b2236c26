import { random } from '../../engine';

/**
 * A whole number from the lower bound (inclusive) to the upper one (exclusive), all equally likely.
 * Between fractions any number can come.
 */
export function getRandomNum(min: number, max: number): number {
  const from = Math.min(min, max);
  const drawn = random() * Math.abs(max - min);
  return from + (Number.isInteger(min) && Number.isInteger(max) ? Math.floor(drawn) : drawn);
}

/** Draws an index with the chances that the weights give; nothing when there is no weight. */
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
