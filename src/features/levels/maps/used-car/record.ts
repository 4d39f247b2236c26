import { type ItemOf, line, type MapRecord } from '../shared';

/** The numbers of the voices. */
const [DEALER, WIFE, BUYER] = [0, 1, 2];

/** What each of them says when tapped, by the name of the area. */
export const REMARKS = {
  dasaoArea: line(WIFE, '我不管'),
  guanjiaArea: line(DEALER, '风光时陪你风花雪'),
  maiJiaArea: line(BUYER, '口袋只有100了'),
};

/** Each flaw is hidden at first, and the dealer has an excuse for it. */
const flaw = (desc: string, money: number, words: string) => ({
  desc,
  money,
  isCanTouch: false,
  excuse: line(DEALER, words),
});
const REPEATS = { repeats: true };

const FLAWS = {
  zhuanPanChouJiang: flaw('转盘抽奖', 10, '恭喜您获得我们的现金优惠'),
  suiBoli: flaw('碎玻璃', 10_060, '驾驶途中能更直接的亲近自然'),
  zuoYiPoDong: flaw('座椅破洞', 19_000, '破洞座椅顶配才赠送的'),
  huaHeng: flaw('划痕', 20_000, '特制的划痕让您的车与众不同'),
  cheDengPoSui: flaw('车灯破碎', 100_000, '独眼灯光更能彰显您的个性'),
  dianDongMaDa: flaw('电动马达', 60_000, '电动小马达，200匹马力'),
  houMen: flaw('后门', 50_000, '一碰开门'),
  jiangJiaPai: flaw('降价牌', 800_000, '您的头脑值得拥有这台神车'),
  cheDingPoDong: flaw('车顶破洞', 120_000, '全景天窗'),
  chuXianShiGuDan: flaw('出险事故单', 100_000, '这个应该不是这台车的'),
  baoTai: flaw('爆胎', 20_640, '胎压监测自动放气'),
};

export const RECORD = {
  ChaNode: FLAWS,
  FeiChanDian: {
    zhuanpanArea2: { isCanTouch: false },
    dasaoArea: REPEATS,
    guanjiaArea: REPEATS,
    maiJiaArea: REPEATS,
  },
  PrefabInfo: { startMoney: 1_299_800, targetMoney: 100 },
} satisfies MapRecord;

export type Name = ItemOf<typeof RECORD>;

export const EXCUSES = Object.values(FLAWS).map(({ excuse }) => excuse);
