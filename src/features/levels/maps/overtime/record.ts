import { fidget } from '../../../../people/movements/feelings';
import { type ItemOf, line, type MapRecord } from '../shared';

/** The numbers of the bubbles. */
const [BOSS, CLERK] = [0, 1];

export const OPENING = [
  line(BOSS, '最近项目多，这周要做好加班准备'),
  line(CLERK, '老板，你每周都是这样讲'),
];

const grievance = (desc: string, money: number, complaint: string, excuse: string) => ({
  desc,
  money,
  lines: [
    line(CLERK, complaint, { mood: 'angry' }),
    line(BOSS, excuse, { mood: 'shy', gesture: fidget }),
  ],
});

export const RECORD = {
  ChaNode: {
    BingXiangDaBing: {
      ...grievance('冰箱大饼', 10, '饼太多了吃不完', '这不担心你们吃不饱吗'),
      isCanTouch: false,
    },
    PoSuiDeJianPan: grievance(
      '破碎的键盘',
      8,
      '一个月敲碎三个键盘，你还想怎样',
      '这绝对是键盘质量问题',
    ),
    GongZiTiao: grievance(
      '工资条',
      20,
      '一个月开三千，你还想让我干三万的活？',
      '这不想着年轻人要成长吗',
    ),
    DiZhongHai: {
      ...grievance(
        '地中海',
        15,
        '我为公司付出了青春，收获的是地中海',
        '再坚持坚持，你就是最亮的仔',
      ),
      isCanTouch: false,
    },
    MuDi: grievance('墓地', 5, '在这个地方加班晚上瘆得慌', '这不是怕你们寂寞吗'),
    XiangQinJiao: grievance('相亲角', 7, '至今还单身，老了你养我啊', '这不想着让你先立业再成家吗'),
    YeBuGuiKa: grievance('夜不归卡', 5, '你总在背后搞什么小动作', '业务需要，业务需要'),
    CheYaoShi: grievance('车钥匙', 8, '我们好好加班，年底你又能换跑车了', '今年发，今年发'),
    HuiYiShiJian: grievance(
      '会议时间',
      10,
      '白天我听你画饼，晚上你不陪我干活？',
      '这不是通过会议传达公司精神吗',
    ),
    ShiZhong: grievance(
      '时钟',
      12,
      '这都干到早上六点了，你还想怎样',
      '老糊涂了，我还以为是晚上六点呢',
    ),
  },
  PrefabInfo: { startMoney: 100, isShowMark: true, overTime: 3 },
} satisfies MapRecord;

export type Name = ItemOf<typeof RECORD>;
