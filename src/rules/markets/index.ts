export { HOUSE_CLASSES, HOUSES } from './house-table';
export { FangChanManager } from './houses';
export { Shares } from './shares';
export { allStocksConfig, type StockRecord } from './stock-table';
export { StockManager } from './stocks';
