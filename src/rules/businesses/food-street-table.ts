/*
 * Turns the figures of the stalls into table rows, and those rows into the records that the save
 * keeps. A new record starts locked, with income worked out by the shared formulas; a restored one
 * starts the same way and then takes over the usable values of its copy. Records are matched to
 * rows by IndustryId, but the order of the rows matters too: the first income of a stall depends
 * on the price at position IndustryId + 1.
 */
import type { IndustryRecord } from '../../core/save';
import { type IndustryRow, type IndustryTable, isLevel, lockedRecord } from './formulas';

/** Id, name, `unLockMoney`, `levelUpMoney`, income at level 0. */
const ROWS = [
  [0, '长沙臭豆腐', 10_000, 16, 11],
  [1, '武汉热干面', 11_000, 33, 15],
  [2, '内蒙古奶酪', 12_000, 55, 19],
  [15, '香港鸡蛋仔', 14_000, 3_399_999, 47],
  [4, '青海老酸奶', 15_000, 353, 26],
  [5, '福建佛跳墙', 16_000, 606, 29],
  [6, '宁夏羊杂碎', 17_000, 1699, 31],
  [7, '广东肠粉', 18_000, 2656, 34],
  [12, '陕西裤带面', 20_000, 242_856, 43],
  [9, '南昌拌粉', 21_000, 21_249, 38],
  [10, '天津狗不理', 22_000, 33_999, 40],
  [11, '老北京豆汁', 23_000, 141_665, 41],
  [8, '西藏风干牛肉', 24_000, 7499, 36],
  [26, '云南过桥米线', 26_000, 33_999, 56],
  [24, '河北驴肉火烧', 27_000, 7499, 55],
  [23, '辽宁铁板鱿鱼', 28_000, 2656, 54],
  [16, '澳门葡式蛋挞', 29_000, 16, 48],
  [17, '兰州拉面', 30_000, 33, 49],
  [18, '河南三不沾', 32_000, 55, 50],
  [19, '安徽臭鳜鱼', 33_000, 84, 51],
  [20, '黑龙江红肠', 34_000, 353, 52],
  [21, '吉林粘豆包', 35_000, 606, 53],
  [31, '海南椰子鸡', 36_000, 3_399_999, 59],
  [3, '山西刀削面', 38_000, 84, 23],
  [14, '柳州螺狮粉', 39_000, 1_888_888, 45],
  [25, '贵州凉拌折耳根', 40_000, 21_249, 56],
  [27, '新疆大盘鸡', 41_000, 141_665, 57],
  [28, '重庆酸辣粉', 42_000, 242_856, 58],
  [30, '江苏盐水鸭', 44_000, 1_888_888, 59],
  [13, '台湾手抓饼', 45_000, 1_062_499, 44],
  [29, '上海生煎包', 46_000, 1_062_499, 58],
  [32, '四川麻辣兔头', 47_000, 1_888_888, 60],
  [22, '浙江金华火腿', 48_000, 1699, 54],
  [33, '山东煎饼', 50_000, 3_399_999, 60],
] as const;

/** The stalls in the order of their places on the street. Each is named after its recipe. */
export const IndustryConfigs: readonly IndustryRow[] = ROWS.map(
  ([IndustryId, name, unLockMoney, levelUpMoney, earnMoney]) => ({
    IndustryId,
    IndustryName: name,
    gameTarget: name,
    unLockMoney,
    IndustryTime: 10,
    levelNum: 380,
    levelUpMoney,
    earnMoney,
  }),
);

/**
 * Only id 33 looks behind the last row, so its base is floor(51_000 / 600 * 0.5) = 42 before
 * growth.
 */
export const FOOD_STREET: IndustryTable = { rows: IndustryConfigs, unLockMoneyAfterLast: 51_000 };

export function newStall(row: IndustryRow, level = row.levelNum): IndustryRecord {
  return { ...lockedRecord(FOOD_STREET, row, level), IndustryNum: 1 };
}

/** The 34 records from those of a cloud text. What is missing or makes no sense is the table's. */
export function restoredStalls(copies: IndustryRecord[]): IndustryRecord[] {
  return IndustryConfigs.map((row) => {
    const copy = copies.find(({ IndustryId }) => IndustryId === row.IndustryId);
    if (!copy) return newStall(row);
    // A level such as 0 or 2.5 falls back to 380. The level also picks the income formula: 380
    // gets the initial income, 381 the income of a bought level.
    const stall = newStall(row, isLevel(row, copy.levelNum) ? copy.levelNum : row.levelNum);
    stall.isLock = copy.isLock;
    for (const amount of ['levelUpMoney', 'earnMoney'] as const) {
      // Zero, negative and NaN amounts leave what newStall set.
      if (copy[amount] > 0) stall[amount] = copy[amount];
    }
    return stall;
  });
}
