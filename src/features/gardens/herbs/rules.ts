import { type DailyGood, User } from '../../../core/save';
import { BagGoodsConfig, BaiCaoJiManager, type GoodsRecord } from '../../../rules';
import { DailyPlots } from '../shared/daily-plots';

const dress = (goods: DailyGood[]) => goods;

export const BEDS = new DailyPlots({
  key: 'BaiCaoJi',
  count: 6,
  area: '御花园',
  read: User.getBaiCaoJiList,
  write: User.setBaiCaoJiList,
  dress,
});

export const TREES = new DailyPlots({
  key: 'GuShu',
  count: 3,
  area: '御花园2',
  read: User.getGuShuList,
  write: User.setGuShuList,
  dress,
});

/** All that can grow in the beds: the common herbs, then those of the story. */
export const catalogue = (): GoodsRecord[] => [
  ...BaiCaoJiManager.getManagerConfigs(),
  ...BagGoodsConfig.filter(({ GMGameType }) => GMGameType === 'BaiCaoJi'),
];
