import { getEarnMoney, type InvestmentRecord, WANG_HOU_GONG, YINGSHI } from '../rules';

/** A table of candidates by the names of its columns, and the outcome for one of them by its `id`. */
function manager(records: readonly InvestmentRecord[]) {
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
