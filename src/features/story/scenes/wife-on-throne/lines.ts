import { line } from '../../../../kit/clues/speech';
import { numbered } from '../../../../ui/numbered';
import type { Walkthrough } from '../../hint';
import type { TaskResultText } from '../../result';

export const BUNDLE = 'MuYiTianXia';

/** The bubbles: hero, wife. */
export const LINES = {
  wife: line(1, '我看着你说：这把椅子，只能我坐。', { mood: 'determined' }),
  mulan: line(1, '木兰，拦住他……别伤着他。', { mood: 'sad' }),
  sword: line(0, '这把剑劈得开宫门，可我没法拿它指着你。', { mood: 'sad' }),
};

export const HINT: Walkthrough = {
  tipIndex: 14,
  text: numbered(['点击林珊的脸', '点击木兰女将', '点击顾嘉手里的剑']),
};

export const RESULT: TaskResultText = {
  isAncient: true,
  selectContentStr: '老婆带领木兰女将逼宫，我方势单力薄不宜作战',
  selectLeftBtnStr: '背水一战',
  selectRightBtnStr: '暂时撤退',
  failStr: '我方刚拿下王城战士未作休整，不敌木兰女将，王位落入林珊之手',
  failContinueBtnStr: '确定',
};
