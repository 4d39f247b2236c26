import { line } from '../../../../kit/clues/speech';
import { numbered } from '../../../../ui/numbered';
import type { Walkthrough } from '../../hint';

export const BUNDLE = 'FuZiJiaoLiu';

/** The bubbles: hero, son. */
export const LINES = {
  wife: line(0, '长公主，五千元宝，就买这么一条缝？', { mood: 'worried' }),
  excavator: line(0, '想爸爸了就挖一铲，爸爸从外头往里挖！', { mood: 'happy' }),
  son: line(1, '爸爸！你是不是堵车了？我数到一百好多遍了！', { mood: 'crying' }),
};

export const HINT: Walkthrough = {
  tipIndex: 9,
  text: numbered(['点击林珊', '点击小男孩', '挖掘机出现后，把它拖给小男孩']),
};
