import { getNumberFromArray } from '../../core/common5/chance';
import { EventMgr, kpd_Event } from '../../core/events';
import { GuideStage, User } from '../../core/save';
import { dailyMarket, drawGain } from './daily-market';
import { allStocksConfig, type StockRecord } from './stock-table';

/** Companies of each class that the headlines name. */
const TIPS_PER_CLASS = 2;

/** The further a price has strayed from its start, the more it is drawn back, unless it has crashed. */
function gainChance(price: number, start: number): number {
  if (price > 1.3 * start) return 50 - ((price - 1.3 * start) / (2.7 * start)) * 30;
  if (price >= 0.8 * start) return 50;
  if (price <= 0.05 * start) return 0;
  return 50 + ((0.8 * start - price) / (0.8 * start)) * 60;
}

function tipFor(day: number, id: number): string | undefined {
  const { changeDay, changeStock } = User.getTomorrowStockData();
  return changeDay === day ? changeStock?.find((rise) => rise.id === id)?.rate : undefined;
}

const market = dailyMarket({
  rows: allStocksConfig,
  nameKey: 'stockName',
  gainChance,
  promisedRate: (day, { id }) => tipFor(day, id),
});

const hasQuotes = (): boolean => Object.keys(User.getStocksData()).length > 0;

/** The prices of the stock market. Buying and selling are in `Shares`. */
export const StockManager = {
  getSingleCompanyConfig: market.rowOf,
  createDropOrGainsRate: market.rateOf,
  getTomorrowGainsRateById: (day: number, id: number): string | -1 => tipFor(day, id) ?? -1,

  /** Gives a new player the first day's prices, and so any other who has none: a cloud copy doesn't. */
  init(): void {
    if (User.getFirstStepIndex() === GuideStage.FirstScene || !hasQuotes())
      StockManager.refreshAllStocksData(1, true);
  },

  /** Moves the prices, once for each day. A forced step is an extra one. */
  refreshAllStocksData(day: number, force = false): void {
    if (!force) {
      if (User.getCurSaveStockDay() === day) return;
      User.setCurSaveStockDay(day);
    }
    const isFirst = day === 1 || !hasQuotes();
    User.setStocksData(isFirst ? market.opening(day) : market.stepped(day, User.getStocksData()));
    if (User.getTomorrowStockData().changeDay === day) User.setTomorrowStockData({});
    EventMgr.emitEvent_custom(kpd_Event.updateStockView);
  },

  /** The headlines: fixes the rise of some companies on the next day, and names them by class. */
  setTomorrowUpStock(day: number): { stockNameArrGao: string; stockNameArrDi: string } {
    const [high, low] = [pickTips('高'), pickTips('低')];
    const changeStock = [...high, ...low].map((row) => ({ id: row.id, rate: drawGain(row) }));
    User.setTomorrowStockData({ changeDay: day + 1, changeStock });
    const names = (rows: StockRecord[]) => rows.map(({ stockName }) => `【${stockName}】`).join('');
    return { stockNameArrGao: names(high), stockNameArrDi: names(low) };
  },
};

function pickTips(risk: string): StockRecord[] {
  const rows = allStocksConfig.filter(({ riskAttributes }) => riskAttributes === risk);
  return getNumberFromArray(0, rows.length, TIPS_PER_CLASS).flatMap((n) => rows[n] ?? []);
}
