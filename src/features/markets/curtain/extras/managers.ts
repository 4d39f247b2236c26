import { getEarnMoney, type InvestmentRecord, WANG_HOU_GONG, YINGSHI } from '../rules';

const CANDIDATES = 17;
/** Each candidate whom no page shows costs and brings so much more, as a share of the last one shown. */
const RISE = 0.1;

/** The terms of a candidate, with all amounts multiplied. */
function dearer(record: InvestmentRecord, factor: number): InvestmentRecord {
  const times = (amount: number) => Math.round(amount * factor);
  const [first, second, third] = record.prices;
  return {
    prices: [times(first), times(second), times(third)],
    earnMoney: times(record.earnMoney),
    earnMoneyProb: record.earnMoneyProb,
    failMoney: times(record.failMoney),
  };
}

/** A table of candidates by the names of its columns, and the outcome for one of them by its `id`. */
function manager(shown: readonly InvestmentRecord[]) {
  const last = shown[shown.length - 1] as InvestmentRecord;
  const records = Array.from(
    { length: CANDIDATES },
    (_, id) => shown[id] ?? dearer(last, 1 + RISE * (id + 1 - shown.length)),
  );
  const configs = records.map(({ prices, ...returns }, id) => ({
    id,
    nameStr: `name${id + 1}`,
    buyPrice: prices[0],
    buyPrice2nd: prices[1],
    buyPrice3rd: prices[2],
    ...returns,
    isBuy: false,
  }));
  return {
    /** There is nothing to load. */
    initYingShiManager(): void {},
    getYingShiConfigs: () => configs,
    getEarnMoney: (id: number) => getEarnMoney(records[id] as InvestmentRecord),
  };
}

export const YingshiManager = manager(YINGSHI);
export const WangHouGongManager = manager(WANG_HOU_GONG);
