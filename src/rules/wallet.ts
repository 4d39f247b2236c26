import { playEffect } from '../core/common5/sounds';
import { EventMgr, kpd_Event } from '../core/events';
import { User } from '../core/save';
import { PrefabManage } from '../core/screens';
import type { Node } from '../engine';
import { MainTaskIdEnum } from './story/task-ids';
import { checkIsFinish563, finishCurMainTask } from './story/tasks';

const COINS = 'sound/钱币入账';

/** Main tasks that are about a total of yuanbao. */
const YUANBAO_TASKS = [
  { id: MainTaskIdEnum.SmeltYuanbao, total: 20000 },
  { id: MainTaskIdEnum.EarnGrainMoney, total: 200000 },
];

/** Sets the gold. The currency bar shows the change, unless it is 0. */
function setMoney(money: number, change: number): void {
  User.setMoney(money);
  EventMgr.emitEvent_custom(kpd_Event.updateMoney, change);
}

/** What is left after a payment: at least 0, unless there was a debt already. */
const without = (held: number, amount: number): number =>
  Math.max(held - amount, Math.min(held, 0));

/** Changes gold, yuanbao and IQ, with the sounds, effects and goals that belong to it. */
export const wallet = {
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

  subMoney: (amount: number): void => setMoney(without(User.getMoney(), amount), -amount),

  /** Takes the price if the player has it, and returns whether he had. */
  pay(price: number): boolean {
    if (User.getMoney() < price) return false;
    wallet.subMoney(price);
    return true;
  },

  subMoneyChanye: (amount: number): void => setMoney(without(User.getMoney(), amount), 0),

  getCurMoney: User.getMoney,

  addYuanBao(amount: number, from?: Node | null): void {
    User.setYuanBao(User.getYuanBao() + amount);
    const total = User.getYuanBao();
    EventMgr.emitEvent_custom(kpd_Event.updateYuanBao, 0);
    if (from) PrefabManage.showGoldFlyEffect(from);
    for (const task of YUANBAO_TASKS) {
      if (total < task.total || User.getCurUnLockMainTaskInfo().Id !== task.id) continue;
      if (task.id === MainTaskIdEnum.EarnGrainMoney) User.setIsFinishTask540(true);
      finishCurMainTask(task.id);
    }
  },

  subYuanBao(amount: number): void {
    User.setYuanBao(without(User.getYuanBao(), amount));
    EventMgr.emitEvent_custom(kpd_Event.updateYuanBao, -amount);
  },

  getCurYuanBao: User.getYuanBao,

  addUserIQ(amount: number): void {
    User.setUserIQ(User.getUserIQ() + amount);
    EventMgr.emitEvent_custom(kpd_Event.updatePeopleIQ, amount);
    checkIsFinish563(User.getUserIQ());
  },
};
