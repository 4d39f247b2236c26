/*
 * Holds the words, the sums of money and the code of the level. Items are made by `hidden` or
 * `open`, which differ only in whether they can be touched from the start. Speaker numbers are
 * positions in the level's `speakers`, and each `bindNodeName` ties an item to a node of the
 * scene.
 */
import { type ItemOf, line, type MapRecord } from '../shared';

/** The numbers of the bubbles. */
const [HEIR, RIVAL, WOMAN, TELEVISION, PHONE] = [0, 1, 2, 3, 4];

export const LINES = {
  opening: line(WOMAN, '瞧你这德性，怎么可能配得上我'),
  scorn: line(WOMAN, '瞧你那穷酸样'),
  regret: line(WOMAN, '蛋哥，原谅我吧'),
  boast: line(RIVAL, '我爸是暴雷老总'),
  defeat: line(RIVAL, '我爸啥也不是', { mood: 'sad' }),
  news: line(TELEVISION, '今日新闻，王二蛋先生以100亿元收购暴雷公司'),
  call: line(PHONE, '儿子，赶紧滚回来继承500个小目标'),
};

const hidden = (desc: string, money: number, words: string, speaker = HEIR) => ({
  desc,
  money,
  label: `${money}`,
  isCanTouch: false,
  lines: [line(speaker, words)],
});
/**
 * `isCanTouch` has to follow the spread, or the `false` from `hidden` would win.
 */
const open = (...entry: Parameters<typeof hidden>) => ({ ...hidden(...entry), isCanTouch: true });

/**
 * The sum must come to `targetMoney`. Without the game and the painting the items make 955, and
 * nine more deeds at 5 each bring it to 1000. The two left out are worth 1 each, so finding either
 * one overshoots.
 */
export const RECORD = {
  ChaNode: {
    ShouGouGongSi: hidden('收购公司', 100, '不可能，绝对不可能', RIVAL),
    JiChengJiaChan: {
      ...hidden('继承家产', 500, '哎，就不能再让我潇洒几天吗'),
      bindNodeName: 'shouJiKai',
    },
    MaoTaiYuanJiang: {
      ...hidden('猫抬原浆', 110, '酒厂是我家的，拧开就喝'),
      bindNodeName: 'jiu',
    },
    ZuanShiYa: {
      ...hidden('钻石牙', 10, '小时候啃金子，磕掉了，镶了副更硬的'),
      bindNodeName: 'ZuanShiYaPicture',
    },
    YouXiBanZhuan: {
      ...open('游戏搬砖', 1, '游戏搬砖有啥可豪横的', RIVAL),
      bindNodeName: 'xianShiQiYouXi',
    },
    GuShiZiChan: {
      ...hidden('股市资产', 130, '平常消遣时间用的'),
      bindNodeName: 'xianShiQiGuPiao',
    },
    XianJin: { ...hidden('现金', 3, '这只是零花钱，随便用'), bindNodeName: 'xianJin' },
    DiXia18Ceng: {
      ...hidden('地下18层', 42, '做人要低调，建几层地下室就够住了'),
      bindNodeName: 'louCengShuZi',
    },
    YeMingZhu: {
      ...hidden('夜明珠', 50, '灯光太刺眼，买几颗夜明珠照明'),
      bindNodeName: 'dengSpine',
    },
    FangChanZheng: {
      ...open('房产证', 5, '都是旅游的时候顺手买的'),
      bindNodeName: 'fangChanZheng',
    },
    ZhiShengJi: { ...hidden('直升机', 5, '日常代步而已'), bindNodeName: 'zhiShengJi' },
    MingHua: { ...open('名画', 1, '擦脚用的，吸水好，喜欢就送你们了'), bindNodeName: 'hua' },
  },
  FeiChanDian: {
    miMaXiangTouchArea: { isCanTouch: false, repeats: true },
    fangChanZhengTouchArea: { repeats: true },
    nvRenTouchArea: { repeats: true },
    huangMaoTouchArea: { repeats: true },
  },
  PrefabInfo: { targetMoney: 1000, overTime: 3 },
} satisfies MapRecord;

export type Name = ItemOf<typeof RECORD>;

/** His birthday, which the calendar on the wall shows. */
export const CODE = '0818';
/** The certificates that pay for a tap each, after the one that is an item. */
export const MORE_DEEDS = 9;
