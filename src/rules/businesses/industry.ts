import { EventMgr, kpd_Event } from '../../core/events';
import { askForSave, type Business, User } from '../../core/save';
import { Dues } from '../dues';
import { getShouYiTimes } from '../income';
import { wallet } from '../wallet';
import {
  type IndustryRow,
  type IndustryTable,
  initialIncome,
  levelIncome,
  levelPrice,
} from './formulas';

/** Businesses whose income grows with the player's IQ: the tavern and the food street. */
export type IqBusiness = 'JiuGuan' | 'MeiShiJie';

/** An opening is rewarded with this many seconds of the income of all that are open. */
const REWARD_SECONDS = 15;

interface Setting<Row extends IndustryRow, Entry extends Business> {
  business: IqBusiness;
  table: IndustryTable<Row>;
  newRecord(row: Row): Entry;
  getList(): Entry[];
  setList(list: Entry[]): void;
}

/** What the tavern and the food street have in common. An `id` is the `IndustryId` of a row. */
export function industry<Row extends IndustryRow, Entry extends Business>({
  business,
  table,
  newRecord,
  getList,
  setList,
}: Setting<Row, Entry>) {
  function find<T extends { IndustryId: number }>(list: readonly T[], id: number): T {
    const found = list.find(({ IndustryId }) => IndustryId === id);
    if (!found) throw new Error(`${business} has no IndustryId ${id}`);
    return found;
  }
  const rowOf = (id: number): Row => find(table.rows, id);
  const recordOf = (id: number): Entry => find(getList(), id);
  const opened = (): Entry[] => getList().filter(({ isLock }) => !isLock);

  /** One record for each row, in the table's order: those given, and new ones for the rest. */
  const completed = (list: Entry[]): Entry[] =>
    table.rows.map(
      (row) => list.find(({ IndustryId }) => IndustryId === row.IndustryId) ?? newRecord(row),
    );

  /** The price of the next `count` levels. */
  function LevelUpSpendMoney(id: number, count = 1): number {
    const { levelNum } = recordOf(id);
    let price = 0;
    for (let n = 0; n < count; n++) price += levelPrice(rowOf(id), levelNum + n);
    return price;
  }

  /** Adds levels without charging for them or checking a limit. */
  function setLevelUpByID(IndustryId: number, count: number): void {
    const record = recordOf(IndustryId);
    record.levelNum += count;
    record.levelUpMoney = levelPrice(rowOf(IndustryId), record.levelNum);
    record.earnMoney = levelIncome(rowOf(IndustryId), record.levelNum);
    askForSave();
    EventMgr.emitEvent_custom(kpd_Event.updateIndustryLevelUp, { changeData: record, IndustryId });
  }

  /** Ask after the opening: the new one counts, renovated or not. The IQ doesn't. */
  const openingReward = (): number => REWARD_SECONDS * incomeOf(opened());

  return {
    /** Builds the records that the save lacks. */
    init: (): void => setList(completed(getList())),
    completed,
    /** The live records, in the table's order. */
    records: getList,
    opened,
    rowOf,
    recordOf,

    /** Call when the screen opens: the income grows with the IQ gained since the first visit. */
    enter(): void {
      if (!User.getJieSuoBaseIQ(business)) User.setJieSuoBaseIQ(business, User.getUserIQ());
    },
    /** How often the income counts at the player's IQ. */
    multiplier: (): number => getShouYiTimes(business).times,
    openingReward,
    /** Call in the step that opens one. The celebration pays it. */
    oweOpeningReward: (): void => Dues.owe('gold', openingReward()),

    getevelEarnMoney: (id: number): number => recordOf(id).earnMoney,
    getIndustryInitialEarnMoney: (id: number): number => initialIncome(table, rowOf(id)),
    getIndustryLevelEarnMoney: (id: number): number =>
      levelIncome(rowOf(id), recordOf(id).levelNum),
    getLevelSpendMoney: (id: number, level = 1): number => levelPrice(rowOf(id), level),
    getIndustryLevelSpendMoney: (id: number): number => LevelUpSpendMoney(id),
    LevelUpSpendMoney,
    setLevelUpByID,

    /** Buys all of the levels or none, and returns whether the gold was enough. */
    buyLevels(id: number, count: number): boolean {
      if (!wallet.pay(LevelUpSpendMoney(id, count))) return false;
      setLevelUpByID(id, count);
      return true;
    },
  };
}

/** Gold a second, before the IQ counts. */
export function incomeOf(records: Business[]): number {
  return records.reduce((sum, { earnMoney }) => sum + earnMoney, 0);
}
