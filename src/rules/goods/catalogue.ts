import type { GoodsRecord, StoryGood } from './record';
import * as ancientQuarter from './tables/ancient-quarter';
import * as antiqueMarket from './tables/antique-market';
import { BagGoodsConfig } from './tables/story';
import * as town from './tables/town';

/** Every kind of goods, once. */
export const ALL_GOODS: readonly GoodsRecord[] = [
  ...[town, ancientQuarter, antiqueMarket].flatMap((tables) => Object.values(tables).flat()),
  ...BagGoodsConfig,
];

/** A goods id, also as the decimal text that a chat line holds. */
export type GoodId = number | string;

export function getIconValue<Good extends GoodsRecord>(
  list: readonly Good[],
  goodId: GoodId,
): Good | null {
  return list.find((good) => good.goodId === Number(goodId)) ?? null;
}

export function getGoodsProperty(goodId: GoodId): GoodsRecord | null {
  return getIconValue(ALL_GOODS, goodId);
}

const IDS: ReadonlySet<number> = new Set(ALL_GOODS.map(({ goodId }) => goodId));

/** For ids that code names. Those of a save may be unknown. */
export function reportUnknown(goodId: GoodId): void {
  if (!IDS.has(Number(goodId))) console.error(new Error(`There is no good ${goodId}`));
}

/** What to show of a good. A save may hold ids that no table has: they get a placeholder. */
export function describeGood(goodId: number): GoodsRecord {
  const goodName = '神秘物品';
  return (
    getGoodsProperty(goodId) ?? { goodId, goodName, descStr: goodName, priceNum: 0, buyNum: 0 }
  );
}

/** The record of a good that a task or the dealer asks for. */
export function getJuQingGoodConfig(goodId: GoodId): StoryGood | undefined {
  return getIconValue(BagGoodsConfig, goodId) ?? undefined;
}
