import type { GameType } from '../core/base/game-type';
import { playEffect } from '../core/common5/sounds';
import { kpd_Event } from '../core/events/event-enum';
import { EventMgr } from '../core/events/event-mgr';
import { readDataByUrl, sendDataToUrl } from '../core/save/cloud-text';
import { taskOfPlace } from '../core/save/places';
import { services } from '../core/save/services';
import { User } from '../core/save/user';
import { PrefabManage } from '../core/screens/prefab-manage';
import type { Node } from '../engine';

const COINS = 'sound/钱币入账';

/** Main tasks that are about a total of yuanbao. */
const YUANBAO_TASKS = [
  { id: 535, total: 20000 },
  { id: 540, total: 200000 },
];

/** The IQ gained since a business was first entered multiplies its income. */
const INCOME_STEPS = [
  { below: 1, times: 1 },
  { below: 3, times: 2 },
  { below: 6, times: 4 },
  { below: 10, times: 5 },
  { below: 15, times: 6 },
  { below: 21, times: 7 },
  { below: 28, times: 8 },
  { below: 36, times: 9 },
];
const MOST_TIMES = 10;

export interface IncomeTimes {
  times: number;
  /** The IQ with which the next step begins, 0 when there is none. */
  nextIQ: number;
  nextTimes: number;
}

/** Sets the gold. The currency bar shows the change, unless it is 0. */
function setMoney(money: number, change: number): void {
  User.setMoney(money);
  EventMgr.emitEvent_custom(kpd_Event.updateMoney, change);
}

/** Changes currencies, with the sounds, effects and goals that belong to it, and opens places. */
export const UserManager = {
  /** A loss may lead below 0. Coins fly from the node, if there is one. */
  addMoney(amount: number, from?: Node | null): void {
    if (amount > 0) playEffect(COINS);
    setMoney(User.getMoney() + amount, amount);
    if (from) PrefabManage.showMoneyFlyEffect(from);
  },

  /** For steady income: silent. */
  addMoney2: (amount: number): void => setMoney(User.getMoney() + amount, 0),

  addMoneyPercent(fraction: number): void {
    const gain = User.getMoney() * fraction;
    playEffect(COINS);
    setMoney(User.getMoney() + gain, gain);
  },

  /** Leaves at least 0. */
  subMoney: (amount: number): void => setMoney(Math.max(User.getMoney() - amount, 0), -amount),

  subMoneyChanye: (amount: number): void => setMoney(Math.max(User.getMoney() - amount, 0), 0),

  getCurMoney: User.getMoney,

  addYuanBao(amount: number, from?: Node | null): void {
    const total = User.getYuanBao() + amount;
    User.setYuanBao(total);
    EventMgr.emitEvent_custom(kpd_Event.updateYuanBao, 0);
    if (from) PrefabManage.showGoldFlyEffect(from);
    for (const task of YUANBAO_TASKS) {
      if (total < task.total || User.getCurUnLockMainTaskInfo().Id !== task.id) continue;
      if (task.id === 540) User.setIsFinishTask540(true);
      services.TaskManager?.finishCurMainTask(task.id);
    }
  },

  subYuanBao(amount: number): void {
    User.setYuanBao(Math.max(User.getYuanBao() - amount, 0));
    EventMgr.emitEvent_custom(kpd_Event.updateYuanBao, -amount);
  },

  getCurYuanBao: User.getYuanBao,

  addUserIQ(amount: number): void {
    User.setUserIQ(User.getUserIQ() + amount);
    EventMgr.emitEvent_custom(kpd_Event.updatePeopleIQ, amount);
    services.TaskManager?.checkIsFinish563(User.getUserIQ());
  },

  getCurDay: User.getDay,
  setCurDay: (day: number): void => User.setDay(day),

  /** Opens a place and marks its building on the maps as new. */
  setCanInterGameList(gameType: GameType, isMarked = true): void {
    User.setCanInterGameList(gameType);
    PrefabManage.preloadPrefabByType(gameType);
    const building = PrefabManage.getPrefabInfoByGameType(gameType)?.cityNodeName;
    if (building && isMarked) User.addUnLockGameNameTab(building);
  },

  getCanInterGameList: User.getCanInterGameList,
  setCanInterGameListArray: (places: GameType[]): void => User.setCanInterGameListArray(places),

  /** How often a business ("JiuGuan", "MeiShiJie") earns its income at the player's IQ. */
  getShouYiTimes(business: string): IncomeTimes {
    const base = User.getJieSuoBaseIQ(business);
    if (!base) return { times: 1, nextIQ: 0, nextTimes: 1 };
    const iq = User.getUserIQ();
    const step = INCOME_STEPS.findIndex(({ below }) => iq - base < below);
    const { below, times } = INCOME_STEPS[step] ?? {};
    // A round 100 is rewarded with everything.
    if (iq === 100 || !below || !times)
      return { times: MOST_TIMES, nextIQ: 0, nextTimes: MOST_TIMES };
    return { times, nextIQ: base + below, nextTimes: INCOME_STEPS[step + 1]?.times ?? MOST_TIMES };
  },

  /** How many main tasks are missing until the place opens. */
  getDisTaskNumByGameType: (gameType: GameType): number =>
    (taskOfPlace[gameType] ?? 0) - User.getCurTaskIndex(),

  /** Whether the corner shop is sold out. */
  getXiaomaibuAllBuy: (): boolean => User.getKuaiDiList().every(({ saveNum }) => saveNum <= 0),

  sendDataToUrl,
  readDataByUrl,
};
