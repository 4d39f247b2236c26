import { laugh } from '../../../../people/movements/basics';
import { startle } from '../../../../people/movements/feelings';
import { type ItemOf, line, type MapRecord } from '../shared';

/** Who speaks, in the order of the level's speakers. */
const [GROOM, BRIDE, CHILD, ACTOR, MATCHMAKER, GUARDIAN, BOY, GIRL] = [0, 1, 2, 3, 4, 5, 6, 7];

export const RECORD = {
  ChaNode: {
    LaoTaiTaiLian: {
      desc: '老太太脸',
      isCanTouch: false,
      lines: [line(BRIDE, '看了五十年，还看！', { mood: 'shy' })],
    },
    WaWaLian: { desc: '娃娃脸', lines: [line(GROOM, '这是当年的聘礼')] },
    JingZhongLian: {
      desc: '镜中脸',
      lines: [line(MATCHMAKER, '别看！还没画完！', { mood: 'shocked' })],
    },
    XiaoHaiLian: {
      desc: '小孩脸',
      lines: [line(CHILD, '蛋糕是猫吃的！', { mood: 'worried', gesture: startle })],
    },
    LianPu: { desc: '脸谱', lines: [line(ACTOR, '翻脸，我是专业的')] },
    ZhongKuiLian: {
      desc: '钟馗脸',
      lines: [line(GUARDIAN, '今儿不捉鬼，吃席！', { mood: 'happy', gesture: laugh })],
    },
    MaoLian: { desc: '猫脸' },
    JinTongLian: { desc: '金童脸', lines: [line(BOY, '恭喜发财！', { mood: 'laughing' })] },
    YuNvLian: { desc: '玉女脸', lines: [line(GIRL, '红包拿来！', { mood: 'laughing' })] },
    MianJu: { desc: '面具', isCanTouch: false, lines: [line(BRIDE, '他头回约我就戴这个')] },
  },
} satisfies MapRecord;

export type Name = ItemOf<typeof RECORD>;

export const LINES = {
  shy: line(GROOM, '羞死了，没脸见人'),
  vow: line(GROOM, '老伴，再过五十年！'),
};
