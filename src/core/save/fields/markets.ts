import { list, map, number, recordOrEmpty } from '../field';
import type { FangChanHolding, FangChanPrice, Rise, StockHolding, StockPrice } from '../shapes';

const RISE: Rise = { id: 0, rate: '0' };
const PRICE = { curPrice: 0, curRate: '0', riskAttributes: '' };
const HOLDING = { buyPrice: 0, prossess: 0 };

/** Stocks, houses, antiques and mines. */
export const markets = {
  /** The game day that the prices belong to, -1 before the first. */
  curSaveStockDay: number(-1).quiet(),
  /** What will rise on a coming day. */
  tomorrowStockData: recordOrEmpty({ changeDay: 0, changeStock: [RISE] }).quiet(),
  stocksData: map<StockPrice>({ stockName: '', ...PRICE }).quiet(),
  myStockData: map<StockHolding>({ stockName: '', ...HOLDING }).as(
    'getMyStockData',
    'setMyStockDatCovre',
  ),

  curSaveFangChanDay: number(-1),
  tomorrowFangChanData: recordOrEmpty({ changeDay: 0, changeFangChan: [RISE] }),
  FangChansData: map<FangChanPrice>({ FangChanName: '', ...PRICE }),
  myFangChanData: map<FangChanHolding>({ FangChanName: '', ...HOLDING }),

  todayAntiqueIdList: list({ goodId: 0, isBuy: false }).daily(),
  /** Appraisals left today. */
  appraisalIndex: number(5).daily(),

  /** Digs left today, and digs made. */
  kaiKuangFreeNum: number(5).daily(),
  kaikuangNum: number(0),
  /** Mountains to prospect today. */
  curDayMountingArr: list({ id: 0, isFinish: false }).daily(),
};
