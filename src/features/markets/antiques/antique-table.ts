import { describeGood } from '../../../rules';

/** What the stall can offer. All amounts are gold. */
export interface AntiqueRecord {
  /** Its position in the table. */
  id: number;
  goodName: string;
  /** The chance that it is genuine, in percent. */
  realTingProbability: number;
  buyPrice: number;
  /** Its price after each step of the appraisal; the third only if it is genuine. */
  salePrices: readonly [number, number, number];
  jiahuoPrice: number;
  /** What the bag gets for a genuine piece, and for a fake. */
  zhenGoodId: number;
  jiaGoodId: number;
  /** Its weight when the day's offer is drawn. */
  ProportionIndex: number;
}

type Row = [
  zhenGoodId: number,
  realTingProbability: number,
  buyPrice: number,
  afterStep1: number,
  afterStep2: number,
  ProportionIndex: number,
];

/** Names and final prices are those of the goods. */
const ROWS: Row[] = [
  [1861, 35, 32_000_000, 32_000_000, 64_000_000, 0.01],
  [1869, 30, 70_000_000, 42_000_000, 105_000_000, 0.015],
  [1857, 40, 20_000_000, 20_000_000, 40_000_000, 0.02],
  [1855, 40, 16_500_000, 16_500_000, 33_000_000, 0.025],
  [1859, 35, 28_000_000, 28_000_000, 56_000_000, 0.03],
  [1841, 60, 800_000, 960_000, 1_920_000, 0.035],
  [1849, 45, 5_000_000, 6_000_000, 12_000_000, 0.042],
  [1839, 60, 570_000, 684_000, 1_368_000, 0.048],
  [1837, 60, 250_000, 300_000, 600_000, 0.052],
  [1847, 50, 4_000_000, 4_800_000, 9_600_000, 0.058],
  [1851, 45, 8_000_000, 9_600_000, 19_200_000, 0.06],
  [1853, 40, 10_000_000, 10_000_000, 20_000_000, 0.065],
  [1867, 30, 60_000_000, 48_000_000, 120_000_000, 0.07],
  [1843, 50, 1_120_000, 1_344_000, 2_688_000, 0.075],
  [1835, 60, 80_000, 96_000, 192_000, 0.08],
  [1863, 35, 40_000_000, 32_000_000, 64_000_000, 0.085],
  [1845, 50, 2_850_000, 3_420_000, 6_840_000, 0.09],
  [1865, 30, 50_000_000, 40_000_000, 100_000_000, 0.14],
];

function record(row: Row, id: number): AntiqueRecord {
  const [zhenGoodId, realTingProbability, buyPrice, first, second, ProportionIndex] = row;
  const jiaGoodId = zhenGoodId + 1;
  const genuine = describeGood(zhenGoodId);
  return {
    id,
    goodName: genuine.goodName.replace('真', ''),
    realTingProbability,
    buyPrice,
    salePrices: [first, second, genuine.priceNum],
    jiahuoPrice: describeGood(jiaGoodId).priceNum,
    zhenGoodId,
    jiaGoodId,
    ProportionIndex,
  };
}

/** The first step of its appraisal turns it into a recipe. */
export const RECIPE_BOOK: AntiqueRecord = {
  id: ROWS.length,
  goodName: '老食谱',
  realTingProbability: 0,
  buyPrice: 50_000,
  salePrices: [0, 0, 0],
  jiahuoPrice: 0,
  zhenGoodId: 0,
  jiaGoodId: 0,
  ProportionIndex: 0.14,
};

export const guwanConfigs: readonly AntiqueRecord[] = [...ROWS.map(record), RECIPE_BOOK];
