/*
 * Holds the level's texts: the prologues, what is said or told for each clue, and the final
 * choice. The three layers read the clue lines by key.
 */
import { line, narration } from '../shared';

/** The numbers of the bubbles. */
const [ZHUANG, QIAN, HAN, WEN] = [0, 1, 2, 3];

export const PROLOGUES = [
  '四十度的夏天，404宿舍的四个人，又为一台空调吵了起来……',
  '半夜三点，空调被砸坏了！天一亮，四个人全被叫到了走廊。',
  '谁都说不是自己。宿管阿姨掏出了放大镜：那就让现场来说话！',
] as const;

export const IN_THE_EVENING = {
  remote: narration('大壮最怕热，霸着遥控器，永远只开十六度。'),
  hat: narration('小寒三伏天戴着毛线帽，扬言早晚要拆了这台空调。'),
  earmuffs: narration('阿文嫌空调太吵，一页书看了三天。'),
  walnuts: narration('钱少只顾吃核桃。他从不动手剥，说家里自有“金家伙”。'),
};

/** Seconds that an alibi stays in its bubble. */
const delayTime = 2;

/**
 * Four of these are spoken from bubbles, so this layer passes `speakers`; the other two layers
 * only narrate.
 */
export const IN_THE_CORRIDOR = {
  zhuang: line(ZHUANG, '空调就是我的命，我砸自己也不砸它！', { mood: 'crying', delayTime }),
  qian: line(QIAN, '本少爷一夜没下床。准是小寒干的！', { mood: 'smug', delayTime }),
  han: line(HAN, '我在校医院挂了一夜水……阿嚏！', { mood: 'sad', delayTime }),
  wen: line(WEN, '眼镜一摘，我连空调在哪儿都看不见。', { mood: 'cross', delayTime }),
  bruise: narration('钱少的小腿青了一大块。他说，是被蚊子踢的。'),
};

export const AT_THE_SCENE = {
  note: narration('认罪书的落款是“小塞”。谁会把自己的名字写错？'),
  stool: narration('有人踩凳子去够空调，摔了下来，腿上准得青一块。'),
  shells: narration('桌上全是新鲜的核桃壳，半夜有人加过餐。'),
  handle: narration('柜子里藏着一根镶钻的锤柄，锤头被甩飞了。'),
  dent: narration('金锤头和凹坑严丝合缝，还震出来半个核桃！'),
};

/**
 * Button and result pair up by position, not by number: 钱少 is the second button and leads to
 * result1, while 大壮, the first, leads to result2.
 */
export const CHOICE = {
  chooseTitle: '是谁砸坏了空调？',
  btnArray: ['大壮', '钱少', '小寒', '阿文'],
  btnArrayResult: ['result2', 'result1', 'result3', 'result4'],
};
