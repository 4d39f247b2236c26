import { type ItemOf, line, type MapRecord } from '../shared';

/** The numbers of the bubbles. */
const [WIFE, SON, MOTHER] = [0, 1, 2];

export const LINES = {
  wifeStruck: line(WIFE, '哎哟，怎么还动手呢'),
  sonStruck: line(SON, '妈，我也做不了主呀'),
  curse: line(MOTHER, '你这个不孝子'),
};
/** The son's secrets: each is spoken after the slap that it earns him. */
export const SCOLDINGS = {
  SiFangQian: line(WIFE, '你还敢藏私房钱，不想过了是吧！', { mood: 'angry' }),
  YouXiZhangHao: line(WIFE, '你居然还有钱给游戏充值？', { mood: 'angry' }),
};

const item = (desc: string, bindNodeName: string, money: number, words: string) => ({
  desc,
  bindNodeName,
  money,
  lines: [line(WIFE, words, { mood: 'smug' })],
});
const LOCKED = { isCanTouch: false };

export const RECORD = {
  ChaNode: {
    HongJiu: item('红酒', 'hongJiu', 15, '法国进口的，你喝得惯吗？'),
    HuaPing: item('花瓶', 'penZai', 220, '放这里也嫌占地方，送你啦'),
    SiFangQian: { desc: '私房钱', bindNodeName: 'siFangQian', money: 780, ...LOCKED },
    DaBingXiang: item('大冰箱', 'bingXiang', 7200, '就你拿残羹剩饭，拿回去也是摆设'),
    RanQiZao: item('燃气灶', 'zaoTai', 1500, '随便拿，早就想换啦~'),
    CheYaoShi: item('车钥匙', 'yaoShi', 80_000, '旧的不去，新的不来~'),
    BaoBao: item('包包', 'baoBao', 27_000, '皮革厂倒闭清仓的，不值钱'),
    YinHangKa: { ...item('银行卡', 'yinHangKa', 5, '这是你儿子的卡，随便花'), ...LOCKED },
    DianNao: item('电脑', 'dianNao', 4000, '早该换了，你拿去消遣吧'),
    YouXiZhangHao: { desc: '游戏账号', bindNodeName: 'dianNaoKaiJi', money: 18_500, ...LOCKED },
    ShouJi: item('手机', 'shouJi', 5000, '新出的智能手机恐怕你还不会用吧'),
    BaoZi: item('包子', 'baoZi', 2, '吃完赶紧走吧，我家可没地方给你住！'),
    YuZhuoZi: {
      desc: '玉镯子',
      bindNodeName: 'yuZhuo',
      money: 160_000,
      lines: [line(MOTHER, '本想着留给你们，我收回去了'), line(WIFE, '这么老土的东西，谁瞧的上啊')],
      ...LOCKED,
    },
  },
  PrefabInfo: { targetMoney: 300_000, overTime: 3 },
} satisfies MapRecord;

export type Name = ItemOf<typeof RECORD>;

/** With any of these the sum can't be reached. */
export const TRAPS: Name[] = ['DianNao', 'HuaPing', 'BaoZi'];
