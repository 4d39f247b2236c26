import { map, number, record, records } from '../field';
import type { FangChanHolding, FangChanPrice, Rise, StockHolding, StockPrice } from '../shapes';

/** Stocks, houses, antiques and mines. */
export const markets = {
  /** The game day that the prices belong to, -1 before the first. */
  curSaveStockDay: number(-1).quiet(),
  /** What will rise on a coming day. */
  tomorrowStockData: record<{ changeDay?: number; changeStock?: Rise[] }>(() => ({})).quiet(),
  stocksData: map<StockPrice>().quiet(),
  myStockData: map<StockHolding>().as('getMyStockData', 'setMyStockDatCovre'),

  curSaveFangChanDay: number(-1),
  tomorrowFangChanData: record<{ changeDay?: number; changeFangChan?: Rise[] }>(() => ({})),
  FangChansData: map<FangChanPrice>(),
  myFangChanData: map<FangChanHolding>(),

  todayAntiqueIdList: records<{ goodId: number; isBuy: boolean }>().daily(),
  /** Appraisals left today. */
  appraisalIndex: number(5).daily(),

  /** Digs left today, and digs made. */
  kaiKuangFreeNum: number(5).daily(),
  kaikuangNum: number(0),
  /** Mountains to prospect today. */
  curDayMountingArr: records<{ id: number; isFinish: boolean }>().daily(),
};
