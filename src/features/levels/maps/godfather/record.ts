/*
 * Holds the level's words and prices: the opening talk, and for each item a name, its node, its
 * worth and two lines, the suitor's praise and the answer to it. The ten items outside LEFT_OUT
 * come to exactly 880,000, the startMoney, so changing one price means changing another.
 */
import { type ItemOf, type Line, line, lockedAtFirst, type MapRecord } from '../shared';

/**
 * Indexes into the level's speakers and its list of voices, so all three keep this order.
 */
const [SUITOR, ELDER, LADY] = [0, 1, 2];
type Mood = NonNullable<Line['mood']>;

export const OPENING = [
  line(ELDER, '想当我干儿子，准备88万的认爹礼', { mood: 'smug' }),
  line(SUITOR, '我用全部身家给你凑钱', { mood: 'determined' }),
];

const elder = (words: string, mood: Mood) => line(ELDER, words, { mood });
/**
 * Speaks for the grave and the clothes alone, the two finds that found() answers with a slap.
 */
const lady = (words: string) => line(LADY, words, { mood: 'angry' });
const gift = (desc: string, bindNodeName: string, money: number, praise: string, answer: Line) => ({
  desc,
  bindNodeName,
  money,
  lines: [line(SUITOR, praise, { mood: 'happy' }), answer],
});
/**
 * Same arguments as gift. The portrait is one of these although it hangs in view, because its own
 * released() decides whether it was tapped or dragged.
 */
const locked = lockedAtFirst(gift);

/**
 * satisfies checks the shape and still keeps the item names as literals, from which Name is built.
 * suitorTouchArea takes no tap, being the target for the beans.
 */
export const RECORD = {
  ChaNode: {
    ZhiNengMaTong: locked(
      '智能马桶',
      'maTong',
      8000,
      '新买的智能马桶，专治顽疾！',
      elder('你居然偷窥我隐私', 'shy'),
    ),
    Zhong: gift(
      '钟',
      'zhong',
      12_000,
      '纯手工制作，钟声贼响',
      elder('这是提前给我送终啊', 'shocked'),
    ),
    MuDi: locked('墓地', 'muDi', 230_000, '给您买了块地，以后常伴您左右', lady('你咋这么好心呢!')),
    ShouYi: locked('瘦衣', 'shouYi', 6500, '这是专门找人定制的唐装', lady('你是眼瞎了吗！')),
    NanMuHe: gift(
      '楠木盒',
      'nanMuHe',
      15_000,
      '上好的楠木制作，平常放点小物件',
      elder('是好东西', 'happy'),
    ),
    XiaoLingTong: gift(
      '小灵通',
      'xiaoLingTong',
      200,
      '下去了以后常联系',
      elder('你这信号覆盖挺广啊', 'worried'),
    ),
    SongShuPenZai: gift(
      '松树盆栽',
      'songShu',
      100,
      '以后常伴你左右',
      elder('你是真孝顺啊', 'cross'),
    ),
    XiaoXiang: locked(
      '泰叔肖像',
      'yiXiang',
      25_000,
      '找名家画的，包您满意',
      elder('以后就由你捧着吧', 'sad'),
    ),
    LianMingGuHuiHe: locked(
      '联名古灰盒',
      'guHuiHe',
      500_000,
      '这是跨界联名作品，符合您地位',
      elder('嗯，睡得安稳', 'tired'),
    ),
    BaDou: locked(
      '巴豆',
      'baDou',
      50,
      '就剩这点豆子了，您老慢慢嚼',
      elder('又得换副假牙了', 'worried'),
    ),
    CaiHongPi: locked(
      '彩虹屁',
      'caiHongPi',
      78_000,
      '知道您好这口，送您了',
      elder('你小子这彩虹屁拍的响', 'laughing'),
    ),
    JingZi: gift(
      '镜子',
      'jingZi',
      200,
      '以后多整理整理遗容，走的时候安详点',
      elder('现在走也安详', 'tired'),
    ),
    DianNao: gift(
      '电脑',
      'dianNao',
      45_000,
      '我收藏了20年的电影，您老悠着点看',
      elder('好想回到20岁啊', 'love'),
    ),
    ZhiQian: locked('纸钱', 'zhiQian', 20, '留着给你烧火取暖吧', elder('还是由你烧吧', 'cross')),
  },
  FeiChanDian: { suitorTouchArea: { isCanTouch: false } },
  PrefabInfo: { startMoney: 880_000, overTime: 5 },
} satisfies MapRecord;

export type Name = ItemOf<typeof RECORD>;

/** Two that spoil the sum, and two that can never be found. */
export const LEFT_OUT = ['NanMuHe', 'XiaoXiang', 'BaDou', 'ZhiQian'] satisfies Name[];
