/*
 * Holds the wording of the outfit quiz: the screen speaks INTRO in order and replies to a choice
 * with COMPLAINT, PRAISE or, after the last right one, CONTENT.
 */
import type { DialogueLine } from '../../../../ui/speech-bubble';
import type { Walkthrough } from '../../hint';
import type { TaskResultText } from '../../result';

export const TITLE = '为老婆换上合适的衣服';

/** The bubbles: wife, hero. Nobody's voice is heard. */
const says = (qiPaoPos: number, str: string): DialogueLine => ({ qiPaoPos, str });

export const INTRO = [
  says(1, '国际潮流到货，请验收！'),
  says(0, '接卫卫那天穿的，你好好挑。'),
  says(0, '先试哪一身？'),
];
export const COMPLAINT = says(0, '你今晚跟鱼睡吧。');
export const PRAISE = says(0, '算你有眼光，再试一身！');
export const CONTENT = says(0, '听你的，就这件。真暖和。');

/**
 * Has to agree with the right answers in CHOICES, which are 1, 0 and 0.
 */
export const HINT: Walkthrough = {
  tipIndex: 3,
  text: `依次选择
第一套：右边
第二套：左边
第三套：穿`,
};

/**
 * The failAD button wins in spite of the loss; the failContinue button starts again.
 */
export const RESULT: TaskResultText = {
  successTitle: '完美穿搭',
  successStr: '老婆心情不错，再接再厉!',
  successBtnStr: '确认',
  failTitle: '穿搭失败',
  failStr: '眼光太差老婆很不高兴，哄不好了!',
  failADBtnStr: '最美衣服',
  failContinueBtnStr: '重新试穿',
};
