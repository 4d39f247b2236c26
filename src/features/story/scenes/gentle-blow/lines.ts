import { line } from '../../../../kit/clues/speech';
import { numbered } from '../../../../ui/numbered';
import type { Walkthrough } from '../../hint';

export const BUNDLE = 'ChongFanHaoMen';

/** The bubbles: father-in-law, mother-in-law, wife, hero. */
export const LINES = {
  father: line(0, '贤婿，这三年辛苦你了。玉已归位，一碰门就开，我们该回去了。集团留给你养老吧。', {
    delayTime: 7,
    mood: 'happy',
  }),
  mother: line(1, '还真当自己是女婿？你就是个挖宝的！', { delayTime: 4 }),
  coat: line(2, '你买的大衣，我就不还了。不是怕冷……你别追来，好不好？', { mood: 'sad' }),
  jade: line(3, '珊珊，你真的要走吗？', { mood: 'sad' }),
};

export const HINT: Walkthrough = {
  tipIndex: 6,
  text: numbered(['点击岳父的脸', '点击岳母的脸', '点击林珊的衣服', '最后点击拼好的玉佩']),
};
