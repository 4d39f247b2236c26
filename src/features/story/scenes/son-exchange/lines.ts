/*
 * Holds the words of the exchange scene. The number that opens each line is a place in the stage's
 * `speakers`.
 */
import { line } from '../../../../kit/clues/speech';
import { numbered } from '../../../../ui/numbered';
import type { Walkthrough } from '../../hint';
import type { TaskResultText } from '../../result';

/**
 * Serves as the name of the scene's root node too, through `spotScreen`.
 */
export const BUNDLE = 'HuanHuiErZi';

/** The bubbles: hero, queen, son. */
export const LINES = {
  hand: line(0, '一个换一个。先把你的手，从我儿子肩上拿开。', { mood: 'angry' }),
  queen: line(1, '林霸！你还犹豫？！你居然还在犹豫！', { mood: 'angry' }),
  son: line(2, '爸爸，这回……真的不堵车了吗？', { mood: 'crying' }),
};

export const HINT: Walkthrough = {
  tipIndex: 15,
  text: numbered(['点击顾卫肩上的手', '点击王后的脸', '点击顾卫的脸']),
};

export const RESULT: TaskResultText = {
  isAncient: true,
  successTitle: '剧情事件',
  successStr: '长时间的囚禁孩子心灵受到极大创伤，需要陪伴',
  successBtnStr: '确定',
};
