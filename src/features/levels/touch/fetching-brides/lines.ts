import { line, numbered } from '../shared';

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

/** The ten ways across the road. */
export type JieQinType = keyof typeof LINES;

export const TIP = '猴子的红屁股能当红灯用。\n天上那朵云，也能载人。';

export const ANSWER = numbered([
  '猴子拖到红绿灯上',
  '云朵拖给新娘',
  '新娘拖到塔吊钩上',
  '钻机拖给新娘',
  '钻机打围墙，砖头拖到马路上',
  '打气筒给牛打气，新娘拖到牛身上',
  '点存钱罐，金币投进售货机，喷射器给新娘',
  '狗拖给小男孩',
  '蜘蛛拖给新娘',
  '点出租车',
]);
