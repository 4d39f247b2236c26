/*
 * Reads and changes the parts of `gameData` that belong to the businesses: recruits, waiting
 * income, the pond's construction and debts. The three kinds of recruit records share the helpers
 * for hiring and counting down. Setters ask for a save; the recruits' countdowns and
 * `addShouYiMoneyCount` don't, and change only the data in memory.
 */
import { EventMgr, kpd_Event } from '../../events';
import { noRecruits } from '../fields/businesses';
import { askForSave } from '../plain-accessors';
import type { DebtRecord, RecruitRecord } from '../shapes';
import { gameData } from '../user-game-data';

/** Counts the recruits' time down by a second, and dismisses them once it has run out. */
function countDown(recruits: RecruitRecord): void {
  // With `zhaoMuTime` at 2, two calls bring it to 0 and the third dismisses. The record is emptied
  // in place, so it stays the one in `gameData`.
  if (recruits.zhaoMuTime > 0) recruits.zhaoMuTime--;
  else Object.assign(recruits, noRecruits());
}

/** The recruit records of the first `count` businesses; missing ones are created empty. */
function recruitsOf(count: number): RecruitRecord[] {
  // This is the stored array itself, not a copy, and it may be longer than `count`;
  // `updateZhaoMuTime` therefore cuts it.
  const all = gameData.meiNvZhaoMuData;
  for (let i = 0; i < count; i++) if (!all[i]?.unLockTab) all[i] = noRecruits();
  return all;
}

function recruit(
  recruits: RecruitRecord | undefined,
  unLockTab: number[],
  zhaoMuTime: number,
  zhaoMuBeiShu: number,
): void {
  // Without a record nothing changes, but a save is still asked for. `unLockTab` is stored as
  // given, not copied.
  if (recruits) Object.assign(recruits, { unLockTab, zhaoMuTime, zhaoMuBeiShu });
  askForSave();
}

export const businessAccessors = {
  getMeiNvZhaoMuData: recruitsOf,

  setMeiNvZhaoMuData(
    count: number,
    business: number,
    girls: number[],
    seconds: number,
    times: number,
  ): void {
    recruit(recruitsOf(count)[business], girls, seconds, times);
  },

  setChaChangZhaoMuData(girls: number[], seconds: number, times: number): void {
    recruit(gameData.chaChangZhaoMuData, girls, seconds, times);
  },

  setYeLianChangZhaoMuData(girls: number[], seconds: number, times: number): void {
    recruit(gameData.yeLianChangZhaoMuData, girls, seconds, times);
  },

  updateZhaoMuTime(count: number): void {
    recruitsOf(count).slice(0, count).forEach(countDown);
  },

  updateChaChangZhaoMuTime: (): void => countDown(gameData.chaChangZhaoMuData),

  updateYeLianChangZhaoMuTime: (): void => countDown(gameData.yeLianChangZhaoMuData),

  /** Income of a business waiting to be collected, by its title. */
  getShouYiMoneyCount(title: string): number {
    // Reading also writes: a title without an amount is given 0.
    gameData.shouYiMoneyCount[title] ||= 0;
    return gameData.shouYiMoneyCount[title];
  },

  setShouYiMoneyCount(title: string, amount: number): void {
    gameData.shouYiMoneyCount[title] = amount;
    askForSave();
  },

  addShouYiMoneyCount(title: string, amount: number): void {
    gameData.shouYiMoneyCount[title] = (gameData.shouYiMoneyCount[title] || 0) + amount;
  },

  getJieSuoBaseIQ: (business: string): number | undefined => gameData.jieSuoBaseIQ[business],

  setJieSuoBaseIQ(business: string, iq: number): void {
    gameData.jieSuoBaseIQ[business] = iq;
    askForSave();
  },

  /** Ends the construction at the pond. */
  finishJianZao(): void {
    gameData.jianZaoLeftTime = 0;
    gameData.userHeTong.isBuildChiTangFinish = true;
    askForSave();
  },

  /** Counts that construction down by a second. */
  updateJianZaoTime(): void {
    // Counts first, then compares: from 1 it reaches 0 and the construction ends in the same call.
    // Either branch asks for one save.
    if (--gameData.jianZaoLeftTime <= 0) businessAccessors.finishJianZao();
    else askForSave();
  },

  /** Adds a debt. */
  setProvideMoneyArray(debt: DebtRecord): void {
    gameData.provideMoneyArray.push(debt);
    askForSave();
  },

  /** Forgets the debts that are paid back. */
  updateProvideMoneyArray(): void {
    // Puts a new array in place, so one fetched earlier keeps the paid debts.
    gameData.provideMoneyArray = gameData.provideMoneyArray.filter((debt) => !debt.isHuanwan);
    askForSave();
  },

  clearProvideMoneyArray(): void {
    gameData.provideMoneyArray = [];
    askForSave();
  },

  setFengWeiGirlSpineStr(name: string): void {
    gameData.fengWeiGirlSpineStr = name;
    askForSave();
    // Comes after the name is stored, so that listeners reading `gameData` find the new one.
    EventMgr.emitEvent_custom(kpd_Event.refreshFengWeiGirlSpine, name);
  },
};
