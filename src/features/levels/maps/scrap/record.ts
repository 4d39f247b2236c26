/*
 * Holds the prices, haggling and tap rules of the farmyard, and the lines that belong to no
 * ordinary find. The level script speaks LINES and BOWL_TALK itself, while the rest is attached to
 * the items. Item names used by the scene and the script are derived from the record's keys.
 */
import { stamp } from '../../../../people/movements/feelings';
import { type ItemOf, line, type MapRecord } from '../shared';

/** The numbers of the bubbles. */
const [BUYER, AUNTIE] = [0, 1];

export const LINES = {
  boast: line(BUYER, '小伙今年28，一天能赚1800'),
  refusal: line(AUNTIE, '不卖不卖，这个不卖'),
};
/** Follows the dog's protest, a moment after the find. */
export const BOWL_TALK = [
  line(AUNTIE, '反正不是我的，随便拿', { mood: 'smug' }),
  line(BUYER, '别叫别叫，多给你十块'),
];

const CALM = { mood: 'smug' } as const;
const ANGRY = { mood: 'angry', gesture: stamp } as const;
/**
 * She complains first and he answers; the temper sets only her mood and gesture.
 */
const haggle = (temper: typeof CALM | typeof ANGRY, hers: string, his: string) => [
  line(AUNTIE, hers, temper),
  line(BUYER, his),
];
/**
 * `bindNodeName` must be a key of the picture map, since the scene furnishes each item from it.
 */
const junk = (desc: string, money: number, bindNodeName: string) => ({ desc, money, bindNodeName });

/**
 * gouPan has no lines here because its talk comes later from the script. The egg starts
 * untouchable until the hen has laid it. gouArea has to repeat, or the third bark could never be
 * reached.
 */
export const RECORD = {
  ChaNode: {
    lajiTong: {
      ...junk('垃圾桶', 5, '垃圾桶'),
      lines: haggle(CALM, '这垃圾桶用了好几年了', '我车上一大堆在这'),
    },
    zhihezi: {
      ...junk('纸盒子', 5, '废纸'),
      lines: haggle(ANGRY, '这么多纸盒子才卖5块', '纸盒子烂便宜，不值钱'),
    },
    poXiyiji: {
      ...junk('破洗衣机', 20, '洗衣机'),
      lines: haggle(ANGRY, '这洗衣机可是我的嫁妆，得加钱', '难不成你的情怀要我买单吗'),
    },
    kongTiao: {
      ...junk('空调', 500, '空调'),
      lines: haggle(ANGRY, '这是我新买的，3000多呢', '你要不是新的，我最多只能给250'),
    },
    poZixingche: {
      ...junk('破自行车', 50, '旧单车'),
      lines: haggle(ANGRY, '这可是名牌的', '太破了，这买回去我估计要亏本'),
    },
    muToumen: {
      ...junk('木头门', 30, '木门'),
      lines: haggle(ANGRY, '这可是上好的木材，在加点', '什么木材到了我这里都只能当柴火烧'),
    },
    xinHaoGuo: {
      ...junk('信号锅', 20, '雷达'),
      lines: haggle(ANGRY, '这个锅我不卖了', '大婶，多给你10块，卖给我吧'),
    },
    gouPan: junk('狗盆', 10, '狗盆'),
    muJi: {
      ...junk('母鸡', 120, '母鸡1'),
      lines: haggle(CALM, '这可是正宗的乡下土鸡', '正不正宗只有你自己知道'),
    },
    jiDan: {
      ...junk('鸡蛋', 20, '鸡蛋'),
      isCanTouch: false,
      lines: [line(BUYER, '这土鸡蛋带回去给老婆吃去')],
    },
  },
  FeiChanDian: {
    xiaohuoArea: { repeats: true },
    damaArea: { repeats: true },
    labaArea: { repeats: true },
    gouArea: { repeats: true },
  },
  PrefabInfo: { startMoney: 800, endDelay: 3 },
} satisfies MapRecord;

export type Name = ItemOf<typeof RECORD>;
