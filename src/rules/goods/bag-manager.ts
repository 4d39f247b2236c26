import { EventMgr, kpd_Event } from '../../core/events';
import { type BagEntry, User } from '../../core/save';
import { type GoodId, getGoodsProperty, getJuQingGoodConfig, reportUnknown } from './catalogue';
import type { GoodsRecord } from './record';

/** The bag, and the lookups in the catalogue of goods. */
export const BagManager = {
  addBagList({ goodId, goodNum }: BagEntry): void {
    reportUnknown(goodId);
    User.addBagGoodsList({ goodId, goodNum });
    EventMgr.emitEvent_custom(kpd_Event.RefreshCurJinHuoDesc);
  },

  /** Takes out as many as there are: the caller tests the count first. */
  subBagList(goodId: number, count = 1): void {
    reportUnknown(goodId);
    User.subBagGoodsList(goodId, count);
    EventMgr.emitEvent_custom(kpd_Event.updateBagDate);
  },

  /** The same for a sale at the street stall, whose event names the good. */
  subBagDitanList(goodId: number, count = 1): void {
    User.subBagGoodsList(goodId, count);
    EventMgr.emitEvent_custom(kpd_Event.updateBagDate, { goodId });
  },

  /** In the order in which the goods came. Id 0 marks a void entry. */
  getBagList: (): BagEntry[] => User.getBagGoodsList().filter(({ goodId }) => goodId !== 0),

  getBagGoodConfig: (goodId: GoodId): BagEntry | null =>
    BagManager.getBagList().find((entry) => entry.goodId === Number(goodId)) ?? null,

  getBagGoodNums: (goodId: GoodId): number => BagManager.getBagGoodConfig(goodId)?.goodNum ?? 0,

  holds(goodId: GoodId): boolean {
    reportUnknown(goodId);
    return BagManager.getBagGoodNums(goodId) > 0;
  },

  /** The ordinary goods. */
  getBagProList: (): BagEntry[] => entriesOf(({ gamePro }) => !gamePro),

  /** The story goods. */
  getBagTaskProList: (): BagEntry[] => entriesOf(({ gamePro }) => gamePro === true),

  /** What the street stall may sell: ordinary goods that the dealer doesn't ask for. */
  getBagGoodsCanRentOut: (): BagEntry[] =>
    BagManager.getBagProList().filter(
      ({ goodId }) => !User.getDaoyeGoodList().some((line) => line.goodId === goodId),
    ),

  getGoodsProperty,
  getJuQingGoodConfig,
};

/** Entries without a record pass no test. */
function entriesOf(test: (good: GoodsRecord) => boolean): BagEntry[] {
  return BagManager.getBagList().filter(({ goodId }) => {
    const good = getGoodsProperty(goodId);
    return good && test(good);
  });
}
