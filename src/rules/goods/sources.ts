import type { DrawGameKey } from '../draw-game-key';
import { Good } from '../good';
import { getJuQingGoodConfig } from './catalogue';

/** The town's places that yield goods. Each has the hundred ids from `firstId` on. */
export const TOWN_PLACES: readonly { key: DrawGameKey; name: string; firstId: number }[] = [
  { key: 'NiFengKuaidi', name: '小鸟快递', firstId: 1000 },
  { key: 'ShouLie', name: '长白山脉', firstId: 1200 },
  { key: 'Diaoyu', name: '顾氏水产', firstId: 1300 },
  { key: 'XiaoMaibu', name: '小卖部', firstId: 1400 },
  { key: 'IceWorld', name: '冰雪世界', firstId: 1500 },
  { key: 'Dustbin', name: '垃圾桶', firstId: 1100 },
  { key: 'TaoFen', name: '顾氏环卫', firstId: 1600 },
];

const FISHED_FOR_TASKS = [Good.DragonPendant, Good.TigerTally, Good.RoyalSeal];

const placeOf = (goodId: number) =>
  TOWN_PLACES.find(({ firstId }) => goodId >= firstId && goodId < firstId + 100);

/** The name of the place that yields a good; for a story good the area of its order, or "". */
export function getGoodInGame(goodId: number): string | undefined {
  return placeOf(goodId)?.name ?? getJuQingGoodConfig(goodId)?.gameType;
}

export function getGoodInGameE(goodId: number): DrawGameKey | undefined {
  return FISHED_FOR_TASKS.includes(goodId) ? 'Diaoyu' : placeOf(goodId)?.key;
}
