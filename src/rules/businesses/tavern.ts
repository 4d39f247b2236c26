import { EventMgr, kpd_Event } from '../../core/events';
import { askForSave, type RestaurantRecord, User } from '../../core/save';
import { Good } from '../good';
import { BagManager } from '../goods/bag-manager';
import { MainTaskIdEnum } from '../story/task-ids';
import { finishIfCurrent } from '../story/tasks';
import { wallet } from '../wallet';
import { cashier, cashUp } from './cashier';
import { incomeOf, industry } from './industry';
import { FeiweiConfigs, loadServerData, newRestaurant, TAVERN } from './tavern-table';

/** The top storey. It costs no gold, but asks for the certificate of a designer. */
const BANQUET_HALL = FeiweiConfigs.length - 1;

const restaurants = industry({
  business: 'JiuGuan',
  table: TAVERN,
  newRecord: newRestaurant,
  getList: User.getFengWeiHotelList,
  setList: User.setFengWeiHotelList,
});
const { rowOf, recordOf } = restaurants;

const isOperating = ({ isLock, zhuangxiuTime }: RestaurantRecord): boolean =>
  !isLock && zhuangxiuTime <= 0;

/** The tavern. A restaurant is locked, then renovated for a while, and then earns every second. */
export const FengWeiManager = {
  ...restaurants,
  ...cashier,
  initFengWeiManager: restaurants.init,
  loadServerData,

  /** The restaurants that are open and renovated. */
  operating: (): RestaurantRecord[] => restaurants.records().filter(isOperating),
  /** Gold a second, before the IQ counts. */
  allIndustryMoney: (): number => incomeOf(FengWeiManager.operating()),
  /** The same, including the restaurants that are still being renovated. */
  allIndustryMoney2: (): number => incomeOf(restaurants.opened()),
  /** What lies in the bills of all storeys. */
  allKeptMoney: (): number =>
    FengWeiManager.operating().reduce((sum, { baoliuEarnMoney }) => sum + baoliuEarnMoney, 0),

  needsCertificate: (id: number): boolean => id === BANQUET_HALL,
  getChanYeKaiYeMoney: (id: number): number => rowOf(id).unLockMoney,
  /** What is left of the renovation, for its bar. Above 1 for most of the time. */
  getDaoJiShiProgress: (id: number): number =>
    recordOf(id).zhuangxiuTime / rowOf(id).zhuangxiuFixTime,
  is9FinishJianZao: (): boolean => isOperating(recordOf(BANQUET_HALL)),

  /** The tip to show when the player can't afford to open the restaurant. */
  whyNoOpening(id: number): string | undefined {
    if (id === BANQUET_HALL) {
      return BagManager.holds(Good.Certificate) ? undefined : '请去技工学院获取设计师证';
    }
    const canPay = User.getMoney() >= rowOf(id).unLockMoney;
    return canPay ? undefined : '余额不足，请去地摊或者商人处换钱再来！！';
  },

  /** Pays for a locked restaurant and begins its renovation. Returns whether it did. */
  open(id: number): boolean {
    if (!recordOf(id).isLock || FengWeiManager.whyNoOpening(id)) return false;
    FengWeiManager.unLockIndustryByID(id);
    if (id === BANQUET_HALL) finishIfCurrent(MainTaskIdEnum.RenovateTavern);
    else wallet.subMoney(rowOf(id).unLockMoney);
    restaurants.oweOpeningReward();
    return true;
  },

  unLockIndustryByID(id: number): void {
    recordOf(id).isLock = false;
    askForSave();
  },

  /** Ends the renovation at once. */
  soonFinishZX(IndustryId: number): void {
    recordOf(IndustryId).zhuangxiuTime = 0;
    askForSave();
    EventMgr.emitEvent_custom(kpd_Event.soonFinishZhuangXiu, { IndustryId });
  },

  /** Takes the bills off a storey and answers their sum, for the caller to pay. */
  oneHotelAddPartMoney(id: number): number {
    const record = recordOf(id);
    if (!isOperating(record)) return 0;
    const kept = record.baoliuEarnMoney;
    record.baoliuEarnMoney = 0;
    askForSave();
    return kept;
  },

  /** Pays the player the bills of a storey. */
  collect: (id: number): void => wallet.addMoney(FengWeiManager.oneHotelAddPartMoney(id)),

  /** A second of renovation. */
  zhuangxiuDaoJiShiProgress(): void {
    for (const record of restaurants.opened()) {
      if (isOperating(record)) continue;
      record.zhuangxiuTime = Math.max(record.zhuangxiuTime - 1, 0);
      EventMgr.emitEvent_custom(kpd_Event.updateHotelZhuangXiu, { IndustryId: record.IndustryId });
    }
  },

  /** A second of income. */
  updateFengWeiTime(): void {
    for (const { IndustryId } of FengWeiManager.operating()) setIndustryTimeAdd(IndustryId);
  },
};

function setIndustryTimeAdd(IndustryId: number): void {
  const record = recordOf(IndustryId);
  const income = record.earnMoney * record.earnMoneyTime * restaurants.multiplier();
  if (cashUp(rowOf(IndustryId).gameTarget, income)) return;
  record.baoliuEarnMoney += Math.floor(income);
  askForSave();
  EventMgr.emitEvent_custom(kpd_Event.updateIndustryEarnMoneyTimePart, { IndustryId });
}
