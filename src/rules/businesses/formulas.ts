import type { Business } from '../../core/save';

// What the restaurants of the tavern and the stalls of the food street earn and cost. The order of
// the operations decides how a result is rounded, so it must stay as written.

/** A restaurant or a stall, as its table has it. */
export interface IndustryRow {
  IndustryId: number;
  IndustryName: string;
  /** The name of its recipe. */
  gameTarget: string;
  /** The price of a restaurant. It also sets the first income of another row. */
  unLockMoney: number;
  /** A factor of the price of a level. */
  IndustryTime: number;
  /** The level at which it opens. */
  levelNum: number;
  /** Copied into a new record, and used for nothing else. */
  levelUpMoney: number;
  /** Gold a second at level 0. */
  earnMoney: number;
}

export interface IndustryTable<Row extends IndustryRow = IndustryRow> {
  rows: readonly Row[];
  /** Stands in for the `unLockMoney` of a row behind the last. */
  unLockMoneyAfterLast: number;
}

/** Each level multiplies the income by this. */
const GROWTH = 1.02;

/** Gold a second until the first level is bought. It is less after that for a restaurant. */
export function initialIncome(table: IndustryTable, row: IndustryRow): number {
  // By position, although the stalls don't stand in the order of their ids.
  const price = table.rows[row.IndustryId + 1]?.unLockMoney ?? table.unLockMoneyAfterLast;
  const base = Math.floor((price / (60 * row.IndustryTime)) * 0.5);
  return Math.floor(base * GROWTH ** row.levelNum);
}

/** Gold a second at a level that was bought. */
export function levelIncome(row: IndustryRow, level: number): number {
  return Math.floor(row.earnMoney * GROWTH ** level);
}

/** The gold that leads from this level to the next. */
export function levelPrice(row: IndustryRow, level: number): number {
  return Math.floor(60 * levelIncome(row, level) * row.IndustryTime * 0.005);
}

/** Whether a number from outside can be a level of that row. */
export function isLevel(row: IndustryRow, level: number): boolean {
  return Number.isInteger(level) && level > 0 && Number.isFinite(levelPrice(row, level));
}

/** The record of a row that is still locked. */
export function lockedRecord(
  table: IndustryTable,
  row: IndustryRow,
  level = row.levelNum,
): Business {
  return {
    timeAdd: 1,
    IndustryId: row.IndustryId,
    isLock: true,
    levelNum: level,
    levelUpMoney: row.levelUpMoney,
    earnMoneyTime: 1,
    earnMoney: level === row.levelNum ? initialIncome(table, row) : levelIncome(row, level),
  };
}
