import type { RestaurantRecord } from '../../core/save';
import { type IndustryRow, type IndustryTable, isLevel, lockedRecord } from './formulas';

export interface RestaurantRow extends IndustryRow {
  /** Minutes of renovation. */
  zhuangxiuTime: number;
  /** The last seconds of the renovation, over which its bar drains. */
  zhuangxiuFixTime: number;
}

/** Name, recipe, renovation minutes, bar seconds, price, price factor, first level, income. */
const ROWS = [
  ['浙菜馆', '浙菜食谱', 1, 10, 50_000, 30, 50, 27],
  ['粤菜馆', '粤菜食谱', 5, 30, 180_000, 35, 70, 35],
  ['湘菜馆', '湘菜食谱', 10, 60, 300_000, 40, 78, 41],
  ['徽菜馆', '徽菜食谱', 10, 180, 500_000, 45, 70, 46],
  ['苏菜馆', '苏菜食谱', 20, 300, 800_000, 46, 75, 54],
  ['闽菜馆', '闽菜食谱', 20, 600, 1_000_000, 47, 78, 79],
  ['鲁菜馆', '鲁菜食谱', 30, 900, 1_200_000, 48, 73, 104],
  ['川菜馆', '川菜食谱', 30, 1200, 1_800_000, 49, 76, 136],
  ['满汉全席', '满汉全席', 45, 1800, 2_000_000, 50, 75, 166],
] as const;

/** The nine storeys of the tavern, from the ground up. */
export const FeiweiConfigs: readonly RestaurantRow[] = ROWS.map(
  ([name, recipe, minutes, barSeconds, price, priceFactor, level, income], IndustryId) => ({
    IndustryId,
    IndustryName: name,
    gameTarget: recipe,
    zhuangxiuTime: minutes,
    zhuangxiuFixTime: barSeconds,
    unLockMoney: price,
    IndustryTime: priceFactor,
    levelNum: level,
    levelUpMoney: income,
    earnMoney: income,
  }),
);

export const TAVERN: IndustryTable<RestaurantRow> = {
  rows: FeiweiConfigs,
  unLockMoneyAfterLast: 3_000_000,
};

export function newRestaurant(row: RestaurantRow, level = row.levelNum): RestaurantRecord {
  return {
    ...lockedRecord(TAVERN, row, level),
    zhuangxiuTime: row.zhuangxiuTime * 60,
    baoliuEarnMoney: 0,
    xaiofei: 0,
  };
}

/**
 * The nine records from the entries of a cloud text: "level,seconds", with level 0 for a locked
 * restaurant. What is missing or makes no sense is as in a new game.
 */
export function loadServerData(entries: string[]): RestaurantRecord[] {
  return FeiweiConfigs.map((row, position) => {
    const [, level, seconds] = /^(\d+)(?:,(\d+)$)?/.exec(entries[position] ?? '') ?? [];
    const isOpen = isLevel(row, Number(level));
    const record = newRestaurant(row, isOpen ? Number(level) : row.levelNum);
    record.isLock = !isOpen;
    if (seconds) record.zhuangxiuTime = Math.min(Number(seconds), record.zhuangxiuTime);
    return record;
  });
}
