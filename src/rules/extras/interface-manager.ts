import { LogUtils } from '../../core/base/log-utils';
import { User } from '../../core/save';
import { FengWeiManager, IndustryManager } from '../businesses/extras/industries';
import { BagManager } from '../goods/bag-manager';
import { changeList, changeListXMB } from '../goods/draw';
import { POOLS } from '../goods/pools';
import { getGoodInGameE, TOWN_PLACES } from '../goods/sources';
import { InterfaceManager as manager } from '../interface-manager';

/** What the places ask of the game, with the members that the game doesn't need. */
export const InterfaceManager = Object.assign(manager, {
  changeList,
  changeListXMB,
  getGoodInGameE,

  getAllIndustryMoneyInterface: IndustryManager.allIndustryMoney,
  getIndustryConfigByIDInterface: IndustryManager.getIndustryConfigByID,
  getAllFengWeiMoneyInterface2: FengWeiManager.allIndustryMoney2,
  getFengWeiConfigByIDInterface: FengWeiManager.getIndustryConfigByID,
  getAllEarnMoneyInterface: () => 100,

  getDaoyeTaskList(): unknown[] {
    LogUtils.log_custom(User.getCurUnLockSubTaskInfo().Id);
    return [];
  },

  /** For developers: one of every good that the town's places yield now. */
  initLoadManager(): void {
    for (const { key } of TOWN_PLACES) {
      for (const { goodId } of POOLS[key].getCurGoodList()) {
        BagManager.addBagList({ goodId, goodNum: 1 });
      }
    }
  },
});
