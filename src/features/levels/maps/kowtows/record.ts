/*
 * Holds the data of the kowtow level: who says what, what each thing is worth and the sum to be
 * reached. Two small builders turn a row of arguments into an entry with one verdict spoken by the
 * old man, and entries that need more or fewer fields are written out in full. Names are derived
 * from the record, so its keys are what the scene and LEFT_OUT must spell.
 */
import { type ItemOf, type Line, line, lockedAtFirst, type MapRecord } from '../shared';

/**
 * These numbers are passed to line() as the speaker, so they must stay distinct and keep to the
 * order 0, 1, 2.
 */
const [DEBTOR, ELDER, LADY] = [0, 1, 2];
type Mood = NonNullable<Line['mood']>;

export const LINES = {
  plea: line(LADY, '求你原谅强哥吧', { mood: 'crying' }),
  demand: line(ELDER, '今天必须拿出点诚意', { mood: 'angry' }),
};

const gift = (desc: string, bindNodeName: string, money: number, verdict: string, mood: Mood) => ({
  desc,
  bindNodeName,
  money,
  lines: [line(ELDER, verdict, { mood })],
});
/**
 * Takes the same arguments as gift, so an entry changes between open and locked by swapping the
 * function name alone.
 */
const locked = lockedAtFirst(gift);

/**
 * The prices are balanced: without the four names in LEFT_OUT, the other ten add up to exactly
 * 500,000, which is startMoney. Changing one price means changing another by the same amount.
 */
export const RECORD = {
  ChaNode: {
    KeLiuLian: {
      desc: '磕榴莲',
      money: 120_000,
      isCanTouch: false,
      lines: [
        line(DEBTOR, '干爹，我错了', { mood: 'crying' }),
        line(ELDER, '诚意拉满', { mood: 'laughing' }),
      ],
    },
    MaTong: gift('马桶', 'maTong', 5000, '拿个臭马桶就想打发我？', 'disgusted'),
    GouQi: locked('枸杞', 'gouQi', 100_000, '我这强壮的体型用不上，你自己留着吧', 'shy'),
    JieHunZheng: locked('房产证', 'jieHunZheng', 25_000, '没见到诚意，给房产证也没用', 'cross'),
    DianNao: gift('电脑', 'dianNao', 30_000, '你这电脑里的好东西可不少呀', 'sly'),
    BingXiang: gift('冰箱', 'bingXiang', 10_000, '这年头谁家还没有个冰箱', 'tired'),
    PuTongJiu: locked('普通酒', 'jiu', 5000, '能不能让我看到点诚意', 'cross'),
    SheJiu: gift('蛇酒', 'sheJiu', 20_000, '千年蛇王泡的酒，我喜欢', 'love'),
    JiaHua: gift('假画', 'mabuSpine', 10_000, '这不是那个谁嘛', 'shocked'),
    ZhuMingYouHua: locked('著名油画', 'mabuSpine', 60_000, '这才是真正的名画嘛', 'happy'),
    HuangJin: locked('黄金', 'huangJin', 60_000, '你这是打发乞丐呢？', 'angry'),
    JinChanChu: locked('金蟾蜍', 'huangJinWa', 100_000, '对嘛，还知道我喜欢这个', 'love'),
    KongTiao: gift('空调', 'kongTiao', 30_000, '正好家里的空调坏了', 'smug'),
    CaiPiao: {
      desc: '彩票',
      money: 1,
      isCanTouch: false,
      lines: [line(ELDER, '1块钱的彩票还想敷衍我', { mood: 'angry' })],
    },
  },
  FeiChanDian: {
    debtorTouchArea: { repeats: true },
    elderTouchArea: { repeats: true },
    daSaoTouchArea: { repeats: true },
  },
  PrefabInfo: { startMoney: 500_000, overTime: 3 },
} satisfies MapRecord;

/**
 * Works because RECORD uses satisfies instead of a type annotation, which keeps its literal keys
 * for the compiler to check names against.
 */
export type Name = ItemOf<typeof RECORD>;

/** One that spoils the sum, and three that can never be found. */
export const LEFT_OUT = ['JiaHua', 'PuTongJiu', 'HuangJin', 'CaiPiao'] satisfies Name[];
