import { BagManager as manager } from '../bag-manager';
import { type GoodId, getGoodsProperty, getIconValue, getJuQingGoodConfig } from '../catalogue';
import type { GoodsRecord } from '../record';
import { BagGoodsProductConfig } from '../tables/antique-market';
import { BagGoodsConfig } from '../tables/story';

export enum GOODS_NTYPE {
  type_yuanliao,
  type_wupin,
  type_sipu,
}

export enum GOODS_USE {
  type_null,
  type_hecheng,
  type_yisizhuxing,
  type_fangwugaizao,
  type_xiaochijie,
}

export const ProductConfig = [[1114, 1114, 1114]];
export const GOODS_NUMBER = [];

/** The bag, with the members that the game doesn't need. */
export const BagManager = Object.assign(manager, {
  initBagManager(): void {},

  /** For developers: one of every story good. */
  addGoodListTest(): void {
    for (const { goodId } of BagGoodsConfig) manager.addBagList({ goodId, goodNum: 1 });
  },

  getIconValue,
  getGoodsDesc: (goodId: GoodId): GoodsRecord | '' => getGoodsProperty(goodId) ?? '',

  /** Where a story good comes from; undefined for one that no order asks for. */
  getGoodHuoYuan(goodId: GoodId): string | undefined {
    const good = getJuQingGoodConfig(goodId);
    return good ? good.huoYuan : '';
  },

  /** The id of the antique of that name, or 0. */
  getBagGoodIdByGoodName: (name: string): number =>
    BagGoodsProductConfig.find(({ goodName }) => goodName === name)?.goodId ?? 0,

  getBagGoodsNumByGoodName: (name: string): number =>
    manager.getBagGoodNums(BagManager.getBagGoodIdByGoodName(name)),
});
