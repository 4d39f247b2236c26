import type { DialogueLine } from '../../../../ui/speech-bubble';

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
