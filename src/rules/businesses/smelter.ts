import { kpd_Event } from '../../core/events/event-enum';
import { EventMgr } from '../../core/events/event-mgr';
import { User } from '../../core/save/user';
import { BagManager } from '../goods/bag-manager';
import { wallet } from '../wallet';
import { Recruits } from './recruits';

const GOLD_ORE = 1717;
const YUANBAO_PER_TON = 5;

export const Smelter = {
  /** A second of the automatic run, if one is under way. Its time passes without ore, too. */
  runAutomatically(): void {
    const seconds = User.getAutoHeChangLeftTime();
    if (seconds <= 0) return;
    User.setAutoHeChangLeftTime(seconds - 1);
    if (BagManager.holds(GOLD_ORE)) {
      // The last load pays in full, however few tons are left for it.
      const tons = Recruits.multiplier('YeLianChang');
      User.setAutoHeChangYuanbao(User.getAutoHeChangYuanbao() + tons * YUANBAO_PER_TON);
      BagManager.subBagList(GOLD_ORE, tons);
      wallet.addYuanBao(tons * YUANBAO_PER_TON);
    }
    EventMgr.emitEvent_custom(kpd_Event.autoAddYuanBao);
  },
};
