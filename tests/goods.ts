import type { Good } from '../src/rules/good';
import { ALL_GOODS } from '../src/rules/goods/catalogue';

/** Goods that the code has no name for go by that of their row. */
export type GoodName = Good | string;

export function idOf(good: GoodName): number {
  if (typeof good === 'number') return good;
  const row = ALL_GOODS.find(({ goodName }) => goodName === good);
  if (!row) throw new Error(`There is no good "${good}"`);
  return row.goodId;
}

export const idsOf = (...goods: readonly GoodName[]): number[] => goods.map(idOf);

/** What a save holds of these goods. */
export const bagOf = (goods: readonly GoodName[], goodNum = 1) =>
  goods.map((good) => ({ goodId: idOf(good), goodNum }));
