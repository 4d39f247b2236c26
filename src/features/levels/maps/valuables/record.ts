/*
 * Lists what can be found in the den, with a caption, a worth in money and the lines that go with
 * it. open() and locked() build the entries, RECORD gathers them beside the target sum, and Name
 * is drawn from its keys. ANTIQUES and TRAPS refer back to those keys, so a renamed entry must be
 * renamed there too.
 */
import { slap } from '../../../../people/movements/quarrels';
import { type ItemOf, type Line, line, type MapRecord } from '../shared';

/**
 * Speaker numbers, the first argument of line(); another order would put the words in the wrong
 * mouth.
 */
const [ELDER, QIANG, LADY] = [0, 1, 2];

const remarks = (words: string) => line(ELDER, words, { mood: 'smug' });
const scolds = (words: string) => line(ELDER, words, { mood: 'angry', gesture: slap });
const boasts = (words: string) => line(QIANG, words, { mood: 'happy' });

/** What each of the three says when tapped. */
export const LINES = {
  nvrenArea: line(LADY, '强哥，加油！', { mood: 'love' }),
  dashuArea: line(QIANG, '我是真心爱她啊，干爹', { mood: 'worried' }),
  dayeArea: line(ELDER, '快把值钱的东西拿出来！', { mood: 'cross' }),
};

/** Lies in plain sight, as the node that has its caption for a name. */
const open = (desc: string, money: number, ...lines: Line[]) => ({
  desc,
  money,
  lines,
  bindNodeName: desc,
});
/**
 * Can't be touched at first, and gets no bindNodeName: an entry whose node has a name of its own
 * adds it after the spread.
 */
const locked = (desc: string, money: number, ...lines: Line[]) => ({
  desc,
  money,
  lines,
  isCanTouch: false,
});

/**
 * The ten entries outside TRAPS add up to exactly 888888, so a change to one sum upsets the
 * target. With 卡通玩具 in place of 古董宝贝 they make 888888 - 289100 + 10 = 599798.
 */
export const RECORD = {
  ChaNode: {
    JingQiu: { ...locked('金球', 5888, scolds('破烂玩意，镀金的不值钱')), bindNodeName: '台金球' },
    FangBen: {
      ...locked('房子本本', 160_300, remarks('再来个十本八本的')),
      bindNodeName: '房产证',
    },
    Money: locked(
      '玛尼',
      100_000,
      scolds('许愿池当王八去啦？整这出'),
      line(QIANG, '这可是我藏了好久的', { mood: 'crying' }),
    ),
    EPaiBao: open('大鹅牌包', 1000, scolds('村口小厂出的吧？鹅都印歪了')),
    YouXiJi: {
      ...locked('玩霸9代', 50_000, boasts('这可是最新款'), remarks('一把年纪玩不动喽')),
      bindNodeName: '玩霸9代',
    },
    Yaojiu: open('药酒', 94_000, boasts('每天喝一口，活到九十九')),
    JueshiFeicui: {
      ...locked('绝世翡翠', 188_000, boasts('搁古玩街，少说一百万'), remarks('你在古玩街有熟人？')),
      bindNodeName: 'juzishitouSpine',
    },
    Bingxiang: open('冰箱', 500, scolds('我祖宗都用上双开门了，不值钱')),
    XiZhuang: open('西装', 100, scolds('你还真是人穷衣服破啊')),
    GudongBaobei: locked('古董宝贝', 289_100, remarks('一看就是个宝贝啊')),
    NiWawa: locked('泥娃娃', 5, scolds('拿泥巴糊弄你爷爷？')),
    KatongWanju: locked(
      '卡通玩具',
      10,
      line(QIANG, '一锤穷一锤富，一锤下去变首负', { mood: 'sad' }),
    ),
  },
  FeiChanDian: {
    nvrenArea: { repeats: true },
    dashuArea: { repeats: true },
    dayeArea: { repeats: true },
  },
  PrefabInfo: { targetMoney: 888_888 },
} satisfies MapRecord;

/**
 * Because RECORD uses satisfies and no type annotation, its literal keys survive for ItemOf to
 * read.
 */
export type Name = ItemOf<typeof RECORD>;

/** What the wall shows after the first, second and third blow. */
export const ANTIQUES = ['NiWawa', 'GudongBaobei', 'KatongWanju'] as const;
/**
 * Finding both as well would give 888888 + 5 + 10 = 888903.
 */
export const TRAPS: Name[] = ['NiWawa', 'KatongWanju'];
