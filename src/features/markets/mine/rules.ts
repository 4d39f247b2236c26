import { Common5 } from '../../../core/common5';
import { FIELDS, User } from '../../../core/save';
import { describeGood, Good, UserManager } from '../../../rules';
import { AllMountingConfig, type Mountain, type PriceClass } from './mountains';

export const DAILY_DIGS = FIELDS.kaiKuangFreeNum.initial();
/** How many mountains of each class a day offers. */
const OFFERED: Record<PriceClass, number> = { 高: 2, 中: 3, 低: 3 };
export const CLASSES = Object.keys(OFFERED) as PriceClass[];

/** The mountains of the day, and the digs on them. */
export const KaiKuangDataManage = {
  /** The ids of different mountains of a class. */
  randomNeedShowMounting(priceType: PriceClass, count: number): number[] {
    const ofClass = AllMountingConfig.filter((mountain) => mountain.priceType === priceType);
    return Common5.shuffle(ofClass.map(({ id }) => id)).slice(0, count);
  },

  /** The day's offer, dug mountains included. It is drawn when the save has none. */
  getShowMounting() {
    if (User.getCurDayMountingArr().length === 0) {
      const ids = CLASSES.flatMap((type) =>
        KaiKuangDataManage.randomNeedShowMounting(type, OFFERED[type]),
      );
      User.setCurDayMountingArr(ids.map((id) => ({ id, isFinish: false })));
    }
    return User.getCurDayMountingArr();
  },

  /** The same by class. */
  getMountingInfo() {
    const offer = KaiKuangDataManage.getShowMounting();
    const ofClass = (type: PriceClass) =>
      offer.filter(({ id }) => AllMountingConfig[id]?.priceType === type);
    return { 高: ofClass('高'), 中: ofClass('中'), 低: ofClass('低') };
  },

  saveDataToStorage(id: number, isFinish: boolean): void {
    const offer = User.getCurDayMountingArr();
    const entry = offer.find((one) => one.id === id);
    if (entry) entry.isFinish = isFinish;
    else offer.push({ id, isFinish });
    User.setCurDayMountingArr(offer);
  },

  clearAllRecord: (): void => User.setCurDayMountingArr([]),

  canAfford: ({ mountingPrice }: Mountain): boolean => mountingPrice <= UserManager.getCurMoney(),

  /**
   * Pays for a dig and takes the mountain off the offer. Returns the tons of ore, which aren't in
   * the bag yet, or nothing if the gold wasn't enough.
   */
  dig(mountain: Mountain): number | undefined {
    if (!UserManager.pay(mountain.mountingPrice)) return undefined;
    User.setKaikuangNum(1);
    User.setKaiKuangFreeNum(User.getKaiKuangFreeNum() - 1);
    KaiKuangDataManage.saveDataToStorage(mountain.id, true);
    return KaiKuangDataManage.getKanTanMineralsNum(mountain);
  },

  getKanTanMineralsNum: ({ getMineralsNum, getMineralsRateArr }: Mountain): number =>
    getMineralsNum[Common5.getProbabilityResultIndex(getMineralsRateArr) ?? -1] ?? 0,
};

export function describeOre(tons: number): string {
  const value = Common5.getNumberChangeHanzi(tons * describeGood(Good.GoldOre).priceNum);
  return `含金矿石${tons}吨，价值${value}`;
}
