import { User } from '../../core/save';
import type { Contracts } from '../../core/save/fields/businesses';
import { type Employer, Recruits } from './recruits';

/** A business whose income waits in a bubble above it on its map. */
export interface AutoIncome {
  /** The name of the bubble's node. */
  moneyNode: string;
  /** The title under which the income waits in the save. */
  gameTittle: string;
  /** It earns once this is signed. */
  contract: keyof Contracts;
}

/** The town, in gold a second. A row's position is its `ZhaoMuGameType`. */
export const AutoShouYiConfig: readonly (AutoIncome & { money: number })[] = [
  { money: 800, moneyNode: '收益_快递', gameTittle: '快递', contract: 'buyKuaiDiZhan' },
  { money: 160, moneyNode: '收益_松花江', gameTittle: '顾氏水产', contract: 'buyChiTang' },
  { money: 1600, moneyNode: '收益_下水道', gameTittle: '下水道', contract: 'buyXiaShuiDao' },
];

/** The ancient quarter, in yuanbao a second. */
export const ChaChangAutoShouYiConfig: readonly (AutoIncome & { yuanBao: number })[] = [
  { yuanBao: 2, moneyNode: '收益_茶场', gameTittle: '茶场', contract: 'buyChaChang' },
];

/** What a business earns in a second with its staff, in its own currency. The smelter has no row. */
export function autoIncomeOf(employer: Employer): number {
  if (employer === 'YeLianChang') return 0;
  const base =
    employer === 'ChaChang'
      ? ChaChangAutoShouYiConfig[0]?.yuanBao
      : AutoShouYiConfig[employer]?.money;
  return (base ?? 0) * Recruits.multiplier(employer);
}

/** A second of income for all of them. */
export function updateAddShouYi(): void {
  for (const [type, row] of AutoShouYiConfig.entries()) earn(row, type);
  for (const row of ChaChangAutoShouYiConfig) earn(row, 'ChaChang');
}

function earn({ gameTittle, contract }: AutoIncome, employer: Employer): void {
  if (User.getUserHeTong()[contract]) User.addShouYiMoneyCount(gameTittle, autoIncomeOf(employer));
}
