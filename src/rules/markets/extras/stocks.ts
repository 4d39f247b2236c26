import { User } from '../../../core/save';
import { allStocksConfig as companies } from '../stock-table';
import { StockManager as manager } from '../stocks';

/** The companies, with a column that nothing reads. */
export const allStocksConfig = companies.map((row) => Object.assign(row, { bankruptcy: -50 }));
type Company = (typeof allStocksConfig)[number];

export const JuQingStockName = { NiFengJiTuan: '逆风集团' };

/** A company that the story could bring onto the market. It never does. */
export const juQingStockConfig: readonly Company[] = [
  {
    id: 101,
    stockName: JuQingStockName.NiFengJiTuan,
    riskAttributes: '高',
    startPrice: 8_888_888,
    smallestDrop: -10,
    biggestDrop: -20,
    smallestGains: 10,
    biggestGains: 20,
    bankruptcy: -90,
    stockSum: 1_000_000,
  },
];

/** Those that the story has brought. */
export const juQingStocksConfig: Company[] = [];

const find = (test: (row: Company) => boolean): Company | undefined =>
  allStocksConfig.find(test) ?? juQingStocksConfig.find(test);

/** The stock market, with the companies of the story. */
export const StockManager = Object.assign(manager, {
  getSingleCompanyConfig: (name: string) => find(({ stockName }) => stockName === name),
  getSingleCompanyConfigById: (id: number) => find((row) => row.id === id),

  /** Lists the story's companies, at the head of the market. */
  addJuQingStock(): void {
    const quotes = juQingStocksConfig.map((row) => {
      const { stockName, startPrice: curPrice, riskAttributes } = row;
      const curRate = manager.createDropOrGainsRate(1, row, curPrice);
      return [stockName, { stockName, curPrice, curRate, riskAttributes }];
    });
    User.setStocksData({ ...Object.fromEntries(quotes), ...User.getStocksData() });
  },

  /** What all shares of a listed company are worth. */
  getJuQingStockData(stockName: string): { stockName: string; marketValue: number } | undefined {
    const [row, quote] = [
      StockManager.getSingleCompanyConfig(stockName),
      User.getStocksData()[stockName],
    ];
    return row && quote && { stockName, marketValue: row.stockSum * quote.curPrice };
  },
});
