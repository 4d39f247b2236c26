import { cry, point } from '../../../../people/movements/basics';
import { sigh, startle } from '../../../../people/movements/feelings';
import { type ItemOf, line, type MapRecord } from '../shared';

/** Who speaks, in the order of the level's speakers. */
const [KEEPER, SINGER, SCHOLAR, STOMPER, GLUTTON, PLAYER, SWINGER, BEAUTY] = [
  0, 1, 2, 3, 4, 5, 6, 7,
];

export const RECORD = {
  ChaNode: {
    ChangPao: {
      desc: '戏服',
      isCanTouch: false,
      lines: [line(KEEPER, '它……它自己动了！', { gesture: startle })],
    },
    ChangXue: { desc: '长靴', lines: [line(STOMPER, '没脚就不能穿鞋吗')] },
    FaZan: { desc: '发簪', lines: [line(GLUTTON, '这不是竹签呀？')] },
    ShuXin: {
      desc: '书信',
      isCanTouch: false,
      lines: [line(KEEPER, '考完就回？八十年了', { gesture: sigh })],
    },
    PiPa: { desc: '琵琶', lines: [line(PLAYER, '我弹的是棉花')] },
    BoPian: { desc: '拨片', lines: [line(KEEPER, '耗子都玩上滑板了', { gesture: point })] },
    DiaoZhui: { desc: '定情玉佩', lines: [line(SWINGER, '再荡一下就还！')] },
    QuPu: {
      desc: '曲谱',
      isCanTouch: false,
      lines: [line(KEEPER, '她做梦都在背谱', { gesture: cry })],
    },
    HuaZhuangHe: { desc: '化妆盒', lines: [line(BEAUTY, '人家脸色不好嘛')] },
    JiaZhuang: { desc: '嫁妆', isCanTouch: false },
  },
} satisfies MapRecord;

export type Name = ItemOf<typeof RECORD>;

export const LINES = {
  fright: line(KEEPER, '小祖宗们，快还回来'),
  call: line(SCHOLAR, '娘子——我考完啦！', { effectUrl: 'sound/niangzi' }),
  key: line(SINGER, '才来？开箱，成亲！', { mood: 'cross' }),
  wedding: line(SINGER, '这出戏，总算团圆了'),
};
