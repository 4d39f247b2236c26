import { BagManager } from '../../../rules';

/** The goods id that stands for an amount of gold. */
export const GOLD = 9999;

/** Some goods have no record: they have no name and are worth nothing. */
export function recordOf(goodId: number): { goodName: string; priceNum: number } {
  if (goodId === GOLD) return { goodName: '金币', priceNum: 1 };
  return BagManager.getGoodsProperty(goodId) ?? { goodName: '', priceNum: 0 };
}
