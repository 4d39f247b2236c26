import { User } from '../../core/save';
import { wallet } from '../wallet';
import { FeiweiConfigs } from './tavern-table';

/** Gold, paid once. */
export const zhaopinMoney = 200_000_000;

/** Of what she takes at a restaurant, the player gets this share. */
const SHARE = 0.7;

/** By level: the tips as a share of every restaurant's income, and the recipes that she learns. */
const LEVELS = [
  { tips: 0, learns: [] },
  { tips: 0.01, learns: ['粤菜食谱'] },
  { tips: 0.02, learns: ['鲁菜食谱', '川菜食谱'] },
  { tips: 0.05, learns: ['苏菜食谱'] },
  { tips: 0.06, learns: ['闽菜食谱', '浙菜食谱'] },
  { tips: 0.1, learns: FeiweiConfigs.map(({ gameTarget }) => gameTarget) },
];
const TOP_LEVEL = LEVELS.length - 1;

const level = (): number => Math.min(User.getFengWeiZhaopin().zhaopinLevel, TOP_LEVEL);

const servesAtLevel = (recipe: string, reached: number): boolean =>
  LEVELS.some(({ learns }, n) => n <= reached && learns.includes(recipe));

function addToTotal(total: 'earnMoney' | 'xiaofei', amount: number): void {
  const totals = User.getFengWeiEarnMoney();
  User.setFengWeiEarnMoney({ ...totals, [total]: totals[total] + amount });
}

/** The cashier of the tavern. The restaurants that she serves leave no bills to collect. */
export const cashier = {
  getZhaopinLevel: level,
  /** Whether she is hired. */
  getIsNeedZhaopin: (): boolean => User.getFengWeiZhaopin().isZhaoPin,
  getIsZhaoPinLevelMax: (): boolean => level() >= TOP_LEVEL,
  /** All that she has brought in: takings and tips. */
  getFengWeiEarnMoney: User.getFengWeiEarnMoney,
  getXiaofeiShouyi: (): number => LEVELS[level()]?.tips ?? 0,
  servesAtLevel,
  isAutoShouyin: (recipe: string): boolean => servesAtLevel(recipe, level()),

  setZhaoPin: (): void => User.setFengWeiZhaopin({ ...User.getFengWeiZhaopin(), isZhaoPin: true }),
  setZhaoPinLevelUp: (): void =>
    User.setFengWeiZhaopin({ ...User.getFengWeiZhaopin(), zhaopinLevel: level() + 1 }),
  setFengWeiEarnMoney2: (amount: number): void => addToTotal('earnMoney', amount),
  setFengWeiXiaofei: (amount: number): void => addToTotal('xiaofei', amount),

  /** Hires her at level 1. Refused without the gold, and when she is there already. */
  hireCashier(): boolean {
    if (cashier.getIsNeedZhaopin() || !wallet.pay(zhaopinMoney)) return false;
    cashier.setZhaoPin();
    cashier.setZhaoPinLevelUp();
    return true;
  },
};

/** Pays the player her part of a second's income, and returns whether she has taken the bills. */
export function cashUp(recipe: string, income: number): boolean {
  const isServed = cashier.isAutoShouyin(recipe);
  const takings = isServed ? income * SHARE : 0;
  const tips = Math.floor(income * cashier.getXiaofeiShouyi());
  if (takings + tips > 0) {
    cashier.setFengWeiEarnMoney2(takings);
    cashier.setFengWeiXiaofei(tips);
    wallet.addMoney2(takings + tips);
  }
  return isServed;
}
