/*
 * Gathers the businesses behind one import path and picks the income of either IQ business.
 */
import { IndustryManager } from './food-street';
import type { IqBusiness } from './industry';
import { FengWeiManager } from './tavern';

export * from './auto-income';
export { zhaopinMoney } from './cashier';
export { IndustryConfigs } from './food-street-table';
export * from './recruits';
export * from './smelter';
export { FeiweiConfigs } from './tavern-table';
export { FengWeiManager, IndustryManager, type IqBusiness };

/** Gold a second, before the IQ counts. */
export function baseIncome(business: IqBusiness): number {
  // The tavern counts only renovated restaurants, the street every open stall.
  return (business === 'JiuGuan' ? FengWeiManager : IndustryManager).allIndustryMoney();
}
