import { type ItemOf, line, lockedAtFirst, type MapRecord } from '../shared';

const [FISHMONGER, BOSS, WIFE] = [0, 1, 2];

export const LINES = {
  opening: line(FISHMONGER, '我给高老板送了这么多次鱼', { mood: 'cross' }),
  worry: line(BOSS, '老婆，你没事吧', { mood: 'worried' }),
  farewell: line(BOSS, '等我东山再起房里的东西都归你了'),
  pig: line(WIFE, '不要动我亲爱的猪猪啊'),
};

const item = (desc: string, money: number, bindNodeName: string, words: string) => ({
  desc,
  money,
  bindNodeName,
  lines: [line(FISHMONGER, words, { mood: money < 1000 ? 'cross' : 'happy' })],
});
const locked = lockedAtFirst(item);

export const RECORD = {
  ChaNode: {
    ZhaoPian: item('照片', 5000, 'jianShenZhao', '这不是高老板的健身照吗'),
    YanHuiGang: item('烟灰缸', 100, 'yanHuiGang', '砸过高老板的烟灰缸，不值钱'),
    XiangJi: item('相机', 3000, 'zipaiGan', '这可是好东西值点钱'),
    DongYu: locked('冻鱼', 590, 'dongYu', '我送了这么多鱼，你们居然都藏在床底下'),
    QingShu: locked('情书', 10, 'qingShu', '我要去告诉高老板，你前夫老白给你写的情书你还藏着'),
    JinYa: locked('金牙', 1000, 'zhuTouJinYa', '金牙应该值不少钱'),
    ZuanJie: locked('钻戒', 5000, 'zuanJie', '这么大一颗钻，还藏这么深应该值不少钱'),
    YongJin: locked('佣金', 5000, 'yongJin', '这么大一包得多少钱呀'),
    NiuMa: item('牛马', 300, 'niuMa', '欠我的工资不给，你们还真是牛马'),
    BaYinHeWanJu: item('八音盒玩具', 100, 'baYinHe', '这是我女儿瑶瑶最喜欢的玩具'),
    MiZhiXiaoHanBao: locked(
      '秘制小汉堡',
      10_000,
      'aWangHanBao',
      '嗨嗨嗨，阿旺秘制小汉堡好吃又管饱，这个我喜欢',
    ),
  },
  FeiChanDian: { zhuTouchArea: { repeats: true } },
  PrefabInfo: { startMoney: 30_000, targetMoney: 0 },
} satisfies MapRecord;

export type Name = ItemOf<typeof RECORD>;
