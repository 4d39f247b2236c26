/** A level of the screw puzzle. Merged without loss, its screws give exactly the target count. */
export interface ScrewLevel {
  /** A label that nothing shows. It counts from 2. */
  guanQiaNum: string;
  /** The number that leaves the tray for the part, and how many of it win the level. */
  targetNumber: number;
  targetAccount: number;
  /** Open places of the tray. A video opens the next one; the rest of the eight are locked. */
  fangZhiQuNum: number;
  /** How many screws of each number are dealt. */
  paiQuDataTab: Record<number, number>;
  /** A deal draws a group by its rate in percent, then one of its numbers. */
  dataFenZuTab: [rate: number, ...numbers: number[]][];
}

export const COLUMNS = 8;

type Row = [
  targetNumber: number,
  targetAccount: number,
  fangZhiQuNum: number,
  paiQuDataTab: ScrewLevel['paiQuDataTab'],
  dataFenZuTab: ScrewLevel['dataFenZuTab'],
];

// biome-ignore format: a table
const ROWS: Row[] = [
  [4, 16, 5, { 1: 12, 2: 14, 3: 15, 4: 9 },
    [[50, 2], [20, 1, 4], [30, 3]]],
  [5, 20, 5, { 1: 18, 2: 18, 3: 22, 4: 17, 5: 11 },
    [[45, 5, 3], [20, 2], [20, 4], [15, 1, 3]]],
  [6, 22, 5, { 1: 18, 2: 30, 3: 30, 4: 22, 5: 15, 6: 13 },
    [[20, 1, 5], [45, 2, 3], [10, 6], [25, 4, 1]]],
  [7, 25, 5, { 1: 24, 2: 37, 3: 36, 4: 37, 5: 27, 6: 18, 7: 14 },
    [[20, 5], [30, 2, 3], [15, 6], [25, 4, 3], [10, 7, 1]]],
  // These rates add up to 90: the rest goes to the first group.
  [8, 28, 5, { 2: 45, 3: 51, 4: 41, 5: 27, 6: 26, 7: 25, 8: 15 },
    [[8, 6], [32, 2, 3], [10, 5], [27, 4], [8, 7], [5, 8]]],
  [9, 30, 6, { 2: 30, 3: 50, 4: 40, 5: 52, 6: 45, 7: 34, 8: 26, 9: 15 },
    [[20, 6], [20, 2, 3], [12, 5], [25, 4], [8, 7], [7, 8], [8, 9]]],
  [10, 36, 7, { 2: 12, 3: 50, 4: 78, 5: 67, 6: 63, 7: 46, 8: 40, 9: 29, 10: 19 },
    [[20, 6], [10, 2, 9], [5, 5], [13, 4, 10], [12, 7, 10], [12, 8], [10, 3], [18, 2, 6]]],
  [11, 37, 7, { 3: 87, 4: 70, 5: 72, 6: 61, 7: 58, 8: 48, 9: 37, 10: 30, 11: 20 },
    [[20, 6], [12, 3, 9], [11, 5], [12, 4, 10], [10, 7, 10], [10, 8], [10, 11], [15, 3, 6]]],
];

/** Level 1 stands first. */
export const GuanQiaConfig: readonly ScrewLevel[] = ROWS.map(
  ([targetNumber, targetAccount, fangZhiQuNum, paiQuDataTab, dataFenZuTab], index) => ({
    guanQiaNum: `第${index + 2}关`,
    targetNumber,
    targetAccount,
    fangZhiQuNum,
    paiQuDataTab,
    dataFenZuTab,
  }),
);

/** Level 1 always begins with these columns, front first: the guide points at the three 3s. */
export const GUIDE_LAYOUT: readonly (readonly number[])[] = [
  [3, 2, 2, 2, 2, 4, 1],
  [3, 3, 3, 2, 2, 1, 1],
  [3, 1, 4, 3, 4, 4],
  [1, 1, 3, 3, 4, 4],
  [2, 3, 2, 3, 3, 1],
  [2, 3, 3, 3, 2, 4],
  [2, 1, 2, 4, 1, 1],
  [2, 1, 2, 3, 4, 1],
];
