/*
 * Holds the wording of the garden scene: its spoken lines, its hint and its result. The first
 * argument of line picks the speaker by position in the list that garden passes to clueAct, so the
 * two must keep the same order.
 */
import { line } from '../../../../kit/clues/speech';
import { numbered } from '../../../../ui/numbered';
import type { Walkthrough } from '../../hint';
import type { TaskResultText } from '../../result';

export const BUNDLE = 'ZhongHunGuiXiang';

/** The bubbles: hero, 红玉. */
export const LINES = {
  flag: line(1, '殿下，你看……旗没倒。我一下都没松手。'),
  xianYing: line(0, '冼英，饭都趁热吃了。衣裳，我也加了。'),
  hongYu: line(1, '姐睡着了……小声点，今天不敲鼓了。'),
  hero: line(0, '点名。冼英，红玉……一个不少。回家。', { mood: 'sad' }),
};

/**
 * These are the names of the four clues in garden, in the order of the walkthrough.
 */
export const HINT: Walkthrough = {
  tipIndex: 12,
  text: numbered(['秦字帅旗', '冼英的脸', '红玉的脸', '男主的脸']),
};

export const RESULT: TaskResultText = {
  isAncient: true,
  successTitle: '剧情事件',
  successStr: '经过一番恶战，最终夺回了冼英和红玉两位将军的遗体',
  successBtnStr: '厚葬',
};
