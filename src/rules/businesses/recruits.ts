import { EventMgr, kpd_Event } from '../../core/events';
import { askForSave, type RecruitRecord, User } from '../../core/save';

/** The businesses of the town that recruit, by their places in the save's list. */
export enum ZhaoMuGameType {
  KuaiDi,
  SongHuaJiang,
  XiaShuiDao,
}
const IN_TOWN = [ZhaoMuGameType.KuaiDi, ZhaoMuGameType.SongHuaJiang, ZhaoMuGameType.XiaShuiDao];

/** Those, the tea plantation and the smelter. */
export type Employer = ZhaoMuGameType | 'ChaChang' | 'YeLianChang';

/** What a hire adds to the one clock that all recruits of a business share. */
const HIRE_SECONDS = 3600;

/** The multiplier of the income with one hire, with two, and so on: one for each page. */
const multipliersOf = (employer: Employer): number[] =>
  employer === 'YeLianChang' ? [2, 3, 4, 5, 6] : [2, 4, 8];

const townRecords = (): RecruitRecord[] => User.getMeiNvZhaoMuData(IN_TOWN.length);

/** Staff who multiply the income of a business for a while, and then all leave together. */
export const Recruits = {
  /** The live record. */
  of(employer: Employer): RecruitRecord {
    if (employer === 'ChaChang') return User.getChaChangZhaoMuData();
    if (employer === 'YeLianChang') return User.getYeLianChangZhaoMuData();
    return townRecords()[employer] as RecruitRecord;
  },

  multiplier: (employer: Employer): number => Recruits.of(employer).zhaoMuBeiShu,

  multipliers: multipliersOf,

  /** Hires the one on that page, and returns the new multiplier. */
  hire(employer: Employer, page: number): number {
    const record = Recruits.of(employer);
    if (!record.unLockTab.includes(page)) record.unLockTab.push(page);
    record.zhaoMuTime += HIRE_SECONDS;
    record.zhaoMuBeiShu = Math.max(...multipliersOf(employer).slice(0, record.unLockTab.length));
    askForSave();
    EventMgr.emitEvent_custom(kpd_Event.refreshZhaoMuTimes);
    return record.zhaoMuBeiShu;
  },

  /** A second passes for all five businesses. */
  countDown(): void {
    MeiNvZhaoMuManager.updateAllZhaoMuTime();
    User.updateChaChangZhaoMuTime();
    User.updateYeLianChangZhaoMuTime();
  },
};

/** The same for the three businesses of the town, which share a recruit screen. */
export const MeiNvZhaoMuManager = {
  /** For each business its pages, with the figure on each: "1" to "9". */
  getAllConfig: () =>
    IN_TOWN.map((type) =>
      multipliersOf(type).map((_, id, { length }) => ({
        id,
        addTime: HIRE_SECONDS,
        skinIndex: `${type * length + id + 1}`,
      })),
    ),
  getMeiNvZhaoMuData: townRecords,
  getZhaoMuBeiShu: Recruits.multiplier,
  setMeiNvZhaoMuData: Recruits.hire,
  updateAllZhaoMuTime: (): void => User.updateZhaoMuTime(IN_TOWN.length),
};
