import { HomeStage } from '../../../../core/save';
import { type Line, line } from '../../../../kit/clues/speech';
import type { Mood } from '../../../../people/look';
import type { HutLook } from './looks';

const he = (str: string, mood?: Mood): Line => line(0, str, mood && { mood });
const she = (str: string, mood?: Mood): Line => line(1, str, mood && { mood });

/** What the two say when they are tapped, in turn; by the look of the room. */
export const SMALL_TALK: Record<HutLook, readonly Line[]> = {
  [HomeStage.Dirty]: [he('擦桌子，清垃圾，请老鼠搬家。'), she('它们好像觉得，我们才是客人。')],
  [HomeStage.Clean]: [he('窗户不堵上，屋里能堆雪人。'), she('我不冷。是地在抖。')],
  [HomeStage.Mended]: [
    he('房顶那把伞，算精装修。'),
    she('有火，有你，够了。'),
    she('可惜看不成星星了。'),
  ],
  [HomeStage.CoatGiven]: [he('等着，我一定把大衣赎回来。'), she('我不冷。快去，地摊要收了。')],
  [HomeStage.InLabour]: [he('我不慌，我不慌，我不慌……'), she('生孩子的是我，你喘什么？')],
  [HomeStage.WithBaby]: [he('他刚才冲我笑了！'), she('嘘，他刚睡着。'), she('那是打嗝。')],
  [HomeStage.BabyGone]: [he('儿子，爸爸一定接你回家。'), she('他夜里踢被子，没人知道……')],
  [HomeStage.NewClothes]: [
    he('总有一天，我要从正门回去。'),
    she('好看吗？……不许只点头。'),
    she('摇篮别收，他会回来的。'),
  ],
};

export const CHORE_LINES = {
  table: he('原来这桌子是木头色的。'),
  rubbish: he('扫干净，就是个家了。'),
  rats: he('三位，房租到期了！'),
};

export const WINDOW_MENDED = she('风停了。手艺不错嘛。', 'happy');

/** At the start, and after each tool. */
export const BIRTH_LINES = [
  she('疼疼疼！顾嘉，别抖！该抖的是我！', 'hurt'),
  she('嘶——你这是擦药还是腌肉？', 'hurt'),
  she('咔嚓一声，你叫什么！哎哟，又疼起来了！', 'hurt'),
  she('不许晕！你晕了谁来接？', 'determined'),
  she('听，他哭了！这嗓门随你！', 'laughing'),
];
/** Once the three are by themselves again. */
export const PARENTS_AT_LAST = [he('我当爹了！', 'laughing'), she('小点声，他睡了。', 'happy')];

/** On the milk powder for 80,000. */
export const MILK_LINES = [
  she('卫卫慢点喝，一口就是六百块！', 'laughing'),
  he('让他喝！打个嗝都是进口的。', 'happy'),
];

export const CLUE_LINES = {
  letter: he('这是留下的信', 'angry'),
  footprints: he('这是谁的脚印', 'cross'),
  clothes: he('宝宝的衣服都被换下了', 'sad'),
  drug: he('这是什么?', 'shocked'),
  coins: he('这里多了两块钱', 'worried'),
};

export const ALL_LINES: readonly Line[] = [
  ...Object.values(SMALL_TALK).flat(),
  ...Object.values(CHORE_LINES),
  WINDOW_MENDED,
  ...BIRTH_LINES,
  ...PARENTS_AT_LAST,
  ...MILK_LINES,
  ...Object.values(CLUE_LINES),
];
