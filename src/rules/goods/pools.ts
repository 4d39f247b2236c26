import type { DrawGameKey } from '../draw-game-key';
import { GoodsPool, type PoolRecord } from './pool';
import { HERBS, OLD_TREES, PALACE_GIFTS, TEAS, TOMB_TREASURES } from './tables/ancient-quarter';
import {
  ANIMALS,
  CATCHES,
  GROCERIES,
  ICE_PRIZES,
  PARCELS,
  RUBBISH,
  SEWER_FINDS,
} from './tables/town';

const RECORDS: Record<DrawGameKey, PoolRecord> = {
  Dustbin: { rows: RUBBISH, forcesEvery: 3, areas: ['垃圾桶'] },
  ShouLie: { rows: ANIMALS, forcesEvery: 3, areas: ['长白山脉', '长白山脉2'] },
  Diaoyu: { rows: CATCHES, forcesEvery: 3, areas: ['顾氏水产', '顾氏水产2'], listsTaskGoods: true },
  IceWorld: { rows: ICE_PRIZES, forcesEvery: 3, areas: ['冰雪世界'], listsTaskGoods: true },
  TaoFen: {
    rows: SEWER_FINDS,
    forcesEvery: 3,
    areas: ['顾氏环卫', '顾氏环卫2'],
    listsTaskGoods: true,
  },
  JiaLiGong: { rows: PALACE_GIFTS, forcesEvery: 3, areas: ['佳丽宫'], listsTaskGoods: true },
  NiFengKuaidi: { rows: PARCELS, forcesEvery: 5, areas: ['顾氏快递'], listsTaskGoods: true },
  // The goods of "秦王陵2" only come forced.
  QinWangLing: { rows: TOMB_TREASURES, forcesEvery: 5, areas: ['秦王陵'], listsTaskGoods: true },
  XiaoMaibu: { rows: GROCERIES, forcesEvery: 10, isDistinct: true },
  ChaChang: { rows: TEAS, forcesEvery: 10, listsTaskGoods: true, isDistinct: true },
  BaiCaoJi: { rows: HERBS, forcesEvery: 10, areas: ['御花园'], isDistinct: true },
  // Each tree stands three times, so that a draw can give it more than once.
  GuShu: {
    rows: [...OLD_TREES, ...OLD_TREES, ...OLD_TREES],
    forcesEvery: 10,
    areas: ['御花园2'],
    isDistinct: true,
  },
};

export const POOLS = Object.fromEntries(
  Object.entries(RECORDS).map(([key, record]) => [key, new GoodsPool(key as DrawGameKey, record)]),
) as Record<DrawGameKey, GoodsPool>;

// The pools by the names that their places know them by.
export const {
  Dustbin: DustbinManager,
  ShouLie: ShouLieManager,
  Diaoyu: DiaoYuConfigManage,
  IceWorld: IceWorldManager,
  TaoFen: TaoFenManager,
  JiaLiGong: JiaLiGongManager,
  NiFengKuaidi: KuaidiManager,
  QinWangLing: QinWangLingManager,
  XiaoMaibu: BuyShopManager,
  ChaChang: ChaChangManager,
} = POOLS;

/** The imperial garden has two pools: its herbs and its old trees. */
export const BaiCaoJiManager = {
  getManagerConfigs: () => POOLS.BaiCaoJi.getManagerConfigs(),
  getCurGoodList: () => POOLS.BaiCaoJi.getCurGoodList(),
  getGuShuManagerConfigs: () => POOLS.GuShu.getManagerConfigs(),
  getGuShuCurGoodList: () => POOLS.GuShu.getCurGoodList(),
};
