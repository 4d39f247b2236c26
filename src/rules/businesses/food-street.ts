import { EventMgr, kpd_Event } from '../../core/events';
import { askForSave, User } from '../../core/save';
import { BagManager } from '../goods/bag-manager';
import { caiPuConfigs } from '../goods/tables/antique-market';
import { MainTaskIdEnum } from '../story/task-ids';
import { finishIfCurrent } from '../story/tasks';
import { wallet } from '../wallet';
import { FOOD_STREET, newStall } from './food-street-table';
import { incomeOf, industry } from './industry';

/** The title under which the street's income waits in the save. */
const PILE = '美食街';
/** Open stalls that task OpenFiveStalls asks for. */
const STALLS_GOAL = 5;

const stalls = industry({
  business: 'MeiShiJie',
  table: FOOD_STREET,
  newRecord: newStall,
  getList: User.getIndustryList,
  setList: User.setIndustryList,
});

/** The food street. A stall opens for its recipe, and all of them earn into one pile. */
export const IndustryManager = {
  ...stalls,
  initIndustryManager: stalls.init,

  /** Gold a second, before the IQ counts. */
  allIndustryMoney: (): number => incomeOf(stalls.opened()),
  allUnLockIndustryNum: (): number => stalls.opened().length,

  /** The goods id of the stall's recipe. */
  kaiyeCaidanGoodId(id: number): number {
    const { gameTarget } = stalls.rowOf(id);
    return caiPuConfigs.find(({ goodName }) => goodName === gameTarget)?.goodId ?? 0;
  },

  /** False for a stall that waits to be opened: it is locked, and its recipe is in the bag. */
  getIndustyLookTiaoJian: (id: number): boolean =>
    !stalls.recordOf(id).isLock || !BagManager.holds(IndustryManager.kaiyeCaidanGoodId(id)),

  /** Opens a stall that waits for it, and uses up its recipe. Returns whether it did. */
  open(id: number): boolean {
    if (IndustryManager.getIndustyLookTiaoJian(id)) return false;
    IndustryManager.kaiyeXiaoHaoCaidan(id);
    IndustryManager.unLockIndustryByID(id);
    stalls.oweOpeningReward();
    if (stalls.opened().length >= STALLS_GOAL) finishIfCurrent(MainTaskIdEnum.OpenFiveStalls);
    return true;
  },

  kaiyeXiaoHaoCaidan: (id: number): void =>
    BagManager.subBagList(IndustryManager.kaiyeCaidanGoodId(id)),

  unLockIndustryByID(IndustryId: number): void {
    const record = stalls.recordOf(IndustryId);
    record.isLock = false;
    askForSave();
    EventMgr.emitEvent_custom(kpd_Event.updateIndustry, { changeData: record, IndustryId });
  },

  /** A second of income. */
  earn: (): void => User.addShouYiMoneyCount(PILE, IndustryManager.allIndustryMoney()),

  /** The gold that the pile pays now: the IQ counts when it is collected, not when it is earned. */
  pile: (): number => User.getShouYiMoneyCount(PILE) * stalls.multiplier(),

  collect(): void {
    wallet.addMoney(IndustryManager.pile());
    User.setShouYiMoneyCount(PILE, 0);
  },
};
