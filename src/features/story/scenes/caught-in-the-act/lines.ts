import { line } from '../../../../kit/clues/speech';

export const BUNDLE = 'ZhuoJianXianChang';

/** The bubbles: hero, 厉娜, the general. */
export const LINES = {
  letter: line(0, '九尺大汉，落款“铁铁”。这封得寄加急。', { mood: 'smug' }),
  lady: line(1, '铁哥哥～林邪那个草包，进屋从来不换鞋！', { mood: 'love' }),
  hand: line(2, '夫人放心！末将这只手，来之前洗了八遍！', { mood: 'shy' }),
};
