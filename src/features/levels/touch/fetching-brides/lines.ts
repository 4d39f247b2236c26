import { line, type Trick, written } from '../shared';

const boy = (words: string) => line(0, words, { delayTime: 2, mood: 'laughing' });

/** What the boy at the kerb makes of each trick. */
export const LINES = {
  ChengYun: boy('哇，仙女下凡啦！'),
  ChuZuChe: boy('过个马路，起步价十三块！'),
  Gou: boy('我家旺财，接亲专用！'),
  GuoQiao: boy('没有鹊桥，砖桥也行！'),
  ZuanJiZuanDong: boy('新娘子是地里长出来的！'),
  ZhiZhu: boy('千里姻缘一丝牵！'),
  TaDiao: boy('这就叫吊到金龟婿！'),
  GuoMaLu: boy('猴屁股一亮，红灯停！'),
  HuoJianPenSheQi: boy('我的压岁钱，上天啦！'),
  FeiNiu: boy('牛皮真能吹上天！'),
};

/** What the boy says to a touch in vain. */
export const REMARKS = {
  road: { ...written(0, '嘀嘀！车这么多，得想绝招！'), effectUrl: 'sound/按喇叭' },
  groom: written(0, '新郎站好！新娘得接过来！'),
};

/** The ten ways across the road. */
export type JieQinType = keyof typeof LINES;

/** In the order in which the hints tell them. */
export const HOW: Record<JieQinType, Trick> = {
  GuoMaLu: { tip: '猴子的红屁股能当红灯用。', answer: '猴子拖到红绿灯上' },
  ChengYun: { tip: '天上那朵云，也能载人。', answer: '云朵拖给新娘' },
  TaDiao: { tip: '塔吊的钩子空着，能吊人。', answer: '新娘拖到塔吊钩上' },
  ZuanJiZuanDong: { tip: '地上走不通，拿钻机走地下。', answer: '钻机拖给新娘' },
  GuoQiao: { tip: '围墙一钻就倒，砖头能铺桥。', answer: '钻机打围墙，砖头拖到马路上' },
  FeiNiu: { tip: '牛皮打足了气，能吹上天。', answer: '打气筒给牛打气，新娘拖到牛身上' },
  HuoJianPenSheQi: {
    tip: '小男孩有存钱罐，售货机里有好货。',
    answer: '点存钱罐，金币投进售货机，喷射器给新娘',
  },
  Gou: { tip: '那条狗，小男孩使唤得动。', answer: '狗拖给小男孩' },
  ZhiZhu: { tip: '蜘蛛的丝够长，荡得过马路。', answer: '蜘蛛拖给新娘' },
  ChuZuChe: { tip: '十几米的路，也能打车。', answer: '点出租车' },
};
