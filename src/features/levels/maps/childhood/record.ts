import { type ItemOf, type Line, line, type MapRecord } from '../shared';

/** The numbers of the bubbles. */
const [GIRL, MOTHER] = [0, 1];
const FED_UP: Partial<Line> = { mood: 'angry' };

const item = (desc: string, words: string, delayTime: number, how: Partial<Line> = {}) => ({
  desc,
  money: 10,
  isCanTouch: false,
  lines: [line(GIRL, words, { delayTime, ...how })],
});

export const RECORD = {
  ChaNode: {
    xuexiJihuaBiao: {
      ...item('学习计划表', '每天都做这个烦死了，看我给你撕稀烂', 4, FED_UP),
      bindNodeName: '垃圾桶装满碎纸',
    },
    chumen: {
      ...item('妈妈出门', '叫我在家学习，自己却出去玩', 2.8, FED_UP),
      bindNodeName: '手机',
    },
    youlechangMenpiao: item('游乐场门票', '本来是你的生日礼物的，就提前给你吧', 2.6, {
      qiPaoPos: MOTHER,
    }),
    bingqilin: {
      ...item('冰淇淋', '凭什么小孩子不能吃冰淇淋，我偏要吃', 3.3),
      bindNodeName: '冰淇淋',
    },
    donghuapian: item('动画片', '小熊小熊翻个跟头', 2.5),
    liubingxie: { ...item('溜冰鞋', '滑呀滑，风儿追不上我的笑脸', 3.5), bindNodeName: '溜冰鞋' },
    fengzheng: { ...item('风筝', '我要是能像这个风筝一样就好了', 3.3), bindNodeName: '风筝床底下' },
    xiaotiqing: {
      ...item('小提琴', '我都说了我不想学小提琴了，非要让我学', 3.2, FED_UP),
      isCanTouch: true,
      bindNodeName: '小提琴阴影',
    },
    xingquban: item('兴趣班广告', '烦死了烦死了，全都给我消失', 2.6, FED_UP),
    kaojishu: {
      ...item('烤鸡', '妈妈总说这是垃圾食品，明明就是人间美味', 3.5),
      bindNodeName: '烤鸡熟',
    },
  },
  FeiChanDian: {
    shoujiArea: { isCanTouch: false },
    xingqubanArea: { repeats: true },
    weiboKaiArea: { repeats: true },
    weiboguanArea: { isCanTouch: false, repeats: true },
    jihuaBiaoArea: { repeats: true },
  },
  PrefabInfo: { targetMoney: 100, endDelay: 10 },
} satisfies MapRecord;

export type Name = ItemOf<typeof RECORD>;
