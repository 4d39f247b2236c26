import { type Line, line } from '../shared';

const XIAO_QING = 0;
export const BOATMAN = 1;

/** The foods by the names of their spots, and the words that they sound like. */
export const FOODS = {
  芋头: '雨透',
  酒: '久',
  鱿鱼: '犹豫',
  鲤鱼: '淋雨',
  鲶鱼: '年余',
  猪肚: '助渡',
  白鲶鱼: '百年遇',
  面: '一面',
  白薯: '摆渡',
  空心菜: '空心猜',
  茄子: '情字',
  辣椒: '撒娇',
};
export type Food = keyof typeof FOODS;
export const FOOD_NAMES = Object.keys(FOODS) as Food[];
export const captionOf = (food: Food) => (food === '面' ? '面条' : food);

export interface Verse {
  lyric: Line & { delayTime: number };
  /** A note for each character, in the numbers of Chinese notation; 8 is the upper 1. */
  tune: string;
  /** The foods that the line waits for, and what its singer says meanwhile. */
  unLockUnit: readonly Food[];
  log?: Line;
}

/** Seconds: the line stays until it is closed. */
const UNTIL_CLOSED = 999;

function verse(singer: number, words: string, tune: string, delayTime = 3): Verse {
  return { lyric: { ...line(singer, words), delayTime }, tune, unLockUnit: [] };
}

function forgotten(sung: Verse, str: string, ...unLockUnit: Food[]): Verse {
  const { qiPaoPos } = sung.lyric;
  return { ...sung, unLockUnit, log: { str, qiPaoPos, delayTime: UNTIL_CLOSED, mood: 'worried' } };
}

export const SONG: readonly Verse[] = [
  verse(BOATMAN, '一篙撑开满湖春', '1235653'),
  forgotten(
    verse(BOATMAN, '芋头蓑衣等你酒', '5653212'),
    '“雨透”蓑衣等你“久”……咋唱来着？',
    '芋头',
    '酒',
  ),
  forgotten(
    verse(XIAO_QING, '莫再鱿鱼莫鲤鱼', '3568653'),
    '莫再“犹豫”莫“淋雨”……快给我提词！',
    '鱿鱼',
    '鲤鱼',
  ),
  verse(BOATMAN, '姑娘坐稳浪来喽', '5532321'),
  forgotten(
    verse(XIAO_QING, '一别鲶鱼谁猪肚', '6865356'),
    '一别“年余”谁“助渡”……饿得想不起了！',
    '鲶鱼',
    '猪肚',
  ),
  forgotten(
    verse(BOATMAN, '白鲶鱼上一碗面', '8865235'),
    '“百年遇”上这“一面”……到嘴边又忘了！',
    '白鲶鱼',
    '面',
  ),
  verse(XIAO_QING, '唱得肚子咕咕叫', '3532116'),
  forgotten(
    verse(BOATMAN, '白薯空心菜茄子', '1356532'),
    '“摆渡、空心猜、情字”……这词儿是谁写的？',
    '白薯',
    '空心菜',
    '茄子',
  ),
  verse(XIAO_QING, '这船越看越像饭馆', '56865323'),
  verse(BOATMAN, '吃饱才好把船摇', '2356865'),
  forgotten(verse(XIAO_QING, '人家要辣椒', '35688', 1.5), '人家要“撒娇”……就差最后一句啦！', '辣椒'),
];

/** Seconds for each character of a line. It is sung after one such beat of waiting. */
export const beatOf = ({ lyric }: Verse) => lyric.delayTime / lyric.str.length;

export const TIP = '他们忘词了！念一念凳子上的字，把读音相近的食物拖到那张凳子上。';
export const ANSWER = SONG.filter(({ log }) => log)
  .map(({ unLockUnit }, i) => `${i + 1}. ${unLockUnit.map(captionOf).join('、')}`)
  .join('\n');
