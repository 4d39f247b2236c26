import { IndustryManager as street } from '../food-street';
import { IndustryConfigs as stalls } from '../food-street-table';
import { FengWeiManager as tavern } from '../tavern';
import { FeiweiConfigs as restaurants } from '../tavern-table';

/** By the stalls' places on the street. No rule limits their levels. */
const MAX_LEVELS = [
  800, 800, 790, 500, 750, 700, 690, 680, 550, 620, 600, 560, 650, 600, 650, 680, 800, 800, 790,
  760, 750, 700, 500, 760, 500, 620, 560, 550, 500, 520, 520, 500, 690, 500,
];
const SKINS = 16;

/** The restaurants, with columns that nothing reads. */
export const FeiweiConfigs = restaurants.map((row) =>
  Object.assign(row, { isLock: true, earnMoneyTime: 1 }),
);

/** The same for the stalls. */
export const IndustryConfigs = stalls.map((row, place) =>
  Object.assign(row, {
    isLock: true,
    earnMoneyTime: 1,
    nextEarnMoney: 0,
    IndustryNum: 1,
    IndustryMaxLevel: MAX_LEVELS[place],
    iconTexur: row.IndustryName,
    spineSkinName: `stall${place % SKINS}`,
    descStr: '正宗老味道，吃过的都说好。',
  }),
);

const finder =
  <Entry extends { IndustryId: number }>(list: () => readonly Entry[]) =>
  (id: number): Entry | undefined =>
    list().find(({ IndustryId }) => IndustryId === id);

/** The tavern, with the members that the game doesn't need. */
export const FengWeiManager = Object.assign(tavern, {
  getIndustryConfigByID: finder(() => FeiweiConfigs),
  getIndustryDataByID: finder(tavern.records),
  /** An opening uses up no recipe here. */
  kaiyeXiaoHaoCaidan(_id: number): void {},
});

/** The same for the food street. */
export const IndustryManager = Object.assign(street, {
  getIndustryConfigByID: finder(() => IndustryConfigs),
  getIndustryDataByID: finder(street.records),
  isIndustryMaxLevel: (_id: number) => false,
});
