/*
 * Builds the company rows from two lists of names and start prices, the high class first. A row's
 * id is its position in the joined list and decides its class, which in turn gives the bounds of
 * its daily change.
 */
import type { Listing } from './daily-market';

export interface StockRecord extends Listing {
  stockName: string;
  /** "高" or "低". */
  riskAttributes: string;
  /** Shares issued. */
  stockSum: number;
}

/** The family's company, which the player buys out. */
export const LIN_GROUP = '林氏集团';

/** Name and start price. */
type Row = readonly [string, number];

/**
 * Order matters: promised rates are stored by id, so a row inserted here would shift the ids of
 * all that follow.
 */
const HIGH_RISK: Row[] = [
  [LIN_GROUP, 1000],
  ['摘星航天', 440],
  ['画饼科技', 416],
  ['点石矿业', 360],
  ['一夜暴富', 312],
  ['风口飞猪', 280],
  ['镜花影业', 240],
  ['不老药业', 160],
  ['泡泡币', 112],
  ['割韭菜', 88],
  ['腾云飞车', 248],
  ['空中楼阁', 296],
  ['后悔药制药', 272],
  ['千里眼', 248],
  ['大海寻针', 224],
  ['白日梦游戏', 192],
  ['摇钱树', 184],
  ['纸上谈兵', 168],
  ['钻牛角尖', 152],
  ['过山车', 136],
  ['吹牛传媒', 240],
];

const LOW_RISK: Row[] = [
  ['铁饭碗', 192],
  ['细水长流', 168],
  ['五谷满仓', 136],
  ['老黄牛农机', 112],
  ['四平八稳', 96],
  ['蜗牛货运', 88],
  ['柴米油盐', 72],
  ['灯火电力', 48],
  ['慢工家具', 32],
  ['三餐食堂', 120],
  ['暖被家纺', 112],
  ['早起豆浆', 104],
  ['不漏雨伞', 88],
  ['结实砖瓦', 80],
  ['打底布鞋', 56],
  ['咸菜酱园', 48],
  ['缝补针线', 40],
  ['半截铅笔', 24],
  ['一根火柴', 16],
];

const RISKS = {
  高: { smallestDrop: -15, biggestDrop: -30, smallestGains: 10, biggestGains: 35 },
  低: { smallestDrop: -1, biggestDrop: -10, smallestGains: 1, biggestGains: 10 },
};

/** The forty companies of the stock market. */
export const allStocksConfig: readonly StockRecord[] = [...HIGH_RISK, ...LOW_RISK].map(
  ([stockName, startPrice], id) => {
    // The first list has 21 rows, so ids 0 to 20 are high and 21 is the first low one.
    const riskAttributes = id < HIGH_RISK.length ? '高' : '低';
    const stockSum = stockName === LIN_GROUP ? 10_000_000 : 1_000_000;
    return { id, stockName, riskAttributes, startPrice, stockSum, ...RISKS[riskAttributes] };
  },
);
