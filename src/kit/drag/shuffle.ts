import { random } from '../../engine';

/** Swaps each place of the list in turn with any of its places. */
export function swapShuffle<T>(list: T[]): T[] {
  list.forEach((entry, place) => {
    const other = Math.floor(random() * list.length);
    list[place] = list[other] as T;
    list[other] = entry;
  });
  return list;
}
