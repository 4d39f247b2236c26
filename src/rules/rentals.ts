import { EventMgr, kpd_Event } from '../core/events';
import { User } from '../core/save';
import { WarManager } from '../core/save/war-manager';
import { MainTaskIdEnum } from './story/task-ids';
import { finishIfCurrent } from './story/tasks';
import { wallet } from './wallet';

export type RentalName = 'MeiShiJie' | 'YeLianChang';

interface Rental {
  /** In gold. */
  rent: number;
  isSigned(): boolean;
  sign(): void;
  /** The main task that asks for it. */
  task?: MainTaskIdEnum;
}

/** A debt is spread over this many days. Nobody ever collects it. */
const DEBT_DAYS = 1000;

/** The two leases of downtown that can also be signed on borrowed gold. */
export const RENTALS: Record<RentalName, Rental> = {
  MeiShiJie: {
    rent: 480_000_000,
    isSigned: () => WarManager.getBaoweiData().isQianYue,
    sign: () => WarManager.setBaoweiData({ ...WarManager.getBaoweiData(), isQianYue: true }),
    task: MainTaskIdEnum.LeaseFoodStreet,
  },
  YeLianChang: {
    rent: 18_000_000_000,
    isSigned: () => User.getUserHeTong().buyYeLianChang,
    sign: () => User.setUserHeTong({ ...User.getUserHeTong(), buyYeLianChang: true }),
  },
};

/** Whether its rent is owed. */
export const isOnCredit = (name: RentalName): boolean =>
  User.getProvideMoneyArray().some(({ qiankuanMoney }) => qiankuanMoney === RENTALS[name].rent);

/** Makes the business the player's, once, for its rent or for a debt. Returns whether it did. */
export function signRental(name: RentalName, payment: 'gold' | 'debt'): boolean {
  const { rent, isSigned, sign, task } = RENTALS[name];
  if (isSigned()) {
    // The video for a loan appeared late, and the player has paid the rent meanwhile.
    if (payment === 'debt') {
      wallet.addMoney(rent);
      borrow(rent);
    }
    return false;
  }
  if (payment === 'debt') borrow(rent);
  else if (!wallet.pay(rent)) return false;
  sign();
  EventMgr.emitEvent_custom(kpd_Event.refreshJianZaoXinXi);
  if (task) finishIfCurrent(task);
  return true;
}

function borrow(gold: number): void {
  User.setProvideMoneyArray({
    titleStr: '欠款',
    titleType: 1,
    qiankuanMoney: gold,
    xuhuanMoney: gold / DEBT_DAYS,
    shengyuDay: DEBT_DAYS,
    isTodayHuanwan: false,
    isHuanwan: false,
  });
}
