import { shakeHead } from '../../../../people/movements/basics';
import { type ItemOf, type Line, line, lockedAtFirst, type MapRecord } from '../shared';

/** The numbers of the bubbles. */
const [VICTIM, WOMAN, RIDER, DRIVER] = [0, 1, 2, 3];

export const LINES = {
  demand: line(VICTIM, '哎呦我的腿，没十万起不来', { mood: 'crying' }),
  threat: line(WOMAN, '你们不要太嚣张'),
  plea: line(DRIVER, '美女你是要发朋友圈吗'),
};

const he = (words: string) => line(VICTIM, words, { mood: 'sly' });
const open = (desc: string, money: number, ...lines: Line[]) => ({ desc, money, lines });
const locked = lockedAtFirst(open);

export const RECORD = {
  ChaNode: {
    DaJingYa: locked('大金牙', 15_000, he('你这二手的还值这么多钱啊')),
    Shouji: locked('手机', 2000, he('最新的菠萝15，拿来吧你')),
    MoTongChe: open(
      '摩托',
      5970,
      line(RIDER, '我只是看戏的，这不关我的事啊', { mood: 'shocked' }),
      he('不关你的事你看什么戏'),
    ),
    TouKui: open(
      '头盔',
      20,
      line(VICTIM, '你当我是收破烂的吗', { mood: 'angry', gesture: shakeHead }),
    ),
    JingXiangLian: locked('金项链', 18_000, he('总算有个值钱点的')),
    Money: locked('玛尼', 10_000, he('有钱还不赶紧拿出来')),
    FaXing: locked('发型', 950, he('这发型是明星同款吧，正适合我')),
    YiFu: open('衣服', 8000, he('你可别耍流氓啊')),
    JingShoubiao: locked('金手表', 1000, he('这大金表也不值钱呐')),
    Chepai: open('车牌', 10_000, he('看你这个车牌挺有钱的，得加钱')),
    Xiaojingren: open('小金人', 10_030, he('这不会是假的吧')),
    贵妇菜篮: open('贵妇菜篮', 20_000, line(WOMAN, '我可是帮你的', { mood: 'shocked' })),
  },
  FeiChanDian: {
    nvrenShuohuaArea: { repeats: true },
    pengchiShuohuaArea: { repeats: true },
    nanrenShuohuaArea1: { repeats: true },
  },
  PrefabInfo: { targetMoney: 100_000, isShowMark: true },
} satisfies MapRecord;

export type Name = ItemOf<typeof RECORD>;

/** With either of these the sum can't be reached. */
export const TRAPS: Name[] = ['TouKui', 'FaXing'];
