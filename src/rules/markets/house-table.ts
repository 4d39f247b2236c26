/*
 * Flattens a price table, keyed by class and then by name, into one list of house rows. An id is a
 * position in that list, so it follows the order in which classes and names are written.
 */
import type { Listing } from './daily-market';

export interface HouseRecord extends Listing {
  FangChanName: string;
}

/** Start prices by class and name. */
const PRICES: Record<string, Record<string, number>> = {
  老破小: {
    茅草屋: 1_000_000,
    旧平房: 2_800_000,
    安置房: 4_000_000,
    自建房: 6_800_000,
    城中村房: 8_000_000,
    样板间: 10_000_000,
  },
  大平层: {
    单间: 2_500_000,
    小复式: 7_000_000,
    一室一厅: 10_000_000,
    两室一厅: 17_000_000,
    三室两厅: 20_000_000,
    四室一厅: 25_000_000,
  },
  大别墅: {
    中式别墅: 6_250_000,
    空中别墅: 17_500_000,
    独栋别墅: 25_000_000,
    双拼别墅: 42_500_000,
    联排别墅: 50_000_000,
    欧式别墅: 62_500_000,
  },
};

/** In the order of the agency's tabs. */
export const HOUSE_CLASSES = Object.keys(PRICES);

/**
 * Shared by all houses. A falling rate is drawn upwards from the biggest drop, -20, to the
 * smallest, -10.
 */
const CHANGES = { smallestDrop: -10, biggestDrop: -20, smallestGains: 10, biggestGains: 20 };

/** The eighteen houses of the estate agency. */
export const HOUSES: readonly HouseRecord[] = Object.entries(PRICES)
  .flatMap(([riskAttributes, houses]) =>
    Object.entries(houses).map(([FangChanName, startPrice]) => ({
      FangChanName,
      riskAttributes,
      startPrice,
    })),
  )
  .map((house, id) => ({ id, ...house, ...CHANGES }));
