import { caption, line, narration } from '../shared';

/** The numbers of the bubbles. In the last scene the granny has the teacher's. */
const [TEACHER, BOY, FATHER, MOTHER] = [0, 1, 2, 3];
const GRANNY = TEACHER;

export const CLUES = {
  吊牌: line(FATHER, '吊牌不剪，是我们有钱人的习惯。', { mood: 'worried' }),
  台词: line(MOTHER, '我儿子小……小什么来着？小川！', { mood: 'scared' }),
  样板间: line(TEACHER, '你们家，还挂着“请勿入座”？', { mood: 'cross' }),
  黑眼圈: line(BOY, '老师，我上课睡觉是因为打游戏。', { mood: 'sad' }),
  招牌: line(FATHER, '一小时二十，演亲爹加五块。', { mood: 'sly' }),
  零钱: line(BOY, '叔叔，能再便宜两块吗？', { mood: 'worried' }),
  空瓶子: line(TEACHER, '原来他每晚都在捡瓶子……', { mood: 'sad' }),
  药包: narration('剩下的钱，他全换成了中药。'),
  奶奶的腿: line(GRANNY, '摔了一跤，半年没下地了。', { mood: 'sad' }),
  药罐: line(BOY, '熬三个钟头，正好写完作业。', { mood: 'happy' }),
  奖状: line(GRANNY, '我孙子，以前回回考第一！', { mood: 'happy' }),
  退学申请: line(BOY, '奶奶别看！那是……作文。', { mood: 'scared' }),
  存折: line(GRANNY, '这是你的学费，谁也不许动。', { mood: 'determined' }),
};

export const TIME_SKIPS = ['家访结束，老师没有走远……', '半小时后，小川真正的家……'].map(caption);

export const GRANNYS_LINES = [CLUES.奶奶的腿, CLUES.奖状, CLUES.存折];
