/*
 * Holds the level's spoken lines, tip and answer; the level picks lines by their position.
 */
import { line, numbered } from '../shared';

/**
 * Positions in the level's speakers list (dad, mum, granny, stranger, hound), so both must keep
 * the same order.
 */
const [DAD, MUM, GRANNY, WINDOW, DOG] = [0, 1, 2, 3, 4];

/**
 * Append with care: the level says 2, 7, 11, 12 and 13 by number and slices this list for voices.
 * Inserting a line shifts them all.
 */
export const LINES = [
  line(MUM, '十三个一起哭！左右找找，都来带娃！'),
  line(MUM, '我抱一个，剩下的别看我！', { mood: 'happy' }),
  line(DAD, '我才蹲了俩钟头，催啥呀……', { mood: 'shy' }),
  line(DAD, '一个娃，小意思！', { mood: 'smug' }),
  line(DAD, '一手一个，就当举铁。', { mood: 'determined' }),
  line(DAD, '背上还能挂？我的腰！', { mood: 'worried' }),
  line(DAD, '头上都长娃了，真满了！', { mood: 'dizzy' }),
  line(DAD, '没地儿了，找你妈去！'),
  line(DOG, '汪汪！', { effectUrl: 'sound/小狗叫声' }),
  line(GRANNY, '乖孙，奶奶抱！', { mood: 'love' }),
  line(GRANNY, '再背一个，奶奶还硬朗！', { mood: 'laughing' }),
  line(GRANNY, '不行喽，老骨头要散架喽！', { mood: 'tired' }),
  line(WINDOW, '嘿嘿，送上门的娃，归我喽！', { mood: 'laughing' }),
  line(WINDOW, '坏人赶跑啦！我来接一个宝宝上学。'),
];

export const TIP = '爸爸的两手、后背和头顶，都能带娃。\n厕所里好像躲着个人，往左滑开门看看。';

/**
 * The places add up to thirteen: 1 + 4 + 2 for the family, then six single ones.
 */
export const ANSWER = numbered([
  '妈妈带一个',
  '向左滑开厕所的门',
  '爸爸带四个',
  '奶奶带两个',
  '狗带一个',
  '老鼠带一个',
  '蜘蛛网带一个',
  '木马带一个',
  '用锤子砸墙上的裂缝',
  '水柱带一个',
  '向右滑开幼儿园的窗',
  '用锤子赶走窗里的坏人',
  '老师带一个',
]);
