/*
 * Lists what can be found in the flat, what each find takes off the price, and what buyer and
 * owner say about it. The entries built with locked can't be found until the level unlocks them by
 * name; the rat and the small crack are open from the start. The tap areas switched off here are
 * switched on by the level in the course of play.
 */
import { talk } from '../../../../people/movements/basics';
import { fidget } from '../../../../people/movements/feelings';
import { scold } from '../../../../people/movements/quarrels';
import { type ItemOf, type Line, line, lockedAtFirst, type MapRecord } from '../shared';

/**
 * Places in the level's list of speakers and in the list of voices given to dialogue; all three
 * must keep the same order.
 */
const [BUYER, OWNER] = [0, 1];

/** How a line is acted. */
const MANNERS = {
  shengqi: { mood: 'angry', gesture: scold },
  haipa: { mood: 'worried', gesture: fidget },
  zhengchang: { mood: 'happy', gesture: talk },
  hot: { mood: 'tired' },
  veryhot: { mood: 'dizzy' },
} satisfies Record<string, Partial<Line>>;

/** A defect, her complaint and his excuse. She is angry, unless it is too hot for that. */
function defect(
  desc: string,
  money: number,
  [complaint, excuse]: [string, string],
  his: keyof typeof MANNERS = 'zhengchang',
) {
  // The window is 'hot', so both are tired; the bed is 'haipa', so he is worried and she is angry.
  const hers = his === 'hot' || his === 'veryhot' ? his : 'shengqi';
  const lines = [line(BUYER, complaint, MANNERS[hers]), line(OWNER, excuse, MANNERS[his])];
  return { desc, money, lines };
}
const locked = lockedAtFirst(defect);

/**
 * The sums are tuned: the ten real defects add up to 99 million, and 100 less 99 leaves the target
 * of one million. The vase has a negative amount, so finding it raises the price, and its label
 * shows the plus sign.
 */
export const RECORD = {
  ChaNode: {
    poChuang: locked('床', 15_000_000, ['这床不怎么结实啊', '确实不太结实'], 'haipa'),
    zaMaTong: locked('马桶', 12_000_000, ['怎么一敲就碎了', '谁家没事砸马桶啊']),
    chuangHu: locked('窗户', 8_000_000, ['这房间太热了', '习惯了就好'], 'hot'),
    kongTiao: locked('空调', 10_000_000, ['空调不制冷啊', '你开热风当然不制冷'], 'veryhot'),
    dianShi: locked('电视', 5_000_000, ['这电视也看不了啊', '村网还没通']),
    laoShu: defect('老鼠', 9_000_000, ['呀！这里怎么又老鼠啊', '这是我的小宠物']),
    xiShouPan: locked('洗手盆', 7_000_000, ['这里都漏水了', '在家就能看喷泉']),
    zhuoZi: locked('供奉桌子', 10_000_000, ['这房间不太吉利啊', '多个室友不寂寞']),
    guiZi: locked('柜子', 8_000_000, ['好多虫子', '等会帮你清理一下'], 'haipa'),
    qiangBiLieFeng: defect('墙壁裂缝', 3_000_000, ['墙布都开裂了', '刮上腻子就好了'], 'haipa'),
    chuiziChuiQiang1: locked('大裂缝', 15_000_000, ['这是危楼吧', '叙利亚风格']),
    chuiziChuiQiang2: {
      ...locked('古董宝贝', -50_000_000, ['怎么还藏着个破瓶子', '这可是个大宝贝得加钱']),
      label: '+50000000',
    },
  },
  FeiChanDian: {
    guiziArea: { isCanTouch: false },
    baoxianguiArea: { isCanTouch: false },
    kongtiaoArea: { isCanTouch: false },
  },
  PrefabInfo: { startMoney: 100_000_000, targetMoney: 1_000_000, endDelay: 3 },
} satisfies MapRecord;

export type Name = ItemOf<typeof RECORD>;

/** With either of these the price can't come out right. */
export const TRAPS: Name[] = ['qiangBiLieFeng', 'chuiziChuiQiang2'];
