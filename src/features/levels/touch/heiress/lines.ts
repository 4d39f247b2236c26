/*
 * Holds the story as data: what is told, said and offered in each scene, and her answers to the
 * picks. The level script walks CHAPTERS in order, offers the things, and uses the index of the
 * pick to find her face and her reply. Whether a thing is welcome is decided in the script, not
 * here.
 */
import type { Mood } from '../../../../people/look';
import { cry, laugh, point, shakeHead, talk } from '../../../../people/movements/basics';
import { fidget, sigh, stamp, startle } from '../../../../people/movements/feelings';
import { type Line, line } from '../shared';

/**
 * Indexes into the level's speakers, which it sets to her first and him second.
 */
const [SHE, HE] = [0, 1];

export const FACES = {
  生气: 'angry',
  开心: 'laughing',
  可怜兮兮: 'sad',
  脸红: 'shy',
  // Tipsy, and glad of it.
  晕: 'laughing',
} satisfies Record<string, Mood>;

/**
 * Also the keys of the pictures, so a new name needs a drawing of that name.
 */
export type Thing =
  '纸巾' | '鲜花' | '扫把' | '马桶抽' | '扳手' | '口红' | '爱心' | '高脚杯' | '蛋糕' | '相机';

export interface Chapter {
  chooseLog: string;
  chooseSays: Line[];
  /**
   * A thing without an answer wins: the script goes straight to the birthday. Without an
   * expression her face is left to the answer's own mood.
   */
  chooseIconList: { name: Thing; expression?: keyof typeof FACES; answer?: Line }[];
}

const item = (name: Thing, expression: keyof typeof FACES, words: string, how?: Partial<Line>) => ({
  name,
  expression,
  answer: line(SHE, words, how),
});

/**
 * The order counts: the script pairs a chapter with the meeting of the same index and treats index
 * 3 as the last scene, reached only without a mistake.
 */
export const CHAPTERS: Chapter[] = [
  {
    chooseLog: '今天最后一单送到别墅区，\n刚被退婚的女总裁正在门口哭。',
    chooseSays: [
      line(SHE, '谈了三年，他连一朵花都没送过我！', { gesture: cry }),
      line(HE, '您的外卖到了……我还捎了点别的。', { mood: 'worried', gesture: talk }),
    ],
    chooseIconList: [
      item('纸巾', '生气', '拿厕所的卷纸给我擦脸？差评！', { gesture: stamp }),
      item('鲜花', '开心', '给我的？你比他强一百倍！', { gesture: laugh }),
      item('扫把', '生气', '什么意思？说我是扫把星？！', { gesture: point }),
    ],
  },
  {
    chooseLog: '第二天她又下了单，备注：救命！\n水管爆了，晚宴却马上要开始。',
    chooseSays: [
      line(SHE, '房子淹了再买，妆花了可怎么见人！', { mood: 'crying', gesture: stamp }),
      line(HE, '别慌，我这箱子里什么都有！', { mood: 'determined', gesture: talk }),
    ],
    chooseIconList: [
      item('马桶抽', '可怜兮兮', '你眼里只有马桶，没有我……', { gesture: sigh }),
      item('扳手', '可怜兮兮', '水是不漏了，可我的脸呢……', { gesture: sigh }),
      item('口红', '脸红', '连色号都对，你怎么这么懂我？', { gesture: fidget }),
    ],
  },
  {
    chooseLog: '她包下了顶楼餐厅，要看看你的诚意。\n她最怕才认识就表白的男人。',
    chooseSays: [line(SHE, '先别说肉麻话，来点实在的吧。', { gesture: talk })],
    chooseIconList: [
      item('爱心', '生气', '才见三面就说爱？你是图我的钱！', { gesture: point }),
      item('口红', '脸红', '真配我的裙子！你要承包我的口红呀？', { gesture: fidget }),
      item('高脚杯', '晕', '好酒！咦，两个你？两个都帅！'),
    ],
  },
  {
    chooseLog: '你送她回家，已经快十二点了。\n屋里挂满气球，却一个客人也没有。',
    chooseSays: [
      line(SHE, '今天是什么日子，谁都不记得……', { mood: 'sad', gesture: sigh }),
      line(HE, '还剩五分钟，我送单从不超时！', { mood: 'determined', gesture: talk }),
    ],
    chooseIconList: [
      { name: '蛋糕' },
      {
        name: '爱心',
        answer: line(SHE, '爱心能插蜡烛吗？你也不懂我。', { mood: 'sad', gesture: shakeHead }),
      },
      {
        name: '相机',
        answer: line(SHE, '还敢拍？原来你是狗仔！', { mood: 'angry', gesture: startle }),
      },
    ],
  },
];

/** What she says at the door to who has done anything wrong. */
export const REJECTION = line(SHE, '我要的是懂我的人，不是外卖。请回吧！', { gesture: point });
export const BIRTHDAY = line(HE, '生日快乐！往后每一年，我都准时送到。', { mood: 'happy' });

export const TIP = '仔细听她的话：她缺的不是工具，是有人把她放在心上。';
export const ANSWER = '门口送鲜花，浴室送口红，餐厅选口红或高脚杯，最后送蛋糕。';
