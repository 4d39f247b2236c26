import { line } from '../../../../kit/clues/speech';
import { numbered } from '../../../../ui/numbered';
import type { Walkthrough } from '../../hint';

export const BUNDLE = 'ChongFanHaoMen';

/** The bubbles: hero, village head, 楚靓, 楚丽. */
export const LINES = {
  hero: line(0, '吃惊的表情还没摆好，您等会儿！', { mood: 'smug' }),
  truth: line(1, '你叫秦嘉，是先王的独苗！林霸抢了你家江山，快接过玉！', {
    mood: 'crying',
    delayTime: 5,
  }),
  greeting: line(3, '参见太子', { mood: 'laughing' }),
};

export const HINT: Walkthrough = {
  tipIndex: 7,
  text: numbered([
    '把三个人的头像拖到对应的人影上',
    '点击顾嘉的脸',
    '点击村长的脸',
    '最后点击拼好的玉佩',
  ]),
};
