import { line } from '../../../../kit/clues/speech';

export const BUNDLE = 'ChuJunZhiWei';

/** The bubbles: hero, wife. */
export const LINES = {
  toy: line(1, '敢踩我儿子的玩具。林邪，你姐来了。', { mood: 'angry' }),
  tallies: line(0, '五枚都在这儿。骗就骗吧，我认。', { mood: 'determined' }),
  furnace: line(1, '这炉子？试个寒丹的方子罢了……我不冷。', { mood: 'sad' }),
};
