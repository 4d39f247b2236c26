import { User } from '../core/save';
import { saveData } from './cloud/upload';
import { setDaoyeList } from './goods/dealer';
import { getMangheGoodsListByType, getXiaoMaibuConfigs } from './goods/draw';
import { POOLS } from './goods/pools';
import { getGoodInGame } from './goods/sources';
import { isPlaceOpen } from './places';

/** What the places of the game ask of the game as a whole. */
export const InterfaceManager = {
  getHaveKaiye: isPlaceOpen,
  saveData,

  getMangheGoodsListByType,
  getXiaoMaibuConfigs,
  getFixGoodListByIndex: () => POOLS.XiaoMaibu.getCurGoodList(),
  getGoodInGame,

  setDaoyeList,
  getDaoyeList: User.getDaoyeGoodList,

  /** Adds a sale of the street stall to its running total. */
  DiTanSaleGoods: (amount: number): void => User.setDitanSaleGoodsIndex(amount),
};
