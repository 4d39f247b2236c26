import { random } from '../../../engine';
import { getRandomNum, shuffle } from '../chance';

/** A copy of a table that can be changed without touching the table. */
export function deepClone<T>(value: T): T {
  if (Array.isArray(value)) return value.map(deepClone) as T;
  if (!value || typeof value !== 'object') return value;
  const entries = Object.entries(value).map(([key, part]) => [key, deepClone(part)]);
  return Object.fromEntries(entries) as T;
}

export function getIndexInArray<T>(list: readonly T[], value: T): number {
  return list.indexOf(value);
}

/** Removes the first equal value from the list. */
export function removeValueInArray<T>(list: T[], value: T): void {
  const index = list.indexOf(value);
  if (index >= 0) list.splice(index, 1);
}

/** The elements that occur exactly once in both lists together. */
export function getArrDifference<T>(first: readonly T[], second: readonly T[]): T[] {
  const all = [...first, ...second];
  return all.filter((value) => all.indexOf(value) === all.lastIndexOf(value));
}

/** Takes up to `count` random elements out of the list; returns them and the rest. */
export function getMathArrInLimitArr_custom<T>(
  list: T[],
  count: number,
): { returnArr: T[]; limitArr: T[] } {
  const mixed = shuffle(list);
  const returnArr = mixed.splice(0, count);
  list.push(...mixed);
  return { returnArr, limitArr: list };
}

/** As many random elements as the list has; some may come twice. */
export function shuffle_noremove<T>(list: readonly T[]): T[] {
  return list.map(() => list[Math.floor(random() * list.length)] as T);
}

/** Puts the elements into random groups of one or two. */
export function groupingArr<T>(list: readonly T[], count: number): T[][] {
  const mixed = shuffle([...list]);
  const groups = mixed.splice(0, count).map((element) => [element]);
  for (const group of shuffle([...groups])) group.push(...mixed.splice(0, 1));
  return groups;
}

/** Picks an index by percentages. What they lack to 100 goes to index 0. */
export function getTargetArrIndexId(percentages: readonly number[]): number {
  const drawn = getRandomNum(0, 100);
  let sum = 0;
  const index = percentages.findIndex((share) => {
    sum += share;
    return drawn < sum;
  });
  return Math.max(index, 0);
}

/** The text between the first start mark and the end mark after it. */
export function copyex(text: string, start: string, end: string): string {
  const from = text.indexOf(start) + start.length;
  const to = text.indexOf(end, from);
  return text.includes(start) && to >= 0 ? text.slice(from, to) : '';
}
