import type { DrawGameKey } from '../draw-game-key';

/** One kind of goods. Its icon is "icon/" and its id, in the bundle "GoodIcon". */
export interface GoodsRecord extends Partial<StoryFields> {
  readonly goodId: number;
  readonly goodName: string;
  readonly descStr: string;
  /** What one piece is worth; 0 for goods that are never sold. */
  readonly priceNum: number;
  /** How many the dealer's order asks for. */
  readonly buyNum: number;
  /** How many a shelf of the grocery holds. */
  readonly saveNum?: number;
}

interface StoryFields {
  /** The area whose order asks for the good; empty when none does. */
  readonly gameType: string;
  /** Where it comes from: a draw, the mine, or the smelter. */
  readonly GMGameType?: DrawGameKey | 'KuangShan' | 'hecheng';
  /** Whether a plain draw may force it; else only one that a video paid for. */
  readonly isCanFreeOut: boolean;
  /** It belongs on the bag's story tab, and the street stall doesn't take it. */
  readonly gamePro: boolean;
  /** Where the dealer who asks for it stands: 1 in the town, 2 in the ancient quarter. */
  readonly shangRenType?: number;
  /** The place that the dealer names as its source. */
  readonly huoYuan?: string;
}

/** A good that a task or the dealer asks for. */
export type StoryGood = GoodsRecord & StoryFields;

type Row = [goodId: number, goodName: string, priceNum: number, saveNum?: number];

/** Marks a story good that only a video's draw may force. */
export const VIDEO = 'video';

export type StoryRow = [goodId: number, goodName: string, priceNum: number, only?: typeof VIDEO];

/** A name may go on after a "/"; the description is what stands before it. */
function record([goodId, goodName, priceNum, saveNum]: Row): GoodsRecord {
  const [descStr = ''] = goodName.split('/');
  return { goodId, goodName, descStr, priceNum, buyNum: 0, ...(saveNum && { saveNum }) };
}

export const goods = (rows: Row[]): readonly GoodsRecord[] => rows.map(record);

/** Story goods that have some fields in common. */
export function storyGoods(common: Partial<StoryGood>, rows: StoryRow[]): StoryGood[] {
  return rows.map(([goodId, goodName, priceNum, only]) => ({
    ...record([goodId, goodName, priceNum, 1]),
    gameType: '',
    gamePro: true,
    isCanFreeOut: only !== VIDEO,
    ...common,
  }));
}
