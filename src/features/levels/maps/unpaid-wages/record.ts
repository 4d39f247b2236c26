/*
 * Holds the level's data: what can be taken, what each thing is worth, what the boss says about
 * it, and which areas start shut or can be used again. The level, its scene and its play tests all
 * read from here, and the type Name is derived from the same table.
 */
import { type ItemOf, line, lockedAtFirst, type MapRecord } from '../shared';

/**
 * An index into the level's speakers, where he is the only entry.
 */
const BOSS = 0;

/** What he cries at each blow of the swatter. */
export const CRIES = [
  line(BOSS, '哎哟，别打了，就算打死我也没钱给你呀', { mood: 'hurt' }),
  line(BOSS, '啊，我真没钱，看上什么你拿走就是了', { mood: 'scared' }),
  line(BOSS, '啊~~我错了，我不该拖欠工资，但是我真的没钱了', { mood: 'crying' }),
];

const item = (desc: string, money: number, bindNodeName: string, words: string) => ({
  desc,
  money,
  bindNodeName,
  lines: [line(BOSS, words)],
});
/**
 * Takes the same arguments as item, but the find stays shut until the level calls unlock with its
 * name.
 */
const locked = lockedAtFirst(item);
/**
 * The description is also the picture's name, so the picture table needs a key with exactly this
 * text.
 */
const key = (desc: string, money: number) => item(desc, money, desc, '网上就有配的，您配吗');

/**
 * The ten things outside TRAPS add up to exactly 500,000, with nothing to spare; a changed price
 * has to be balanced by another.
 */
export const RECORD = {
  ChaNode: {
    BaoxianguiQian: locked('保险柜钱', 200_000, '保险开', '给我留点吧，这是我全部家当了'),
    Shouji: item('手机', 5000, 'shoujiSpine', '菠萝都出到18了，正好换个新的'),
    Yifu: item('衣服', 48_000, '大衣', '这款式早就过时了，你要就拿走吧'),
    GuoTou: locked('82年二姑头', 20_000, '冰箱内', '这可是82年的二锅头，平常人可喝不到'),
    Diannao: item('电脑', 1000, '电脑', '出门右拐有个废品回收站能换点钱'),
    Yinhangka: item('银行卡', 5, '银行卡', '嘿嘿，有钱我也不会放卡里'),
    // He goes on wearing it.
    Jingxianlian: {
      desc: '金项链',
      money: 1000,
      lines: [line(BOSS, '假的，你放水里试试，能飘起来')],
    },
    Zixingche: key('自行车钥匙', 50),
    Diandongche: key('电动车钥匙', 50),
    MoxingYaoshi: key('钥匙模型', 30),
    LiulingCheYaoshi: key('60车钥匙', 80),
    欧买尬包: item('欧买尬包', 10_000, '欧买尬包', '我多的是，你随便拿'),
    Fangchangzheng: locked('房产证', 120_000, '抽屉开', '这个别拿，不然我就没地方住了'),
    Dahongpao: item('大黑炮茶叶', 20_000, '茶', '好好珍惜吧，这个是你这辈子都喝不上的好茶叶'),
    Jinchan: item('金蝉', 35_000, '大蛤蟆', '财没招来，到把你这个扫把星给招来了'),
    Tizi: item('题字', 1, '字画', '这可是我亲笔题字'),
    黄金锦鲤: item('黄金锦鲤', 45_000, '鱼', '拿回去红烧不错'),
  },
  FeiChanDian: {
    baoxianguiArea: { repeats: true },
    shoujiArea: { isCanTouch: false, repeats: true },
  },
  PrefabInfo: { targetMoney: 500_000 },
} satisfies MapRecord;

export type Name = ItemOf<typeof RECORD>;

/** What is not worth taking: with any of these the sum can't be reached. */
export const TRAPS = [
  'Shouji',
  'Yinhangka',
  'Zixingche',
  'Diandongche',
  'MoxingYaoshi',
  'LiulingCheYaoshi',
  'Tizi',
] satisfies Name[];

/** The charged phone shows it. */
export const CODE = '5188';
