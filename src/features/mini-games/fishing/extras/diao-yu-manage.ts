import { getProbabilityResultIndex } from '../../../../core/common5/chance';
import { User, type YuerState } from '../../../../core/save';
import { type GoodsRecord, DiaoYuConfigManage as pool } from '../../../../rules';
import { changeList } from '../../../../rules/goods/draw';
import { GoodsPool } from '../../../../rules/goods/pool';
import { BAITS, getYuerData, setYuerData } from '../baits';

// The baits by name or by id. The fishing screen holds the rows themselves, and needs none of this.

/** The hooks that show the baits, in their order. */
const SKINS = ['putongyugou', 'qiuying', 'yuer', 'zhugan'];

/** The baits as a new player has them. */
const CONFIGS = BAITS.map(({ name, price, video }, id) => ({
  id,
  name,
  unlock: !video,
  price,
  spTimes: 0,
  freeTimes: 0,
  spinSkin: SKINS[id],
}));

/** Counts its draws apart from those of the river. */
const basket = new GoodsPool(pool.key, pool.record);

/** The catches, and the table of baits beside them. */
export const DiaoYuConfigManage = Object.assign(pool, {
  /** What lies in a basket. Every third single catch, and any number of them, may bring a wanted good. */
  getGoodByProbability(bait: string, count: number, isVideo: boolean): GoodsRecord[] {
    const weights = basket.weightsFor(count, isVideo, bait) ?? [];
    const catches = Array.from({ length: count }, () => {
      const drawn = getProbabilityResultIndex(weights) as number;
      return { ...(pool.getManagerConfigs()[drawn] as GoodsRecord) };
    });
    basket.countDraw(count > 1);
    return changeList(pool.key, catches, basket.takeForcingChance(), isVideo);
  },

  getConfigJson: (tableName: string) => (tableName === 'DiaoyuYuer' ? CONFIGS : []),
  getDiaoyuYuerConfig: () => CONFIGS,
  getDiaoyuYuerConfigById: (id: number) => CONFIGS[id] ?? null,
  getDiaoyuYuerConfigByName: (name: string) => CONFIGS.find((bait) => bait.name === name) ?? null,
});

type Key = 'id' | 'name';

const getter =
  <K extends Key>(key: K) =>
  (which: YuerState[K]): YuerState | null =>
    getYuerData().find((state) => state[key] === which) ?? null;

const setter =
  <K extends Key, Field extends keyof YuerState>(key: K, field: Field) =>
  (which: YuerState[K], value: YuerState[Field]): void =>
    setYuerData(
      getYuerData().map((state) => (state[key] === which ? { ...state, [field]: value } : state)),
    );

export const DiaoYuManage = {
  getDiaoyuData: User.getDiaoyuData,
  getYuerData,
  setYuerData,
  getYuerByName: getter('name'),
  setYuerUnlockByName: setter('name', 'unlock'),
  setYuerSpTimesByName: setter('name', 'spTimes'),
  setYuerFreeTimesByName: setter('name', 'freeTimes'),
  getYuerById: getter('id'),
  setYuerUnlockById: setter('id', 'unlock'),
  setYuerSpTimesById: setter('id', 'spTimes'),
  setYuerFreeTimesById: setter('id', 'freeTimes'),
};
