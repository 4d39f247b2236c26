import { line } from '../../../../kit/clues/speech';
import { numbered } from '../../../../ui/numbered';
import type { Walkthrough } from '../../hint';
import type { TaskResultText } from '../../result';

export const BUNDLE = 'ChuJunZhiWei';

/** The bubbles: hero, wife. */
export const LINES = {
  toy: line(1, '敢踩我儿子的玩具。林邪，你姐来了。', { mood: 'angry' }),
  tallies: line(0, '五枚都在这儿。骗就骗吧，我认。', { mood: 'determined' }),
  furnace: line(1, '这炉子？试个寒丹的方子罢了……我不冷。', { mood: 'sad' }),
};

export const HINT: Walkthrough = {
  tipIndex: 13,
  text: numbered(['点击坏掉的挖掘机', '在顾嘉的腰间向上滑动，再点放大的兵符', '点击炼丹炉']),
};

export const RESULT: TaskResultText = {
  isAncient: true,
  successStr: '老婆拿走了木兰符，承诺搞定林邪，让你回去静候佳音',
  successBtnStr: '确定',
  isUneasy: true,
};
