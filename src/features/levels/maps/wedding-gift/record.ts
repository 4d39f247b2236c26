import { type ItemOf, line, type MapRecord } from '../shared';

const guest = (words: string) => line(0, words, { mood: 'smug' });
const groom = (words: string, mood: 'worried' | 'shocked' | 'cross' | 'happy' = 'worried') =>
  line(1, words, { mood });

export const LINES = {
  toast: guest('来晚了，我自炫一瓶'),
  discount: groom('今天随礼，全场狂降500元！', 'happy'),
};

const LOCKED = { isCanTouch: false };

/** Of the two orders of the fruits, and of eating and packing, only one each can be found. */
export const RECORD = {
  ChaNode: {
    ZhenDuanShu: {
      desc: '诊断书',
      money: 1500,
      ...LOCKED,
      lines: [groom('这不会是误诊吧', 'shocked')],
    },
    QianNvYou: { desc: '前女友', money: 99, ...LOCKED, lines: [groom('兄弟，让你添堵了')] },
    HunLiZhiBo: {
      desc: '婚礼直播',
      money: 500,
      ...LOCKED,
      bindNodeName: 'shouJi',
      lines: [guest('兄弟够意思')],
    },
    ChiYiGeCai: { desc: '吃一个菜', money: 300, lines: [guest('吃一个可以便宜点吧')] },
    JiuXiDaBao: {
      desc: '酒席打包',
      money: -500,
      ...LOCKED,
      bindNodeName: 'zhuangcaiSpine',
      lines: [groom('你这打包方式得加钱啊', 'cross')],
    },
    ChangFenShouGe: {
      desc: '唱分手歌',
      money: 1200,
      ...LOCKED,
      lines: [groom('礼不礼的无所谓，能来吃饭就行了')],
    },
    ZaoShengGuiZi: { desc: '早生贵子', money: 2500, ...LOCKED, lines: [guest('祝你们早生贵子')] },
    TuTeChan: { desc: '土特产', money: 200, ...LOCKED, lines: [guest('送点土特产招待客人')] },
    YiLuoQianTiao: {
      desc: '一摞欠条',
      money: 300,
      bindNodeName: 'qianTiao',
      lines: [guest('兄弟，这一摞一块两块的欠条也该清清账了')],
    },
    JieHunBianLiHun: {
      desc: '结婚变离婚',
      money: 700,
      ...LOCKED,
      lines: [groom('刚办完，还没来的急换')],
    },
    ZiXuanYiPing: {
      desc: '自炫一瓶',
      money: 500,
      ...LOCKED,
      lines: [groom('停停停，这酒可贵了', 'shocked')],
    },
    JiaoDai: { desc: '胶带', money: 400, ...LOCKED, lines: [groom('咱可不能婚闹啊')] },
  },
  PrefabInfo: { startMoney: 8000, targetMoney: 1, overTime: 3 },
} satisfies MapRecord;

export type Name = ItemOf<typeof RECORD>;

/** In the order of the plates on which their names sound like the blessing 早生贵子. */
export const FRUITS = ['hongZao', 'huaSheng', 'guiYuan', 'guaZi'] as const;
export type Fruit = (typeof FRUITS)[number];
