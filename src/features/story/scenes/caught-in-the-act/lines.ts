/*
 * Holds the scene's wording, apart from its title.
 */
import { line } from '../../../../kit/clues/speech';
import { numbered } from '../../../../ui/numbered';
import type { Walkthrough } from '../../hint';
import type { TaskResultText } from '../../result';

export const BUNDLE = 'ZhuoJianXianChang';

/** The bubbles: hero, 厉娜, the general. */
export const LINES = {
  letter: line(0, '九尺大汉，落款“铁铁”。这封得寄加急。', { mood: 'smug' }),
  lady: line(1, '铁哥哥～林邪那个草包，进屋从来不换鞋！', { mood: 'love' }),
  hand: line(2, '夫人放心！末将这只手，来之前洗了八遍！', { mood: 'shy' }),
};

export const HINT: Walkthrough = {
  tipIndex: 11,
  text: numbered(['点击信封，再点放大的信纸', '点击储君夫人的脸', '点击将军的手']),
};

/**
 * Only the texts of a success, as this scene cannot fail. Without a title the popup uses its own,
 * and `isUneasy` swaps the laughing face for the worried one.
 */
export const RESULT: TaskResultText = {
  isAncient: true,
  successStr: '林邪勃然大怒，将军被当局杖杀，储君夫人被打入佳丽宫',
  successBtnStr: '确认',
  isUneasy: true,
};
