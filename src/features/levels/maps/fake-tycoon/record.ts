/*
 * Lists what can be found in the level: each item's worth, the node it is bound to and the
 * tycoon's excuse for it. The worths are balanced against `startMoney`, and that sum decides
 * between winning and losing.
 */
import type { Mood } from '../../../../people/look';
import { type ItemOf, line, type MapRecord } from '../shared';

/**
 * The item can't be tapped until the level unlocks it. Without a `bindNodeName` the key is left
 * out altogether, rather than set to undefined.
 */
const locked = (desc: string, money: number, bindNodeName?: string) => ({
  desc,
  money,
  isCanTouch: false,
  ...(bindNodeName && { bindNodeName }),
});
/**
 * Made to be spread into an item next to `locked`; the small change has no excuse.
 */
const excuse = (mood: Mood, words: string) => ({ lines: [line(0, words, { mood })] });

/**
 * The ten items outside `TRAPS` add up to exactly 10,000,000, the `startMoney`, so a changed worth
 * must be made up for in another. The painting alone isn't locked.
 */
export const RECORD = {
  ChaNode: {
    hetao: {
      ...locked('二郭头', 250_000, '二锅头'),
      ...excuse('smug', '就得喝这个，喝别的我咳嗽'),
    },
    haocheDaHuoji: {
      ...locked('豪车打火机', 1_000_000, '车钥匙'),
      ...excuse('sly', '多么人性化的设计， 不仅能点火还能点火'),
    },
    dajinXianglian: {
      ...locked('大金项链', 1_000_000, 'tieNode'),
      ...excuse('worried', '金属嘛，带点磁性不是很正常吗'),
    },
    yiFu: { ...locked('衣服', 500_000), ...excuse('shy', '我这是为绿色环保做贡献') },
    daJinBiao: { ...locked('大金表', 3_000_000), ...excuse('scared', '这是促销价') },
    haocheHeTong: {
      ...locked('豪车合同', 3_000_000, '合同文件'),
      ...excuse('worried', '唉我车太多了，租给别人废物利用'),
    },
    jieKuanShouji: { ...locked('借款', 200_000), ...excuse('shy', '我这叫体验生活') },
    daHuoji: locked('打火机', 10, 'huojiNode'),
    wumaoQian: locked('5块', 5, 'yingbiNode'),
    yiKuaiqian: locked('1块', 1, 'yiyuanNode'),
    quWenXiangshui: { ...locked('驱蚊香水', 250_000, '香水'), ...excuse('love', 'Incredible') },
    jinPenzai: {
      ...locked('金盆栽', 150_000, '橘子树'),
      ...excuse('shocked', '不能拍不能拍，拍了就不值钱了'),
    },
    jinYizi: { ...locked('金椅子', 300_000, '金椅子'), ...excuse('sly', '不要在意细节') },
    ciQi: { ...locked('瓷器', 100_000, '倒瓷瓶'), ...excuse('cross', '有问题吗，没有问题') },
    mingHua: {
      desc: '名画',
      money: 500_000,
      bindNodeName: '古画',
      ...excuse('smug', '时代在变化，要与时俱进。'),
    },
  },
  FeiChanDian: {
    hetongArea: { isCanTouch: false },
    shoujiNvArea: { repeats: true },
    kongArea: { repeats: true },
  },
  PrefabInfo: { startMoney: 10_000_000, endDelay: 3 },
} satisfies MapRecord;

export type Name = ItemOf<typeof RECORD>;

/** With any of these among the ten, the counter misses 0. */
export const TRAPS = ['jinPenzai', 'ciQi', 'daHuoji', 'wumaoQian', 'yiKuaiqian'] as const;
