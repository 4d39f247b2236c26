/*
 * Holds the words, prices and prop names of the offerings map, from which its script, deliveries
 * and play-throughs take their keys. One helper builds the grandfather's voiced lines and another
 * the ten finds.
 */
import { type ItemOf, type Line, line, type MapRecord } from '../shared';

/**
 * Positions in the script's `speakers` list; the two orders have to agree.
 */
const [GRANDPA, OX] = [0, 1];

/** A line whose sound has a short name of its own. */
const clip = (name: string, words: string, mood: NonNullable<Line['mood']>) =>
  line(GRANDPA, words, { mood, effectUrl: `sound/${name}` });

/**
 * The keys `yan`, `fangChanZheng` and `kaFei` equal the decoys' prop names, and a play-through
 * relies on that.
 */
export const LINES = {
  opening: clip('开头语音', '元宝都堆成山了，烧点实在的吧', 'sad'),
  unlit: clip('我这收不到啊', '我这收不到啊', 'cross'),
  yan: clip('香烟', '戒了！我就是抽这个下来的', 'angry'),
  fangChanZheng: clip('房产证', '房子烧给我，你睡大街啊？', 'shocked'),
  kaFei: clip('咖啡', '我都长眠了，还提什么神', 'tired'),
  share: line(OX, '是不是见着有份啊'),
  spring: line(OX, '春天到了'),
};

/** Its `bindNodeName` is the prop that must be burnt for it. */
const offering = (desc: string, bindNodeName: string, money: number, thanks: Line) => ({
  desc,
  bindNodeName,
  money,
  lines: [thanks],
  isCanTouch: false,
});

/**
 * The prices must total 50,000, the counter's starting value, for the last find to leave 0.
 */
export const RECORD = {
  ChaNode: {
    FangBianMian: offering(
      '方便面',
      'fangBianMian',
      500,
      clip('方便面', '可算不用喝孟婆汤了', 'happy'),
    ),
    DianNao: offering('电脑', 'dianNao', 5500, clip('电脑', '今晚就跟阎王斗地主', 'sly')),
    ShouJi: offering('手机', 'shouJi', 100, clip('手机', '以后不托梦了，打视频', 'happy')),
    ZhiQian: offering('纸钱', 'zhiQian', 200, clip('泡脚', '又是钱？拿来烧水泡脚吧', 'smug')),
    ShenBaoPian: offering(
      '神宝片',
      'shenBao',
      10_000,
      clip('神宝片', '比活着的时候还精神！', 'determined'),
    ),
    KongTiao: offering('空调', 'kongTiao', 800, clip('空调', '隔壁就是油锅，早该装了', 'happy')),
    GuiChaiZheng: offering(
      '鬼差证',
      'guiChaiZheng',
      20_000,
      clip('鬼差证', '老头子我也有编制了！', 'laughing'),
    ),
    LaTiao: offering('辣条', 'laTiao', 400, clip('辣条', '嘶，辣得我差点还阳', 'shocked')),
    YinXiang: offering(
      '音响',
      'yinXiang',
      12_000,
      clip('音响', '奈何桥头，我来领舞！', 'laughing'),
    ),
    HuJiao: offering('胡椒', 'huJiao', 500, clip('胡椒', '阿嚏！孟婆汤就缺这一味', 'happy')),
  },
} satisfies MapRecord;

export type Name = ItemOf<typeof RECORD>;
/**
 * `Object.keys` is typed as plain strings, hence the cast; the order is that of the record.
 */
export const NAMES = Object.keys(RECORD.ChaNode) as Name[];

/**
 * How long the grandfather dances to the speaker before he goes back to idling.
 */
export const DANCE_SECONDS = 7;
