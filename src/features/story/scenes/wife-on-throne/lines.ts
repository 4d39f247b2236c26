import { line } from '../../../../kit/clues/speech';

export const BUNDLE = 'MuYiTianXia';

/** The bubbles: hero, wife. */
export const LINES = {
  wife: line(1, '看着你说就看着你说：这把椅子，只能我坐。', { mood: 'determined' }),
  mulan: line(1, '木兰，拦住他……别伤着他。', { mood: 'sad' }),
  sword: line(0, '这把剑劈得开宫门，可它指不了你。', { mood: 'sad' }),
};
