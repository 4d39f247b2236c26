import { line } from '../../../../kit/clues/speech';
import { numbered } from '../../../../ui/numbered';
import type { Walkthrough } from '../../hint';
import type { TaskResultText } from '../../result';

export const BUNDLE = 'XunZhaoChuFeng';

/** The bubbles: hero, 楚靓. He lets her talk. */
export const LINES = {
  face: line(1, '我没哭。爹的饭热了三遍。柴钱，不记了。', { mood: 'sad' }),
  field: line(1, '茶树断了十七棵。八双军靴，追一只布鞋。', { mood: 'worried' }),
  badge: line(1, '林邪的腰牌。镶金，三两。这个我不卖。', { mood: 'angry' }),
  note: line(1, '“饭不用留”。他这辈子没说过这四个字。', { mood: 'crying' }),
};

export const HINT: Walkthrough = {
  tipIndex: 10,
  text: numbered([
    '点击楚靓的脸',
    '点击杂乱的茶地',
    '点击林家腰牌，再点放大的腰牌',
    '点击地上的纸张，再点放大的纸条',
  ]),
};

export const RESULT: TaskResultText = {
  isAncient: true,
  selectContentStr: '经过一番查找，楚峰因夜探王城被林邪抓获，生死不明',
  selectLeftBtnStr: '立即探查',
  selectRightBtnStr: '从长计议',
  failStr: '思虑不周匆匆行事，起事失败损失粮草将士共计10万元宝',
  failADBtnStr: '挽回损失',
  failContinueBtnStr: '休养生息',
};
