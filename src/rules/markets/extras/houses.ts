import { HOUSE_CLASSES, HOUSES as houses } from '../house-table';

export { FangChanManager } from '../houses';

/** For each class of houses, and for each house of a class. */
const TYPES = [0.1, 0.3, 0.6];
const PROPORTIONS = [0.03, 0.08, 0.1, 0.17, 0.22, 0.4];

/** The houses, with columns that nothing reads. */
export const HOUSES = houses.map((row) =>
  Object.assign(row, {
    bankruptcy: -90,
    FangChanSum: 1,
    roomTypeIndex: TYPES[HOUSE_CLASSES.indexOf(row.riskAttributes)],
    roomProportion: PROPORTIONS[row.id % PROPORTIONS.length],
  }),
);
