import { line } from '../../../../kit/clues/speech';
import { numbered } from '../../../../ui/numbered';
import type { Walkthrough } from '../../hint';

export const BUNDLE = 'LinJiaDaYuan';
export const TITLE = '找出豪门赘婿被羞辱的过程';

/** The bubbles: wife, brother-in-law, hero, mother-in-law. */
export const IN_THE_HALL = {
  foot: line(2, '我的脚都这样了，怎么上楼偷金表啊？', { mood: 'sad' }),
  phone: line(3, '偷了金表还嘴硬？让全网都看看你！', { mood: 'angry' }),
  wife: line(0, '妈，别拍了！孩子都在肚子里听着呢！', { mood: 'sad' }),
  shirt: line(1, '衣服也是林家的！本少最会落井下石！'),
};

/** The bubbles: hero, sister-in-law, wife. */
export const AT_THE_DOOR = {
  vest: line(0, '背心是破了，骨气可没破。', { mood: 'determined' }),
  wife: line(2, '他去哪儿，我去哪儿。我不冷。', { mood: 'determined' }),
  sister: line(1, '姐夫～走远点，别踩脏人家的地毯。', { mood: 'sly' }),
};

export const ENDING =
  '身无分文的顾嘉和不离不弃的林珊，在城郊一间没人要的老屋里，安下了属于他们的家。';

export const HINT: Walkthrough = {
  tipIndex: 0,
  text: `第一幕
${numbered([
  '把四个人的头像拖到对应的人影上',
  '点击岳母手里的手机，再点放大的手机',
  '点击顾嘉缠着绷带的脚',
  '点击林珊哭泣的脸',
  '剪刀出现后，点击林家儿子手里的剪刀',
])}
第二幕
${numbered([
  '把林家儿媳的头像拖到人影上',
  '点击顾嘉身上的破背心',
  '点击林珊哭泣的脸',
  '点击林家儿媳得意的脸',
])}`,
};
