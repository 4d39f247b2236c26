import { EventMgr, kpd_Event } from '../../core/events';
import { User } from '../../core/save';
import { clamp } from '../../engine';
import { MainTaskIdEnum } from '../story/task-ids';
import { finishCurMainTask, isCurrentTask } from '../story/tasks';
import { wallet } from '../wallet';
import { LIN_GROUP } from './stock-table';
import { StockManager } from './stocks';

/** What is left of a sale after the fee. */
const PAID_OUT = 0.98;

const isAmount = (amount: number): boolean => Number.isInteger(amount) && amount > 0;

/** The player's shares. A company goes by its name, and trades at the price of the moment. */
export const Shares = {
  price: (name: string): number => User.getStocksData()[name]?.curPrice ?? 0,

  held: (name: string): number => User.getMyStockData()[name]?.prossess ?? 0,

  /** Shares that are still for sale. */
  left(name: string): number {
    const issued =
      User.getStocksData()[name] && StockManager.getSingleCompanyConfig(name)?.stockSum;
    return Math.max((issued ?? 0) - Shares.held(name), 0);
  },

  /** As many as the gold pays for and the company has left; none for a player in debt. */
  mostToBuy(name: string): number {
    const price = Shares.price(name);
    const affordable = price > 0 ? Math.floor(User.getMoney() / price) : Number.POSITIVE_INFINITY;
    return Math.max(Math.min(affordable, Shares.left(name)), 0);
  },

  /** The nearest amount that can be bought: at least 1, if any can. */
  clampPurchase: (name: string, amount: number): number => clamp(amount, 1, Shares.mostToBuy(name)),

  /** The tip to show when that amount can't be bought. */
  whyNoPurchase(name: string, amount: number): string | undefined {
    if (!isAmount(amount) || amount > Shares.left(name)) return '当前股票卖完了换一支股票吧';
    return amount > Shares.mostToBuy(name) ? '余额不足挣钱去吧' : undefined;
  },

  /** Returns whether it did. The holding's price becomes the average of all that was paid. */
  buy(stockName: string, amount: number): boolean {
    if (Shares.whyNoPurchase(stockName, amount)) return false;
    const cost = Shares.price(stockName) * amount;
    const held = Shares.held(stockName);
    const paid = held * (User.getMyStockData()[stockName]?.buyPrice ?? 0) + cost;
    const prossess = held + amount;
    wallet.subMoney(cost);
    User.setMyStockData({ stockName, buyPrice: Math.floor(paid / prossess), prossess });
    if (stockName === LIN_GROUP) checkTakeover();
    EventMgr.emitEvent_custom(kpd_Event.updateStockView);
    return true;
  },

  /** Returns the gold that the sale brought; nothing when the player hasn't that many. */
  sell(name: string, amount: number): number | undefined {
    const holding = User.getMyStockData()[name];
    if (!holding || !isAmount(amount) || amount > holding.prossess) return undefined;
    const proceeds = Math.floor(Shares.price(name) * amount * PAID_OUT);
    holding.prossess -= amount;
    if (holding.prossess === 0) delete User.getMyStockData()[name];
    wallet.addMoney(proceeds);
    EventMgr.emitEvent_custom(kpd_Event.updateStockView);
    return proceeds;
  },
};

function checkTakeover(): void {
  if (Shares.left(LIN_GROUP) > 0 || !isCurrentTask(MainTaskIdEnum.BuyOutLinGroup)) return;
  User.setUserHeTong({ ...User.getUserHeTong(), buyJiTuan: true });
  finishCurMainTask(MainTaskIdEnum.BuyOutLinGroup);
}
