import { Common5 } from '../../../core/common5';
import { services } from '../../../core/save/services';
import type { BagEntry } from '../../../core/save/shapes';
import { User } from '../../../core/save/user';
import { bundles, type Sprite } from '../../../engine';

/** Stands among goods for an amount of gold. */
export const GOLD = 9999;

/** Some goods have no record: they have no name and are worth nothing. */
export function recordOf(goodId: number): { goodName: string; priceNum: number } {
  if (goodId === GOLD) return { goodName: '金币', priceNum: 1 };
  return services.BagManager?.getGoodsProperty(goodId) ?? { goodName: '', priceNum: 0 };
}

export function putIntoBag(goods: BagEntry): void {
  if (services.BagManager) services.BagManager.addBagList(goods);
  else User.addBagGoodsList(goods);
}

/** Shows the picture of a good as soon as there is one. */
export function showGood(goodId: number, sprite: Sprite): void {
  if (!bundles.has('GoodIcon')) return;
  Common5.getSpriteFrameFromBundle('GoodIcon', `icon/${goodId}`, sprite);
}
