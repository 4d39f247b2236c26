/*
 * Builds the two sides of a trade for the trade box, as closures over one stock name. The box asks
 * for the least amount, clamps the player's steps, prints the statement and gives the final amount
 * to confirm, which trades through Shares and tells whenOver the outcome. Prices and share counts
 * are read at each call, so a reopened statement follows a price that has changed.
 */
import { User } from '../../../core/save';
import { PrefabManage } from '../../../core/screens';
import { clamp } from '../../../engine';
import { Shares } from '../../../rules';
import { colourOf, short } from '../shared/quotes';
import type { Occasion } from './lines';
import type { Trade } from './trade-box';

/** Told how a trade has ended, once it is booked. */
type WhenOver = (occasion: Occasion) => void;

export const purchase = (stockName: string, whenOver: WhenOver): Trade => ({
  stockName,
  verb: '买入',
  colour: 'red',
  sumCaption: '购买花费：',
  note: '长按加减可以翻倍增加或减少',
  least: () => Math.min(Shares.left(stockName), 1),
  clamp: (amount) => Shares.clampPurchase(stockName, amount),
  statement(amount, isFirst) {
    const left = Math.max(Shares.left(stockName) - amount, 0);
    return {
      sum: amount * Shares.price(stockName),
      left: `还剩（${isFirst ? left : short(left)}股）`,
    };
  },
  confirm(amount) {
    const refusal = Shares.whyNoPurchase(stockName, amount);
    if (refusal) {
      PrefabManage.showTextTips(refusal);
      if (amount > 0) whenOver('poor');
    } else {
      Shares.buy(stockName, amount);
      whenOver(Shares.left(stockName) === 0 ? 'owner' : 'bought');
    }
    // With no shares left the amount is 0: the box stays open and whenOver is not told. A refused
    // positive amount closes it.
    return amount > 0;
  },
});

export function sale(stockName: string, whenOver: WhenOver): Trade {
  // Read once, before the sale can change the holding.
  const paid = User.getMyStockData()[stockName]?.buyPrice ?? 0;
  const margin = () => Shares.price(stockName) - paid;
  return {
    stockName,
    verb: '卖出',
    colour: 'green',
    sumCaption: '出售获得：',
    note: '（手续费：2%）',
    least: () => 1,
    clamp: (amount) => clamp(amount, 1, Shares.held(stockName)),
    statement: (amount) => ({
      sum: amount * Shares.price(stockName),
      left: `还剩:${Shares.held(stockName) - amount}股`,
      outcome: [
        `${margin() < 0 ? '亏损' : '盈利'}:${short(Math.abs(margin()) * amount)}`,
        colourOf(margin()),
      ],
    }),
    confirm(amount) {
      const proceeds = Shares.sell(stockName, amount) ?? 0;
      // Breaking even counts as a loss: 5 shares bought at 10 need more than 50.
      whenOver(proceeds > paid * amount ? 'profit' : 'loss');
      return true;
    },
  };
}
