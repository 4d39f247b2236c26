import { EventMgr, kpd_Event } from '../../core/events';
import { User } from '../../core/save';
import { Good } from '../good';
import { BagManager } from '../goods/bag-manager';
import { wallet } from '../wallet';
import { Recruits } from './recruits';

export const YUANBAO_PER_TON = 5;
const RUN_SECONDS = 1800;

export const Smelter = {
  hasOre: (): boolean => BagManager.holds(Good.GoldOre),

  /**
   * Takes the ore for one smelt out of the bag, and returns the yuanbao that are due for it. The
   * last load pays in full, however few tons are left for it.
   */
  takeLoad(): number {
    if (!Smelter.hasOre()) return 0;
    const tons = Recruits.multiplier('YeLianChang');
    BagManager.subBagList(Good.GoldOre, tons);
    return tons * YUANBAO_PER_TON;
  },

  isRunning: (): boolean => User.getAutoHeChangLeftTime() > 0,

  startRun(): void {
    User.setAutoHeChangYuanbao(0);
    User.setAutoHeChangLeftTime(RUN_SECONDS);
  },

  /** A second of the automatic run, if one is under way. Its time passes without ore, too. */
  runAutomatically(): void {
    if (!Smelter.isRunning()) return;
    User.setAutoHeChangLeftTime(User.getAutoHeChangLeftTime() - 1);
    const yuanbao = Smelter.takeLoad();
    if (yuanbao > 0) {
      User.setAutoHeChangYuanbao(User.getAutoHeChangYuanbao() + yuanbao);
      wallet.addYuanBao(yuanbao);
    }
    EventMgr.emitEvent_custom(kpd_Event.autoAddYuanBao);
  },
};
