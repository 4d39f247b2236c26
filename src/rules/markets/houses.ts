import { EventMgr, kpd_Event } from '../../core/events';
import { type FangChanHolding, type FangChanPrice, type TextMap, User } from '../../core/save';
import { wallet } from '../wallet';
import { dailyMarket } from './daily-market';
import { HOUSES } from './house-table';

/** The saved day before the first prices. */
const NO_DAY = -1;

function gainChance(price: number, start: number): number {
  if (price > 2 * start) return 30;
  if (price <= 0.1 * start) return 100;
  return price < 0.5 * start ? 70 : 50;
}

const market = dailyMarket({ rows: HOUSES, nameKey: 'FangChanName', gainChance });

const hasQuotes = (): boolean => Object.keys(User.getFangChansData()).length > 0;

/** The estate agency. A house goes by its name, and is owned whole or not at all. */
export const FangChanManager = {
  getSingleCompanyConfig: market.rowOf,
  createDropOrGainsRate: market.rateOf,

  /** The quotes; the first to ask for them opens the market. */
  getFangChansData: (): TextMap<FangChanPrice> =>
    hasQuotes() ? User.getFangChansData() : FangChanManager.initFangChanData(),

  initFangChanData(): TextMap<FangChanPrice> {
    User.setFangChansData(market.opening(User.getDay()));
    User.setCurSaveFangChanDay(User.getDay());
    return User.getFangChansData();
  },

  /** Moves the prices, once for each day. A forced step takes that day's step early. */
  refreshAllFangChansData(day: number, force = false): void {
    const savedDay = User.getCurSaveFangChanDay();
    if (!force && savedDay === day) return;
    if (savedDay === NO_DAY || !hasQuotes()) FangChanManager.initFangChanData();
    else User.setFangChansData(market.stepped(day, User.getFangChansData()));
    User.setCurSaveFangChanDay(day);
    EventMgr.emitEvent_custom(kpd_Event.updateFangChanView);
  },

  getMyFangchanData: (name: string): FangChanHolding | undefined => User.getMyFangChanData()[name],
  getIsBuyFangchan: (name: string): boolean => !!FangChanManager.getMyFangchanData(name),
  setMyFangChanData: User.setMyFangChanData,
  saleMyFangchanData(name: string): void {
    delete User.getMyFangChanData()[name];
  },

  /** Refused without the gold, and for a house that the player owns. */
  buy(FangChanName: string): boolean {
    const quote = FangChanManager.getFangChansData()[FangChanName];
    if (!quote || FangChanManager.getIsBuyFangchan(FangChanName)) return false;
    if (!wallet.pay(quote.curPrice)) return false;
    User.setMyFangChanData({ FangChanName, buyPrice: quote.curPrice, prossess: 1 });
    return true;
  },

  /** Returns the gold that the sale brought; nothing when the player doesn't own the house. */
  sell(name: string): number | undefined {
    const quote = FangChanManager.getFangChansData()[name];
    if (!quote || !FangChanManager.getIsBuyFangchan(name)) return undefined;
    FangChanManager.saleMyFangchanData(name);
    wallet.addMoney(quote.curPrice);
    return quote.curPrice;
  },
};
