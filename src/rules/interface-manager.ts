import { User } from '../core/save/user';
import { FengWeiManager, IndustryManager } from './businesses';
import { saveData } from './cloud/upload';
import { BagManager } from './goods/bag-manager';
import { setDaoyeList } from './goods/dealer';
import {
  changeList,
  changeListXMB,
  getMangheGoodsListByType,
  getXiaoMaibuConfigs,
} from './goods/draw';
import { POOLS } from './goods/pools';
import { getGoodInGame, getGoodInGameE, TOWN_PLACES } from './goods/sources';
import { isPlaceOpen } from './places';

/** What the places of the game ask of the game as a whole. */
export const InterfaceManager = {
  getHaveKaiye: isPlaceOpen,
  saveData,

  getMangheGoodsListByType,
  getXiaoMaibuConfigs,
  changeList,
  changeListXMB,
  getFixGoodListByIndex: () => POOLS.XiaoMaibu.getCurGoodList(),
  getGoodInGame,
  getGoodInGameE,

  setDaoyeList,
  getDaoyeList: User.getDaoyeGoodList,

  /** Adds a sale of the street stall to its running total. */
  DiTanSaleGoods: (amount: number): void => User.setDitanSaleGoodsIndex(amount),
  getAllIndustryMoneyInterface: IndustryManager.allIndustryMoney,
  getIndustryConfigByIDInterface: IndustryManager.getIndustryConfigByID,
  getAllFengWeiMoneyInterface2: FengWeiManager.allIndustryMoney2,
  getFengWeiConfigByIDInterface: FengWeiManager.getIndustryConfigByID,

  /** For developers: one of every good that the town's places yield now. */
  initLoadManager(): void {
    for (const { key } of TOWN_PLACES) {
      for (const { goodId } of POOLS[key].getCurGoodList()) {
        BagManager.addBagList({ goodId, goodNum: 1 });
      }
    }
  },
};
